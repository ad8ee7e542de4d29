export interface Links {
  /** Rejects when no app can open the URL. Android doesn't say so beforehand. */
  openURL(url: string): Promise<void>;
  /** The URL that has started the app, if any. */
  initialURL(): Promise<string | null>;
  subscribe(listener: (url: string) => void): () => void;
}
