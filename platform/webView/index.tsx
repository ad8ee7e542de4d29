import type {Ref} from 'react';
import {WebView as NativeWebView, type WebViewMessageEvent} from 'react-native-webview';
import type {WebViewComponent} from './types';

export const WebView: WebViewComponent = ({
  ref,
  title,
  scriptBefore,
  scriptAfter,
  hasScripts = true,
  isCached = true,
  isHttpAllowed = true,
  isClosed = false,
  onMessage,
  onError,
  userAgent,
  ...props
}) => (
  <NativeWebView
    {...props}
    ref={ref as Ref<NativeWebView>}
    accessibilityLabel={title}
    injectedJavaScriptBeforeContentLoaded={scriptBefore}
    injectedJavaScript={scriptAfter}
    javaScriptEnabled={hasScripts}
    cacheEnabled={isCached}
    originWhitelist={isHttpAllowed ? ['https://*', 'http://*'] : ['https://*']}
    onShouldStartLoadWithRequest={isClosed ? ({url}) => url === 'about:blank' : undefined}
    setSupportMultipleWindows={!isClosed}
    onMessage={onMessage && (({nativeEvent}: WebViewMessageEvent) => onMessage(nativeEvent.data, nativeEvent.url))}
    onError={({nativeEvent}) => onError?.(nativeEvent.description)}
    onHttpError={({nativeEvent}) => onError?.(`The server answered ${nativeEvent.statusCode}`)}
    applicationNameForUserAgent={userAgent}
  />
);
