/*
 * Renders the blocks that clients fill in: questions, services, session times, signatures and
 * payments. `renderForm` picks the renderer for a block, and returns undefined where the block has
 * no form. The renderers keep no state: they read `form.entries`, fall back to what the view has
 * stored, and report each change through `form.enter`, mostly under the block's id. Questions use
 * the id of their connected variable instead.
 */
import {groupBy, xor} from 'es-toolkit';
import type {Item} from '../../../records/items';
import {money} from '../../../records/money';
import {chosenOf} from '../../../records/offers';
import {offeredQuantity} from '../../../records/quantityWords';
import type {Block} from '../../../records/smartFiles';
import type {Report, View} from '../../protocol';
import {element} from './element';
import {icon} from './icons';
import {payForm} from './payForm';
import {isPaidHere} from './payments';
import type {Form, RenderContext} from './RenderContext';
import {sessionTime} from './sessionTime';
import {contractOf, onDay, signatureOf, signed} from './signatureOf';
import {withEmail} from './withEmail';

type FormRenderer = (block: Block, form: Form, context: RenderContext) => HTMLElement;

const question: FormRenderer = ({content, connected_variable_id: id = ''}, {entries, enter}, {view}) =>
  element(
    'label',
    {className: 'field'},
    element('strong', {}, String(content?.question ?? '')),
    element('textarea', {
      rows: 2,
      value: String(entries[id] ?? view.answers[id] ?? ''),
      oninput: ({currentTarget}) => enter(id, (currentTarget as HTMLTextAreaElement).value),
    }),
  );

/** The mark is round, unless the list has the class "several". */
export const choice = (isChosen: boolean, onclick: () => void, ...children: Parameters<typeof element>[2][]) =>
  element(
    'button',
    {className: isChosen ? 'choice chosen' : 'choice', ariaPressed: String(isChosen), onclick},
    ...children,
    element('span', {className: 'mark'}),
  );

/** The ids of the selected services: the client's new selection or, without one, the earlier selection. */
export function chosenIn(block: Block, {blocks}: View, {entries}: Pick<Form, 'entries'> = {entries: {}}) {
  // An empty list counts as a selection too, so a client who deselects everything doesn't get the
  // earlier services back.
  const chosen = entries[block.block_id] as string[] | undefined;
  if (!chosen) return chosenOf(block, blocks).map(({_id}) => _id);
  // Drops ids whose service is no longer among the block's items.
  return chosen.filter(id => (block.content?.items as Item[] | undefined)?.some(({_id}) => _id === id));
}

/** The form's key for the services that were selected when the client began to change the selection. */
export const shownAs = ({block_id}: Block) => `shown in ${block_id}`;

const services: FormRenderer = (block, form, {view}) => {
  const chosen = chosenIn(block, view, form);
  // The earlier selection as stored in the view, whatever the client has changed in the form
  // since.
  const invoiced = chosenOf(block, view.blocks);
  const items = (block.content?.items ?? []) as Item[];
  // Only the hint depends on this. `clientView` disables the buttons when the form is merely
  // shown.
  const isOpen = !block.chosen_on && !view.expired;
  const toggle = (id: string) => {
    // Keeps the selection from before the first change. Later taps find an entry, even an empty
    // list, and leave it alone, so the check has to come before the block's own entry is made.
    if (!form.entries[block.block_id]) form.enter(shownAs(block), chosen);
    // Adds the id or takes it out: with a and b chosen, tapping b leaves a, and tapping c gives a,
    // b and c. `chosen` belongs to this render, so the next tap counts on a new render.
    form.enter(block.block_id, xor(chosen, [id]));
  };
  return element(
    'div',
    {className: 'choices several'},
    isOpen && items.length > 1 && element('p', {className: 'quiet'}, 'Choose one or more.'),
    ...items.map(service => {
      const {_id, name, description} = service;
      // A service from the earlier selection shows the price and quantity of that line, which may
      // differ from the current offer.
      const charged = invoiced.find(line => line._id === _id) ?? service;
      const quantity = offeredQuantity(charged, view.blocks);
      return choice(
        chosen.includes(_id),
        () => toggle(_id),
        element(
          'span',
          {className: 'about'},
          element('strong', {}, name),
          element('span', {className: 'money'}, money(charged.price)),
          quantity && element('small', {}, quantity),
          description && element('small', {}, description),
        ),
      );
    }),
  );
};

/**
 * Without a `timeZone` option, the instant is shown in the time zone of the client's browser.
 */
const inWords = (instant: string, options: Intl.DateTimeFormatOptions) =>
  new Date(instant).toLocaleString('en-US', options);

const scheduler: FormRenderer = ({block_id}, {entries, enter, freeTimes}, {view}) => {
  const {scheduleSessionName: name, session} = view.reports[block_id] as {
    scheduleSessionName: string;
    session?: Report;
  };
  // A booked session replaces the list of times, so the client can't pick another one here.
  if (session) {
    return element('div', {className: 'panel'}, icon('calendar'), element('strong', {}, name), sessionTime(session));
  }
  // Days are those of the browser's time zone: 23:30 UTC on January 1, 2026 is listed under
  // "Friday, Jan 2" one hour further east.
  const days = groupBy(freeTimes[block_id] ?? [], time =>
    inWords(time, {weekday: 'long', month: 'short', day: 'numeric'}),
  );
  return element(
    'div',
    {className: 'times'},
    element('h2', {}, name),
    Object.keys(days).length === 0 &&
      element('p', {className: 'quiet'}, ...withEmail('No times are available right now. Please contact us.', view)),
    ...Object.entries(days).map(([day, times]) =>
      element(
        'div',
        {className: 'day', attributes: {'data-key': day}},
        element('span', {className: 'quiet'}, day),
        element(
          'div',
          {},
          ...times.map(time =>
            element(
              'button',
              {
                className: entries[block_id] === time ? 'time chosen' : 'time',
                ariaPressed: String(entries[block_id] === time),
                ariaLabel: `${day}, ${inWords(time, {timeStyle: 'short'})}`,
                // Enters the instant itself, not the words on the button, because the comparison
                // with `entries` above needs the same string. A block has one entry, so a new
                // choice replaces the last.
                onclick: () => enter(block_id, time),
              },
              inWords(time, {timeStyle: 'short'}),
            ),
          ),
        ),
      ),
    ),
  );
};

/**
 * Shows a signature that exists, an input for the visitor's own open signature, or else just the
 * name and a hint.
 */
const signature: FormRenderer = (block, {entries, enter, visitorId}, {view}) => {
  const found = signatureOf(view, block);
  // A block without a signer belongs to nobody, even if `visitorId` is missing as well.
  const isOwn = found !== undefined && found.signee_id === visitorId;
  const signatures = contractOf(view, block)?.signatures;
  // True only while the visitor still has to sign this contract; afterwards "Signs after you"
  // would make no sense.
  const isSigner = signatures?.some(({signee_id, signed_on}) => signee_id === visitorId && !signed_on);
  const others = found?.is_client ? 'Also signs' : 'Signs after you';
  // Optional wins over the rest. A visitor who still has to sign reads "Also signs" for another
  // client and "Signs after you" for a signer from the business; others read "Signature required".
  const role = found?.required === false ? 'Signature optional' : isSigner ? others : 'Signature required';
  const hint = isOwn ? 'Type your name to sign' : role;
  return element(
    'div',
    {},
    element(
      'div',
      {className: 'row'},
      element('strong', {}, found?.full_name ?? 'Client'),
      element('small', {}, found?.signed_on ? `Signed ${onDay(found.signed_on)}` : hint),
    ),
    (found && signed(found)) ??
      (isOwn &&
        element('input', {
          className: 'signature',
          autocomplete: 'name',
          ariaLabel: 'Your signature',
          value: String(entries[block.block_id] ?? ''),
          oninput: ({currentTarget}) => enter(block.block_id, (currentTarget as HTMLInputElement).value),
        })),
  );
};

const forms: Record<string, FormRenderer> = {
  question_block: question,
  services_selection_block: services,
  schedule_container_block: scheduler,
  signature_block: signature,
};

/**
 * Handing over `choice` spares `payForm` an import from this module, which would be circular.
 */
const pay = payForm(choice);

export function renderForm(block: Block, context: RenderContext) {
  const {form} = context;
  // Comes before the lookup by type, so a block that is paid here gets the payment form even if
  // its type has a renderer below.
  if (form && isPaidHere(context.view, block)) return pay(block, form, context);
  // `Object.hasOwn` keeps a type such as "constructor" from finding an inherited property of the
  // table.
  return form && Object.hasOwn(forms, block.type) ? forms[block.type](block, form, context) : undefined;
}
