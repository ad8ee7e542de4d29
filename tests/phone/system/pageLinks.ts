import type {Page} from '@playwright/test';
import type {Phone} from '../Phone';
import type {View} from '../window/View';

/** Whether the app has allowed the last navigation of a web page. */
let isAllowed = true;

export const webViewModule = {
  shouldStartLoadWithLockIdentifier: (is: boolean) => {
    isAllowed = is;
  },
  isFileUploadSupported: async () => true,
};

/** Asks the app before a web page opens another page, as Android does. URLs that the app itself opens are allowed. */
export async function askBeforeLinks(phone: Phone, view: View, page: Page) {
  const {serverUrl} = phone.engine.globals.quillnestSettings;
  const mayOpen = (url: string) => {
    const {newSource, messagingModuleName} = view.props;
    // The app allows only https. The local server has no https, unlike the server that phones use.
    if (url === newSource?.uri || url.startsWith(serverUrl)) return true;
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
    decide(requestId, request.url).catch(() => {}); // the page may be closed by now
  });
  await session.send('Fetch.enable', {patterns: [{resourceType: 'Document'}]});
}
