/*
 * Checks that a start of the service corrects pictures kept with the wrong sides, and does so a
 * single time. The tables pair stored pictures with the sides and part expected for them. The
 * setup writes them and their photos into a database in a temporary folder, closes it and starts
 * the service on that folder; the test then reads the same database.
 */
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {afterAll, beforeAll, expect, test} from 'vitest';
import {companies} from '../records/companies';
import {smartFiles} from '../records/smartFiles';
import {uploads} from '../records/uploads';
import {startService} from '../start';
import {type Entry, kind} from '../storage/kind';
import {Records} from '../storage/Records';
import {appSegment, photoOf} from './testing';

const LYING = {width: 4000, height: 3000};
const UPRIGHT = {width: 3000, height: 4000};
const part = (position_x: number, position_y: number, position_w: number, position_h: number) => ({
  position_x,
  position_y,
  position_w,
  position_h,
});
const WHOLE = part(0, 0, 3000, 4000);

/**
 * Orientations 6 and 8 turn a photo by a quarter and so exchange its sides, while 3 turns it by
 * half and keeps them. For the late one, 120,000 letters of Base64 give at most 90,000 bytes, but
 * its two notes hold 130,000, so the whole upload has to be read.
 */
const photos = {
  upright: photoOf({...LYING, orientation: 6}),
  /** Its sides stand behind more notes than are read at first. */
  late: photoOf({
    ...LYING,
    orientation: 8,
    before: [appSegment(2, 'x'.repeat(65_000)), appSegment(2, 'x'.repeat(65_000))],
  }),
  wide: photoOf({...LYING, orientation: 3}),
};
/**
 * The public id is also the id of the upload, which is how a picture leads to its photo.
 * "elsewhere" has no upload, so its sides stay.
 */
const picture = (name: string, facts: object) => ({_id: name, cloudinary_public_id: name, ...facts});

/**
 * Cover images. For the part chosen by eye the scale is 3000 / 4000 = 0.75 and the left margin
 * (4000 - 3000 * 0.75) / 2 = 875. So x becomes (1250 - 875) / 0.75 = 500, y becomes 300 / 0.75 =
 * 400, and 1500 by 600 grows to 2000 by 800.
 */
const library = [
  {name: 'an upright photo', before: picture('upright', LYING), after: UPRIGHT},
  {name: 'one with long notes', before: picture('late', {...LYING, position_w: null}), after: UPRIGHT},
  {name: 'one with the right sides', before: picture('upright', UPRIGHT), after: UPRIGHT},
  {name: 'a wide photo', before: picture('wide', LYING), after: LYING},
  {name: 'a photo that is not here', before: picture('elsewhere', LYING), after: LYING},
  {
    name: 'a part that was chosen by eye', // it stood between 875 and 3125
    before: picture('upright', {...LYING, ...part(1250, 300, 1500, 600)}),
    after: {...UPRIGHT, ...part(500, 400, 2000, 800)},
  },
  {
    name: 'a part that reached beside the photo',
    before: picture('upright', {...LYING, ...part(0, 1050, 4000, 900)}),
    after: {...UPRIGHT, ...part(0, 1400, 3000, 1200)},
  },
];

/**
 * In a block the scale is 4000 / 3000 without a margin: 400, 800, 2000, 1200 become 300, 600,
 * 1500, 900. The circle is already 3000 wide, the full width of the upright photo, so its part
 * stays.
 */
const blocks = [
  {name: 'whole', before: {...LYING, ...part(0, 0, 4000, 3000)}, after: WHOLE},
  {name: 'cropped to the whole', before: {...LYING, ...WHOLE}, after: WHOLE},
  {name: 'in a circle', before: {...LYING, ...part(0, 0, 3000, 3000)}, after: part(0, 0, 3000, 3000)},
  {
    name: 'cropped until it looked right',
    before: {...LYING, ...part(400, 800, 2000, 1200)},
    after: part(300, 600, 1500, 900),
  },
  {name: 'cropped with the right sides', before: {...UPRIGHT, ...part(9, 9, 90, 90)}, after: part(9, 9, 90, 90)},
];

const folder = mkdtempSync(path.join(tmpdir(), 'quillnest-sides-'));
afterAll(() => rmSync(folder, {recursive: true}));
const open = () => new Records(path.join(folder, 'quillnest.db'));
const startOnce = async () => (await startService({dataFolder: folder})).close();

beforeAll(async () => {
  const records = open();
  records.put(kind('demo_state'), {_id: 'demo'});
  for (const [_id, data] of Object.entries(photos))
    records.put(uploads, {_id, type: 'image/jpeg', data: data.toString('base64'), delete_token_hash: ''});
  records.put(companies as never, {_id: 'studio', cover_images: library.map(({before}) => before)} as Entry);
  const made = blocks.map(({before}) => ({type: 'image_block', content: {image: picture('upright', before)}}));
  records.put(smartFiles as never, {_id: 'file', published_revision: {blocks: made}} as Entry);
  records.close();
  await startOnce();
});

test('pictures that were kept with the sides of a lying photo get those that show, once', async () => {
  const records = open();
  const kept = records.get(companies, 'studio')?.cover_images ?? [];
  for (const [index, {name, before, after}] of library.entries())
    expect(kept[index], name).toEqual({...before, ...after});
  const drawn = records.get(smartFiles, 'file')?.published_revision?.blocks ?? [];
  for (const [index, {name, after}] of blocks.entries())
    expect(drawn[index].content?.image, name).toEqual(picture('upright', {...UPRIGHT, ...after}));

  // Wrong sides are put back on purpose: the repair is marked as done in the records, so a second
  // start has to leave them alone.
  const later = picture('upright', LYING);
  records.change(companies, 'studio', {cover_images: [later]});
  records.close();
  await startOnce();
  const again = open();
  expect(again.get(companies, 'studio')?.cover_images).toEqual([later]);
  again.close();
});
