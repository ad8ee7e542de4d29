/*
 * Checks which format and size `cutOut` asks of the image package, without decoding a real
 * picture. The fake manipulator returns itself from `crop` and ends in `saveAsync`, whose data URI
 * the real `fetch` in `cutOut` can read. Both spies are shared by all cases, so their calls are
 * cleared after each.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {cutOut} from './cutOut';

/**
 * Hoisted because Vitest moves the `vi.mock` calls above the imports, and their factories use the
 * spies.
 */
const resize = vi.hoisted(() => vi.fn());
const saveAsync = vi.hoisted(() => vi.fn(async () => ({uri: 'data:,cut', width: 1, height: 1})));
vi.mock('expo-image-manipulator', () => ({SaveFormat: {JPEG: 'jpeg', PNG: 'png'}}));
vi.mock('./manipulator', () => {
  const context = {crop: () => context, resize, renderAsync: async () => ({saveAsync})};
  return {manipulator: {manipulate: () => context}};
});
afterEach(() => vi.clearAllMocks());

test.each([
  {type: 'image/png', saved: 'image/png'},
  {type: 'image/gif', saved: 'image/png'},
  {type: 'image/svg+xml', saved: 'image/png'},
  {type: 'image/jpeg', saved: 'image/jpeg'},
  {type: 'image/webp', saved: 'image/jpeg'},
  {type: undefined, saved: 'image/jpeg'},
])('an image of type $type is saved as $saved', async ({type, saved}) => {
  const part = {x: 0, y: 0, width: 90, height: 60};
  expect(await cutOut({path: 'barn', type}, part)).toMatchObject({type: saved});
  expect(saveAsync).toHaveBeenCalledWith(expect.objectContaining({format: saved.replace('image/', '')}));
  expect(resize).not.toHaveBeenCalled();
});

// 800 / 4000 is 0.2, which gives 800 × 600. For 400 pixels the scale is 2, and nothing is
// enlarged.
test.each([
  {part: {width: 4000, height: 3000}, size: {width: 800, height: 600}},
  {part: {width: 400, height: 300}, size: undefined},
  {part: {width: 500, height: 900}, frame: {width: 400, height: 300}, size: {width: 400, height: 300}},
  {part: {width: 500, height: 700}, frame: {width: 400, height: 300, freeStyleCropEnabled: true}, size: undefined},
])('a part that is $part.width pixels wide becomes no larger than the requested size', async ({part, frame, size}) => {
  await cutOut({path: 'barn', longestSide: 800, ...frame}, {x: 0, y: 0, ...part});
  expect(resize.mock.calls).toEqual(size ? [[size]] : []);
});
