/*
 * Without changes, `discard` runs at once and its result is returned; otherwise the alert's
 * buttons decide later.
 */
import {showAlert} from '@/platform/dialogs';

export function askToDiscard(isChanged: boolean, discard: () => unknown, keep?: () => unknown) {
  if (!isChanged) return discard();
  showAlert('Discard your changes?', undefined, [
    {text: 'Keep editing', style: 'cancel', onPress: keep},
    {text: 'Discard', style: 'destructive', onPress: discard},
  ]);
}
