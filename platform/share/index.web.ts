import {copyText} from '../clipboard';
import {showAlert} from '../dialogs';
import type {ShareOptions} from './types';

/** Not every browser can share; then the text is ready to paste. */
export async function shareText(text: string, {subject}: ShareOptions = {}) {
  if (!navigator.share) {
    await copyText(text);
    showAlert('Copied', 'Paste it wherever you want to share it.');
    return;
  }
  try {
    await navigator.share({title: subject, text});
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error; // the member changed their mind
  }
}
