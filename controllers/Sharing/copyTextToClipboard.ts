/*
 * Copies a text and then confirms it with the caller's notice. A failed copy is logged and
 * reported here, so callers needn't catch it.
 */
import {AppController} from '@/controllers/App/AppController';
import {Log} from '@/core/Log';
import {notices} from '@/navigation/notices';
import {copyText} from '@/platform/clipboard';

export async function copyTextToClipboard(text: string, notice: string) {
  try {
    await copyText(text);
    await AppController.showQuickLightBoxNotification(notice, 'check');
  } catch (error) {
    Log.error('Nothing was copied', error);
    void notices.error('Couldn’t copy this');
  }
}
