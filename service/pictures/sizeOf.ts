/** Width and height of a PNG, GIF, WebP or JPEG; nothing when it is none of them. */
export function sizeOf(data: Buffer) {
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

/** Goes from segment to segment until one describes the frame. */
function jpegSize(data: Buffer) {
  let at = 2;
  while (at + 9 < data.length) {
    const marker = data[at + 1];
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) return {width: data.readUInt16BE(at + 7), height: data.readUInt16BE(at + 5)};
    at += 2 + data.readUInt16BE(at + 2);
  }
  return {width: 0, height: 0};
}
