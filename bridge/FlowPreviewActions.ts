import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {command} from './commands/command';

const {PREVIEW} = WEBVIEW_API.FLOW.OUTBOUND;

/** Has the page show its file as clients see it, on a phone or on a desk, and go back. */
export const FlowPreviewActions = {
  /** With the flag what was published last, else what is being edited. */
  showPreview: (isActiveRevision: boolean) => command(PREVIEW._GO_TO, {isActiveRevision}),
  closePreview: () => command(PREVIEW._EXIT),
  showDesktop: () => command(PREVIEW._DESKTOP),
  showMobile: () => command(PREVIEW._MOBILE),
};
