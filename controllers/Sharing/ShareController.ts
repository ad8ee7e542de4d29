/*
 * Entry point for sharing and copying. A record's sharing menu is imported when it is first
 * wanted, while a lead form's link goes straight to the platform's share dialog.
 */
import {Log} from '@/core/Log';
import {notices} from '@/navigation/notices';
import {shareText} from '@/platform/share';
import {copyTextToClipboard} from './copyTextToClipboard';
import type {Shared} from './shareTexts';

export const ShareController = {
  copyTextToClipboard,

  async share(shared: Shared) {
    const {share} = await import('./share');
    await share(shared);
  },

  async shareLeadForm(url: string) {
    const message = `We would appreciate it if you could take a brief moment to provide the requested information in this form: ${url}`;
    const subject = 'Would you kindly spare a moment to complete this form?';
    try {
      await shareText(message, {subject, dialogTitle: 'Share your form via:'});
    } catch (error) {
      Log.error('A lead form was not shared', error);
      // The failure ends here: the caller's promise resolves whether or not the form was shared,
      // so it can't be used as proof.
      void notices.error('Couldn’t share this');
    }
  },

  /** Does nothing, because only iPhones can share a page as a PDF. */
  async shareHtmlAsPdf(_html: string, _options?: object, _analytics?: object) {},
};
