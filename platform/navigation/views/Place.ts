import type {ReactNode} from 'react';

/** Whether an open screen or area can be used and seen. */
export interface Place {
  /** Nothing above it blocks touches. */
  isReachable: boolean;
  /** Nothing opaque covers it. */
  isVisible: boolean;
  /** Its own transition is over. */
  isAtRest: boolean;
}

export interface FocusAreaProps extends Place {
  isTouchable?: boolean;
  /** Called for each change of a field in the area. */
  onTyped?(): void;
  children: ReactNode;
}
