import {type Ref, useState} from 'react';
import {WebView as NativeWebView, type WebViewMessageEvent} from 'react-native-webview';
import {links} from '../links';
import type {WebViewComponent, WebViewProps} from './types';

type Limits = Pick<WebViewProps, 'source' | 'isClosed' | 'isHttpAllowed' | 'onLeave'>;

/** A stranger's text must not drive other apps, nor this one. */
const MAY_LEAVE_A_TEXT = /^(https?|mailto|tel):/i;

/**
 * Whether the view itself goes where a link leads; the system opens the others. The view's own way is to ask first
 * whether an app takes the call or the e-mail, and newer Androids hide those apps.
 */
function staysInView(url: string, {source, isClosed, isHttpAllowed, onLeave}: Limits) {
  if (isClosed || url === 'about:blank') return url === 'about:blank';
  const isText = 'html' in source;
  if (!isText && (isHttpAllowed ? /^https?:/i : /^https:/i).test(url)) return true;
  if (!isText || MAY_LEAVE_A_TEXT.test(url)) {
    links.openURL(url).catch(() => {});
    onLeave?.();
  }
  return false;
}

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
      containerStyle={style} // `style` reaches only the page within, whose container would keep its `flex: 1`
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
      onHttpError={({nativeEvent}) => onError?.(`The server answered ${nativeEvent.statusCode}`)}
      onRenderProcessGone={onLost ?? (() => setLife(life + 1))} // the system takes its memory back from apps that wait
      applicationNameForUserAgent={userAgent}
    />
  );
};
