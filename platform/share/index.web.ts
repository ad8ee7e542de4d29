import {copyText} from '../clipboard';
import {showAlert} from '../dialogs';
import type {ShareText} from './types';

/** Not every browser can share; then the text is ready to paste. */
export const shareText: ShareText = async (text, {subject} = {}) => {
  if (!navigator.share) {
    await copyText(text);
    showAlert('Copied', 'Paste it wherever you want to share it.');
    return true;
  }
  try {
    await navigator.share({title: subject, text});
    return true;
  } catch (error) {
    if ((error as Error).name === 'AbortError') return false;
    throw error;
  }
};
