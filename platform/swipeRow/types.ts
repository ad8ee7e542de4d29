import type {ReactNode, Ref} from 'react';

export interface SwipeRowProps {
  ref: Ref<{close(): void}>;
  /** The buttons at the end of the row that a swipe to the left uncovers. */
  action: ReactNode;
  actionWidth: number;
  /** Called when the row starts to open or to close. */
  onOpenChange(isOpen: boolean): void;
  children: ReactNode;
}
