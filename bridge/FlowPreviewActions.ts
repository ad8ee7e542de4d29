import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {command} from './commands/command';

const {PREVIEW} = WEBVIEW_API.FLOW.OUTBOUND;

/** Commands for the preview, which shows a smart file as clients see it on a phone or a desktop. */
export const FlowPreviewActions = {
  /** `isActiveRevision` shows the published version instead of the draft. */
  showPreview: (isActiveRevision: boolean) => command(PREVIEW._GO_TO, {isActiveRevision}),
  closePreview: () => command(PREVIEW._EXIT),
  showDesktop: () => command(PREVIEW._DESKTOP),
  showMobile: () => command(PREVIEW._MOBILE),
};
