import {expect, test} from 'vitest';
import {frameIn, held, rectIn, zoomed} from './cropGeometry';

const picture = {width: 1600, height: 1200};
const frame = frameIn({width: 360, height: 600}, {width: 1250, height: 500});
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
])('$name', ({place, rect}) => {
  expect(rectIn(place, picture, frame)).toEqual(rect);
});
