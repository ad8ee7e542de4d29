/*
 * Shows a web page inside the app, or a supplied offline page if there is no connection when the
 * component is created. Online, `open` works out the address and puts the source in state, and
 * only then is the web view rendered. From there `isLoading` and `failure` decide what covers the
 * page: a progress view, or a message with a button that reloads. Scripts injected by a parent
 * wait until loading has finished.
 */
import {createRef} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {addressOf, type WebPageData, webSourceOf} from '@/bridge/webPage';
import {PROGRESS_CIRCLE} from '@/constants/AppConstants/PROGRESS_CIRCLE';
import {Colors} from '@/constants/Colors';
import {ConnectionController} from '@/core/ConnectionController';
import {DeviceInfoController} from '@/core/DeviceInfoController';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {IS_ANDROID} from '@/platform/device';
import {WebView} from '@/platform/webView';
import type {WebViewHandle} from '@/platform/webView/types';
import {Icon} from '@/src/app/Components/images/Icon';
import {PendingView} from '@/src/app/Components/motion/PendingView';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface QNWebViewProps {
  data: WebPageData;
  close?(): void;
  onMessage?(data: string, address: string): void;
  style?: StyleProp<ViewStyle>;
}

interface QNWebViewState {
  /**
   * Stays undefined while the address is being worked out, and for the offline page.
   */
  source?: {uri: string; headers?: Record<string, string>};
  isLoading: boolean;
  /**
   * Undefined means no failure. An empty string is a failure without a description, for which a
   * general text is shown.
   */
  failure?: string;
}

export class QNWebView extends BaseComponent<QNWebViewProps, QNWebViewState> {
  state: QNWebViewState = {isLoading: true};
  private readonly page = createRef<WebViewHandle>();
  /**
   * Holds one script at most: a second one injected during loading replaces the first.
   */
  private heldScript?: string;
  /**
   * Connectivity is read once per instance, so a connection that returns later doesn't replace the
   * offline page. Without an `offlineView` this is undefined, and the page is opened as if online.
   */
  private readonly offlineHtml = ConnectionController.hasConnectivity() ? undefined : this.props.data.offlineView;

  componentDidMount() {
    super.componentDidMount();
    QNAnalyticsController.startScreen('In-app browser');
    if (this.offlineHtml) this.reportOffline();
    else void this.open();
  }

  private async open() {
    const {data, close} = this.props;
    let {requestURL} = data;
    try {
      // The address from the callback takes precedence; an empty result falls back to the one in
      // `data`. Assigning it to the outer variable lets the `catch` block use it too.
      requestURL = (await data.callback?.()) || requestURL;
      if (!requestURL) return;
      if (IS_ANDROID && requestURL.toLowerCase().endsWith('pdf')) close?.();
      this.setStateWrapper({source: await webSourceOf({...data, requestURL})});
    } catch (error) {
      Log.log('The page could not be opened with the session', error);
      // Opens the plain address without the headers. If the callback failed, this is the address
      // from `data`; if `webSourceOf` failed, it is the one the callback returned.
      if (requestURL) this.setStateWrapper({source: {uri: addressOf({...data, requestURL})}});
    }
  }

  private reportOffline() {
    const {offlineAnalyticsParams} = this.props.data;
    // The offline view is only tracked when the caller supplied parameters for it.
    if (!offlineAnalyticsParams) return;
    const properties = {...offlineAnalyticsParams, page: 'in_app_browser'};
    QNAnalyticsController.newTrackWithProperties('load', 'web_view', properties);
  }

  /**
   * The web view stays mounted beneath the failure message, so the ref still points to it and can
   * reload. Setting `isLoading` again brings back the progress cover and makes new scripts wait.
   */
  refresh = () => {
    this.setStateWrapper({failure: undefined, isLoading: true});
    this.page.current?.reload();
  };

  /** If the page is still loading, the script runs when it has loaded. */
  injectJavaScript(script: string) {
    if (this.state.isLoading) this.heldScript = script;
    else this.page.current?.injectJavaScript(script);
  }

  private onLoad = () => {
    this.setStateWrapper({isLoading: false});
    if (this.heldScript) this.page.current?.injectJavaScript(this.heldScript);
    // Cleared so that a later load, such as one after `refresh`, doesn't run the same script
    // again.
    this.heldScript = undefined;
  };

  /** A phone has opened the link in another app. If no page has loaded yet, this browser is empty and closes. */
  private onLeave = () => {
    if (this.state.isLoading) this.props.close?.();
  };

  render() {
    const {data, onMessage, style} = this.props;
    const {source, isLoading, failure} = this.state;
    // The offline page needs no source, so it skips this wait.
    if (!this.offlineHtml && !source) return <PendingView message="Loading..." progressType={PROGRESS_CIRCLE} />;

    // With offline HTML, `source` is undefined, which also turns scripts off and leaves out the
    // progress cover. The page's messages reach `onMessage` only for an authenticated request.
    return (
      <View style={[styles.page, style]}>
        <WebView
          ref={this.page}
          title={data.navTitle || 'Web page'}
          source={source ?? {html: this.offlineHtml ?? ''}}
          hasScripts={!!source}
          scriptBefore={data.isAuthenticatedRequest ? 'window.isQNInAppBrowser = true;' : undefined}
          onMessage={data.isAuthenticatedRequest ? onMessage : undefined}
          onLoad={this.onLoad}
          onLeave={this.onLeave}
          isHttpAllowed={Globals.IS_SIMULATOR}
          onError={description => this.setStateWrapper({isLoading: false, failure: description})}
          userAgent={DeviceInfoController.getUserAgentWrapper()}
          style={styles.web}
        />
        {isLoading && !this.offlineHtml ? (
          <View style={styles.cover}>
            <PendingView message="" progressType={PROGRESS_CIRCLE} />
          </View>
        ) : null}
        {failure === undefined ? null : <PageFailure text={failure} onRefresh={this.refresh} />}
      </View>
    );
  }
}

/**
 * Uses the same absolute cover as the progress view, so it hides the failed page completely. The
 * alert role and live region make screen readers announce it.
 */
const PageFailure = ({text, onRefresh}: {text: string; onRefresh(): void}) => (
  <View accessibilityRole="alert" accessibilityLiveRegion="assertive" style={[styles.cover, styles.failure]}>
    <PaperText style={[Typography.body16, styles.text]}>{text || 'The page cannot be loaded'}</PaperText>
    <Pressable accessibilityRole="button" onPress={onRefresh} style={styles.refresh}>
      <Icon name="retry" color={Colors.BLUE._THREE} />
      <PaperText style={[Typography.title16, {color: Colors.BLUE._THREE}]}>TRY TO REFRESH</PaperText>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1},
  web: {flex: 1},
  cover: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: Colors.WHITE._THREE},
  failure: {alignItems: 'center', justifyContent: 'center', gap: 12},
  text: {textAlign: 'center', marginHorizontal: 20},
  refresh: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12},
});
