import {element} from './element';

const FIELD = '[data-field]';
const BLOCKS = 'blockquote, div, h1, h2, h3, h4, h5, h6, hr, li, ol, p, pre, table, td, th, tr, ul';
/** A zero-width space, which browsers treat like a letter. */
const NO_WIDTH = '\u200B';

type Side = 'previousSibling' | 'nextSibling';

const isBlock = (node: Node) => node instanceof Element && node.matches(BLOCKS);

const hasWords = (text: string) => /[^ \t\r\n]/.test(text);

const takesPlace = (node: Node): boolean =>
  node instanceof Element
    ? node.matches(`br, ${FIELD}, ${BLOCKS}`) || [...node.childNodes].some(takesPlace)
    : hasWords(node.textContent ?? '');

/** The nearest visible node in the same line, even if it is outside of the formatting around `node`. */
function beside(node: Node, side: Side): Node | undefined {
  let next = node[side];
  while (next && !takesPlace(next)) next = next[side];
  if (next) return isBlock(next) ? undefined : next;
  const {parentNode} = node;
  return !parentNode || isBlock(parentNode) ? undefined : beside(parentNode, side);
}

/**
 * Puts the caret between a field and the new line break. Safari moves it behind the break, and Chromium into the field
 * after a phone's keyboard has deleted something. A caret that is already there is set again, because such a keyboard
 * would otherwise type its first letter twice.
 */
function keepCaretBetween(field: Element, end: Element) {
  const selection = getSelection();
  const {anchorNode, anchorOffset = 0, isCollapsed} = selection ?? {};
  if (!anchorNode || !isCollapsed) return;
  const before = anchorNode.childNodes[anchorOffset - 1];
  if (!field.contains(anchorNode) && before !== field && before !== end) return;
  const between = document.createRange();
  // After two lines were joined, the caret is at the start of the field's text, but belongs before the field.
  const isFirst = anchorNode instanceof Text && !anchorOffset && field.contains(anchorNode);
  if (isFirst) between.setStartBefore(field);
  else between.setStartAfter(field);
  selection?.collapse(between.startContainer, between.startOffset);
}

/** The caret can't be between a field and the end of its line, unless a line break follows. The break isn't visible. */
export function openLineEnds(text: Element) {
  for (const end of text.querySelectorAll('[data-end]')) if (beside(end, 'nextSibling')) end.remove(); // after an undo
  for (const field of text.querySelectorAll(FIELD)) {
    if (beside(field, 'nextSibling')) continue;
    const end = element('br', {attributes: {'data-end': ''}});
    field.after(end);
    keepCaretBetween(field, end);
  }
}

/** The HTML of the text without these line breaks, even if the field before them was deleted. */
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

/** Whether nothing visible is between the caret and the line break. */
function isNextTo(end: Element, {startContainer, startOffset}: Range, isBefore: boolean) {
  const between = document.createRange();
  between.setStart(startContainer, startOffset);
  if (isBefore) between.setEndAfter(end);
  else between.setStartBefore(end);
  return !between.collapsed && !isVisible(between);
}

/**
 * Removes the next of these line breaks before lines are joined, or before selected text is replaced. It would remain
 * as an empty line. Afterwards `openLineEnds` adds it again.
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
    setTimeout(openLineEnds, 0, text); // in case nothing is deleted
    return;
  }
}

function fieldBefore({anchorNode: node, anchorOffset: at, isCollapsed}: Selection) {
  if (!node || !isCollapsed) return undefined;
  const isFirst = node instanceof Text && !node.data.slice(0, at).replaceAll(NO_WIDTH, '');
  const before = isFirst ? node.previousSibling : node.childNodes[at - 1];
  return before instanceof Element && before.matches(FIELD) ? before : undefined;
}

/** Firefox deletes fields without this help. If a field is selected, it also deletes the space before it. */
const isFirefox = 'mozInnerScreenX' in window;

/**
 * Helps Chromium with the field before the caret. It deletes an empty field only if it is selected, and after the End
 * key, Enter adds two lines unless the caret is set again. Returns false if there is no field before the caret.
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

/** An undo selects the field that it restores, so the next letter would replace it. */
export function unmarkField({inputType}: InputEvent) {
  const selection = getSelection();
  if (inputType !== 'historyUndo' || !selection?.rangeCount) return;
  const marked = selection.getRangeAt(0).cloneContents();
  const field = marked.querySelector(FIELD);
  if (field && field.textContent === marked.textContent) selection.collapseToEnd();
}

/**
 * Without this, Backspace and Delete would only remove the line break after a field. Next to a letter they join the
 * lines, so a zero-width space replaces the break. Safari needs that when the key is pressed, but the keyboards of
 * phones name the key only in the next event.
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
  // A word that a phone's keyboard is still composing is selected, too. Its line break has to stay, or undo wouldn't
  // work.
  const isWriting = name === 'insertCompositionText' && startContainer === endContainer;
  const isReplacing = isInput && !isWriting && (!collapsed || name === 'insertFromPaste');
  if (isReplacing || (isDeleting && !isAmongWords)) closeNextLine(text, range);
  if (!isDeleting) return;
  const isBefore = !!isForward || !collapsed;
  const ends = [...text.querySelectorAll(`${FIELD} + br`)].filter(one => range.comparePoint(one, 0) >= 0 === isBefore);
  const end = ends.at(isBefore ? 0 : -1); // a range for each line break would slow down everything after it
  if (!end || !isNextTo(end, range, isBefore) || beside(end, 'nextSibling')) return;
  const letter = document.createTextNode(NO_WIDTH);
  end.replaceWith(letter);
  if (!isBefore) return;
  if (collapsed) selection.collapse(letter, 1);
  else selection.setBaseAndExtent(letter, 1, endContainer, endOffset);
}
