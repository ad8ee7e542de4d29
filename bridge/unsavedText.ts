import {tryAndLog} from '@/core/tryAndLog';
import {persistentPage} from '@/platform/persistentWebView';
import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';
import {clearUnsavedTextScript} from './FORGET_SESSION';

const KEY_PREFIX = `${OF_DEVICE}wordsLeft.`;

/**
 * Notes on the device that a member's unsaved text has to be removed from the hosted page. During the logout there may
 * be no page that could do this, for example when a phone finishes the logout at its next start.
 */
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
