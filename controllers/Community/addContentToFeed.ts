import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {OPPORTUNITY} from '@/constants/AppConstants/OPPORTUNITY';
import {OPPORTUNITY_FEED_TYPES} from '@/constants/DomainConstants/OPPORTUNITY_FEED_TYPES';
import {AsyncUtils} from '@/core/AsyncUtils';
import type {FeedItem} from './OpportunitiesController';

const {_AD, _STORY} = OPPORTUNITY_FEED_TYPES;
const {_USER_AD_OR_STORY_KEY, _USER_AD_ID_KEY, _USER_STORY_ID_KEY} = ASYNC_STORAGE;
const LAST_PLACE = 4;

/** `image` is an index in `OPPORTUNITY._ADS` or `OPPORTUNITY._USER_STORIES`. */
export type Promotion = {type: typeof _AD | typeof _STORY; entity: {image: number}};

/** Adds a banner or a member's story to the first posts. The two types alternate, each time with the next image. */
export async function addContentToFeed(items: (FeedItem | Promotion)[]) {
  if (!items.length) return items;
  const type = (await AsyncUtils.getByKey(_USER_AD_OR_STORY_KEY, _AD)) === _AD ? _STORY : _AD;
  const [pictures, key] =
    type === _AD ? [OPPORTUNITY._ADS, _USER_AD_ID_KEY] : [OPPORTUNITY._USER_STORIES, _USER_STORY_ID_KEY];
  const image = (Number(await AsyncUtils.getByKey(key, '0')) + 1) % pictures.length;
  await AsyncUtils.setByKey(key, String(image));
  await AsyncUtils.setByKey(_USER_AD_OR_STORY_KEY, type);

  const place = items.length <= LAST_PLACE ? 1 : Math.ceil(Math.random() * LAST_PLACE);
  items.splice(place, 0, {type, entity: {image}});
  return items;
}
