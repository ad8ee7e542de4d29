import {tryAndLog} from '@/core/tryAndLog';
import {persistentPage} from '@/platform/persistentWebView';
import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';
import {clearUnsavedTextScript} from './FORGET_SESSION';

const KEY_PREFIX = `${OF_DEVICE}wordsLeft.`;

/** Noted on the device, because during a logout there may be no page from which the text could be removed. */
export const clearUnsavedTextLater = (memberId: string) =>
  tryAndLog('Storing that unsaved text has to be cleared', () => storage.setItem(KEY_PREFIX + memberId, 'true'));

/** Removes the noted text from a page that has just loaded, before the page opens a file. */
export const clearUnsavedText = () =>
  tryAndLog('Clearing unsaved text', () => {
    for (const key of storage.getAllKeys().filter(name => name.startsWith(KEY_PREFIX))) {
      persistentPage.injectJavaScript(clearUnsavedTextScript(key.slice(KEY_PREFIX.length)));
      storage.removeItem(key);
    }
  });
