import {Parser} from 'htmlparser2';
import {escapeHTML} from './escapeHTML';

const words = (list: string) => new Set(list.split(' '));

const KEPT = words(
  'a abbr acronym address area article aside b bdi bdo big blockquote body br caption center cite code col colgroup dd del details dfn dir div dl dt em figcaption figure font footer h1 h2 h3 h4 h5 h6 head header hr html i img ins kbd li main map mark nav ol p picture pre q s samp section small source span strike strong style sub summary sup table tbody td tfoot th thead time tr tt u ul var wbr',
);
const EMPTY = words('area br col hr img source wbr');
/** These elements are removed with their content. Of all other forbidden elements, such as a form, the text stays. */
const SILENT = words(
  'applet audio canvas frameset iframe math noembed noframes noscript object plaintext script select svg template textarea title video xmp',
);
const ADDRESSES = words('action background cite data formaction href longdesc poster src srcset xlink:href');
const ALLOWED = /^(https?|mailto|tel|cid):|^data:image\/(?!svg)/i;
/** Browsers ignore these characters anywhere in a URL, so they could hide a forbidden scheme. */
const UNSEEN = /[\p{Cc}\s]/gu;

/** `srcdoc` loads a page, and `popover` can cover the rest of the app. */
const FORBIDDEN = words('srcdoc popover');

/**
 * Tags that every parser reads in the same way. If an email has any other tag, it isn't returned unchanged, but with
 * HTML that is built from the parsed tags.
 */
const PLAIN_TAG = /^<\/?[a-z][a-z\d]*(\s+[a-z][\w:-]*(\s*=\s*("[^"]*"|'[^']*'|[^\s"'`=<>]+))?)*\s*\/?>$/i;

function isSafe([name, value]: [string, string]) {
  if (!/^(?!on)[a-z][\w:-]*$/i.test(name) || FORBIDDEN.has(name)) return false;
  const address = value.replace(UNSEEN, '');
  return !ADDRESSES.has(name) || !/^[^/?#]*:/.test(address) || ALLOWED.test(address);
}

/**
 * Makes an email safe to show inside the app, whoever has written it. Text, lists, tables, images, links and styles
 * stay; everything that runs a script or loads a page is removed. An email that has nothing else is returned unchanged.
 */
export function cleanEmailHtml(html: string) {
  const parts: string[] = [];
  let isTouched = false;
  let silence = 0;
  let isStyle = false;
  const touch = () => {
    isTouched = true;
  };
  /** The parser doesn't report a tag without a closing ">", which would swallow the HTML that follows the email. */
  let end = 0;
  const source = () => {
    end = parser.endIndex + 1;
    return html.slice(parser.startIndex, end);
  };
  const checkTag = () => {
    if (!PLAIN_TAG.test(source())) touch();
  };

  const parser = new Parser({
    onopentag(name, attributes, isImplied) {
      if (!isImplied) checkTag();
      if (SILENT.has(name)) silence += 1;
      if (silence || !KEPT.has(name)) return touch();
      isStyle = name === 'style';
      const all = Object.entries(attributes);
      const safe = all.filter(isSafe);
      if (safe.length < all.length) touch();
      parts.push(`<${name}${safe.map(([key, value]) => ` ${key}="${escapeHTML(value)}"`).join('')}>`);
    },
    ontext(text) {
      if (source().includes('<') && !isStyle) touch();
      if (silence) return;
      parts.push(isStyle ? text : escapeHTML(text));
    },
    onclosetag(name, isImplied) {
      if (!isImplied && !EMPTY.has(name)) checkTag();
      if (name === 'style') isStyle = false;
      if (SILENT.has(name)) silence -= 1;
      else if (!silence && KEPT.has(name) && !EMPTY.has(name)) parts.push(`</${name}>`);
    },
    oncomment: touch,
    onprocessinginstruction: touch,
  });
  parser.end(html);
  return isTouched || end < html.length ? parts.join('') : html;
}
