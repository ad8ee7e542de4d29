export interface Links {
  openURL(url: string): Promise<void>;
  canOpenURL(url: string): Promise<boolean>;
  /** The address that started the app, if one did. */
  initialURL(): Promise<string | null>;
  subscribe(listener: (url: string) => void): () => void;
}
