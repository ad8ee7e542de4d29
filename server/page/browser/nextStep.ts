import {money} from '../../records/money';
import type {Block} from '../../records/smartFiles';
import type {View} from '../protocol';
import {questionsRead} from './known';
import {fieldsFor} from './render/fieldsFor';
import {chosenIn, shownAs} from './render/forms';
import {isPaidHere, payEntry, paymentsFor, receiptFor, tipOf} from './render/payments';
import type {Form} from './render/RenderContext';
import {contractOf, signatureOf} from './render/signatureOf';

/** What the button at the bottom does: it sends a request to the server, or only opens the next page. */
export type Step = {
  text: string;
  /** `place` is the selector of the field. */
  missing?: {text: string; place: string};
  act?: {act: string; [sent: string]: unknown};
  /** The id of the block, payment or page that needs this step. Undefined if an earlier choice is only changed. */
  asksFor?: string;
  /** The keys of the entries that are sent with the request. */
  sends?: string[];
  /** This page shows the result, so the next page doesn't open. */
  stays?: boolean;
  canWait?: boolean;
  /** An earlier payment was made, and this one is due now. */
  isNextPart?: boolean;
};

const inBlock = ({block_id}: Block, part: string) => `[data-key="${block_id}"] ${part}`;

type Ask = (block: Block, view: View, form: Form) => Step | undefined;

export const askForTime = (free: string[] = []) =>
  free.length ? 'Please choose a time.' : 'No times are available right now.';

const asks: Record<string, Ask> = {
  services_selection_block: (block, view, form) => {
    const items = chosenIn(block, view, form);
    const [chosen_on, ...sent] = form.known?.[block.block_id] ?? [];
    const isKept = block.chosen_on && !form.entries[block.block_id];
    if (isKept) return undefined;
    const shownKey = shownAs(block);
    const shown = form.entries[shownKey] ?? chosenIn(block, view);
    return {
      text: 'Confirm services',
      missing: items.length
        ? undefined
        : {text: 'Please choose at least one service.', place: inBlock(block, '.choice')},
      act: {act: 'choose', block_id: block.block_id, items, shown, chosen_on, sent},
      asksFor: block.chosen_on ? undefined : block.block_id,
      sends: [block.block_id, shownKey],
    };
  },
  signature_block: (block, view, {entries, visitorId}) => {
    const signature = signatureOf(view, block);
    if (!signature || signature.signed_on) return undefined;
    const isOpenToVisitor = visitorId ? signature.signee_id === visitorId : signature.is_client;
    if (!isOpenToVisitor) return undefined;
    const text = signature.was_signed ? 'Approve revisions' : 'Sign contract';
    if (!visitorId) return {text, act: {act: 'sign'}};
    const contract = contractOf(view, block);
    const reading = contract && view.reports[contract.block_id].reading;
    const typed = String(entries[block.block_id] ?? '').trim();
    if (!typed && signature.required === false) return undefined;
    const open = view.blocks
      .filter(({block_id, type}) => type === 'contract_html_block' && contract?.children.includes(block_id))
      .flatMap(text => fieldsFor(view, text, {entries, visitorId}).filter(({isOpen}) => isOpen));
    const empty = open.find(({value, fill_type}) => !value && fill_type === 'client_required');
    const unsigned = typed ? undefined : {text: 'Type your name to sign.', place: inBlock(block, 'input')};
    const fields = Object.fromEntries(open.filter(({id}) => id in entries).map(({id, value}) => [id, value]));
    return {
      text,
      missing: empty ? {text: `Please fill in “${empty.placeholder}”.`, place: `[data-field="${empty.id}"]`} : unsigned,
      act: {act: 'sign', block_id: contract?.block_id, reading, signature: typed, fields},
      asksFor: block.block_id,
      sends: [block.block_id, ...Object.keys(fields)],
    };
  },
  schedule_container_block: (block, {reports}, {entries, freeTimes}) => {
    const {block_id} = block;
    if (!reports[block_id].isSchedulePageIsDefault) return undefined;
    const time = freeTimes[block_id]?.find(free => free === entries[block_id]);
    return {
      text: 'Book',
      missing: time ? undefined : {text: askForTime(freeTimes[block_id]), place: inBlock(block, '.time')},
      act: {act: 'book', block_id, time},
      asksFor: block_id,
      sends: [block_id],
      canWait: !time,
    };
  },
};

const pay: Ask = (block, view, form) => {
  const {due, latest, currency} = paymentsFor(view, block);
  if (!due || receiptFor(view, block, form)) return undefined;
  const entry = payEntry(view, block, form);
  const tip = tipOf(entry, due.amount);
  return {
    text: `Pay ${money(due.amount + tip, currency)}`,
    act: {act: 'pay', payment: due.blockId, amount: due.amount, method: entry.method, tip},
    asksFor: due.blockId,
    sends: [block.block_id],
    stays: true,
    isNextPart: latest && !receiptFor(view, block, {entries: {}}),
  };
};

function askOf(block: Block, view: View): Ask | undefined {
  if (isPaidHere(view, block)) return pay;
  return Object.hasOwn(asks, block.type) ? asks[block.type] : undefined;
}

/** All questions of a page are sent together. Answers are optional. */
function answersOf(
  page_id: string,
  {pages, blocks, answers, isSubmitted}: View,
  {entries, known = {}}: Form,
): Step | undefined {
  const asked = blocks.filter(block => block.page_id === page_id && block.type === 'question_block');
  const ids = asked.flatMap(({connected_variable_id}) => connected_variable_id ?? []);
  const typed = ids.filter(id => id in entries);
  if (!ids.length || (isSubmitted.includes(page_id) && !typed.length)) return undefined;
  const text = 'Send answers';
  // An answer may have reached the server although its response got lost.
  if (!ids.some(id => entries[id] || answers[id] || known[id]?.some(Boolean))) {
    const isLast = pages.at(-1)?.page_id === page_id;
    const missing = {text: 'Please answer at least one question.', place: '.question_block textarea'};
    return {text, missing: isLast ? missing : undefined};
  }
  const ofTyped = (values: Record<string, unknown>) => Object.fromEntries(typed.map(id => [id, values[id]]));
  return {
    text,
    // Only what this client has typed is sent, because someone else may have answered the other questions.
    act: {
      act: 'answer',
      page_id,
      answers: ofTyped(entries),
      shown: ofTyped(known),
      questions: questionsRead(typed, entries),
    },
    asksFor: page_id,
    sends: typed,
  };
}

export function stepsOn(page_id: string, view: View, form: Form): Step[] {
  if (form.isShownOnly) return [];
  const asked = view.blocks
    .filter(block => block.page_id === page_id)
    .map(block => askOf(block, view)?.(block, view, form));
  return [...asked, answersOf(page_id, view, form)].filter(step => step !== undefined);
}

export function nextStep(page_id: string, view: View, form: Form): Step | undefined {
  const isLast = view.pages.at(-1)?.page_id === page_id;
  const steps = stepsOn(page_id, view, form);
  return steps.find(({canWait}) => !canWait) ?? (isLast ? steps[0] : {text: 'Continue'});
}

/** The ids of the people whose signature on this page is missing, even if it is optional. */
export const missingSignersOn = (page_id: string, view: View) =>
  view.blocks
    .filter(block => block.page_id === page_id && block.type === 'signature_block')
    .map(block => signatureOf(view, block))
    .flatMap(signature => (signature && !signature.signed_on ? signature.signee_id : []));

/**
 * Clients who come back for the next payment start on its page, unless they have something else to do first. `forms` has
 * one form for each person who may be the visitor.
 */
export function firstPage(view: View, forms: Form[]) {
  const steps = view.pages.map(page => ({
    page,
    step: forms.flatMap(form => stepsOn(String(page.page_id), view, form)).find(({act}) => act),
  }));
  const next = steps.find(({step}) => step);
  return next?.step?.isNextPart ? next.page : view.pages[0];
}
