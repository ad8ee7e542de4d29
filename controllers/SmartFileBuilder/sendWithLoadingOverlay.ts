import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {injectJavaScript} from '@/bridge/WebViewController';
import {refreshFlow} from '@/model/controllers/flow/fetching';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {showAlert} from '@/platform/dialogs';

const TIMEOUT_MS = 20_000;

interface Cover {
  /** Where the member can see whether the command has worked, if the page doesn't respond. */
  place?: 'file' | 'payments';
  /** The file that the command may have changed. It is loaded again if the page doesn't respond. */
  flowId?: string | null;
  show?(): void;
  onSilence?(): void;
}

/** If the page was reloaded in between, it never responds, so the overlay closes after 20 seconds. */
export function sendWithLoadingOverlay(
  action: WebViewAction,
  {place = 'file', flowId, show = () => LoadingViewController.showLoading(), onSilence}: Cover = {},
) {
  show();
  LoadingViewController.giveUpAfter(TIMEOUT_MS, () => {
    onSilence?.();
    if (flowId) void refreshFlow({flowId});
    showAlert('Oops...', `We didn’t get a response. Check the ${place} before you try again.`, [{text: 'OK'}]);
  });
  injectJavaScript(action);
}
