/**
 * A photo's Exif orientation: 1 is upright, 2 to 8 are turned or mirrored. From 5 on, width and height are swapped.
 * `at` is the position of this value in the file.
 */
export interface Turn {
  orientation: number;
  at: number;
}

export interface PictureFacts {
  type: string;
  width: number;
  height: number;
  turn?: Turn;
}

/** Type, width and height of a PNG, GIF, WebP or JPEG as it is displayed; undefined for other files. */
export function sizeOf(data: Buffer): PictureFacts | undefined {
  const text = (from: number, to: number) => data.toString('latin1', from, to);
  if (text(1, 4) === 'PNG') return {type: 'image/png', width: data.readUInt32BE(16), height: data.readUInt32BE(20)};
  if (text(0, 3) === 'GIF') return {type: 'image/gif', width: data.readUInt16LE(6), height: data.readUInt16LE(8)};
  if (text(8, 12) === 'WEBP') return {type: 'image/webp', ...webpSize(data, text(12, 16))};
  if (data.readUInt16BE(0) === 0xffd8) return {type: 'image/jpeg', ...jpegSize(data)};
  return undefined;
}

function webpSize(data: Buffer, form: string) {
  if (form === 'VP8X') return {width: data.readUIntLE(24, 3) + 1, height: data.readUIntLE(27, 3) + 1};
  if (form === 'VP8 ') return {width: data.readUInt16LE(26) & 0x3fff, height: data.readUInt16LE(28) & 0x3fff};
  const bits = data.readUInt32LE(21);
  return {width: (bits & 0x3fff) + 1, height: ((bits >> 14) & 0x3fff) + 1};
}

/** Phones and cameras may store upright photos on their side; an Exif segment before the size says how to turn them. */
function jpegSize(data: Buffer) {
  let at = 2;
  let turn: Turn | undefined;
  while (at + 9 < data.length) {
    const marker = data[at + 1];
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) {
      const [height, width] = [data.readUInt16BE(at + 5), data.readUInt16BE(at + 7)];
      return turn && turn.orientation > 4 ? {width: height, height: width, turn} : {width, height, turn};
    }
    const end = at + 2 + data.readUInt16BE(at + 2);
    if (marker === 0xe1) turn ??= turnIn(data, at + 4, end);
    at = end;
  }
  return {width: 0, height: 0};
}

const ORIENTATION = 0x112;
const SHORT = 3;

/** Reads the orientation from the first directory of an Exif segment. Like browsers, it ignores broken data. */
function turnIn(data: Buffer, from: number, end: number): Turn | undefined {
  if (data.toString('latin1', from, from + 6) !== 'Exif\0\0') return undefined;
  const start = from + 6;
  const isLittle = data.toString('latin1', start, start + 2) === 'II';
  const number = (at: number, bytes: 2 | 4) => {
    if (at + bytes > Math.min(end, data.length)) return 0;
    return isLittle ? data.readUIntLE(at, bytes) : data.readUIntBE(at, bytes);
  };
  const directory = start + number(start + 4, 4);
  const entries = number(directory, 2);
  for (let entry = directory + 2; entry < directory + 2 + entries * 12 && entry < end; entry += 12) {
    if (number(entry, 2) !== ORIENTATION) continue;
    const orientation = number(entry + 8, 2);
    return number(entry + 2, 2) === SHORT && orientation <= 8 ? {orientation, at: entry + 8} : undefined;
  }
  return undefined;
}
