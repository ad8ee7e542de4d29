import {tryAndLog} from '@/core/tryAndLog';
import {persistentPage} from '@/platform/persistentWebView';
import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';
import {clearUnsavedTextScript} from './FORGET_SESSION';

const KEY_PREFIX = `${OF_DEVICE}wordsLeft.`;

/** A logout may find no page that could forget what was typed there: a phone that only ends it at a start has none. */
export const clearUnsavedTextLater = (memberId: string) =>
  tryAndLog('Noting the words left', () => storage.setItem(KEY_PREFIX + memberId, 'true'));

/** For a page that has just come, before a file opens there. */
export const clearUnsavedText = () =>
  tryAndLog('Forgetting the words left', () => {
    for (const key of storage.getAllKeys().filter(name => name.startsWith(KEY_PREFIX))) {
      persistentPage.injectJavaScript(clearUnsavedTextScript(key.slice(KEY_PREFIX.length)));
      storage.removeItem(key);
    }
  });
