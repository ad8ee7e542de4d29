import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {sendWithLoadingOverlay} from './sendWithLoadingOverlay';

const COVER_AFTER_MS = 500;

/** The timer of the loading overlay. It is set as long as the page is adding a block. */
let cover: ReturnType<typeof setTimeout> | undefined;

/** Called when the page has responded. */
export function endAddingBlock() {
  if (!cover) return;
  clearTimeout(cover);
  cover = undefined;
  LoadingViewController.dismissLoading();
}

/** Until the page has reported the new block, the app doesn't know which others can be added. */
export function startAddingBlock(action: WebViewAction) {
  if (cover) return;
  const show = () => {
    cover = setTimeout(() => LoadingViewController.showLoading(), COVER_AFTER_MS);
  };
  const onSilence = () => {
    cover = undefined;
  };
  sendWithLoadingOverlay(action, {show, onSilence});
}
