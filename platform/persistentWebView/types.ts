import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

interface PersistentWebViewProps {
  /** Runs on each loaded page before the page's own scripts. */
  scriptBefore?: string;
  onMessage?(data: string, address: string): void;
  onError?(description: string): void;
  /** Called when a phone has stopped the page to free memory. */
  onLost?(): void;
  userAgent?: string;
  isHttpAllowed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A web page that stays loaded during the whole session. At most one view shows it: the newest. */
export interface PersistentPage {
  /** The first load waits until a view shows the page, because the view's script may have to prepare it. */
  navigate(page: {uri: string; headers?: Record<string, string>}): void;
  injectJavaScript(script: string): void;
  /**
   * Calls the listener when the page has gone or is loading again. Scripts that are injected at this moment don't reach
   * the next page.
   */
  whenGone(listener: () => void): () => void;
  /** Removes the page, after it has run `lastScript`. The next `navigate` loads a new page. */
  destroy(lastScript?: string): void;
}

export type PersistentWebViewComponent = ComponentType<PersistentWebViewProps>;
