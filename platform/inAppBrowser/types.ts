interface PageOptions {
  /** The page is an article, which iPhones can show in reader mode, without the site's header and menus. */
  isArticle?: boolean;
}

export type OpenInAppBrowser = (address: string, options?: PageOptions) => Promise<void>;
