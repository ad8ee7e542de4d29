/*
 * Checks which words in a growing text yield a tag, and that no type is returned twice.
 */
import {expect, test} from 'vitest';
import {SUPPORTED_CREATIVE_TYPES} from '@/constants/DomainConstants/SUPPORTED_CREATIVE_TYPES';
import {TaggingController} from './TaggingController';

/**
 * Uses one controller for all texts of a call, so a type found in an earlier text is missing from
 * later results.
 */
const typed = (...texts: string[]) => {
  const tagging = new TaggingController(SUPPORTED_CREATIVE_TYPES);
  return texts.map(text => tagging.hit(text)?.displayName);
};

test('a word is recognized from its fourth letter on, and each type of business once', () => {
  // "photo" skips the photographer that "phot" has already taken and finds the next match, so
  // "photographer" has nothing left.
  expect(typed('pho', 'phot', 'photo', 'photographer')).toEqual([undefined, 'Photographer', 'Photo Booth', undefined]);
});

test('a short word is recognized if it is a whole name, and each change adds one type', () => {
  expect(typed('art', 'a dj, please')).toEqual([undefined, 'DJ']);
  expect(typed('Florals. Venue', 'Florals. Venue')).toEqual(['Venue', undefined]);
  expect(typed('', ' , ')).toEqual([undefined, undefined]);
});
