interface Place {
  clientX: number;
  clientY: number;
}

/** The part of a touch event that is also known for a mouse. */
export interface Touched {
  touches: ArrayLike<Place> & Iterable<Place>;
  target: EventTarget | null;
}

export interface Follower {
  touchstart(event: Touched): void;
  /** Returns false when the drag goes in a direction to which this follower doesn't react. */
  touchmove(event: Touched): boolean;
  touchend(): void;
}
