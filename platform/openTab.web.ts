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
      'Open this page?',
      'Your browser blocked it from opening automatically.',
      [
        {text: 'Cancel', style: 'cancel'},
        {text: 'Open', onPress: () => openTab(address)},
      ],
      {cancelable: true},
    );
}
