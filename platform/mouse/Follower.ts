interface Place {
  clientX: number;
  clientY: number;
}

/** What a touch event tells, and what a mouse tells in its place. */
export interface Touched {
  touches: ArrayLike<Place> & Iterable<Place>;
  target: EventTarget | null;
}

/** Follows one finger. */
export interface Follower {
  touchstart(event: Touched): void;
  /** False when it does not go this way. */
  touchmove(event: Touched): boolean;
  touchend(): void;
}
