import {attempt} from '@/core/attempt';
import {persistentPage} from '@/platform/persistentWebView';
import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';
import {FORGET_WORDS} from './FORGET_SESSION';

const NOTE = `${OF_DEVICE}wordsLeft`;

/** A logout may find no page that could forget what was typed there: a phone that only ends it at a start has none. */
export const forgetWordsLater = () => attempt('Noting the words left', () => storage.setItem(NOTE, 'true'));

/** For a page that has just come, before a file opens there. */
export const forgetWordsLeft = () =>
  attempt('Forgetting the words left', () => {
    if (!storage.getItem(NOTE)) return;
    persistentPage.injectJavaScript(FORGET_WORDS);
    storage.removeItem(NOTE);
  });
