/*
 * Loads the blog's RSS feed and puts either its articles or the reason of the failure into the
 * content store.
 */
import {URLS} from '@/constants/AppConstants/URLS';
import {rootStore} from '@/stores/rootStore';
import {readFeed} from './readFeed';

export const ContentFeedService = {
  /** The blog is public, so no credentials are sent. */
  async fetchAndParseRss() {
    const {contentStore} = rootStore;
    try {
      const response = await fetch(URLS._BLOG_FEED_RSS, {credentials: 'omit'});
      // If readFeed throws, setBlogRssItems isn't reached and the catch block reports the error.
      contentStore.setBlogRssItems(readFeed(await response.text()));
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error);
      contentStore.setLoadingStatusError(`Failed to fetch or parse the RSS feed: ${reason}`);
    }
  },
};
