import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {injectJavaScript} from '@/bridge/WebViewController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {showAlert} from '@/platform/dialogs';

const COVER_AFTER_MS = 500;
const MOST_PATIENCE_MS = 20_000;

/** Runs while the page adds a block. */
let cover: ReturnType<typeof setTimeout> | undefined;

/** The page has answered. */
export function endAddingBlock() {
  if (!cover) return;
  clearTimeout(cover);
  cover = undefined;
  LoadingViewController.dismissLoading();
}

const tellSilence = () =>
  showAlert('Oops...', 'There was no answer. Check the file before you try again.', [{text: 'OK'}]);

/** One at a time: until the page has told of the new block, nobody knows what may still be added. */
export function startAddingBlock(action: WebViewAction) {
  if (cover) return;
  cover = setTimeout(() => LoadingViewController.showLoading(), COVER_AFTER_MS);
  LoadingViewController.giveUpAfter(MOST_PATIENCE_MS, () => {
    cover = undefined;
    tellSilence();
  });
  injectJavaScript(action);
}
