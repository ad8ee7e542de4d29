import type {Block} from '../../../records/smartFiles';
import {hasClientSigned} from '../../contractSignatures';
import type {View} from '../../protocol';
import {UNNAMED_FIELD} from '../../unnamedField';
import {element} from './element';
import {fieldsFor} from './fieldsFor';
import {joinLines, openLineEnds, unmarkField, withoutLineEnds} from './lineEnds';
import {noPictures, removePictures} from './noPictures';
import type {Form, RenderContext} from './RenderContext';
import {type Recaps, recap} from './recap';
import {beginInLine, wordsIn} from './typed';

const FIELD = '[data-field]';
const RECAP = '[data-recap]';

/** The HTML that the member has written, without the contents of fields and recaps. */
function writtenIn(editable: Element) {
  const copy = editable.cloneNode(true) as Element;
  for (const filled of copy.querySelectorAll(`${FIELD}, ${RECAP}`)) filled.replaceChildren();
  return withoutLineEnds(copy);
}

let isTabbing = false;
const noteTab = (event: Event) => {
  isTabbing = (event as KeyboardEvent).key === 'Tab';
};
document.addEventListener('keydown', noteTab, true);
document.addEventListener('mousedown', noteTab, true);

/** The Tab key selects all text of a field, as in other inputs. A click only sets the caret. */
function markWords({currentTarget}: Event) {
  if (isTabbing) getSelection()?.selectAllChildren(currentTarget as Element);
}

function openField(place: HTMLElement, {enter}: Form) {
  Object.assign(place, {contentEditable: 'true', role: 'textbox', onfocus: markWords, ...noPictures});
  place.classList.add('open');
  place.oninput = ({currentTarget}) => {
    const typedIn = currentTarget as HTMLElement;
    removePictures(typedIn);
    typedIn.getBoundingClientRect(); // forces a layout, because Firefox leaves out text that has none yet
    // biome-ignore lint/performance/useDomNodeTextContent: `textContent` would join the lines of an address
    enter(String(typedIn.dataset.field), typedIn.innerText.trim());
  };
}

function fill(text: HTMLElement, block: Block, {view, form, mode}: RenderContext) {
  const contract = view.blocks.find(({children}) => children.includes(block.block_id));
  const isFinal = mode !== 'edit' && !!contract && hasClientSigned(contract); // then empty fields stay empty
  const fields = new Map(fieldsFor(view, block, form).map(field => [field.id, field]));
  for (const place of text.querySelectorAll<HTMLElement>(FIELD)) {
    const field = fields.get(String(place.dataset.field));
    place.contentEditable = 'false';
    place.textContent = field?.value ?? '';
    place.dataset.placeholder = isFinal && !field?.value ? '' : field?.placeholder || UNNAMED_FIELD;
    place.ariaLabel = place.dataset.placeholder;
    place.classList.toggle('own', field?.fill_type === 'vendor_required');
    if (form && field?.isOpen) openField(place, form);
  }
  const recaps = view.reports[block.block_id].recaps as Recaps;
  for (const place of text.querySelectorAll<HTMLElement>(RECAP)) {
    place.contentEditable = 'false';
    place.replaceChildren(recap(String(place.dataset.recap), recaps));
  }
}

const pageWith = ({pages}: View, flag: string) => pages.find(page => page[flag])?.page_id;

/** Fields and recaps open sheets of their own. */
const onTap =
  ({block_id: blockId}: Block, {view, run, sendToApp}: RenderContext) =>
  (event: Event) => {
    const place = (event.target as Element).closest<HTMLElement>(`${FIELD}, ${RECAP}`);
    if (!place) return;
    event.stopPropagation();
    const {field, recap: type} = place.dataset;
    if (field) run('tap_smart_field', {blockId, fieldId: field});
    else {
      sendToApp('smart_box_clicked', {
        type,
        blockId,
        invoicePageId: pageWith(view, 'isInvoiceContainerBlock'),
        servicesPageId: pageWith(view, 'isServiceSelectionContainerBlock'),
      });
    }
  };

export function contractText(block: Block, context: RenderContext) {
  const typed = {blockId: block.block_id, field: 'html', value: String(block.content?.html ?? '')};
  const text = element('div', {innerHTML: wordsIn(typed, context), className: 'typed contract-text'});
  fill(text, block, context);
  if (context.mode !== 'edit') return text;
  const {lastChild} = text;
  // Without a paragraph at the end, the member couldn't type below a recap or in an empty text.
  if (!lastChild || (lastChild instanceof Element && lastChild.matches(RECAP))) text.append(element('p'));
  openLineEnds(text);
  const role = {role: 'textbox', ariaMultiLine: 'true', ariaLabel: 'Contract'};
  Object.assign(text, {contentEditable: 'true', ...role, onfocus: beginInLine, ...noPictures});
  text.onclick = onTap(block, context);
  Object.assign(text, {onkeydown: joinLines, onbeforeinput: joinLines});
  text.oninput = event => {
    const {currentTarget} = event;
    removePictures(currentTarget as Element);
    openLineEnds(currentTarget as Element);
    unmarkField(event as InputEvent);
    context.type({...typed, before: typed.value, value: writtenIn(currentTarget as Element)});
  };
  return text;
}

/** Returns the HTML of a contract with a mark at the caret, where the server puts the new field or recap. */
export function markCaret(blockId: unknown, isBlock: boolean): string | undefined {
  const editable = document.querySelector<HTMLElement>(`[data-key="${CSS.escape(String(blockId))}"] .contract-text`);
  const selection = getSelection();
  const range = selection?.rangeCount ? selection.getRangeAt(0) : undefined;
  if (!editable || !range || !editable.contains(range.startContainer)) return undefined;
  const mark = document.createElement(isBlock ? 'div' : 'span');
  mark.dataset[isBlock ? 'recap' : 'field'] = 'caret';
  if (isBlock) {
    let paragraph: Node = range.startContainer;
    while (paragraph.parentNode && paragraph.parentNode !== editable) paragraph = paragraph.parentNode;
    if (paragraph === editable) editable.append(mark);
    else editable.insertBefore(mark, paragraph.nextSibling);
  } else {
    range.collapse(false);
    range.insertNode(mark);
  }
  const html = writtenIn(editable);
  mark.remove();
  editable.blur(); // a text that has the focus isn't rendered again
  return html;
}
