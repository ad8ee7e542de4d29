/*
 * Offers the ways to share a post or profile in an action sheet and runs the chosen one. Each
 * entry of CHANNELS pairs its label with a function that builds the text and opens an app, copies
 * the link or shows the system's dialog. Failures meet in the catch of share.
 */
import {facebookShareUrl} from '@/core/externalUrls';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {notices} from '@/navigation/notices';
import {shareText} from '@/platform/share';
import {copyTextToClipboard} from './copyTextToClipboard';
import {emailAbout, generalTexts, messageAbout, type Shared} from './shareTexts';

async function openWriter(address: string) {
  // A falsy result becomes an error, so that share reports it like a rejected promise.
  if (!(await openExternalUrl(address))) throw new Error('No app can open this link');
}

async function mail(shared: Shared) {
  const {subject, text} = emailAbout(shared);
  // Without the encoding, an "&" in a name would start a new mail field: "Halloran & Light"
  // becomes "Halloran%20%26%20Light".
  await openWriter(`mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(text)}`);
}

function shareAnyhow(shared: Shared) {
  const {subject, text, dialogTitle} = generalTexts(shared);
  return shareText(text, {subject, dialogTitle});
}

/**
 * Here url is required, though Shared leaves it optional, because share checks it before the sheet
 * opens.
 */
type Channel = {title: string; icon: string; channel: string; run(shared: Shared & {url: string}): Promise<unknown>};

const CHANNELS: Channel[] = [
  {title: 'Share via Email', icon: 'send', channel: 'email', run: mail},
  {
    title: 'Share via Message',
    icon: 'chat',
    channel: 'sms',
    run: shared => openWriter(`sms:?body=${encodeURIComponent(messageAbout(shared))}`),
  },
  {
    title: 'Share to Facebook',
    icon: 'share',
    channel: 'facebook',
    run: ({url}) => openWriter(facebookShareUrl(url)),
  },
  {title: 'Copy link', icon: 'copy', channel: 'copy link', run: ({url}) => copyTextToClipboard(url, 'Link copied')},
  {title: 'More share options', icon: 'dots', channel: 'more', run: shareAnyhow},
];

export async function share(shared: Shared) {
  const {url, afterShareTap, contentType = '', id} = shared;
  if (!url) return void notices.error('There is no link to share yet');
  await ActionSheetPresenter.showActionSheetWithOptions({title: 'Share', options: CHANNELS}, ({channel, run}) => {
    // Not awaited, so the callback and the analytics below record the tap, even if sharing fails
    // later.
    run({...shared, url}).catch(error => {
      Log.error(`Sharing by ${channel} failed`, error);
      void notices.error('Couldn’t share this');
    });
    afterShareTap?.(channel);
    QNAnalyticsController.trackSpecialShare(contentType, id);
  });
}
