/*
 * Tells how wide and high text is by reading the font files themselves. `fontFor` finds the file
 * for a family and weight in the list taken from the app's configuration at import, and `load`
 * keeps one `Font` for each path, so a file isn't parsed again for the next text. The constructor
 * of `Font` reads the metrics and the map from characters to glyphs, so that `widthOf` only has to
 * look up and add. Font units are divided by `unitsPerEm`, which makes the results multiples of
 * the font size.
 */
import {existsSync, readFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import path from 'node:path';
import {root} from '@/server/root';

export class Font {
  private readonly data: DataView;
  private readonly tables = new Map<string, number>();
  private readonly glyphs = new Map<number, number>();
  private readonly unitsPerEm: number;
  private readonly measured: number;
  readonly ascent: number;
  readonly descent: number;

  constructor(readonly file: string) {
    // A Buffer may be part of a larger ArrayBuffer, so its offset and length are needed to read
    // the right bytes.
    const {buffer, byteOffset, byteLength} = readFileSync(file);
    this.data = new DataView(buffer, byteOffset, byteLength);
    for (let at = 12; at < 12 + 16 * this.data.getUint16(4); at += 16) {
      const name = String.fromCharCode(...[0, 1, 2, 3].map(place => this.data.getUint8(at + place)));
      this.tables.set(name, this.data.getUint32(at + 8));
    }
    const heights = this.table('hhea');
    this.unitsPerEm = this.data.getUint16(this.table('head') + 18);
    this.ascent = this.data.getInt16(heights + 4) / this.unitsPerEm;
    this.descent = -this.data.getInt16(heights + 6) / this.unitsPerEm;
    this.measured = this.data.getUint16(heights + 34);
    this.readGlyphs();
  }

  private table = (name: string) => this.tables.get(name) ?? 0;

  /** Reads from the font's `cmap` table which glyph belongs to which character. */
  private readGlyphs() {
    const {data} = this;
    const map = this.table('cmap');
    for (let each = 0; each < data.getUint16(map + 2); each++) {
      const table = map + data.getUint32(map + 8 + 8 * each);
      const format = data.getUint16(table);
      if (format === 12) {
        // A range gives neighbouring characters neighbouring glyphs: if 65 to 70 start at glyph
        // 10, character 67 gets 12.
        for (let range = 0; range < data.getUint32(table + 12); range++) {
          const [first, last, glyph] = [0, 4, 8].map(place => data.getUint32(table + 16 + 12 * range + place));
          for (let character = first; character <= last; character++)
            this.glyphs.set(character, glyph + character - first);
        }
      } else if (format === 4) {
        // The length in bytes of each of the four arrays read below. Their entries take 2 bytes,
        // so `range` grows by 2 and is the offset in all four.
        const twice = data.getUint16(table + 6);
        for (let range = 0; range < twice; range += 2) {
          const last = data.getUint16(table + 14 + range);
          const first = data.getUint16(table + 16 + twice + range);
          const shift = data.getUint16(table + 16 + 2 * twice + range);
          const place = table + 16 + 3 * twice + range;
          const offset = data.getUint16(place);
          for (let character = first; character <= last && character < 0xffff; character++) {
            // Without an offset the character itself is shifted, modulo 65536: character 65 with
            // shift 65500 gets glyph 29. Otherwise the offset leads from its own place in the file
            // to a list of glyphs, where 0 means none.
            const found = offset ? data.getUint16(place + offset + 2 * (character - first)) : character;
            if (found) this.glyphs.set(character, (found + shift) & 0xffff);
          }
        }
      }
    }
  }

  /** The width as a multiple of the font size. */
  widthOf(text: string) {
    let width = 0;
    for (const character of text) {
      const glyph = this.glyphs.get(character.codePointAt(0) ?? 0);
      // Glyphs past the last entry of the width table share the width of that entry.
      const place = Math.min(glyph ?? 0, this.measured - 1);
      width += glyph === undefined ? 1.1 : this.data.getUint16(this.table('hmtx') + 4 * place) / this.unitsPerEm;
    }
    return width;
  }
}

type Face = {path: string; weight: number};
type Family = {fontFamily: string; fontDefinitions: Face[]};
type Plugin = string | [string, {android: {fonts: Family[]}}];

/** The fonts of the Android build, from `app.config.js`. */
function builtIn(): Family[] {
  const {plugins} = createRequire(path.join(root, 'package.json'))('./app.config.js') as {plugins: Plugin[]};
  return plugins.flatMap(plugin =>
    plugin[0] === 'expo-font' ? (plugin as Exclude<Plugin, string>)[1].android.fonts : [],
  );
}

/** A font of this computer, in place of Android's system font. It looks different from the fonts of the app. */
const SYSTEM = ['liberation/LiberationSans', 'dejavu/DejaVuSans']
  .flatMap(name => [`${name}-Regular.ttf`, `${name}.ttf`])
  .map(name => `/usr/share/fonts/truetype/${name}`)
  .find(existsSync);

const families = new Map(builtIn().map(({fontFamily, fontDefinitions}) => [fontFamily, fontDefinitions]));
const loaded = new Map<string, Font>();

function load(file: string) {
  const font = loaded.get(file) ?? new Font(file);
  loaded.set(file, font);
  return font;
}

/** The font that Android uses: the nearest weight of the family, or the system font for unknown families. */
export function fontFor(family = '', weight: string | number = 400) {
  // The string '600' gives 600, while 'normal' isn't a number and gives 400.
  const wanted = weight === 'bold' ? 700 : Number(weight) || 400;
  const faces = families.get(family);
  if (!faces) return load(SYSTEM ?? path.join(root, families.values().next().value?.[0].path ?? ''));
  // Sorts a copy, because `sort` changes its array. On a tie the face listed first wins: 500 is as
  // far from 400 as from 600.
  const [nearest] = [...faces].sort((one, other) => Math.abs(one.weight - wanted) - Math.abs(other.weight - wanted));
  return load(path.join(root, nearest.path));
}

export const loadedFonts = () => [...loaded.values()];
