import type {Phone} from '../Phone';
import type {View} from '../window/View';

const STATE = {undetermined: 0, began: 2, active: 4, end: 5};

interface Handler {
  kind: string;
  view?: number;
  config: Record<string, unknown>;
}

/** From how far on a pull counts, for those who say it for one direction only. */
const OFFSETS = {x: ['activeOffsetXStart', 'activeOffsetXEnd'], y: ['activeOffsetYStart', 'activeOffsetYEnd']};

/** Whether a pull sideways, or up and down, is one for this handler. */
const follows = ({config}: Handler, axis: 'x' | 'y') => {
  const isNamed = (name: string) => config[name] !== undefined;
  return OFFSETS[axis].some(isNamed) || !Object.values(OFFSETS).flat().some(isNamed);
};

/** The package that tells taps from pulls. Its handlers hear of what a finger does on the view that they watch. */
export class Gestures {
  private readonly handlers = new Map<number, Handler>();

  constructor(private readonly phone: Phone) {}

  readonly module = {
    install: () => true,
    createGestureHandler: (kind: string, tag: number, config: Handler['config']) =>
      void this.handlers.set(tag, {kind, config}),
    attachGestureHandler: (tag: number, view: number) => {
      const handler = this.handlers.get(tag);
      if (handler) handler.view = view;
    },
    updateGestureHandler: (tag: number, config: Handler['config']) => {
      const handler = this.handlers.get(tag);
      if (handler) handler.config = config;
    },
    dropGestureHandler: (tag: number) => void this.handlers.delete(tag),
    flushOperations: () => {},
    handleSetJSResponder: () => {},
    handleClearJSResponder: () => {},
  };

  private handlersOf({tag}: View, kind: string) {
    return [...this.handlers].filter(
      ([, {view, config, ...handler}]) => view === tag && handler.kind === kind && config.enabled !== false,
    );
  }

  private tell(handlerTag: number, state: number, oldState: number, x: number, y: number, moved = {x: 0, y: 0}) {
    const place = {x: x + moved.x, y: y + moved.y, absoluteX: x + moved.x, absoluteY: y + moved.y};
    const at = {...place, translationX: moved.x, translationY: moved.y, velocityX: 0, velocityY: 0};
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

  /** A finger pulls at a view by so many points, sideways or up and down. Tells whether that view can be pulled so. */
  pull(view: View, distance: number, axis: 'x' | 'y' = 'y') {
    const found = this.handlersOf(view, 'PanGestureHandler').find(([, handler]) => follows(handler, axis));
    if (!found) return false;
    const [handler] = found;
    const {left, top, width, height} = this.phone.window.placeOf(view);
    const [x, y] = [left + width / 2, top + height / 2];
    const moved = (part: number) => ({x: 0, y: 0, [axis]: part * distance});
    this.tell(handler, STATE.began, STATE.undetermined, x, y);
    this.tell(handler, STATE.active, STATE.began, x, y);
    for (const part of [0.25, 0.5, 0.75, 1]) this.tell(handler, STATE.active, STATE.active, x, y, moved(part));
    this.tell(handler, STATE.end, STATE.active, x, y, moved(1));
    return true;
  }
}

export const around = (view: View | undefined): View[] => (view ? [view, ...around(view.parent)] : []);
