import {readFile} from 'node:fs/promises';
import path from 'node:path';
import {root} from '../root';
import {randomFrom} from '../storage/random';
import {scenes} from './scenes';
import {HEIGHT, WIDTH} from './shapes';

const thumbnails = path.join(root, 'server/pictures/thumbnails');
const THUMBNAIL = 108;

const GENERAL = ['vineyard', 'lake', 'roses', 'lanterns', 'beach', 'table'];

interface Size {
  width: number;
  height: number;
}
type Part = Size & {x: number; y: number};

export interface Shape {
  part?: Part;
  /** A side of 0 is calculated from the other one. */
  size: Size;
  /** If true, the image is scaled down to fit into the size. If false, it fills the size and is cropped. */
  isLimit: boolean;
}

const CROP = /c_crop(?:,[hwxy]_\d+)+/;
const lastOf = (name: string, steps: string) =>
  Number([...steps.matchAll(new RegExp(`\\b${name}_(\\d+)`, 'g'))].at(-1)?.[1] ?? 0);

/** Reads the transformation steps of an image URL, such as "c_crop,h_50,w_90,x_0,y_10/c_fill,w_80,h_60". */
export function shapeIn(steps: string): Shape {
  const crop = steps.match(CROP)?.[0] ?? '';
  const part = {x: lastOf('x', crop), y: lastOf('y', crop), width: lastOf('w', crop), height: lastOf('h', crop)};
  const sizing = steps.replace(CROP, '');
  return {
    part: part.width && part.height ? part : undefined,
    size: {width: Math.min(lastOf('w', sizing), 4000), height: Math.min(lastOf('h', sizing), 4000)},
    isLimit: sizing.includes('c_limit'),
  };
}

function shownSize({width, height}: Size, {size, isLimit}: Shape): Size {
  if (isLimit) {
    const scale = Math.min(1, (size.width || width) / width, (size.height || height) / height);
    return {width: Math.round(width * scale), height: Math.round(height * scale)};
  }
  const shownWidth = size.width || (size.height ? Math.round((size.height * width) / height) : width);
  return {width: shownWidth, height: size.height || Math.round((shownWidth * height) / width)};
}

export function frame(drawing: string, whole: Size, shape: Shape) {
  const {x, y, width, height} = shape.part ?? {x: 0, y: 0, ...whole};
  const shown = shownSize({width, height}, shape);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${shown.width}" height="${shown.height}" viewBox="${x} ${y} ${width} ${height}" preserveAspectRatio="xMidYMid slice">${drawing}</svg>`;
}

/** The scene of an image, and random numbers that make it differ from others of the same scene. */
function subjectOf(publicId: string) {
  const random = randomFrom(publicId);
  const named = Object.keys(scenes).find(name => publicId.includes(name));
  return {name: named ?? GENERAL[Math.floor(random() * GENERAL.length)], random};
}

/** Images of one scene look the same at this size, and the app can decode these files as fast as real photos. */
export function thumbnailOf(publicId: string, {part, size: {width, height}}: Shape) {
  const {name} = subjectOf(publicId);
  const isSmallSquare = !part && width === height && width > 0 && width <= THUMBNAIL;
  return isSmallSquare && GENERAL.includes(name) ? readFile(path.join(thumbnails, `${name}.webp`)) : undefined;
}

/** Generates the image for a public id. The same id always gives the same image. */
export function paint(publicId: string, shape: Shape) {
  const {name, random} = subjectOf(publicId);
  return frame(scenes[name](random), {width: WIDTH, height: HEIGHT}, shape);
}
