/*
 * Puts a smart field or recap into a contract at the caret and sets the caret behind it, so that
 * typing can go on. The text is marked and the place counted before the command is sent;
 * afterwards the text is looked up again and the new element found by that count. Words typed
 * during the wait are inserted last.
 */
import type {Json} from '../../../http/Input';
import {markCaret} from '../draw/contractText';
import {element} from '../draw/element';
import {isFieldAwaited, takeEarlyWords} from './focus';
import {sendCommand} from './sendCommand';

/** Fields or recaps, in their order. */
const placesIn = (text: Element, kind: string) => [...text.querySelectorAll<HTMLElement>(`[data-${kind}]`)];

/** Behind a field, or in the next line of text below a recap. */
function putCaret(place: Element) {
  const range = document.createRange();
  range.setStartAfter(place);
  let line: Element | null = place;
  // Recaps in a row are skipped. If none but recaps follow, line ends as null and the caret stays
  // right behind the place.
  while (line?.matches('[data-recap]')) line = line.nextElementSibling;
  if (line && line !== place) range.setStart(line, 0);
  const selection = getSelection();
  selection?.removeAllRanges();
  selection?.addRange(range);
  (line ?? place).scrollIntoView({block: 'nearest'});
}

/** Adds a field or a recap to a contract where the caret stands. */
export async function addSmartField({blockId, smartFieldType, name}: Json) {
  const kind = smartFieldType === 'block' ? 'recap' : 'field';
  const html = markCaret(blockId, kind === 'recap');
  const marked = element('div', {innerHTML: html ?? ''});
  // With fields A, caret, B the index is 1, and the added field is expected at 1 afterwards.
  const at = placesIn(marked, kind).findIndex(place => place.dataset[kind] === 'caret');
  const failure = await sendCommand('add_smart_field', {blockId, smartFieldType, name, html});
  // Taken before any return, so that words from this wait are not left over for a later one.
  const words = takeEarlyWords();
  const text = document.querySelector<HTMLElement>(`[data-key="${CSS.escape(String(blockId))}"] .contract-text`);
  // The member may have left the text meanwhile; then the focus is not pulled back.
  if (!text?.isContentEditable || !isFieldAwaited()) return;
  text.focus({preventScroll: true});
  const added = failure ? undefined : placesIn(text, kind).at(at);
  if (!added) return;
  putCaret(added);
  // Unlike a change to the DOM, insertText fires an input event, as typing does.
  if (words) document.execCommand('insertText', false, words);
}
