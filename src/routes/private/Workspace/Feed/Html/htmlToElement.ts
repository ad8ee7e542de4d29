import {Parser} from 'htmlparser2';

/** A piece of text, with the tag that directly contains it. */
interface TextElement {
  text: string;
  tag?: string;
  href?: string;
}

/** About as much text as fits on a screen. To read more, the member opens the message. */
const MAX_TEXT_LENGTH = 1500;
const DEEPEST = 1000;
const PART_LENGTH = 20_000;
const MAX_BREAKS = 2;

const UNSEEN = new Set(['script', 'style', 'title']);
const CELLS = new Set(['td', 'th']);
/** These elements begin and end a line. */
const BLOCKS = new Set(['div', 'pre', 'blockquote', 'ul', 'ol', 'li', 'tr']);
/** These elements are followed by an empty line. */
const PARAGRAPHS = new Set(['p', 'h1', 'h2', 'h3', 'h4', 'h5']);

/**
 * Converts the HTML of an email into pieces of plain text. None of the HTML gets into the app. The result has a limited
 * length, however long, deeply nested or full of blanks the HTML is.
 */
export function htmlToElement(html: string): TextElement[] {
  const elements: TextElement[] = [];
  const open: Pick<TextElement, 'tag' | 'href'>[] = [];
  const gap = new Gap();
  let room = MAX_TEXT_LENGTH;

  const parser = new Parser({
    onopentag(tag, attributes) {
      open.push({tag, href: (tag === 'a' && attributes.href) || open.at(-1)?.href});
      gap.onOpen(tag);
    },
    ontext(words) {
      const {tag, href} = open.at(-1) ?? {};
      const isLineStart = !elements.length || gap.isLine;
      const text = isLineStart ? words.trimStart() : words;
      if (!text || room <= 0 || UNSEEN.has(tag ?? '')) return;

      const piece = gap.take(!elements.length) + (text.length > room ? shortened(text, room) : text);
      room -= text.length;
      const last = elements.at(-1);
      if (last && last.tag === tag && last.href === href) last.text += piece;
      else elements.push({text: piece, tag, href});
    },
    onclosetag(tag) {
      open.pop();
      gap.onClose(tag);
    },
  });
  for (let at = 0; at < html.length && room > 0 && open.length < DEEPEST; at += PART_LENGTH) {
    parser.write(html.slice(at, at + PART_LENGTH));
  }
  if (open.length < DEEPEST) parser.end();
  return elements;
}

const shortened = (text: string, length: number) => `${text.slice(0, length).replace(/\s+\S*$/, '')}…`;

/** The white space and bullet between the last text and the next one. They are only added when more text follows. */
class Gap {
  private breaks = 0;
  /** Whether the line break comes from the end of a block. A `<br>` right after it then doesn't add another one. */
  private isBlockEnd = false;
  private isNextCell = false;
  private bullet = '';

  get isLine() {
    return this.breaks > 0 || this.bullet !== '';
  }

  onOpen(tag: string) {
    if (BLOCKS.has(tag) || PARAGRAPHS.has(tag)) this.endLine();
    if (tag === 'li') this.bullet = '• ';
  }

  onClose(tag: string) {
    if (tag === 'br') this.addBreak();
    else if (PARAGRAPHS.has(tag)) this.breaks = MAX_BREAKS;
    else if (CELLS.has(tag)) this.isNextCell = true;
    else if (BLOCKS.has(tag)) this.endLine();
    if (tag !== 'li') return;
    // A paragraph at the end of a list item doesn't add an empty line.
    this.breaks = 1;
    this.bullet = '';
  }

  take(isFirst: boolean) {
    const space = this.breaks ? '\n'.repeat(this.breaks) : this.isNextCell ? ' ' : '';
    const gap = (isFirst ? '' : space) + this.bullet;
    this.breaks = 0;
    this.isBlockEnd = false;
    this.isNextCell = false;
    this.bullet = '';
    return gap;
  }

  private endLine() {
    if (this.breaks) return;
    this.breaks = 1;
    this.isBlockEnd = true;
  }

  private addBreak() {
    if (!this.isBlockEnd) this.breaks = Math.min(this.breaks + 1, MAX_BREAKS);
    this.isBlockEnd = false;
  }
}
