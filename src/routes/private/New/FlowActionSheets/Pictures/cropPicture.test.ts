/*
 * Checks the size at which the crop frame starts and what selectCrop records afterwards, for
 * circles and rectangles in turn. The cropper and the list picker are replaced by spies, and the
 * record from one crop is the input of the next.
 */
import {expect, test, vi} from 'vitest';
import type {ReportedPicture} from '@/bridge/PageReports';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {photos} from '@/platform/photos';
import {selectCrop} from './cropPicture';

const photo = {path: '', width: 1, height: 1, size: 1};
const crop = vi.spyOn(photos, 'crop');
/**
 * Showing the list does nothing here; cropTo presses the row itself.
 */
const showListPicker = vi.spyOn(ActionSheetPresenter, 'showListPicker').mockResolvedValue(undefined as never);

/** Crops the image. Returns the initial size of the crop frame, and the image's new record. */
async function cropTo(form: 'Rectangle' | 'Circle', image: ReportedPicture, width: number, height: number) {
  // Queued before selectCrop starts, so that the crop begun by the chosen row returns this
  // rectangle.
  crop.mockResolvedValueOnce({...photo, cropRect: {x: 5, y: 0, width, height}});
  // The picker's rows are read right after the call, so selectCrop has to show the list before it
  // first waits for anything. resolve serves as the callback for the cropped picture; if no row
  // had the title, the promise would stay pending.
  const cropped = await new Promise<ReportedPicture>(resolve => {
    void selectCrop(image, resolve);
    const rows = showListPicker.mock.lastCall?.[0].getData?.() ?? [];
    rows.find(({title}) => title === form)?.callBack(0);
  });
  const frame = crop.mock.lastCall?.[0];
  return {cropped, sides: [frame?.width, frame?.height]};
}

test('the crop frame starts with the whole image after a circle, and with the old frame after a rectangle', async () => {
  const whole = {url: '/barn.jpg', width: 1200, height: 800, resize_ratio: 0.5, crop_ratio: '1:1'};
  const circle = await cropTo('Circle', whole, 800, 800);
  // A circle needs a square frame: the shorter side of 1200 × 800 is 800.
  expect(circle.sides).toEqual([800, 800]);
  expect(circle.cropped).toMatchObject({crop_ratio: 'Circle', position_w: 800, resize_ratio: 0.5});

  const rectangle = await cropTo('Rectangle', circle.cropped, 900, 600);
  expect(rectangle.sides).toEqual([undefined, undefined]); // the frame starts with the whole image
  expect(rectangle.cropped).toMatchObject({crop_ratio: 'Custom', position_w: 900, position_h: 600});

  expect((await cropTo('Rectangle', rectangle.cropped, 900, 600)).sides).toEqual([900, 600]);
  // The same rule applied to the old frame: 900 × 600 gives a square of 600.
  expect((await cropTo('Circle', rectangle.cropped, 600, 600)).sides).toEqual([600, 600]);
});
