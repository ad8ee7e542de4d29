import type {Json} from '../../../http/Input';
import {fieldText} from '../../fieldText';
import {hashText} from '../../hashText';
import {markCaret} from '../render/contractText';
import {element} from '../render/element';
import {isFieldAwaited, isNextUnderWay, takeEarlyWords} from './focus';
import {openFile} from './openFile';
import {sendCommand} from './sendCommand';
import {ownWindow} from './storedText';
import {endWaiting, typedIn} from './typing';

const placesIn = (text: Element, kind: string) => [...text.querySelectorAll<HTMLElement>(`[data-${kind}]`)];

function lineBelow(place: Element) {
  let line: Element | null = place;
  while (line?.matches('[data-recap]')) line = line.nextElementSibling;
  return line === place ? null : line;
}

function behind(place: Element) {
  const range = document.createRange();
  const line = lineBelow(place);
  if (line) range.setStart(line, 0);
  else range.setStartAfter(place);
  return range;
}

/** The position stays valid when the text is rendered again. */
function caretIn(text: Element | null) {
  const selection = getSelection();
  const range = selection?.rangeCount ? selection.getRangeAt(0).cloneRange() : undefined;
  return range && text?.contains(range.endContainer) ? range : undefined;
}

function endOf(text: Element) {
  const range = document.createRange();
  range.selectNodeContents(text.lastElementChild ?? text);
  return range;
}

function select(range: Range) {
  range.collapse(false);
  getSelection()?.removeAllRanges();
  getSelection()?.addRange(range);
}

/** Doesn't move the focus: the member is in another field by now. */
function putWords(text: Element, range: Range, words: string) {
  range.collapse(false);
  range.insertNode(document.createTextNode(words));
  text.dispatchEvent(new Event('input'));
}

/**
 * The position for the next field, if the member has requested it before this one was added. Safari forgets the caret
 * of a text that loses the focus.
 */
let nextPlace: Range | undefined;

export async function addSmartField({blockId, smartFieldType, name}: Json) {
  const kind = smartFieldType === 'block' ? 'recap' : 'field';
  const find = () => document.querySelector<HTMLElement>(`[data-key="${CSS.escape(String(blockId))}"] .contract-text`);
  if (nextPlace && document.activeElement === document.body) select(nextPlace);
  nextPlace = undefined;
  const html = markCaret(blockId, kind === 'recap');
  find()?.normalize(); // joins the text that markCaret() has split
  const caret = caretIn(find());
  const marked = placesIn(element('div', {innerHTML: html ?? ''}), kind);
  const at = marked.findIndex(place => place.dataset[kind] === 'caret');
  const place = {blockId: String(blockId), field: 'html'};
  const before = hashText(fieldText(openFile()?.view.blocks ?? [], place) ?? '');
  const typed = typedIn(place);
  const data = {blockId, smartFieldType, name, html, before, window: ownWindow};
  const failure = await sendCommand('add_smart_field', data, fault => !fault && html && endWaiting(place, typed));
  const words = takeEarlyWords() ?? '';
  const text = find();
  const isAwaited = isFieldAwaited();
  if (!text?.isContentEditable || !(isAwaited || words.trim())) return;

  const places = placesIn(text, kind);
  // The server has added it, but the response got lost.
  const isAdded = !failure || (at >= 0 && places.length === marked.length);
  const added = isAdded ? places.at(at) : undefined;
  const range = added ? behind(added) : caret && text.contains(caret.endContainer) ? caret : endOf(text);
  const isFree = isAwaited || document.activeElement === document.body;
  if (isAwaited) {
    text.focus({preventScroll: true});
    select(range);
    if (added) (lineBelow(added) ?? added).scrollIntoView({block: 'nearest'});
    if (words) document.execCommand('insertText', false, words);
  } else putWords(text, range, words.trimEnd());
  if (!isFree || !isNextUnderWay()) return;
  nextPlace = isAwaited ? getSelection()?.getRangeAt(0).cloneRange() : range;
  text.blur(); // what the member types now is inserted after the next field
}
