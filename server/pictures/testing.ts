interface PhotoOptions {
  /** Width and height as stored in the file, before the photo is turned. */
  width: number;
  height: number;
  orientation?: number;
  isLittle?: boolean;
  /** `before` are segments in front of the Exif segment, and `exif` replaces the content of that one. */
  before?: Buffer[];
  exif?: Buffer;
}

const segment = (marker: number, content: Buffer) => {
  const head = Buffer.from([0xff, marker, 0, 0]);
  head.writeUInt16BE(content.length + 2, 2);
  return Buffer.concat([head, content]);
};

export const appSegment = (number: number, content: string | Buffer) =>
  segment(0xe0 + number, Buffer.from(content as string, 'latin1'));

export function exifOf(orientation: number, isLittle = true) {
  const notes = Buffer.alloc(38);
  const put = (value: number, at: number, bytes: number) =>
    isLittle ? notes.writeUIntLE(value, at, bytes) : notes.writeUIntBE(value, at, bytes);
  notes.write(isLittle ? 'II' : 'MM', 'latin1');
  const entries = [0x10f, 0x112].flatMap((tag, index) => [
    [tag, 10 + index * 12, 2],
    [3, 12 + index * 12, 2],
    [1, 14 + index * 12, 4],
    [orientation, 18 + index * 12, 2],
  ]);
  for (const [value, at, bytes] of [[42, 2, 2], [8, 4, 4], [2, 8, 2], ...entries]) put(value, at, bytes);
  return Buffer.concat([Buffer.from('Exif\0\0', 'latin1'), notes]);
}

/** A JPEG that has only the headers with size and orientation, and no image data. */
export function photoOf({width, height, orientation = 1, isLittle, before = [], exif}: PhotoOptions) {
  const frame = Buffer.alloc(15, 1);
  frame.writeUInt16BE(height, 1);
  frame.writeUInt16BE(width, 3);
  const notes = appSegment(1, exif ?? exifOf(orientation, isLittle));
  return Buffer.concat([Buffer.from([0xff, 0xd8]), ...before, notes, segment(0xc0, frame), Buffer.alloc(16)]);
}
