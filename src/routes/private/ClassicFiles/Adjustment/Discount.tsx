/*
 * Binds the shared adjustment sheet to the discount store, without extra content.
 */
import {rootStore} from '@/stores/rootStore';
import {AdjustmentSheet} from './AdjustmentSheet';

export const Discount = ({componentId}: {componentId: string}) => (
  <AdjustmentSheet componentId={componentId} store={rootStore.discountStore} title="Discount" />
);
