export interface Links {
  /** Rejects when no app can open the URL. Android doesn't say so beforehand. */
  openURL(url: string): Promise<void>;
  initialURL(): Promise<string | null>;
  subscribe(listener: (url: string) => void): () => void;
}
