/*
 * Places an image with `held`, `zoomed` or `resized` and compares the pixels that `rectIn` finds
 * in the frame. A row with `within` uses that frame instead of the common one.
 */
import {expect, test} from 'vitest';
import {frameIn, held, rectIn, resized, zoomed} from './cropGeometry';

const picture = {width: 1600, height: 1200};
/**
 * Becomes 360 by 144. The image covers it at 0.225 points per pixel, so 1600 by 640 pixels are
 * visible, 280 below the top.
 */
const frame = frameIn({width: 360, height: 600}, {width: 1250, height: 500});
const narrow = {width: 180, height: 144};
const upright = {width: 180, height: 540};
/**
 * Zoom 6 in the common frame is 1.35 points per pixel. This frame needs only 0.06 to be covered,
 * so the same image size means zoom 22.5.
 */
const tiny = {width: 36, height: 72};
const start = {zoom: 1, x: 0, y: 0};

test.each([
  {name: 'untouched', place: start, rect: {x: 0, y: 280, width: 1600, height: 640}},
  {
    name: 'dragged beyond the edge',
    place: held({zoom: 1, x: 900, y: 900}, picture, frame),
    rect: {x: 0, y: 0, width: 1600, height: 640},
  },
  {name: 'zoomed in', place: zoomed(start, 2, picture, frame), rect: {x: 400, y: 440, width: 800, height: 320}},
  {
    name: 'zoomed out again',
    place: zoomed(zoomed(start, 2, picture, frame), 0.1, picture, frame),
    rect: {x: 0, y: 280, width: 1600, height: 640},
  },
  {
    name: 'behind a narrower frame',
    place: resized(start, picture, frame, narrow),
    within: narrow,
    rect: {x: 400, y: 280, width: 800, height: 640},
  },
  {
    name: 'behind a frame higher than the image was',
    place: resized({zoom: 1, x: 0, y: 63}, picture, frame, upright),
    within: upright,
    rect: {x: 600, y: 0, width: 400, height: 1200},
  },
  {
    name: 'touched after a tiny frame has made its zoom larger than the maximum',
    place: zoomed(resized({zoom: 6, x: 0, y: 0}, picture, frame, tiny), 1, picture, tiny),
    within: tiny,
    rect: {x: 787, y: 573, width: 27, height: 53},
  },
])('the crop is what the frame shows of an image that is $name', ({place, within = frame, rect}) => {
  expect(rectIn(place, picture, within)).toEqual(rect);
});
