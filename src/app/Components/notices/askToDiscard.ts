import {showAlert} from '@/platform/dialogs';

/** Before a form closes over what the member has typed. */
export function askToDiscard(isChanged: boolean, discard: () => unknown) {
  if (!isChanged) return discard();
  showAlert('Discard what you typed?', undefined, [
    {text: 'Keep editing', style: 'cancel'},
    {text: 'Discard', style: 'destructive', onPress: discard},
  ]);
}
