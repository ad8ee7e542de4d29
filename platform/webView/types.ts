import type {ComponentType, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export type WebPage = {uri: string; headers?: Record<string, string>} | {html: string};

export interface WebViewHandle {
  injectJavaScript(script: string): void;
  reload(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** For screen readers. */
  title: string;
  source: WebPage;
  /** Runs on each loaded page before the page's own scripts. */
  scriptBefore?: string;
  scriptAfter?: string;
  /** True by default; must be false for content from outside, such as emails. */
  hasScripts?: boolean;
  /** Links don't open anything. The page's own script can report which link was tapped. */
  isClosed?: boolean;
  /** On phones. True by default. */
  isCached?: boolean;
  /** If false, phones open links without HTTPS outside of this view. */
  isHttpAllowed?: boolean;
  /** Called when the page calls `window.ReactNativeWebView.postMessage`. */
  onMessage?(data: string, address: string): void;
  onLoad?(): void;
  /** Called when a phone has opened a link outside of this view. */
  onLeave?(): void;
  /** Called when a phone has stopped the page to free memory. Without this function, the page is loaded again. */
  onLost?(): void;
  onError?(description: string): void;
  /** Added to the user agent on phones. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Shows a web page in the app. In a browser, the app can only access pages of its own origin. A page from an HTML text
 * has no origin there, and can only reach the app by `onMessage`.
 */
export type WebViewComponent = ComponentType<WebViewProps>;
