import {tryAndLog} from '@/core/tryAndLog';
import {persistentPage} from '@/platform/persistentWebView';
import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';
import {clearUnsavedTextScript} from './FORGET_SESSION';

const NOTE = `${OF_DEVICE}wordsLeft.`;

/** A logout may find no page that could forget what was typed there: a phone that only ends it at a start has none. */
export const clearUnsavedTextLater = (memberId: string) =>
  tryAndLog('Noting the words left', () => storage.setItem(NOTE + memberId, 'true'));

/** For a page that has just come, before a file opens there. */
export const clearUnsavedText = () =>
  tryAndLog('Forgetting the words left', () => {
    for (const note of storage.getAllKeys().filter(key => key.startsWith(NOTE))) {
      persistentPage.injectJavaScript(clearUnsavedTextScript(note.slice(NOTE.length)));
      storage.removeItem(note);
    }
  });
