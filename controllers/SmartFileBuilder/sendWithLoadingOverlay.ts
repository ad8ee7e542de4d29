import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {injectJavaScript} from '@/bridge/WebViewController';
import {refreshFlow} from '@/model/controllers/flow/fetching';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {showAlert} from '@/platform/dialogs';

const TIMEOUT_MS = 20_000;

interface Cover {
  /** Where members see whether it has happened all the same: nothing is sent again. */
  place?: 'file' | 'payments';
  /** The file whose state it may have changed. */
  flowId?: string | null;
  show?(): void;
  onSilence?(): void;
}

/** Sends a command whose answer takes the cover away. A page that was lost on the way never answers. */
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
