import {showFile} from '@/controllers/ClassicFiles/showFile';
import {trackAttachmentTap} from './trackAttachmentTap';

/** `type` is the type of the attachment in the analytics. */
export function openWorkspaceFileLink(fileId: string, type?: string | null) {
  if (type) trackAttachmentTap(type);
  void showFile(fileId);
}
