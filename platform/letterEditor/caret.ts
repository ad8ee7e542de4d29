import type Squire from 'squire-rte';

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
