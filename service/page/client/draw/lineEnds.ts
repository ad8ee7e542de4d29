import {element} from './element';

const FIELD = '[data-field]';
const BLOCKS = 'blockquote, div, h1, h2, h3, h4, h5, h6, hr, li, ol, p, pre, table, td, th, tr, ul';
/** Takes no place, and is a letter all the same. */
const NO_WIDTH = '\u200B';

type Side = 'previousSibling' | 'nextSibling';

const isBlock = (node: Node) => node instanceof Element && node.matches(BLOCKS);

const takesPlace = (node: Node): boolean =>
  node instanceof Element
    ? node.matches(`br, ${FIELD}, ${BLOCKS}`) || [...node.childNodes].some(takesPlace)
    : /[^ \t\r\n]/.test(node.textContent ?? '');

/** What stands beside it in the same line, also beyond the marks around it. */
function beside(node: Node, side: Side): Node | undefined {
  let next = node[side];
  while (next && !takesPlace(next)) next = next[side];
  if (next) return isBlock(next) ? undefined : next;
  const {parentNode} = node;
  return !parentNode || isBlock(parentNode) ? undefined : beside(parentNode, side);
}

function removeLetters(text: Element) {
  const texts = document.createTreeWalker(text, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const words = texts.currentNode as Text;
    const at = words.data.indexOf(NO_WIDTH);
    if (at >= 0) words.deleteData(at, 1); // the caret stays
  }
}

/** Safari takes the caret along behind what is put in at its place. */
function keepCaretBefore(end: ChildNode | null) {
  const selection = getSelection();
  const {anchorNode, anchorOffset = 0, isCollapsed} = selection ?? {};
  if (!end || !anchorNode || !isCollapsed || anchorNode.childNodes[anchorOffset - 1] !== end) return;
  selection?.collapse(anchorNode, anchorOffset - 1);
}

/** No caret can stand between a field and the end of its line, unless a break follows, which does not show there. */
export function openLineEnds(text: Element) {
  removeLetters(text);
  for (const field of text.querySelectorAll(FIELD)) {
    if (beside(field, 'nextSibling')) continue;
    field.after(element('br', {attributes: {'data-end': ''}}));
    keepCaretBefore(field.nextSibling);
  }
}

/** Takes those breaks out again, also where the field before them is gone. */
export function closeLineEnds(text: Element) {
  removeLetters(text);
  for (const end of text.querySelectorAll(`${FIELD} + br, [data-end]`)) {
    const before = beside(end, 'previousSibling');
    if (before && before.nodeName !== 'BR' && !beside(end, 'nextSibling')) end.remove();
  }
}

/**
 * Backspace and Delete would only take the break. Behind a letter they join the lines. Safari knows what it deletes once
 * the key is down; the keyboards of phones tell only then what the key was.
 */
export function joinBehindField(event: KeyboardEvent | InputEvent) {
  const [, isBackward, isForward] =
    /^(Backspace|delete.*Backward)$|^(Delete|delete.*Forward)$/.exec('key' in event ? event.key : event.inputType) ??
    [];
  const selection = getSelection();
  if (!(isBackward || isForward) || !selection?.isCollapsed || !selection.anchorNode) return;
  for (const end of (event.currentTarget as Element).querySelectorAll(`${FIELD} + br`)) {
    const between = document.createRange();
    between.setStart(selection.anchorNode, selection.anchorOffset);
    if (isForward) between.setEndAfter(end);
    else between.setStartBefore(end);
    if (between.collapsed || String(between) || between.cloneContents().querySelector(FIELD)) continue;
    if (beside(end, 'nextSibling')) continue;
    const letter = document.createTextNode(NO_WIDTH);
    end.replaceWith(letter);
    if (isForward) selection.collapse(letter, 1);
    return;
  }
}
