/*
 * Shows an HTML document above a button that shares it as a PDF. The document is either ready in
 * `htmlSource` or produced by `onStart` on mount, behind a loading view. The page and the share
 * read the same `html` state, so the member shares what is on screen. With no HTML at the end, a
 * message takes the place of both the page and the button.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ShareableWebData} from '@/bridge/WebViewScreens';
import {PROGRESS_CIRCLE} from '@/constants/AppConstants/PROGRESS_CIRCLE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {WebView} from '@/platform/webView';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PendingView} from '@/src/app/Components/motion/PendingView';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const PAGE = 'shareable_web_view';

export function ShareableWeb({componentId, onStart, htmlSource, ctaText = 'SHARE', ...share}: ShareableWebProps) {
  const [html, setHtml] = useState(htmlSource);
  // True from the first render if there is something to produce. Starting with false would briefly
  // show the failure message when no `htmlSource` is given.
  const [isLoading, setLoading] = useState(!!onStart);
  const [isSharing, setSharing] = useState(false);

  const close = () => {
    QNAnalyticsController.newTrackWithProperties('tap', 'shareable web view closed', {page: PAGE});
    NavigationAdapter.dismissModal(componentId, 'ShareableWeb');
  };
  const analytics = {mainEvent: 'load', eventName: 'shareable web view', pageName: 'Shareable Web Screen View'};
  useNavigationScreen(componentId, analytics, close, buttonId => {
    if (buttonId === Screens.WEB_SHAREABLE.SCREEN._CLOSE) close();
  });
  useOnMount(async () => {
    // Without `onStart` the loading flag began as false, so there is nothing to end.
    if (!onStart) return;
    // `setHtml` is reached only once `onStart` has resolved, so a failure leaves a given
    // `htmlSource` in place.
    await tryAndLog('Producing a document', async () => setHtml(await onStart()));
    setLoading(false);
  });

  const onSharePress = async () => {
    QNAnalyticsController.newTrackWithProperties('tap', 'web page shared', {page: PAGE});
    setSharing(true);
    // The button is drawn only when `html` isn't empty, so the `''` here just satisfies the type.
    await tryAndLog('Sharing a document', () =>
      ShareController.shareHtmlAsPdf(html ?? '', share.shareOptions, share.shareAnalyticsParams),
    );
    setSharing(false);
  };

  // Checked before `html`, which may still be empty while `onStart` is working and would then look
  // like a failure.
  if (isLoading) return <PendingView message="Loading..." progressType={PROGRESS_CIRCLE} />;
  // An empty string counts as a failure, just like undefined.
  if (!html) {
    return (
      <View accessibilityRole="alert" accessibilityLiveRegion="assertive" style={[styles.screen, styles.failure]}>
        <PaperText style={Typography.body16}>The page cannot be loaded</PaperText>
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <WebView title="Document" source={{html}} hasScripts={false} style={styles.document} />
      <View style={styles.bar}>
        <QNActionButton text={ctaText} size="large" isBusy={isSharing} onPress={onSharePress} />
      </View>
    </View>
  );
}

interface ShareableWebProps extends ShareableWebData {
  componentId: string;
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  failure: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.WHITE._THREE},
  document: {flex: 1},
  bar: {padding: 14},
});
