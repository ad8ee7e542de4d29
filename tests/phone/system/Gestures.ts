import type {Phone} from '../Phone';
import type {View} from '../window/View';

const STATE = {undetermined: 0, began: 2, active: 4, end: 5};

type Handler = {kind: string; view?: number};

/** The package that tells taps, pulls and swipes apart. A finger that taps is known; the others are not played. */
export class Gestures {
  private readonly handlers = new Map<number, Handler>();

  constructor(private readonly phone: Phone) {}

  readonly module = {
    install: () => true,
    createGestureHandler: (kind: string, tag: number) => void this.handlers.set(tag, {kind}),
    attachGestureHandler: (tag: number, view: number) => {
      const handler = this.handlers.get(tag);
      if (handler) handler.view = view;
    },
    updateGestureHandler: () => {},
    dropGestureHandler: (tag: number) => void this.handlers.delete(tag),
    flushOperations: () => {},
    handleSetJSResponder: () => {},
    handleClearJSResponder: () => {},
  };

  tap(view: View, x: number, y: number) {
    for (let each: View | undefined = view; each; each = each.parent) {
      for (const [handlerTag, handler] of this.handlers) {
        if (handler.view !== each.tag || handler.kind !== 'TapGestureHandler') continue;
        const steps = [STATE.undetermined, STATE.began, STATE.active, STATE.end];
        for (const [at, state] of steps.slice(1).entries()) {
          const event = {handlerTag, numberOfPointers: 1, x, y, absoluteX: x, absoluteY: y, pointerType: 0};
          this.phone.engine.emit('onGestureHandlerStateChange', {...event, state, oldState: steps[at]});
        }
      }
    }
  }
}
