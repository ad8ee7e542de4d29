import type Squire from 'squire-rte';
import {placeAfter} from './changes';
import {addLineBelowTable} from './lineBelowTable';

/** Elements within a line of text. All others begin a new line or count as one character. */
const AMONG_WORDS = /^(A|B|CODE|I|S|SPAN|SUB|SUP|U)$/;

const nodesIn = (root: Node) => {
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
  const nodes: Node[] = [];
  while (walker.nextNode()) nodes.push(walker.currentNode);
  return nodes;
};

function signsOf(node: Node) {
  if (node instanceof Text) return node.data;
  if (node.nodeName === 'DIV') return '\n'; // the editor puts each line in a DIV
  // The last BR of an element only keeps an empty line visible.
  if (node.nodeName === 'BR') return node.nextSibling ? '\v' : '';
  return AMONG_WORDS.test(node.nodeName) ? '' : '\v';
}

const read = (nodes: Node[]) => nodes.map(signsOf).join('');

/** The position where the signature begins, or else the end of the text. */
function endOfWords(nodes: Node[]) {
  const signature = nodes.findIndex(node => node instanceof Element && node.matches('.editor-email-signature'));
  return read(signature < 0 ? nodes : nodes.slice(0, signature)).length;
}

function placeOf(caret: Range, nodes: Node[]) {
  const {startContainer: text, startOffset} = caret;
  const begun = read(nodes.filter(node => caret.comparePoint(node, 0) <= 0));
  return begun.length - (text instanceof Text ? text.length - startOffset : 0);
}

function caretAt(place: number, nodes: Node[]) {
  const caret = document.createRange();
  caret.setStart(nodes[0], 0);
  let left = place;
  for (const node of nodes) {
    const {length} = signsOf(node);
    if (node instanceof Text && left <= length) {
      caret.setStart(node, left);
      break;
    }
    if (left < length) break;
    left -= length;
    if (length && node.firstChild) caret.setStart(node, 0);
    else if (length) caret.setStartAfter(node);
  }
  caret.collapse(true);
  return caret;
}

/** Whether the caret is in a part that can't be edited, such as a signature. */
const isLocked = ({startContainer: start}: Range) =>
  !!(start instanceof Element ? start : start.parentElement)?.closest('[contenteditable=false]');

/** The caret stays at the same words, and above the signature if it was there. */
export function replaceHtml(editor: Squire, html: string) {
  const root = editor.getRoot();
  // The editor changes the HTML of lines when it reads them. So it reads the old text again before this is compared
  // with the new one.
  editor.setHTML(editor.getHTML(true));
  const caret = editor.getSelection().cloneRange();
  caret.collapse(false);
  const nodes = nodesIn(root);
  const place = placeOf(caret, nodes);
  const isAbove = place <= endOfWords(nodes);
  const before = read(nodes);

  addLineBelowTable(editor.setHTML(html));
  const changed = nodesIn(root);
  const next = placeAfter(before, read(changed), place);
  const moved = caretAt(isAbove ? Math.min(next, endOfWords(changed)) : next, changed);
  if (isLocked(moved)) editor.moveCursorToEnd();
  else editor.setSelection(moved);
}

/** Browsers only do this after their own changes of the text, and not after those of the editor. */
export function showCaret(editor: Squire) {
  // Waits for the next frame. To find the caret in an empty line, the editor inserts a marker there, and would then
  // miss a change that isn't finished yet.
  requestAnimationFrame(() => {
    const scroller = editor.getRoot().parentElement;
    const caret = editor.getSelection();
    if (!scroller || !caret.collapsed) return;
    const line = caret.getClientRects()[0] ?? editor.getCursorPosition();
    const {top, bottom} = scroller.getBoundingClientRect();
    if (line.bottom > bottom) scroller.scrollTop += line.bottom - bottom;
    else if (line.top < top) scroller.scrollTop -= top - line.top;
  });
}
