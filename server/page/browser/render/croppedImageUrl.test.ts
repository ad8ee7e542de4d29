/*
 * Checks which part of an image the URL asks for. The table varies the crop of one hosted image of
 * 400 by 300 pixels and expects either a crop segment after the upload path or the unchanged URL.
 */
import {expect, test} from 'vitest';
import {croppedImageUrl} from './croppedImageUrl';

const HOST = 'https://own.invalid/quillnest/image/upload/';
const lake = {
  url: `${HOST}v1/juniper/lake.jpg`,
  cloudinary_public_id: 'juniper/lake',
  width: 400,
  height: 300,
  position_x: 0,
  position_y: 0,
  position_w: 400,
  position_h: 300,
  crop_ratio: 'Custom',
  resize_ratio: 1,
};
/**
 * Rounds to x 10, y 20, width 90 and height 50. With a height of 900, the crop ends at the edge
 * instead: 300 - 20 = 280.
 */
const cropped = {...lake, position_x: 10.4, position_y: 19.6, position_w: 90.2, position_h: 50};
/**
 * This address contains `/image/upload/` too, so only the missing `cloudinary_public_id` keeps the
 * crop out of it.
 */
const foreign = {...cropped, url: 'https://elsewhere.example/image/upload/lake.jpg', cloudinary_public_id: undefined};
/**
 * Undefined becomes NaN and null becomes 0 when rounded. Neither passes the check for a length
 * above 0.
 */
const nothing = {position_x: undefined, position_y: null, position_w: undefined, position_h: null} as object;

test.each([
  {name: 'a crop is rounded to whole pixels', picture: cropped, part: 'c_crop,x_10,y_20,w_90,h_50/'},
  {
    name: 'a crop that reaches beyond the image ends at its edge',
    picture: {...cropped, position_x: -5, position_h: 900},
    part: 'c_crop,x_0,y_20,w_90,h_280/',
  },
  {name: 'an image without a crop is loaded as a whole', picture: lake, part: ''},
  {name: 'a crop without a width is ignored', picture: {...cropped, position_w: 0}, part: ''},
  {name: 'a crop outside of the image is ignored', picture: {...cropped, position_x: 500}, part: ''},
  {name: 'a crop without numbers is ignored', picture: {...lake, ...nothing}, part: ''},
])('$name', ({picture, part}) => {
  expect(croppedImageUrl(picture)).toBe(`${HOST}${part}v1/juniper/lake.jpg`);
});

test('an image from another host is loaded as a whole', () => {
  expect(croppedImageUrl(foreign)).toBe(foreign.url);
});
