import type {ComponentType, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export type WebPage = {uri: string; headers?: Record<string, string>} | {html: string};

export interface WebViewHandle {
  injectJavaScript(script: string): void;
  reload(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** What the page is, for those who cannot see it. */
  title: string;
  source: WebPage;
  /** Runs before the page's own scripts, on every page that is reached. */
  scriptBefore?: string;
  /** Runs when a page has loaded. */
  scriptAfter?: string;
  /** Off for pages from outside, such as e-mails. On unless false. */
  hasScripts?: boolean;
  /** Nothing leads to another page, nor opens one. The page's own script can tell which link was tapped. */
  isClosed?: boolean;
  /** Phones keep what a page loads, unless false. */
  isCached?: boolean;
  /** A phone leaves the page rather than follow a plain link, if false. */
  isHttpAllowed?: boolean;
  /** What the page says with `window.ReactNativeWebView.postMessage`. */
  onMessage?(data: string, address: string): void;
  onLoad?(): void;
  /** A phone opens elsewhere what the page leads to. */
  onLeave?(): void;
  /** A phone has taken the page's memory. Unless this brings another page, the same one begins anew. */
  onLost?(): void;
  onError?(description: string): void;
  /** Added to the name under which the phone asks for pages. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * A web page in the app. Only pages of the service's own origin can be spoken to in the browser; one that is given as
 * text belongs to no origin there, and reaches nothing of the app's but `onMessage`.
 */
export type WebViewComponent = ComponentType<WebViewProps>;
