import type {ReactNode, Ref} from 'react';

export interface SwipeRowProps {
  ref: Ref<{close(): void}>;
  /** What a swipe to the left uncovers at the row's end, and how wide it is. */
  action: ReactNode;
  actionWidth: number;
  /** Called when the row starts to open or to close. */
  onOpenChange(isOpen: boolean): void;
  children: ReactNode;
}
