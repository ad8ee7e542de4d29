import {Parser} from 'htmlparser2';
import {escapeHtml} from './escapeHtml';

const TAGS = new Set(
  'a b blockquote br code div em h1 h2 h3 h4 h5 h6 hr i li ol p pre s small span strike strong sub sup table tbody td th thead tr u ul'.split(
    ' ',
  ),
);
const EMPTY = new Set(['br', 'hr']);
/** Elements that are removed together with their text. */
const SILENT = new Set(['script', 'style', 'title', 'template', 'noscript', 'iframe', 'object', 'textarea', 'svg']);
const STYLES =
  /^(color|background-color|text-align|font-size|font-weight|font-style|text-decoration|line-height|margin-left|list-style-type)$/;
/** Without quotes, colons, slashes and backslashes, a value can't load a file or run a script. */
const VALUE = /^[\w\s#.,%()-]+$/;
const LINK = /^(https?:|mailto:|tel:)/i;

const cleanStyle = (style: string) =>
  style
    .split(';')
    .map(rule => rule.split(':').map(part => part.trim()))
    .filter(
      ([name, value, ...rest]) =>
        STYLES.test(name) && VALUE.test(value) && !/url|expression/i.test(value) && !rest.length,
    )
    .map(([name, value]) => `${name}: ${value}`)
    .join('; ');

const only = (allowed: RegExp) => (value: string) => (allowed.test(value.trim()) ? value.trim() : '');
const NUMBER = /^-?\d{1,4}$/;

const cleaners: Record<string, (value: string) => string> = {
  href: value => (LINK.test(value.trim()) ? value.trim() : ''),
  style: cleanStyle,
  // Lists keep their numbering, because the text of a contract may refer to "clause 7".
  start: only(NUMBER),
  value: only(NUMBER),
  type: only(/^[1AaIi]$/),
  colspan: only(NUMBER),
  rowspan: only(NUMBER),
  'data-field': value => value,
  'data-recap': value => value,
  'data-field-key': value => value,
};

/** Removes everything that could run a script, load a file or cover other parts of the page. */
export function cleanHtml(html: string) {
  let clean = '';
  let silence = 0;
  const parser = new Parser({
    onopentag(name, attributes) {
      if (SILENT.has(name)) silence += 1;
      if (silence || !TAGS.has(name)) return;
      // Placeholders are copied with the colors that the editor gives them, which readers shouldn't see.
      if ('data-field' in attributes || 'data-recap' in attributes) delete attributes.style;
      const kept = Object.entries(attributes).flatMap(([key, value]) => {
        const left = Object.hasOwn(cleaners, key) ? cleaners[key](value) : '';
        return left ? ` ${key}="${escapeHtml(left)}"` : [];
      });
      clean += `<${name}${kept.join('')}>`;
    },
    ontext(words) {
      if (!silence) clean += escapeHtml(words);
    },
    onclosetag(name) {
      if (SILENT.has(name)) silence = Math.max(0, silence - 1);
      else if (!silence && TAGS.has(name) && !EMPTY.has(name)) clean += `</${name}>`;
    },
  });
  parser.end(html);
  return clean;
}
