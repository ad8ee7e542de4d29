import {type Ref, useState} from 'react';
import {WebView as NativeWebView, type WebViewMessageEvent} from 'react-native-webview';
import {staysInView} from './staysInView';
import type {WebViewComponent} from './types';

export const WebView: WebViewComponent = ({
  ref,
  title,
  source,
  scriptBefore,
  scriptAfter,
  hasScripts = true,
  isCached = true,
  isHttpAllowed = true,
  isClosed = false,
  onMessage,
  onError,
  onLeave,
  onLost,
  userAgent,
  style,
  ...props
}) => {
  const [life, setLife] = useState(0);
  return (
    <NativeWebView
      {...props}
      key={life}
      ref={ref as Ref<NativeWebView>}
      containerStyle={style} // `style` only applies to the inner view, and its container would keep `flex: 1`
      accessibilityLabel={title}
      source={source}
      injectedJavaScriptBeforeContentLoaded={scriptBefore}
      injectedJavaScript={scriptAfter}
      javaScriptEnabled={hasScripts}
      cacheEnabled={isCached}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => staysInView(url, {source, isClosed, isHttpAllowed, onLeave})}
      setSupportMultipleWindows={!isClosed}
      onMessage={onMessage && (({nativeEvent}: WebViewMessageEvent) => onMessage(nativeEvent.data, nativeEvent.url))}
      onError={({nativeEvent}) => onError?.(nativeEvent.description)}
      onHttpError={({nativeEvent}) => onError?.(`The server responded with ${nativeEvent.statusCode}`)}
      // The system may stop the page of an app in the background to free memory. A new key loads it again.
      onRenderProcessGone={onLost ?? (() => setLife(life + 1))}
      applicationNameForUserAgent={userAgent}
    />
  );
};
