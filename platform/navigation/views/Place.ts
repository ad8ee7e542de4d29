import type {ReactNode} from 'react';

/** Where something lies among what is open. */
export interface Place {
  /** Nothing above it catches touches. */
  isReachable: boolean;
  /** Nothing opaque lies on it. */
  isVisible: boolean;
  /** Its own transition is over. */
  isAtRest: boolean;
}

export interface FocusAreaProps extends Place {
  isTouchable?: boolean;
  /** With each letter, in any field within. */
  onTyped?(): void;
  children: ReactNode;
}
