/*
 * Checks where promotions land in the feed, and how their type and image rotate across calls.
 */
import {expect, test} from 'vitest';
import {addContentToFeed, type Promotion} from './addContentToFeed';

/**
 * The same object fills the whole feed, so the added item is the one that isn't identical to it.
 */
const post: Promotion = {type: 'ad', entity: {image: -1}};

test('stories and banners alternate among the first posts, each time with the next image', async () => {
  expect(await addContentToFeed([])).toEqual([]);
  const added = [];
  for (let turn = 0; turn < 8; turn++) {
    const feed = await addContentToFeed(Array.from({length: 9}, () => post));
    expect(feed).toHaveLength(10);
    const place = feed.findIndex(item => item !== post);
    expect([1, 2, 3, 4]).toContain(place);
    added.push(feed[place]);
  }
  expect(added.map(({type}) => type)).toEqual(['story', 'ad', 'story', 'ad', 'story', 'ad', 'story', 'ad']);
  // Nothing is stored at first, so counting starts at (0 + 1) % 3 = 1 and wraps to 0 after 2.
  expect(added.filter(({type}) => type === 'ad').map(({entity}) => entity)).toEqual(
    [1, 2, 0, 1].map(image => ({image})),
  );
});
