/*
 * Builds small JPEGs in memory and checks the sides that `sizeOf` reports for them. Valid
 * orientations from 5 on must swap the stored sides, in either byte order, while broken Exif data
 * must leave them alone.
 */
import {expect, test} from 'vitest';
import {sizeOf} from './sizeOf';
import {appSegment, exifOf, photoOf} from './testing';

const STORED = {width: 4000, height: 3000};
const sidesOf = (photo: Buffer) => [sizeOf(photo)?.width, sizeOf(photo)?.height];

test.each([
  ...[1, 2, 3, 4].map(orientation => ({orientation, sides: [4000, 3000]})),
  ...[5, 6, 7, 8].map(orientation => ({orientation, sides: [3000, 4000]})),
])('a photo with the orientation $orientation is $sides.0 pixels wide', ({orientation, sides}) => {
  // The second segment has the same marker as Exif but other content, so the search for the
  // orientation must go on after it.
  const others = [appSegment(0, 'JFIF'), appSegment(1, 'http://ns.adobe.com/xap/1.0/\0<x/>'), appSegment(2, 'ICC')];
  for (const isLittle of [true, false]) {
    expect(sidesOf(photoOf({...STORED, orientation, isLittle}))).toEqual(sides);
    expect(sidesOf(photoOf({...STORED, orientation, isLittle, before: others}))).toEqual(sides);
  }
});

// Most cases start from orientation 6, which would swap the sides if it were still read.
test.each([
  {name: 'are cut off', exif: exifOf(6).subarray(0, 30)},
  {name: 'end before their directory', exif: exifOf(6).subarray(0, 14)},
  {name: 'point to a directory outside', exif: exifOf(6).fill(255, 10, 14)},
  {name: 'have more entries than room', exif: exifOf(6).fill(255, 14, 18).fill(0, 18)},
  {name: 'have an unknown orientation', exif: exifOf(77)},
  {name: 'are empty', exif: Buffer.alloc(0)},
])("Exif entries that $name don't change the size of a photo", ({exif}) => {
  expect(sidesOf(photoOf({...STORED, exif}))).toEqual([4000, 3000]);
});

test('a photo that is cut off in its Exif segment has no size', () => {
  const photo = photoOf({...STORED, orientation: 6});
  // The Exif segment ends at byte 50 and the frame is only read if more than nine bytes follow, so
  // 60 is the first length that gives a size.
  for (let end = 2; end < 60; end++) expect(sidesOf(photo.subarray(0, end))).toEqual([0, 0]);
});
