import type {ReactNode} from 'react';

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
  onTyped?(): void;
  children: ReactNode;
}
