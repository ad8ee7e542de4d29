/*
 * Records shared texts and reports success without opening anything.
 */
import type {ShareFile, ShareText} from './types';

export const sharedTexts: string[] = [];

export const shareText: ShareText = async text => {
  sharedTexts.push(text);
  return true;
};
export const shareFile: ShareFile = async () => true;
