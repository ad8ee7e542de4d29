import type {Phone} from '../Phone';
import type {View} from '../window/View';

const STATE = {undetermined: 0, began: 2, active: 4, end: 5};

interface Handler {
  kind: string;
  view?: number;
}

/** The package that tells taps from pulls. Its handlers hear of what a finger does on the view that they watch. */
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

  private handlersOf({tag}: View, kind: string) {
    return [...this.handlers].filter(([, {view, ...handler}]) => view === tag && handler.kind === kind);
  }

  private tell(handlerTag: number, state: number, oldState: number, x: number, y: number, moved = 0) {
    const at = {x, y, absoluteX: x, absoluteY: y, translationX: 0, translationY: moved, velocityX: 0, velocityY: 0};
    const event = {handlerTag, state, numberOfPointers: 1, pointerType: 0, ...at};
    if (state === oldState) this.phone.engine.emit('onGestureHandlerEvent', event);
    else this.phone.engine.emit('onGestureHandlerStateChange', {...event, oldState});
  }

  tap(view: View, x: number, y: number) {
    for (const [handler] of around(view).flatMap(each => this.handlersOf(each, 'TapGestureHandler'))) {
      this.tell(handler, STATE.began, STATE.undetermined, x, y);
      this.tell(handler, STATE.active, STATE.began, x, y);
      this.tell(handler, STATE.end, STATE.active, x, y);
    }
  }

  /** A finger pulls at a view by so many points. Tells whether that view can be pulled. */
  pull(view: View, distance: number) {
    const [found] = this.handlersOf(view, 'PanGestureHandler');
    if (!found) return false;
    const [handler] = found;
    const {left, top, width, height} = this.phone.window.placeOf(view);
    const [x, y] = [left + width / 2, top + height / 2];
    this.tell(handler, STATE.began, STATE.undetermined, x, y);
    this.tell(handler, STATE.active, STATE.began, x, y);
    for (const part of [0.25, 0.5, 0.75, 1]) {
      this.tell(handler, STATE.active, STATE.active, x, y + part * distance, part * distance);
    }
    this.tell(handler, STATE.end, STATE.active, x, y + distance, distance);
    return true;
  }
}

const around = (view: View | undefined): View[] => (view ? [view, ...around(view.parent)] : []);
