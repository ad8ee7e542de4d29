import {copyText} from '../clipboard';
import {showAlert} from '../dialogs';
import type {ShareFile, ShareText} from './types';

async function share(data: ShareData) {
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    if ((error as Error).name === 'AbortError') return false;
    throw error;
  }
}

/** Not every browser can share; then the text is ready to paste. */
export const shareText: ShareText = async (text, {subject} = {}) => {
  if (!navigator.share) {
    await copyText(text);
    showAlert('Copied', 'Paste it wherever you want to share it.');
    return undefined;
  }
  return share({title: subject, text});
};

/** Not every browser can share files; then the file is downloaded. */
export const shareFile: ShareFile = async ({name, type, base64}) => {
  const bytes = Uint8Array.from(atob(base64), character => character.charCodeAt(0));
  const file = new File([bytes], name, {type});
  if ('canShare' in navigator && navigator.canShare({files: [file]})) return share({files: [file]});

  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
};
