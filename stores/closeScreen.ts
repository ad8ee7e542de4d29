/*
 * Closes a screen through the one adapter call that belongs to `order`.
 */
import type {NavigationAdapter} from '@/navigation/NavigationAdapter';

export type ScreenOrder = (typeof NavigationAdapter.ORDER)[keyof typeof NavigationAdapter.ORDER];

/** Without `order` the screen stays open. */
export async function closeScreen(order?: ScreenOrder, componentId = '', source?: string) {
  if (!order) return;
  // The import at the top is only a type, so the adapter module isn't loaded before a screen
  // really has to close.
  const {NavigationAdapter} = await import('@/navigation/NavigationAdapter');
  const {ORDER} = NavigationAdapter;
  if (order === ORDER._POP) NavigationAdapter.pop(componentId);
  if (order === ORDER._DISMISS_MODAL) NavigationAdapter.dismissModal(componentId, source);
  if (order === ORDER._DISMISS_OVERLAY) NavigationAdapter.dismissOverlay(componentId);
}
