import type {PictureFacts} from './sizeOf';

/** They turn a photo upright, by its Exif orientation. Width and height are those of the upright photo. */
const MATRICES: Record<number, (width: number, height: number) => number[]> = {
  2: width => [-1, 0, 0, 1, width, 0],
  3: (width, height) => [-1, 0, 0, -1, width, height],
  4: (_, height) => [1, 0, 0, -1, 0, height],
  5: () => [0, 1, 1, 0, 0, 0],
  6: width => [0, 1, -1, 0, width, 0],
  7: (width, height) => [0, -1, -1, 0, width, height],
  8: (_, height) => [0, -1, 1, 0, 0, height],
};

/**
 * An SVG `<image>` element with an uploaded photo. In an SVG, browsers apply the photo's Exif orientation, but phones
 * don't. So the element turns the photo, and the orientation is removed from the file, or browsers would turn it twice.
 */
export function imageTag(file: Buffer, {type, width, height, turn}: PictureFacts) {
  const matrix = turn && MATRICES[turn.orientation]?.(width, height);
  if (turn) file.fill(0, turn.at, turn.at + 2);
  const [wide, high] = turn && turn.orientation > 4 ? [height, width] : [width, height];
  const transform = matrix ? ` transform="matrix(${matrix.join(' ')})"` : '';
  return `<image width="${wide}" height="${high}"${transform} href="data:${type};base64,${file.toString('base64')}"/>`;
}
