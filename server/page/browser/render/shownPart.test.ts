/*
 * Checks that a circle gets the largest centered square of the chosen part of an image.
 */
import {expect, test} from 'vitest';
import {shownPart} from './shownPart';

/**
 * It has no size of its own, so cases that don't give one use the default size.
 */
const whole = {url: '/lake.jpg', position_x: 0, position_y: 0, crop_ratio: 'Circle', resize_ratio: 1};

// The cropped case is 90 by 60 and starts at 50. Its square has a side of 60, and half of the
// remaining 30 moves the start to 65.
test.each([
  {name: 'wide', at: {width: 1200, height: 800, position_w: 1200, position_h: 800}, from: [200, 0], side: 800},
  {name: 'high', at: {width: 400, height: 600, position_w: 400, position_h: 600}, from: [0, 100], side: 400},
  {name: 'cropped', at: {position_x: 50, position_y: 10, position_w: 90, position_h: 60}, from: [65, 10], side: 60},
  {
    name: 'cropped to a circle',
    at: {position_x: 7, position_y: 9, position_w: 80, position_h: 80},
    from: [7, 9],
    side: 80,
  },
  {name: 'without a size', at: {position_w: 0, position_h: 0}, from: [200, 0], side: 800},
])('a circle shows the middle of an image: $name', ({at, from: [x, y], side}) => {
  expect(shownPart({...whole, ...at})).toEqual({x, y, wide: side, high: side});
});
