export interface Links {
  /** Rejects when no app takes the address. Android does not tell beforehand. */
  openURL(url: string): Promise<void>;
  /** The address that started the app, if one did. */
  initialURL(): Promise<string | null>;
  subscribe(listener: (url: string) => void): () => void;
}
