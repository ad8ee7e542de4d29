interface PageOptions {
  /** The page is an article, which iPhones can show in reader mode, without the site's header and menus. */
  isArticle?: boolean;
}

/** Shows a web page over the app. The member returns to the app by closing it. */
export type OpenInAppBrowser = (address: string, options?: PageOptions) => Promise<void>;
