import {openLink} from '@/bridge/openLink';

interface Attachment {
  url?: string | null;
  fileType?: string | null;
}

/** Pictures show in the app. Other files open outside, because a page of the app would only download them. */
export const openAttachment = ({url, fileType}: Attachment) =>
  void openLink(url ?? '', /^(jpe?g|png|gif|webp)$/i.test(fileType ?? '') ? 'page' : 'file');
