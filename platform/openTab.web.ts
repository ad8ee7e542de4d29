import {showAlert} from './dialogs';

/**
 * Opens a URL in a new tab, which has no access to the app's window. "noopener" would have the same effect, but then
 * `open` doesn't say whether the browser has blocked the tab. Browsers block it when the call doesn't follow a tap at
 * once.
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
