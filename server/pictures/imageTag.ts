import type {PictureFacts} from './sizeOf';

/** How a photo comes to stand upright, by its orientation. The sides are those that it has then. */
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
 * An uploaded picture within a drawing. Browsers would turn a photo there by themselves, phones would not: it is turned
 * here, and the note that asks for it is taken out.
 */
export function imageTag(file: Buffer, {type, width, height, turn}: PictureFacts) {
  const matrix = turn && MATRICES[turn.orientation]?.(width, height);
  if (turn) file.fill(0, turn.at, turn.at + 2);
  const [wide, high] = turn && turn.orientation > 4 ? [height, width] : [width, height];
  const transform = matrix ? ` transform="matrix(${matrix.join(' ')})"` : '';
  return `<image width="${wide}" height="${high}"${transform} href="data:${type};base64,${file.toString('base64')}"/>`;
}
