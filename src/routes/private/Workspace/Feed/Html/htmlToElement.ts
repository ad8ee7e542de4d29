import {Parser} from 'htmlparser2';

/** Text in the look of the tag that directly holds it. */
export interface TextElement {
  text: string;
  tag?: string;
  href?: string;
}

const LONGEST_TEXT = 5000;
const DEEPEST = 1000;
const PART_LENGTH = 20_000;
const MOST_BREAKS = 2;

const UNSEEN = new Set(['script', 'style', 'title']);
const BREAKS_AFTER: Record<string, number> = {br: 1, li: 1, p: 2, h1: 2, h2: 2, h3: 2, h4: 2, h5: 2};

/**
 * An e-mail as plain pieces of text. Nothing of its HTML gets into the page, whatever somebody has written into it:
 * no depth, length or number of blanks makes more of it than a text that ends.
 */
export function htmlToElement(html: string): TextElement[] {
  const elements: TextElement[] = [];
  const open: Pick<TextElement, 'tag' | 'href'>[] = [];
  let breaks = 0;
  let bullet = '';
  let room = LONGEST_TEXT;

  function write(text: string) {
    const {tag, href} = open.at(-1) ?? {};
    const last = elements.at(-1);
    if (last && last.tag === tag && last.href === href) last.text += text;
    else elements.push({text, tag, href});
  }

  const parser = new Parser({
    onopentag(tag, attributes) {
      open.push({tag, href: (tag === 'a' && attributes.href) || open.at(-1)?.href});
      if (tag === 'li') bullet = '• ';
      if (tag === 'pre') breaks = Math.max(breaks, 1);
    },
    ontext(words) {
      const isLineStart = !elements.length || breaks > 0 || bullet;
      const text = isLineStart ? words.trimStart() : words;
      if (!text || room <= 0 || UNSEEN.has(open.at(-1)?.tag ?? '')) return;

      const lead = (elements.length ? '\n'.repeat(breaks) : '') + bullet;
      write(lead + (text.length > room ? `${text.slice(0, room)}…` : text));
      room -= text.length;
      breaks = 0;
      bullet = '';
    },
    onclosetag(tag) {
      open.pop();
      breaks = Math.min(breaks + (BREAKS_AFTER[tag] ?? 0), MOST_BREAKS);
      if (tag !== 'li') return;
      // A paragraph at the end of a list's entry adds no air to it.
      breaks = 1;
      bullet = '';
    },
  });
  for (let at = 0; at < html.length && room > 0 && open.length < DEEPEST; at += PART_LENGTH) {
    parser.write(html.slice(at, at + PART_LENGTH));
  }
  if (open.length < DEEPEST) parser.end();
  return elements;
}
