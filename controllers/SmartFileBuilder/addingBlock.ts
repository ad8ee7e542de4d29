import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {sendWithLoadingOverlay} from './sendWithLoadingOverlay';

const COVER_AFTER_MS = 500;

/** Runs while the page adds a block. */
let cover: ReturnType<typeof setTimeout> | undefined;

/** The page has answered. */
export function endAddingBlock() {
  if (!cover) return;
  clearTimeout(cover);
  cover = undefined;
  LoadingViewController.dismissLoading();
}

/** One at a time: until the page has told of the new block, nobody knows what may still be added. */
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
