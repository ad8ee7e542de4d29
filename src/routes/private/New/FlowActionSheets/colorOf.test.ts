/*
 * Checks that stored colors are converted to the palette's format, and that a block without a
 * color counts as white.
 */
import {expect, test} from 'vitest';
import {colorOf} from './colorOf';

test.each([
  {stored: '#f7a868', shown: '#F7A868'},
  {stored: 'transparent', shown: 'transparent'},
  {stored: undefined, shown: '#FFFFFF'},
])('the stored color $stored is selected in the palette as $shown', ({stored, shown}) => {
  expect(colorOf({block_id: 'b', type: 'image_block', styles: {background_color: stored}})).toBe(shown);
});
