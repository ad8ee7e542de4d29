/*
 * Props for both kinds of tab panes. `render` must keep its identity, or their memo is of no use.
 */
import type {ReactNode} from 'react';
import type {Stack} from '@/platform/navigation/tree/Stack';

export interface TabPanesProps {
  stacks: Stack[];
  selected: number;
  render(stack: Stack): ReactNode;
}
