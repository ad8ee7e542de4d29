import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PageMessage} from '@/bridge/handlePageMessage';
import {DO_NOTHING, type WebViewAction} from '@/bridge/WebViewActionGenerators';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {PageCover} from '@/src/app/Components/pages/persistentWebView/PageCover';
import {PersistentWebViewWrapper} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewWrapper';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface FlowBuilderModalProps {
  componentId: string;
  /** The commands that make the web page show this view, and return to the previous one. */
  opening(): WebViewAction;
  closing(): WebViewAction;
  /** The event that the web page sends after the command `opening`. */
  loadedEvent: string;
  closeId: string;
  analytics: {eventName: string; pageName: string};
  onMessage?(message: PageMessage): void;
  header?: ReactNode;
  children?: ReactNode;
}

/** Shows another view of the open file in a modal, such as its preview. It uses the web page of the builder below. */
export function FlowBuilderModal(props: FlowBuilderModalProps) {
  const {componentId, opening, closing, loadedEvent, closeId, analytics, onMessage} = props;
  const [isLoading, setLoading] = useState(true);
  const failure = useRef<ReturnType<typeof notices.error>>(undefined);

  const dismiss = () => NavigationAdapter.dismissModal(componentId, 'AC28');
  useNavigationScreen(componentId, {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, ...analytics}, dismiss, buttonId => {
    if (buttonId === closeId) dismiss();
  });

  const hear = (message: PageMessage) => {
    const {eventName, eventData} = message;
    if (eventName === loadedEvent) setLoading(false);
    // After a reload, the web page shows the file in the builder's view, so this view has to be opened again.
    if (eventName === WEBVIEW_API.FLOW.INBOUND._LOADED) {
      setLoading(true);
      injectJavaScript(opening());
    }
    if (eventName === WEBVIEW_API.INBOUND._SERVER_ERROR) {
      failure.current = notices.error(eventData.message);
      if (isLoading) dismiss();
    }
    // When the member tries to sign again, the message about the failed attempt is no longer needed.
    if (eventName === WEBVIEW_API.FLOW.INBOUND.CONTRACT._SIGN_CONTRACT_CLICKED) failure.current?.hide();
    onMessage?.(message);
  };

  useOnMount(() => {
    injectJavaScript(opening());
    return () => injectJavaScript(closing());
  });

  return (
    <View style={styles.screen}>
      {props.header}
      <View style={styles.page}>
        <PersistentWebViewWrapper
          name="flowModal"
          componentId={componentId}
          action={DO_NOTHING}
          onMessage={hear}
          style={styles.page}
        />
        {isLoading ? (
          <PageCover>
            <ProgressCircle indeterminate progress={0} color={Colors._QUILLNEST} />
          </PageCover>
        ) : null}
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  page: {flex: 1},
});
