import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import type {Attachment} from '@/controllers/Emails/AttachmentsObject';

const {_FLOW, _QN_FILE, _IMAGE} = WORKSPACE_FILES;

const END = 20;

/** For an image without a name, returns the end of its ID or URL. */
export function nameOf(attachment: Attachment) {
  if (attachment.type === _FLOW || attachment.type === _QN_FILE) return attachment.value.title ?? '';
  if (attachment.type !== _IMAGE) return attachment.item.assetName ?? '';
  const {name, cloudinaryPublicId, url} = attachment.item;
  if (name) return name;
  if (cloudinaryPublicId) return `Image: ...${cloudinaryPublicId.slice(-END, -1)}`;
  return url ? `Image: ...${url.slice(-END)}` : 'Image';
}

/** "PDF" for "brief.final.pdf". */
export const endingOf = (fileName: string) => fileName.slice(fileName.lastIndexOf('.') + 1).toUpperCase();
