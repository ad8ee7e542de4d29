import {showAlert} from './dialogs';

/**
 * A tab of its own, without a way back into the app's window. "noopener" would see to that, too, but tell nobody whether
 * a tab came: browsers hold it back when it does not follow at once from a tap.
 */
export function openTab(address: string): void {
  const tab = open(address, '_blank');
  if (tab) tab.opener = null;
  else
    showAlert(
      'Open the page?',
      'Your browser did not let it open by itself.',
      [
        {text: 'Cancel', style: 'cancel'},
        {text: 'Open', onPress: () => openTab(address)},
      ],
      {cancelable: true},
    );
}
