interface PageOptions {
  /** An article, which an iPhone can show without its site's head and menus. */
  isArticle?: boolean;
}

/** Shows a page over the app; closing it leads back. */
export type OpenInAppBrowser = (address: string, options?: PageOptions) => Promise<void>;
