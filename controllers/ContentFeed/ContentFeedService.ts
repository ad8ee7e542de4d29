import {URLS} from '@/constants/AppConstants/URLS';
import {rootStore} from '@/stores/rootStore';
import {readFeed} from './readFeed';

export const ContentFeedService = {
  /** Tells the store how it went. The blog is public, so the call carries nothing of the session. */
  async fetchAndParseRss() {
    const {contentStore} = rootStore;
    try {
      const response = await fetch(URLS._BLOG_FEED_RSS, {credentials: 'omit'});
      contentStore.setBlogRssItems(readFeed(await response.text()));
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error);
      contentStore.setLoadingStatusError(`Failed to fetch or parse the RSS feed: ${reason}`);
    }
  },
};
