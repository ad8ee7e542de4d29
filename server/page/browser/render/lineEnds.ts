import {element} from './element';

const FIELD = '[data-field]';
const BLOCKS = 'blockquote, div, h1, h2, h3, h4, h5, h6, hr, li, ol, p, pre, table, td, th, tr, ul';
/** A letter, though it takes no place. */
const NO_WIDTH = '\u200B';

type Side = 'previousSibling' | 'nextSibling';

const isBlock = (node: Node) => node instanceof Element && node.matches(BLOCKS);

const hasWords = (text: string) => /[^ \t\r\n]/.test(text);

const takesPlace = (node: Node): boolean =>
  node instanceof Element
    ? node.matches(`br, ${FIELD}, ${BLOCKS}`) || [...node.childNodes].some(takesPlace)
    : hasWords(node.textContent ?? '');

/** What stands beside it in the same line, also beyond the marks around it. */
function beside(node: Node, side: Side): Node | undefined {
  let next = node[side];
  while (next && !takesPlace(next)) next = next[side];
  if (next) return isBlock(next) ? undefined : next;
  const {parentNode} = node;
  return !parentNode || isBlock(parentNode) ? undefined : beside(parentNode, side);
}

/**
 * Safari takes the caret along behind the new break, and Chromium into the field where a phone's keyboard deletes. One
 * that stands there already is set anew, or such a keyboard writes its first letter twice.
 */
function keepCaretBetween(field: Element, end: Element) {
  const selection = getSelection();
  const {anchorNode, anchorOffset = 0, isCollapsed} = selection ?? {};
  if (!anchorNode || !isCollapsed) return;
  const before = anchorNode.childNodes[anchorOffset - 1];
  if (!field.contains(anchorNode) && before !== field && before !== end) return;
  const between = document.createRange();
  const isFirst = anchorNode instanceof Text && !anchorOffset && field.contains(anchorNode); // where lines were joined
  if (isFirst) between.setStartBefore(field);
  else between.setStartAfter(field);
  selection?.collapse(between.startContainer, between.startOffset);
}

/** No caret can stand between a field and the end of its line, unless a break follows, which does not show there. */
export function openLineEnds(text: Element) {
  for (const end of text.querySelectorAll('[data-end]')) if (beside(end, 'nextSibling')) end.remove(); // after an undo
  for (const field of text.querySelectorAll(FIELD)) {
    if (beside(field, 'nextSibling')) continue;
    const end = element('br', {attributes: {'data-end': ''}});
    field.after(end);
    keepCaretBetween(field, end);
  }
}

/** The text without those breaks, also where the field before them is gone. */
export function withoutLineEnds(text: Element) {
  for (const end of text.querySelectorAll(`${FIELD} + br, [data-end]`)) {
    const before = beside(end, 'previousSibling');
    if (before && before.nodeName !== 'BR' && !beside(end, 'nextSibling')) end.remove();
  }
  return text.innerHTML.replaceAll(NO_WIDTH, '');
}

const DELETES = /^(Backspace|delete.*Backward)$|^(Delete|delete.*Forward)$/;
const BREAKS = /^insert(Paragraph|LineBreak)$/;

const isVisible = (range: Range) => hasWords(String(range)) || !!range.cloneContents().querySelector(FIELD);

/** Whether nothing but the end of the line lies between the caret and a break. */
function isNextTo(end: Element, {startContainer, startOffset}: Range, isBefore: boolean) {
  const between = document.createRange();
  between.setStart(startContainer, startOffset);
  if (isBefore) between.setEndAfter(end);
  else between.setStartBefore(end);
  return !between.collapsed && !isVisible(between);
}

/**
 * The break of a line that is joined to the one before it would stay behind as an empty line, and so would one behind
 * words that are marked or pasted. It comes back afterwards.
 */
function closeNextLine(text: Element, {collapsed, endContainer, endOffset}: Range) {
  const rest = document.createRange();
  rest.selectNodeContents(text);
  rest.setStart(endContainer, endOffset);
  const between = rest.cloneRange();
  for (const end of text.querySelectorAll('[data-end]')) {
    if (!rest.intersectsNode(end)) continue;
    between.setEndBefore(end);
    if (collapsed && !isVisible(between)) continue;
    end.remove();
    setTimeout(openLineEnds, 0, text); // where nothing was deleted
    return;
  }
}

/** The field that ends right before the caret. */
function fieldBefore({anchorNode: node, anchorOffset: at, isCollapsed}: Selection) {
  if (!node || !isCollapsed) return undefined;
  const isFirst = node instanceof Text && !node.data.slice(0, at).replaceAll(NO_WIDTH, '');
  const before = isFirst ? node.previousSibling : node.childNodes[at - 1];
  return before instanceof Element && before.matches(FIELD) ? before : undefined;
}

/** It deletes such fields by itself, and would take the space before one that is marked along. */
const isFirefox = 'mozInnerScreenX' in window;

/**
 * Chromium does not delete an empty field from behind it, only one that is marked, and begins two lines at once where the
 * End key has brought the caret there. False where no field stands before the caret.
 */
function leadBehindField(selection: Selection, isToDelete: boolean) {
  const field = isFirefox ? undefined : fieldBefore(selection);
  if (!field) return false;
  const place = document.createRange();
  place.selectNode(field);
  if (!isToDelete) place.collapse(false);
  selection.removeAllRanges();
  selection.addRange(place);
  return true;
}

/** An undo marks the field that it brings back, and the next letter would take that away again. */
export function unmarkField({inputType}: InputEvent) {
  const selection = getSelection();
  if (inputType !== 'historyUndo' || !selection?.rangeCount) return;
  const marked = selection.getRangeAt(0).cloneContents();
  const field = marked.querySelector(FIELD);
  if (field && field.textContent === marked.textContent) selection.collapseToEnd();
}

/**
 * Backspace and Delete would only take the break: behind a letter they join the lines. Safari has to find it when the
 * key is pressed. The keyboards of phones name their keys only later.
 */
export function joinLines(event: KeyboardEvent | InputEvent) {
  const name = 'key' in event ? event.key : event.inputType;
  const [isDeleting, isBackward, isForward] = DELETES.exec(name) ?? [];
  const selection = getSelection();
  if (!selection?.rangeCount) return;
  const isInput = 'inputType' in event;
  if (isInput && (isBackward || BREAKS.test(name)) && leadBehindField(selection, !!isBackward)) return;
  const text = event.currentTarget as Element;
  const range = selection.getRangeAt(0);
  const {collapsed, startContainer, endContainer, endOffset} = range;
  const {data = ''} = endContainer as Partial<Text>;
  const isAmongWords = collapsed && hasWords(isForward ? data.slice(endOffset) : data.slice(0, endOffset));
  // A word that a phone's keyboard is still writing is marked, too: without the break, an undo would lose its way.
  const isWriting = name === 'insertCompositionText' && startContainer === endContainer;
  const isReplacing = isInput && !isWriting && (!collapsed || name === 'insertFromPaste');
  if (isReplacing || (isDeleting && !isAmongWords)) closeNextLine(text, range);
  if (!isDeleting) return;
  const isBefore = !!isForward || !collapsed;
  const ends = [...text.querySelectorAll(`${FIELD} + br`)].filter(one => range.comparePoint(one, 0) >= 0 === isBefore);
  const end = ends.at(isBefore ? 0 : -1); // a range for each of them would slow down all that follows
  if (!end || !isNextTo(end, range, isBefore) || beside(end, 'nextSibling')) return;
  const letter = document.createTextNode(NO_WIDTH);
  end.replaceWith(letter);
  if (!isBefore) return;
  if (collapsed) selection.collapse(letter, 1);
  else selection.setBaseAndExtent(letter, 1, endContainer, endOffset);
}
