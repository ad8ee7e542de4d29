import type {ReactNode} from 'react';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';

export interface StackViewProps<Item extends Screen | Layer> {
  items: Item[];
  render(item: Item): ReactNode;
  /** Called once for each item, when its transition is over. Must keep its identity. */
  onAtRest(item: Item): void;
}
