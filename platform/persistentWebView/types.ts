import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

interface PersistentWebViewProps {
  /** Runs before the page's own scripts, on every page that is reached. */
  scriptBefore?: string;
  onMessage?(data: string, address: string): void;
  onError?(description: string): void;
  /** A phone has taken the page's memory. */
  onLost?(): void;
  userAgent?: string;
  isHttpAllowed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One page that lives as long as the session. At most one view shows it; the newest takes it. */
export interface PersistentPage {
  /** The first load waits for the first view, whose script may have to prepare it. */
  navigate(page: {uri: string; headers?: Record<string, string>}): void;
  injectJavaScript(script: string): void;
  /** Tells that the page has gone or loads anew: nothing that is injected now reaches the one that follows. */
  whenGone(listener: () => void): () => void;
  /** The next `navigate` begins with a fresh page. The script is the last that the old one runs. */
  destroy(lastScript?: string): void;
}

export type PersistentWebViewComponent = ComponentType<PersistentWebViewProps>;
