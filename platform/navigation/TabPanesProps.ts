/*
 * Props for showing the panes of several stacks, with `selected` as an index.
 */
import type {ReactNode} from 'react';
import type {Stack} from './nodes';

export interface TabPanesProps {
  stacks: Stack[];
  selected: number;
  render(stack: Stack): ReactNode;
}
