import {showAlert} from '@/platform/dialogs';

/** Before a form closes over what the member has typed. */
export function askToDiscard(isChanged: boolean, discard: () => unknown, keep?: () => unknown) {
  if (!isChanged) return discard();
  showAlert('Discard your changes?', undefined, [
    {text: 'Keep editing', style: 'cancel', onPress: keep},
    {text: 'Discard', style: 'destructive', onPress: discard},
  ]);
}
