import {readFile} from 'node:fs/promises';
import path from 'node:path';
import {root} from '../root';
import {randomFrom} from '../storage/random';
import {scenes} from './scenes';
import {HEIGHT, WIDTH} from './shapes';

const thumbnails = path.join(root, 'service/pictures/thumbnails');
const THUMBNAIL = 108;

const GENERAL = ['vineyard', 'lake', 'roses', 'lanterns', 'beach', 'table'];

/** The size that the steps of an address ask for, such as "c_fill,w_80,h_60". */
export function sizeIn(steps: string) {
  const lastOf = (name: string) => Number([...steps.matchAll(new RegExp(`\\b${name}_(\\d+)`, 'g'))].at(-1)?.[1] ?? 0);
  return {width: Math.min(lastOf('w'), 4000), height: Math.min(lastOf('h'), 4000)};
}

interface Size {
  width: number;
  height: number;
}

/** What a picture shows, and the chances by which it differs from others of its kind. Both follow from its public id. */
function subjectOf(publicId: string) {
  const random = randomFrom(publicId);
  const named = Object.keys(scenes).find(name => publicId.includes(name));
  return {name: named ?? GENERAL[Math.floor(random() * GENERAL.length)], random};
}

/** In so small a square all pictures of a kind look alike, and a list of them is drawn as fast as one of real photos. */
export function thumbnailOf(publicId: string, {width, height}: Size) {
  const {name} = subjectOf(publicId);
  const isSmallSquare = width === height && width > 0 && width <= THUMBNAIL;
  return isSmallSquare && GENERAL.includes(name) ? readFile(path.join(thumbnails, `${name}.webp`)) : undefined;
}

/** Paints the picture that a public id names, always the same for the same id. */
export function paint(publicId: string, {width, height}: Size) {
  const {name, random} = subjectOf(publicId);
  const scene = scenes[name];
  const shownWidth = width || (height ? Math.round((height * WIDTH) / HEIGHT) : WIDTH);
  const shownHeight = height || Math.round((shownWidth * HEIGHT) / WIDTH);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${shownWidth}" height="${shownHeight}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice">${scene(random)}</svg>`;
}
