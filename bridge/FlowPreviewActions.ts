import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {command} from './commands/command';

const {PREVIEW} = WEBVIEW_API.FLOW.OUTBOUND;

export const FlowPreviewActions = {
  /** `isActiveRevision` shows the published version instead of the draft. */
  showPreview: (isActiveRevision: boolean) => command(PREVIEW._GO_TO, {isActiveRevision}),
  closePreview: () => command(PREVIEW._EXIT),
  showDesktop: () => command(PREVIEW._DESKTOP),
  showMobile: () => command(PREVIEW._MOBILE),
};
