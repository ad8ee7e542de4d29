/**
 * Turns an email's HTML into a compact fragment for display. It cuts out the part to show and
 * mends line ends, then drops style blocks, surplus breaks and blanks at both ends. Loose text is
 * wrapped last, because that step looks for the first and last tag of the finished text.
 */
const START = '<!-- EMAIL LIST DISPLAY START -->';
const END = '<!-- EMAIL LIST DISPLAY END -->';

const LINE_BREAK = String.raw`(?:\n|\r|<br *\/?>)(?:&nbsp;|\s)*`;
const REPEATED_BREAKS = new RegExp(`(${LINE_BREAK})(?:${LINE_BREAK})+`, 'g');
const BREAKS_AFTER_PARAGRAPH = new RegExp(`</p>(?:${LINE_BREAK})+`, 'g');
const EMPTY_PARAGRAPH = /<p[^<>]*>(?:\s|&nbsp;|<br *\/?>)*<\/p>/g;
const SPACE = /(?:\s|&nbsp;|<br *\/?>)+/g;

/**
 * An empty line survives as one break: in "Ann,\n\nhello" the second `\n` is captured as the blank
 * and put back.
 */
const LINE_END = /(>?)\n(\s?)\s*(<?)/g;

/** Email programs break long lines. A line break between two words stands for a space. */
const lineEndAsBlank = (_: string, before: string, blank: string, after: string) =>
  before + (blank || (before && after ? '' : ' ')) + after;

/** Anybody may have written the email, so the time of each step must not grow faster than its length. */
export function replaceHTMLTags(html: string) {
  const text = displayedPart(html)
    .replaceAll('\r\n', '\n')
    .replace(/>[\r\n]+\s*/g, '>\n')
    .replaceAll(':<', ': <')
    .replace(LINE_END, lineEndAsBlank);
  // The last step trims both ends through a callback, so a long run of blanks is matched once. A
  // pattern ending in `$` would try again from each blank.
  const email = withoutStyles(text)
    .replace(REPEATED_BREAKS, '$1')
    .replace(BREAKS_AFTER_PARAGRAPH, '</p>')
    .replace(EMPTY_PARAGRAPH, '')
    .replaceAll('</div><div>', '</div><br/><div>')
    .replaceAll('<br>', '<br/>')
    .replace(SPACE, (space, at: number, all: string) => (at === 0 || at + space.length === all.length ? '' : space));
  return wrapLooseText(email);
}

function displayedPart(html: string) {
  const isDocument = html.startsWith('<html');
  const marked = html.indexOf(START);
  const start = marked >= 0 ? marked : Math.max(0, isDocument ? html.indexOf('<div') : 0);
  // The end marker wins over `</body>`. If neither is found, `find` gives `undefined` and `slice`
  // runs to the end.
  const ends = [html.indexOf(END, start), isDocument ? html.indexOf('</body>', start) : -1];
  return html.slice(
    start,
    ends.find(end => end >= 0),
  );
}

function withoutStyles(html: string) {
  let kept = '';
  let from = 0;
  for (;;) {
    const start = html.indexOf('<style>', from);
    const end = start < 0 ? -1 : html.indexOf('</style>', start);
    if (end < 0) return kept + html.slice(from);
    kept += html.slice(from, start);
    from = end + '</style>'.length;
  }
}

function wrapLooseText(html: string) {
  const firstTag = html.indexOf('<');
  if (firstTag < 0) return `<div>${html}</div>`;
  // Without a `>` the sum is 0, so everything from the first `<` counts as tagged.
  const end = html.lastIndexOf('>') + 1 || html.length;
  const before = firstTag > 0 ? `<div>${html.slice(0, firstTag)}</div><br/>` : '';
  const after = end < html.length ? `<div>${html.slice(end)}</div>` : '';
  return before + html.slice(firstTag, end) + after;
}
