import {randomFrom} from '../storage/random';
import {scenes} from './scenes';
import {HEIGHT, WIDTH} from './shapes';

const GENERAL = ['vineyard', 'lake', 'roses', 'lanterns', 'beach', 'table'];

/** The size that the steps of an address ask for, such as "c_fill,w_80,h_60". */
export function sizeIn(steps: string) {
  const lastOf = (name: string) => Number([...steps.matchAll(new RegExp(`\\b${name}_(\\d+)`, 'g'))].at(-1)?.[1] ?? 0);
  return {width: Math.min(lastOf('w'), 4000), height: Math.min(lastOf('h'), 4000)};
}

/** Paints the picture that a public id names, always the same for the same id. */
export function paint(publicId: string, {width, height}: {width: number; height: number}) {
  const random = randomFrom(publicId);
  const named = Object.keys(scenes).find(name => publicId.includes(name));
  const scene = scenes[named ?? GENERAL[Math.floor(random() * GENERAL.length)]];
  const shownWidth = width || (height ? Math.round((height * WIDTH) / HEIGHT) : WIDTH);
  const shownHeight = height || Math.round((shownWidth * HEIGHT) / WIDTH);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${shownWidth}" height="${shownHeight}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice">${scene(random)}</svg>`;
}
