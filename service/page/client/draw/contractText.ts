/*
 * Turns the stored HTML of a contract into its text on the page and back. Places marked with
 * `data-field` or `data-recap` are stored empty; `fill` puts values and recaps into them at each
 * drawing, and `writtenIn` empties them again before the text is saved. So whatever stands inside
 * such a place never reaches the stored text, and only the words around it can be edited.
 */
import type {Block} from '../../../records/smartFiles';
import type {View} from '../../protocol';
import type {Drawing} from './Drawing';
import {element} from './element';
import {recap} from './recap';

type FieldValue = {value: string; placeholder: string; fill_type: string};

const FIELD = '[data-field]';
const RECAP = '[data-recap]';

/** What is written in a contract, without what the page has filled in. */
export function writtenIn(editable: Element) {
  // Works on a copy, as emptying the places in the page itself would blank them before the
  // member's eyes. The marked elements stay: `<span data-field="guests">80 guests</span>` becomes
  // `<span data-field="guests"></span>`.
  const copy = editable.cloneNode(true) as Element;
  for (const filled of copy.querySelectorAll(`${FIELD}, ${RECAP}`)) filled.replaceChildren();
  return copy.innerHTML;
}

function fillField(place: HTMLElement, values: Record<string, FieldValue>) {
  // A field that the report does not know is treated as empty. With no value and the placeholder
  // "Guests" it shows "Guests" and gets the class `empty`; without a placeholder either it shows
  // "Smart field".
  const {value = '', placeholder = '', fill_type = ''} = values[place.dataset.field ?? ''] ?? {};
  place.textContent = value || placeholder || 'Smart field';
  place.classList.toggle('empty', !value);
  place.classList.toggle('own', fill_type === 'vendor_required');
}

function fill(text: HTMLElement, {block_id}: Block, view: View) {
  // The view needs a report for this block, or the drawing fails here.
  const values = view.reports[block_id].fieldValues as Record<string, FieldValue>;
  for (const place of text.querySelectorAll<HTMLElement>(FIELD)) fillField(place, values);
  for (const place of text.querySelectorAll<HTMLElement>(RECAP)) {
    place.replaceChildren(recap(String(place.dataset.recap), view));
  }
  // Locked within the editable text, because `writtenIn` would drop anything typed in them.
  for (const place of text.querySelectorAll<HTMLElement>(`${FIELD}, ${RECAP}`)) place.contentEditable = 'false';
}

const pageWith = ({pages}: View, flag: string) => pages.find(page => page[flag])?.page_id;

/** Fields and recaps open sheets of their own. */
const onTap =
  ({block_id: blockId}: Block, {view, run, tell}: Drawing) =>
  (event: Event) => {
    // The tap may hit something deep inside a recap, so the marked place is looked for upwards.
    // Taps on plain words go on to whoever listens further out.
    const place = (event.target as Element).closest<HTMLElement>(`${FIELD}, ${RECAP}`);
    if (!place) return;
    event.stopPropagation();
    const {field, recap: type} = place.dataset;
    if (field) run('tap_smart_field', {blockId, fieldId: field});
    else {
      tell('smart_box_clicked', {
        type,
        blockId,
        invoicePageId: pageWith(view, 'isInvoiceContainerBlock'),
        servicesPageId: pageWith(view, 'isServiceSelectionContainerBlock'),
      });
    }
  };

/** The words of a contract, with the things that fill themselves in. */
export function contractText(block: Block, drawing: Drawing) {
  const text = element('div', {innerHTML: String(block.content?.html ?? ''), className: 'typed contract-text'});
  fill(text, block, drawing.view);
  if (drawing.mode !== 'edit') return text;
  text.contentEditable = 'true';
  text.onclick = onTap(block, drawing);
  // Saves after each input, without the filled-in values.
  text.oninput = () => drawing.type({blockId: block.block_id, field: 'html', value: writtenIn(text)});
  return text;
}

/** Marks where the caret stands in a contract, so that a field or a recap can be put there. */
export function markCaret(blockId: unknown, isBlock: boolean): string | undefined {
  const editable = document.querySelector<HTMLElement>(`[data-key="${CSS.escape(String(blockId))}"] .contract-text`);
  const selection = getSelection();
  // `getRangeAt` throws where there is no range, hence the look at `rangeCount` first.
  const range = selection?.rangeCount ? selection.getRangeAt(0) : undefined;
  if (!editable || !range || !editable.contains(range.startContainer)) return undefined;
  const mark = document.createElement(isBlock ? 'div' : 'span');
  // The mark carries the same attribute as a real place, with the value "caret", by which it can
  // be found in the returned HTML.
  mark.dataset[isBlock ? 'recap' : 'field'] = 'caret';
  if (isBlock) {
    // A recap is a block and may not split a paragraph. With the caret in bold words within a
    // paragraph, this climbs to the paragraph, and the mark goes behind it.
    let paragraph: Node = range.startContainer;
    while (paragraph.parentNode && paragraph.parentNode !== editable) paragraph = paragraph.parentNode;
    if (paragraph === editable) editable.append(mark);
    else editable.insertBefore(mark, paragraph.nextSibling);
  } else {
    // Goes to the end of the selection, so selected words are kept and the field follows them.
    range.collapse(false);
    range.insertNode(mark);
  }
  // Read while the mark is in place. It is taken out right after, so only the returned text holds
  // it; changes made by script fire no `input`, so nothing is saved on the way.
  const html = writtenIn(editable);
  mark.remove();
  editable.blur(); // while it is typed in, it is not drawn anew
  return html;
}
