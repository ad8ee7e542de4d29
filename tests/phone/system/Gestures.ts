/*
 * Remembers the gesture handlers that the app registers through `module`, and plays touches as the
 * events that native code would send. The app creates a handler, attaches it to the tag of a view
 * and may update it later. `tap` and `pull` look up the enabled handlers at the time of the touch,
 * and `tell` sends them each state in order: began, active, end.
 */
import type {Phone} from '../Phone';
import type {View} from '../window/View';

/**
 * The package's own numbers for the states, which its JavaScript compares with.
 */
const STATE = {undetermined: 0, began: 2, active: 4, end: 5};

interface Handler {
  kind: string;
  /**
   * The tag of the view. Until the handler is attached it is missing, and no touch finds the
   * handler.
   */
  view?: number;
  config: Record<string, unknown>;
}

/** The options by which a handler reacts to drags in one direction only. */
const OFFSETS = {x: ['activeOffsetXStart', 'activeOffsetXEnd'], y: ['activeOffsetYStart', 'activeOffsetYEnd']};

/** Whether the handler reacts to drags along this axis. */
const follows = ({config}: Handler, axis: 'x' | 'y') => {
  const isNamed = (name: string) => config[name] !== undefined;
  // With only `activeOffsetYStart` set, a handler follows y but not x. With none of the four
  // options it follows both.
  return OFFSETS[axis].some(isNamed) || !Object.values(OFFSETS).flat().some(isNamed);
};

/** Replaces the native part of `react-native-gesture-handler`: sends taps and drags to the handlers of a view. */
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
      // Replaces all options, so those missing from the new ones no longer apply.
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
    // A drag from y 400 that has moved by 50 is at y 450, with a `translationY` of 50.
    const place = {x: x + moved.x, y: y + moved.y, absoluteX: x + moved.x, absoluteY: y + moved.y};
    const at = {...place, translationX: moved.x, translationY: moved.y, velocityX: 0, velocityY: 0};
    const event = {handlerTag, state, numberOfPointers: 1, pointerType: 0, ...at};
    // An unchanged state means movement within a gesture, which the package expects as a different
    // event.
    if (state === oldState) this.phone.engine.emit('onGestureHandlerEvent', event);
    else this.phone.engine.emit('onGestureHandlerStateChange', {...event, oldState});
  }

  tap(view: View, x: number, y: number) {
    // Parents get the tap too, after the view itself. A drag goes only to the given view.
    for (const [handler] of around(view).flatMap(each => this.handlersOf(each, 'TapGestureHandler'))) {
      this.tell(handler, STATE.began, STATE.undetermined, x, y);
      this.tell(handler, STATE.active, STATE.began, x, y);
      this.tell(handler, STATE.end, STATE.active, x, y);
    }
  }

  /** Drags a view by a number of points along an axis. Returns false if the view can't be dragged that way. */
  pull(view: View, distance: number, axis: 'x' | 'y' = 'y') {
    const found = this.handlersOf(view, 'PanGestureHandler').find(([, handler]) => follows(handler, axis));
    if (!found) return false;
    const [handler] = found;
    const {left, top, width, height} = this.phone.window.placeOf(view);
    const [x, y] = [left + width / 2, top + height / 2];
    const moved = (part: number) => ({x: 0, y: 0, [axis]: part * distance});
    this.tell(handler, STATE.began, STATE.undetermined, x, y);
    this.tell(handler, STATE.active, STATE.began, x, y);
    // A distance of 200 is reported as 50, 100, 150 and 200, always measured from the start.
    for (const part of [0.25, 0.5, 0.75, 1]) this.tell(handler, STATE.active, STATE.active, x, y, moved(part));
    this.tell(handler, STATE.end, STATE.active, x, y, moved(1));
    return true;
  }
}

export const around = (view: View | undefined): View[] => (view ? [view, ...around(view.parent)] : []);
