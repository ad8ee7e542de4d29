/*
 * Holds one stack's screens from bottom to top; `OpenScreens.redraw` derives `drawn` from them,
 * where a screen that isn't ready is represented by those it replaces.
 */
import type {BottomTabOptions, OneScreen, Options, StackLayout} from '@/platform/navigation/types';
import type {Layer} from './Layer';
import {newKey} from './newKey';
import {Screen} from './Screen';
import {SubscribableValue} from './SubscribableValue';

export class Stack {
  readonly key = newKey();
  readonly id: string;
  options: Options;
  screens: Screen[];
  readonly drawn = new SubscribableValue<Screen[]>([]);
  readonly tab = new SubscribableValue<BottomTabOptions>({});
  layer?: Layer;

  constructor(layout: OneScreen | {stack: StackLayout}) {
    // A lone screen becomes a stack without a top bar, unless the screen's own options, which
    // override the stack's, make it visible.
    const {id, children, options} =
      'stack' in layout ? layout.stack : {id: undefined, children: [layout], options: {topBar: {visible: false}}};
    this.id = id ?? `stack${this.key}`;
    this.options = options ?? {};
    this.screens = children.map(child => this.adopt(new Screen(child.component)));
  }

  /**
   * Without this link, `OpenScreens.presentation` takes the screen for an overlay.
   */
  adopt(screen: Screen) {
    screen.stack = this;
    return screen;
  }

  holds(id: string) {
    return this.id === id || this.screens.some(screen => screen.id === id);
  }
}
