import {showAlert} from '@/platform/dialogs';

/** Asks the member before a form closes and its changes are lost. */
export function askToDiscard(isChanged: boolean, discard: () => unknown, keep?: () => unknown) {
  if (!isChanged) return discard();
  showAlert('Discard your changes?', undefined, [
    {text: 'Keep editing', style: 'cancel', onPress: keep},
    {text: 'Discard', style: 'destructive', onPress: discard},
  ]);
}
