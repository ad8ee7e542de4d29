import type {AnimatedOperation, Options} from '@/platform/navigation/types';
import {newKey} from './newKey';

export interface Transition {
  kind: 'fade' | 'slide';
  ms: number;
}

const STANDARD_MS: Partial<Record<AnimatedOperation, number>> = {
  push: 300,
  pop: 300,
  showModal: 300,
  dismissModal: 300,
};

/** An entry of a `StackView`: a screen in its stack, or a layer, which is the root or a modal. */
export abstract class Item {
  /** With a new key, the item is mounted again. */
  key = newKey();
  openedBy: AnimatedOperation = 'setRoot';
  closedBy: AnimatedOperation = 'pop';
  isAtRest = false;

  abstract readonly isTransparent: boolean;
  protected abstract readonly shownOptions: Options;

  get enter() {
    return this.transitionOf(this.openedBy);
  }

  get exit() {
    return this.transitionOf(this.closedBy);
  }

  private transitionOf(operation: AnimatedOperation): Transition {
    const {enabled, alpha, translationX} = this.shownOptions.animations?.[operation] ?? {};
    if (enabled === false) return {kind: 'fade', ms: 0};
    if (translationX) return {kind: 'slide', ms: translationX.duration};
    return {kind: 'fade', ms: alpha?.duration ?? STANDARD_MS[operation] ?? 0};
  }
}
