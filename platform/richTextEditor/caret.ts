import type Squire from 'squire-rte';
import {placeAfter} from './changes';

/** They stand among words. Any other element begins a line, or is a sign of its own. */
const AMONG_WORDS = /^(A|B|CODE|I|S|SPAN|SUB|SUP|U)$/;

const nodesIn = (root: Node) => {
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
  const nodes: Node[] = [];
  while (walker.nextNode()) nodes.push(walker.currentNode);
  return nodes;
};

function signsOf(node: Node) {
  if (node instanceof Text) return node.data;
  if (node.nodeName === 'DIV') return '\n'; // the lines that are written here
  if (node.nodeName === 'BR') return node.nextSibling ? '\v' : ''; // the last one only keeps an empty line open
  return AMONG_WORDS.test(node.nodeName) ? '' : '\v';
}

const read = (nodes: Node[]) => nodes.map(signsOf).join('');

/** Where the signature begins, or the letter ends. */
function endOfWords(nodes: Node[]) {
  const signature = nodes.findIndex(node => node instanceof Element && node.matches('.editor-email-signature'));
  return read(signature < 0 ? nodes : nodes.slice(0, signature)).length;
}

/** How many signs stand before the caret. */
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

/** Whether nothing can be written there, as in a signature. */
const isLocked = ({startContainer: start}: Range) =>
  !!(start instanceof Element ? start : start.parentElement)?.closest('[contenteditable=false]');

/** Puts another text in the place of a letter. The caret stays among the words where it stood, above the signature. */
export function replaceHtml(editor: Squire, html: string) {
  const root = editor.getRoot();
  editor.setHTML(editor.getHTML(true)); // the editor sorts lines when it reads them: so the two can be compared
  const caret = editor.getSelection().cloneRange();
  caret.collapse(false);
  const nodes = nodesIn(root);
  const place = placeOf(caret, nodes);
  const isAbove = place <= endOfWords(nodes);
  const before = read(nodes);

  editor.setHTML(html);
  const changed = nodesIn(root);
  const next = placeAfter(before, read(changed), place);
  const moved = caretAt(isAbove ? Math.min(next, endOfWords(changed)) : next, changed);
  if (isLocked(moved)) editor.moveCursorToEnd();
  else editor.setSelection(moved);
}

/** The browser follows the caret where it writes itself, but not where the editor does. */
export function showCaret(editor: Squire) {
  // Later: the editor marks a caret in an empty line to find it, and would lose sight of a change that is under way.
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
