import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {injectJavaScript} from '@/bridge/WebViewController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {showAlert} from '@/platform/dialogs';

const MOST_PATIENCE_MS = 20_000;

interface Cover {
  /** Where members see whether it has happened all the same: nothing is sent again. */
  place?: 'file' | 'payments';
  show?(): void;
  onSilence?(): void;
}

/** Sends a command whose answer takes the cover away. A page that was lost on the way never answers. */
export function sendUnderCover(
  action: WebViewAction,
  {place = 'file', show = () => LoadingViewController.showLoading(), onSilence}: Cover = {},
) {
  show();
  LoadingViewController.giveUpAfter(MOST_PATIENCE_MS, () => {
    onSilence?.();
    showAlert('Oops...', `There was no answer. Check the ${place} before you try again.`, [{text: 'OK'}]);
  });
  injectJavaScript(action);
}
