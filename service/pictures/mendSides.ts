import {classicFiles} from '../records/classicFiles';
import {companies} from '../records/companies';
import type {Image} from '../records/images';
import {packages} from '../records/packages';
import {projects} from '../records/projects';
import {smartFiles} from '../records/smartFiles';
import {uploads} from '../records/uploads';
import {type Entry, type Kind, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {type PictureFacts, sizeOf} from './sizeOf';

type Sized = Image & {width: number; height: number};

const repairs = kind<Entry>('repair');
const SIDES = 'sides of lying photos';

/** Whose pictures are shown and cut by their sides. */
const KINDS: Kind<Entry>[] = [companies, smartFiles, packages, projects, classicFiles];

/** Base64, enough for nearly every photo's notes and sides: the whole of thousands would keep the start waiting. */
const LETTERS = 120_000;

/** Photos that lie on their side were once kept with the sides of lying ones. Done once, before anybody sees them. */
export function mendSides(records: Records) {
  if (records.get(repairs, SIDES)) return;
  records.together(() => {
    const facts = factsIn(records);
    const holders = records.count(uploads) ? KINDS : [];
    for (const kind of holders) {
      for (const record of records.each(kind)) if (mendWithin(record, facts)) records.put(kind, record);
    }
    records.put(repairs, {_id: SIDES});
  });
}

type Facts = (publicId: string) => PictureFacts | undefined;

function factsIn(records: Records): Facts {
  const known = new Map<string, PictureFacts | undefined>();
  const read = (id: string) => {
    const [, data] = records.beginning(uploads, id, LETTERS).split('"data":"');
    const facts = data && sizeOf(Buffer.from(data.split('"')[0], 'base64'));
    return facts && !facts.width ? sizeOf(Buffer.from(records.get(uploads, id)?.data ?? '', 'base64')) : facts;
  };
  return id => {
    if (!known.has(id)) known.set(id, read(id) || undefined);
    return known.get(id);
  };
}

/** Answers whether there was anything to mend. */
function mendWithin(value: unknown, facts: Facts, key = ''): boolean {
  if (!value || typeof value !== 'object') return false;
  const isMended = isLying(value, facts);
  if (isMended) Object.assign(value, upright(value, key === 'image'));
  return Object.entries(value).reduce((isAny, [name, inner]) => mendWithin(inner, facts, name) || isAny, isMended);
}

function isLying(image: Partial<Image>, facts: Facts): image is Sized {
  const {cloudinary_public_id: id, width, height} = image;
  if (!id || !width || !height || width === height) return false;
  const shown = facts(id);
  return !!shown?.turn && shown.turn.orientation > 4 && shown.width === height && shown.height === width;
}

/** With its sides exchanged, a photo goes on showing what was to be seen of it, as members have chosen that by eye. */
function upright({width, height, ...image}: Sized, isBlock: boolean): Partial<Image> {
  const whole = {width: height, height: width};
  const {position_x: x, position_y: y, position_w: wide, position_h: high} = image;
  if (!wide || !high) return whole;
  const covers = (across: number, down: number) => wide >= across && high >= down;
  if (covers(width, height) || covers(height, width)) return {...whole, ...part(0, 0, height, width)};
  // Nobody could choose its full width in a block: a part of it was shown all the same.
  if (isBlock && wide >= height) return whole;

  // A block enlarged the photo to the width of a lying one. Elsewhere it stood in the middle, as high as a lying one.
  const scale = isBlock ? width / height : Math.min(width / height, height / width);
  const [left, top] = isBlock ? [0, 0] : [(width - height * scale) / 2, (height - width * scale) / 2];
  const within = (position: number, most: number) => Math.round(Math.min(most, Math.max(0, position / scale)));
  const [fromX, toX] = [(x ?? 0) - left, (x ?? 0) - left + wide].map(position => within(position, height));
  const [fromY, toY] = [(y ?? 0) - top, (y ?? 0) - top + high].map(position => within(position, width));
  const isSeen = toX > fromX && toY > fromY;
  return {...whole, ...(isSeen ? part(fromX, fromY, toX - fromX, toY - fromY) : part(0, 0, height, width))};
}

const part = (position_x: number, position_y: number, position_w: number, position_h: number) => ({
  position_x,
  position_y,
  position_w,
  position_h,
});
