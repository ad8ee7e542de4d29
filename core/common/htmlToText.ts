/**
 * Turns HTML into one line of plain text, removing tags before decoding entities so that a decoded
 * "<" isn't taken for a tag.
 */
const ENTITIES: Record<string, string> = {amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: ' '};

function decoded(entity: string, name: string) {
  if (!name.startsWith('#')) return ENTITIES[name] ?? entity;
  const code = name[1].toLowerCase() === 'x' ? Number.parseInt(name.slice(2), 16) : Number(name.slice(1));
  // `String.fromCodePoint` throws above 0x10ffff, so such entities stay as written.
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}

export const htmlToText = (html: string) =>
  html
    .replace(/<[^>]*>/g, ' ')
    .replace(/&(#x[\da-f]+|#\d+|[a-z]+);/gi, decoded)
    .replace(/\s+/g, ' ')
    .trim();
