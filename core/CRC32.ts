const POLYNOMIAL = 0xedb88320;

const table = Array.from({length: 256}, (_, byte) => {
  let entry = byte;
  for (let bit = 0; bit < 8; bit++) entry = entry & 1 ? (entry >>> 1) ^ POLYNOMIAL : entry >>> 1;
  return entry;
});

/** The CRC-32 checksum of an ASCII text, as a signed number. */
export class CRC32 {
  static update(text: string) {
    let sum = -1;
    for (const character of text) sum = (sum >>> 8) ^ table[(sum ^ character.charCodeAt(0)) & 0xff];
    return ~sum;
  }
}
