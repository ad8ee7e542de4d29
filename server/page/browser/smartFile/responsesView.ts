/*
 * Draws the tab that shows what clients have done with a file: services chosen, contracts signed,
 * payments, sessions and answers. The sections() function goes through the blocks by kind and
 * turns them into cards, taking the details of payments and sessions from the view's reports.
 * Buttons either send a message to the app or run a command on the server. Apart from the contract
 * to open and a flag for a running copy, nothing is stored here, so the cards always follow from
 * the view that is passed in.
 */
import {money} from '../../../records/money';
import {chosenOf, isOffer} from '../../../records/offers';
import type {Block} from '../../../records/smartFiles';
import type {Report} from '../../protocol';
import {toneOf} from '../../reports/words';
import {currentMember} from '../member';
import {element} from '../render/element';
import {icon} from '../render/icons';
import {holdsPayments} from '../render/payments';
import type {RenderContext} from '../render/RenderContext';
import {dayOfPayment, refundOf} from '../render/schedule';
import {sessionTime} from '../render/sessionTime';
import {onDay} from '../render/signatureOf';
import {type OpenFile, openFile} from './openFile';
import {sendCommand} from './sendCommand';

type Payment = {
  blockId: string;
  paymentIndex: number;
  paymentStatus: string;
  amount: number;
  dueDate: string;
  paidOn: string | null;
  refundedAmount: number;
  isMilestone: boolean;
  isEditable: boolean;
  milestoneDetails: {completedDate: string | null; remindersList: string[]};
};

/**
 * All three conditions have to hold: once completedDate is set or the payment can't be edited, the
 * button to complete it disappears.
 */
const isMilestoneAhead = ({isMilestone, isEditable, milestoneDetails}: Payment) =>
  isMilestone && isEditable && !milestoneDetails.completedDate;

/**
 * The title doubles as the key by which a card is recognized when the page is drawn again.
 */
const card = (title: string, ...rows: Parameters<typeof element>[2][]) =>
  element('section', {className: 'card', attributes: {'data-key': title}}, element('h2', {}, title), ...rows);

const row = (name: string, value: string, isDone = false) =>
  element(
    'div',
    {className: 'row'},
    element('span', {}, name),
    element('span', {className: isDone ? 'done' : 'quiet'}, value),
  );

function contract({block_id, signatures = []}: Block, {sendToApp}: RenderContext) {
  const {_id} = currentMember().user;
  // A signature without a "required" value counts as required, as only an explicit false exempts
  // it. The button therefore says "Sign contract" just while a required signature of the current
  // member is open, and "View contract" if only others have yet to sign.
  const isAwaited = signatures.some(one => one.signee_id === _id && !one.signed_on && one.required !== false);
  const show = () => {
    const open = openFile();
    // Set before the message is sent, because sendToApp() also stores the member's place, and that
    // includes contract_id.
    if (open) open.contract_id = block_id;
    sendToApp('view_contract_clicked');
  };
  return card(
    'Contract',
    ...signatures.map(({full_name, signed_on}) =>
      row(full_name, signed_on ? `Signed ${onDay(signed_on)}` : 'Not signed yet', signed_on !== null),
    ),
    element('button', {className: 'action', onclick: show}, isAwaited ? 'Sign contract' : 'View contract'),
  );
}

/** A milestone payment is due when the member says that the milestone is reached. */
const completeButton = ({blockId: paymentBlockId}: Payment, {run}: RenderContext) =>
  element(
    'button',
    {className: 'action', onclick: () => run('complete_milestone', {paymentBlockId})},
    'Mark as completed',
  );

function reminder({isEditable, milestoneDetails: {remindersList}}: Payment) {
  // Takes the last entry as the latest, so the list has to be in order of time. An empty list
  // gives undefined, and no reminder is drawn.
  const latest = remindersList.at(-1);
  return isEditable && latest && element('small', {}, `Reminder sent ${onDay(latest)}`);
}

function payments(title: string, {block_id}: Block, context: RenderContext) {
  const {sendToApp, view} = context;
  const {paymentBlocks, currency, isPlanAhead} = view.reports[block_id];
  const list = paymentBlocks as Payment[];
  // While the plan is ahead, editable payments show "Amount TBD", but those that can't be edited
  // any more keep their real amount.
  const rows = list.map(payment =>
    element(
      'div',
      {className: 'row payment', attributes: {'data-key': payment.blockId}},
      element(
        'span',
        {},
        element(
          'span',
          {className: 'money'},
          isPlanAhead && payment.isEditable ? 'Amount TBD' : money(payment.amount, String(currency)),
        ),
        element('small', {}, dayOfPayment(payment)),
        reminder(payment),
        isMilestoneAhead(payment) && completeButton(payment, context),
      ),
      element(
        'span',
        {className: `${toneOf(payment.paymentStatus)} status`},
        payment.paymentStatus.replaceAll('_', ' '),
        refundOf(payment, String(currency)),
      ),
      element(
        'button',
        {
          className: 'dots',
          ariaLabel: `Options for payment ${payment.paymentIndex}`,
          // The app gets only the payment that was tapped, together with the length of the whole
          // list: for the second of three payments, one entry and a total of 3.
          onclick: () =>
            sendToApp('open_payment_options', {
              blockData: {paymentBlocks: [payment], totalNumberOfPayments: list.length, currency},
            }),
        },
        icon('dots'),
      ),
    ),
  );
  const drawn = card(title, ...rows);
  // Replaces the title that card() has used as the key. A third block with payments would have the
  // same title as the second, and a title changes from "Other payments" to "Payments" when the
  // first block is removed, whereas the block's id stays the same.
  drawn.setAttribute('data-key', block_id);
  drawn.classList.add('payments');
  return drawn;
}

function services(offer: Block, {view}: RenderContext) {
  // Two empty cases are kept apart: without chosen_on the client hasn't chosen yet, while a choice
  // that yields no rows refers to services that are gone from the blocks.
  if (!offer.chosen_on) return card('Services', row('No services chosen yet', ''));
  const rows = chosenOf(offer, view.blocks).map(({name, price}) => row(name, money(price), true));
  return card('Services', ...(rows.length ? rows : [row('These services are no longer on the invoice', '')]));
}

function session(report: Report, {sendToApp}: RenderContext) {
  const {session: booked, scheduleSessionName: name} = report as {session?: Report; scheduleSessionName: string};
  if (!booked) return card('Session', row(name || 'Session', 'Not booked yet'));
  const selectedDate = sessionTime(booked);
  // selectedDate comes after the spread, so it wins over a field of that name in the booked
  // session.
  const viewDetails = () => sendToApp('view_meeting_details', {...booked, selectedDate});
  return card(
    'Session',
    row(name, selectedDate, true),
    element('button', {className: 'action', onclick: viewDetails}, 'View details'),
  );
}

/**
 * An empty string counts as no answer, just like a missing value.
 */
const answer = (question: unknown, given: unknown) =>
  element(
    'div',
    {className: 'row answer'},
    element('span', {className: 'quiet'}, String(question ?? '')),
    element('span', {}, String(given || 'No answer yet')),
  );

function sections(context: RenderContext) {
  const {blocks, reports, answers, formerAnswers = []} = context.view;
  // Questions count even while unanswered, so the "Answers" card appears as soon as the file asks
  // something, or when answers to removed questions remain.
  const questions = blocks.filter(({type}) => type === 'question_block');
  return [
    ...blocks.filter(isOffer).map(offer => services(offer, context)),
    ...blocks.filter(({type}) => type === 'contract_block').map(block => contract(block, context)),
    ...blocks
      .filter(holdsPayments)
      .map((block, index) => payments(index ? 'Other payments' : 'Payments', block, context)),
    ...blocks
      .filter(({type}) => type === 'schedule_container_block')
      .map(({block_id}) => session(reports[block_id], context)),
    ...(questions.length || formerAnswers.length
      ? [
          card(
            'Answers',
            ...questions.map(({content, connected_variable_id = ''}) =>
              answer(content?.question, answers[connected_variable_id]),
            ),
            ...formerAnswers.map(({question, answer: given}) => answer(`${question} (no longer asked)`, given)),
          ),
        ]
      : []),
  ];
}

/**
 * Kept outside the view, because each drawing creates new handlers, and a flag inside them would
 * be lost while the copy is still being made.
 */
let isCopying = false;

async function copyOnce() {
  if (isCopying) return;
  isCopying = true;
  // Called directly and not through run(), which returns nothing to wait for. The flag has to stay
  // set until the answer is there, or a second tap would request another copy.
  await sendCommand('edit_copy', {});
  isCopying = false;
}

export function responsesView({view: {file, lacksClient}}: OpenFile, context: RenderContext) {
  // Collected before drawing, since an empty list is replaced by a note that there is nothing to
  // fill in.
  const found = sections(context);
  const {sendToApp} = context;
  return element(
    'main',
    {className: 'responses', attributes: {'data-key': 'responses'}},
    element(
      'div',
      {className: 'top'},
      typeof file.project === 'string' &&
        element(
          'button',
          {className: 'project', onclick: () => sendToApp('go_to_workspace')},
          file.project,
          icon('right'),
        ),
      element('button', {className: 'action', onclick: () => void copyOnce()}, 'Edit a copy'),
    ),
    lacksClient && element('p', {className: 'card'}, 'Add a client to this project so they can sign and pay.'),
    ...found,
    found.length === 0 &&
      element('p', {className: 'nothing'}, 'Your client has nothing to fill in here. They can read it at any time.'),
  );
}
