import {showFile} from '@/controllers/ClassicFiles/showFile';
import {trackAttachmentTap} from './trackAttachmentTap';

/** `type`: as what the tap is tracked. */
export function openWorkspaceFileLink(fileId: string, type?: string | null) {
  if (type) trackAttachmentTap(type);
  void showFile(fileId);
}
