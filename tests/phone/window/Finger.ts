import {viewAt} from './sight';
import type {View} from './View';
import type {Window} from './Window';

export interface Point {
  x: number;
  y: number;
}

/** The time between two events of a moving finger. */
const FRAME_MS = 16;

/** All events go to the view that was touched first, with `locationX` and `locationY` in the view under the finger. */
export class Finger {
  readonly target: View;

  constructor(
    private readonly window: Window,
    private at: Point,
    private time: number,
  ) {
    this.target = this.met();
    this.tell('topTouchStart', true);
  }

  private met() {
    return viewAt(this.window.root, this.at.x, this.at.y) ?? this.window.root;
  }

  move(to: Point) {
    this.at = to;
    this.tell('topTouchMove', true);
  }

  lift() {
    this.tell('topTouchEnd', false);
  }

  private tell(name: string, isDown: boolean) {
    const {window, target, at} = this;
    if (target === window.root) return; // there is no view at this place
    const {left, top} = window.placeOf(this.met());
    const finger = {
      identifier: 0,
      pageX: at.x,
      pageY: at.y,
      locationX: at.x - left,
      locationY: at.y - top,
      force: 1,
      target: target.tag,
      timestamp: this.time,
    };
    this.time += FRAME_MS;
    window.send(target, name, {...finger, changedTouches: [finger], touches: isDown ? [finger] : []});
  }
}
