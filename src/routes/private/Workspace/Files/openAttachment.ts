import {openLink} from '@/bridge/openLink';

interface Attachment {
  url?: string | null;
  fileType?: string | null;
}

/** Images open in the app. Other files open outside of it, because a web page in the app would only download them. */
export const openAttachment = ({url, fileType}: Attachment) =>
  void openLink(url ?? '', /^(jpe?g|png|gif|webp)$/i.test(fileType ?? '') ? 'page' : 'file');
