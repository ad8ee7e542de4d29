import type {Json} from '../../../http/Input';
import {fieldText} from '../../fieldText';
import {hashText} from '../../hashText';
import {markCaret} from '../render/contractText';
import {element} from '../render/element';
import {isFieldAwaited, isNextUnderWay, takeEarlyWords} from './focus';
import {ownWindow} from './keptWords';
import {openFile} from './openFile';
import {sendCommand} from './sendCommand';
import {endWaiting, typedIn} from './typing';

/** Fields or recaps, in their order. */
const placesIn = (text: Element, kind: string) => [...text.querySelectorAll<HTMLElement>(`[data-${kind}]`)];

/** The next line of text below a recap. */
function lineBelow(place: Element) {
  let line: Element | null = place;
  while (line?.matches('[data-recap]')) line = line.nextElementSibling;
  return line === place ? null : line;
}

/** Where the member writes on. */
function behind(place: Element) {
  const range = document.createRange();
  const line = lineBelow(place);
  if (line) range.setStart(line, 0);
  else range.setStartAfter(place);
  return range;
}

/** Where the caret stands in a text. It stays there when that is drawn anew. */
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

/** The member is somewhere else by now, and the focus stays there. */
function putWords(text: Element, range: Range, words: string) {
  range.collapse(false);
  range.insertNode(document.createTextNode(words));
  text.dispatchEvent(new Event('input'));
}

/** Where the next field belongs, which was asked for before this one had come. Safari forgets the caret of a text that is left. */
let nextPlace: Range | undefined;

/** Adds a field or a recap to a contract where the caret stands. */
export async function addSmartField({blockId, smartFieldType, name}: Json) {
  const kind = smartFieldType === 'block' ? 'recap' : 'field';
  const find = () => document.querySelector<HTMLElement>(`[data-key="${CSS.escape(String(blockId))}"] .contract-text`);
  if (nextPlace && document.activeElement === document.body) select(nextPlace);
  nextPlace = undefined;
  const html = markCaret(blockId, kind === 'recap');
  find()?.normalize(); // the mark has parted the words around it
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
  const isAdded = !failure || (at >= 0 && places.length === marked.length); // its answer alone was lost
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
  text.blur(); // what is typed until then comes behind it
}
