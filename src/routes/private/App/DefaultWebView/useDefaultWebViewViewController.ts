/*
 * Turns the messages of a web page into native actions and tells the screen when to cover the
 * page. Each message is looked up by its event name in `handlers`; most handlers open something
 * and return at once, while two of them change the loading flags that together make `isCovered`.
 */
import {useState} from 'react';
import type {PageMessage} from '@/bridge/handlePageMessage';
import {openFromPage} from '@/bridge/openFromPage';
import type {WebAppPageData} from '@/bridge/WebViewScreens';
import {Screens} from '@/constants/Screens';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {trackSocialTap} from '@/controllers/App/outsideLinks';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import {openIdentifyBusinessTypeActionSheet} from '@/controllers/Finance/bankAccountScreens';
import {showCreateFlowScreen} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

const {INBOUND, BANK_ACCOUNT, GENERAL} = WEBVIEW_API;

export function useDefaultWebViewViewController(componentId: string, {analyticsData, onClose}: WebAppPageData) {
  // Starts as true, so the page is covered from the first render until it sends `_VIEW_LOADED`.
  const [isLoading, setLoading] = useState(true);
  const [isOpeningFile, setOpeningFile] = useState(false);

  const close = () => NavigationAdapter.dismissModal(componentId, 'DefaultWebView');
  useNavigationScreen(componentId, analyticsData, close, buttonId => {
    if (buttonId === Screens.DEFAULT_WEBVIEW._CLOSE) close();
  });
  // Returned, not called: it serves as the cleanup, so the caller's `onClose` runs when the screen
  // is removed, whether or not that went through `close`.
  useOnMount(() => onClose);

  const print = ({url}: PageMessage) => void openFromPage(url);
  const handlers: Record<string, ((message: PageMessage) => void) | undefined> = {
    [INBOUND._VIEW_LOADED]: () => setLoading(false),
    [INBOUND._PRINT_FILE]: print,
    [INBOUND._PRINT_PDF]: print,

    // The page stays covered while the file is being opened. `finally` lifts the cover even if
    // `showFile` rejects; without it, one failed file would leave the page covered.
    async [INBOUND._OPEN_FILE]({eventData}) {
      setOpeningFile(true);
      try {
        await showFile(eventData.file_id);
      } finally {
        setOpeningFile(false);
      }
    },
    [INBOUND._OPEN_FLOW]: ({eventData}) =>
      void showFlow({flowId: eventData.flow_id, workspaceId: eventData.workspace_id, isOpeningStandaloneFile: true}),
    [GENERAL._PAYMENTS_CREATE_NEW_INVOICE]: () =>
      void showCreateFlowScreen({isOpeningStandaloneFile: true, isGoToInvoiceDirectly: true}),

    [BANK_ACCOUNT.IDENTITY_BUSINESS_TYPE_CLICKED]: () => void openIdentifyBusinessTypeActionSheet(),
    [BANK_ACCOUNT.ON_STRIPE_AGREEMENT_LINK_CLICK]({eventData}) {
      trackSocialTap('stripe_agreement_link');
      void openFromPage(eventData.linkUrl);
    },
  };

  return {
    isCovered: isLoading || isOpeningFile,
    // Only the object's own keys count. An event named `toString` is therefore ignored instead of
    // reaching the method that plain objects inherit, and an unknown name simply gives undefined.
    onMessage: (message: PageMessage) =>
      Object.hasOwn(handlers, message.eventName) ? handlers[message.eventName]?.(message) : undefined,
  };
}
