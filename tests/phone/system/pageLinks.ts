import type {Page} from '@playwright/test';
import type {Phone} from '../Phone';
import type {View} from '../window/View';

/** Whether the app has let the last page go where it leads. */
let isAllowed = true;

export const webViewModule = {
  shouldStartLoadWithLockIdentifier: (is: boolean) => {
    isAllowed = is;
  },
  isFileUploadSupported: async () => true,
};

/** Before a page leads to another one, Android asks the app. What the app itself opens needs no question. */
export async function askBeforeLinks(phone: Phone, view: View, page: Page) {
  const {serverUrl} = phone.engine.globals.quillnestSettings;
  const mayOpen = (url: string) => {
    const {newSource, messagingModuleName} = view.props;
    if (url === newSource?.uri || url.startsWith(serverUrl)) return true; // on a phone the service speaks https
    const nativeEvent = {url, lockIdentifier: 1};
    phone.engine.call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', {nativeEvent, messagingModuleName});
    return isAllowed;
  };

  const session = await page.context().newCDPSession(page);
  const decide = async (requestId: string, url: string) => {
    if (mayOpen(url)) return session.send('Fetch.continueRequest', {requestId});
    await session.send('Fetch.failRequest', {requestId, errorReason: 'Aborted'});
    const state = {url, title: '', loading: false, canGoBack: false, canGoForward: false};
    phone.window.sendSoon(view, 'topLoadingFinish', state);
  };
  session.on('Fetch.requestPaused', ({requestId, request}) => {
    decide(requestId, request.url).catch(() => {}); // the page may have gone meanwhile
  });
  await session.send('Fetch.enable', {patterns: [{resourceType: 'Document'}]});
}
