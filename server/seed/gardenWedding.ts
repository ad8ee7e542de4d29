/*
 * Seeds four smart files for one project: two unpublished ones, a booked wedding and a weekly
 * series. Small builders return page drafts, rows() combines them with a publishing day and extra
 * fields, and seedGardenWedding turns each row into a revision, recalculates its invoice and
 * stores the file. A payment travels in a pair with its rule, so that the block on the page and
 * the variable behind it come from the same source. Days are counted from today, and negative ones
 * lie in the past.
 */
import {instant} from '../days';
import {datesOf} from '../records/fileDates';
import {type PaymentRule, recalculateInvoice} from '../records/invoices';
import {type Item, newItem} from '../records/items';
import {newSmartFile} from '../records/newSmartFile';
import type {Payment} from '../records/payments';
import {
  type BlockDraft,
  contractPage,
  makeRevision,
  type PageDraft,
  paymentPiece,
  questionsPage,
  recurringPage,
  servicesPage,
  text,
  textPage,
  variableOf,
} from '../records/smartFilePages';
import {type Revision, type SmartFile, smartFiles} from '../records/smartFiles';
import type {Records} from '../storage/Records';
import {personId} from './contacts';
import {ids, projectId} from './ids';
import {imageOf} from './imageOf';
import {items} from './library';
import {cardOf, paidByCard, paymentDue} from './paymentPlan';
import {smartField} from './smartField';
import {signedBy, smartFileId} from './smartFiles';

const PROJECT = 'Petra & Milo';

/**
 * Built once and used twice by welcome(): the page takes over the other fields of this draft, and
 * its pieces are placed among the other blocks. Both have to come from the same draft, so that the
 * question stays with whatever else the draft holds for it.
 */
const band = questionsPage('The band', {'Will there be a band?': null});

/** A page with one of each type of block that members can add. One image is still missing. */
const welcome = (): PageDraft => ({
  ...band,
  title: 'Welcome',
  pieces: [
    {type: 'image_block', content: {image: imageOf('juniper/vineyard')}},
    text('<h1>Dear Petra, dear Milo</h1><p>Here is everything for your day in the garden.</p>'),
    {type: 'spacer_block', styles: {show_line: true}},
    {
      type: 'container_block',
      content: {layout_type: 'ImageAndText', composition_type: 'default', is_finished: true},
      children: [
        {type: 'column_block', children: [text('<h2>Who’s coming</h2><p>Mara, with two cameras and a ladder.</p>')]},
        {type: 'column_block', children: [{type: 'image_block', content: {image: null}}]},
      ],
    },
    {
      type: 'container_block',
      content: {composition_type: 'company_info', is_finished: true},
      children: [{type: 'column_block', children: [{type: 'company_info_block'}]}],
    },
    ...band.pieces,
    {type: 'video_block'},
    {type: 'social_block'},
  ],
});

/**
 * The names f1 and f2 have to match the data-field attributes in GARDEN_WORDS, since that is how a
 * place in the text finds its field. Only the venue carries a default value.
 */
const fields = () => [
  smartField('f1', 'Project name', 'project', 'event_name'),
  {...smartField('f2', 'Venue', 'custom', '', 'vendor_required'), default_value: 'The walled garden'},
];

/**
 * Takes the finished contract page and swaps the words in it, so the signatures keep the structure
 * that contractPage gives them. client_signed is the day on which the client signed, or null for
 * an unsigned contract.
 */
function contract(client_signed: number | null, html: string, smartFields: object[] = []): PageDraft {
  const page = contractPage(
    signedBy('Petra Novak', client_signed, null),
    'This contract is about a wedding in a garden.',
  );
  // Only the first piece is taken, and the returned page has just this one.
  const [block] = page.pieces;
  // The first child holds the words and the others are kept as they are. This relies on the order
  // in which contractPage builds its children.
  const [words, ...places] = block.children ?? [];
  // Copies are made at each level instead of changing the page in place. The content of the first
  // child is replaced as a whole, so html and fields have to be given together.
  return {...page, pieces: [{...block, children: [{...words, content: {html, fields: smartFields}}, ...places]}]};
}

/**
 * The recap is an empty element with a data attribute; the text itself contains no amounts that
 * could differ from the invoice.
 */
const GARDEN_WORDS = [
  '<p>We will photograph <span data-field="f1"></span> at <span data-field="f2"></span>.</p>',
  '<p>What it costs, and when it is due:</p><div data-recap="payments_recap"></div>',
].join('');

/**
 * An item with items inside it. The library items are spread into new objects, so giving them an
 * order here does not touch the shared ones, which other files of this seed sell on their own.
 */
const wedding: Item = {
  ...newItem({name: 'Garden wedding', price_per_unit: 200, description: 'From the first guest to the last dance'}),
  children: [
    {...items.halfDay, order: 1},
    {...items.prints, order: 2},
  ],
};

const taxes = {
  tax_1: {label: 'Sales tax', type: 'relative', value: 8.5, active: true},
  tax_2: {label: 'City tax', type: 'relative', value: 1.25, active: true},
};

/**
 * Each pair is used twice: as a block in the schedule, where the rule becomes the content, and as
 * a variable of the page. Leaving a payment out of either list would separate the block from its
 * data. The order of the items is counted from 1 by their place in the list and replaces an order
 * they already had.
 */
const invoice = (sold: Item[], summary: object, payments: [Payment, PaymentRule][]): PageDraft => ({
  title: 'Invoice',
  pieces: [
    {
      type: 'invoice_container_block',
      content: {invoice_type: 'scheduled'},
      children: [
        {type: 'invoice_header_block', content: {title: 'Invoice', bill_to_id: personId('Petra Novak')}},
        {type: 'services_block', content: {items: sold.map((item, index) => ({...item, order: index + 1}))}},
        {type: 'invoice_summary_block', content: {invoice_summary: summary}},
        {
          type: 'payment_schedule_block',
          children: payments.map(([payment, rule]): BlockDraft => ({...paymentPiece(payment), content: rule})),
        },
      ],
    },
  ],
  variables: payments.map(([payment]) => variableOf(payment)),
});

const payPage = (payment_method_types = ['credit_card', 'bank_account']): PageDraft => ({
  title: 'Payment',
  pieces: [
    {type: 'charge_container_block', content: {payment_method_types, allow_gratuity: true, allow_autopay: false}},
  ],
});

/**
 * The block and the variable share the id made from the session name, which connects them. A start
 * of null gives an open page: nothing chosen, status "default", not submitted. With a start, the
 * choice is dated three days ago and the page counts as submitted, so these fields cannot
 * contradict each other.
 */
const bookedPage = (session_name: string, date_time_start: string | null): PageDraft => ({
  title: 'Pick a time',
  pieces: [
    {
      type: 'schedule_container_block',
      connected_variable_id: `schedule ${session_name}`,
      chosen_on: date_time_start && instant(-3),
      content: {session_name, requires_payment: true},
    },
  ],
  variables: [
    {
      variable_id: `schedule ${session_name}`,
      type: 'schedule_container_variable',
      value: {status: date_time_start ? 'scheduled' : 'default', session_name, date_time_start},
    },
  ],
  is_submitted: date_time_start !== null,
});

/**
 * Starts with an amount of 0 and no date. The rule next to it in the pair says how both are to be
 * found, and the invoice is recalculated before the file is stored.
 */
const due = (name: string): Payment => paymentDue(`garden ${name}`, 0, null);

/**
 * Five payments with five different ways to find the date. The one called "before" is due two
 * weeks before the project, and "album" waits for a milestone with a title instead of a day.
 */
const everyRule = (): [Payment, PaymentRule][] => [
  [due('retainer'), {amount_calc_type: 'fixed', fixed_amount: 500, date_calc_type: 'date_sent'}],
  [due('share'), {amount_calc_type: 'percentage', percentage: 20, date_calc_type: 'midway'}],
  [
    due('before'),
    {
      amount_calc_type: 'divide_equally',
      date_calc_type: 'smart_date',
      smart_date_period: 2,
      smart_date_period_type: 'week',
      smart_date_period_relation: 'before_project',
    },
  ],
  [due('day'), {amount_calc_type: 'divide_equally', date_calc_type: 'project_date'}],
  [
    due('album'),
    {amount_calc_type: 'divide_equally', date_calc_type: 'milestone', milestone_title: 'The album is ready'},
  ],
];

/**
 * Neither half names an amount, because the invoice that uses them starts without items and there
 * is nothing to split yet.
 */
const halves = (): [Payment, PaymentRule][] => [
  [due('first half'), {amount_calc_type: 'divide_equally', date_calc_type: 'date_sent'}],
  [due('second half'), {amount_calc_type: 'divide_equally', date_calc_type: 'project_date'}],
];

/**
 * The 800 stands in the payment and in the rule, and both have to agree. Two of these against the
 * half day at 2400 leave 800 for the payment called "rest".
 */
const paid = (name: string, days: number, details: Partial<Payment>): [Payment, PaymentRule] => [
  paymentDue(`garden ${name}`, 800, days, details),
  {amount_calc_type: 'fixed', fixed_amount: 800, date_calc_type: 'fixed'},
];

/**
 * Makes a file whose draft has moved on since it was published: the changed copy becomes the
 * current revision, and the untouched one is kept beside it.
 */
function changedSince(published: Revision): Pick<SmartFile, 'published_revision' | keyof Revision> {
  // A deep copy, because a block inside it is changed next. With a shallow copy the new words
  // would also appear in the published revision.
  const draft = structuredClone(published);
  // Only the first text block gets new words. Without one, the draft stays equal to what was
  // published.
  const words = draft.blocks.find(({type}) => type === 'text_block');
  if (words) words.content = {html: '<h1>See you in the garden</h1><p>Bring flat shoes.</p>'};
  return {...draft, published_revision: published};
}

/**
 * Six payments, seven days apart. The first is due on day (0 - 1) * 7 + 2 = -5 and is paid by card
 * on that same day; the second is due on day 2 and the last on day 30. For the others the spread
 * of false adds nothing.
 */
const weekly = (): Payment[] =>
  Array.from({length: 6}, (_, index) =>
    paymentDue(`garden session ${index + 1}`, 450, (index - 1) * 7 + 2, {
      payment_index: index + 1,
      is_recurring_payment: true,
      recurring_payment_number: index + 1,
      ...(index === 0 && paidByCard(-5)),
    }),
  );

/**
 * Without publishedOn the file counts as never published. What stands in details wins over the
 * fields that seedGardenWedding sets.
 */
type Row = {title: string; pages: PageDraft[]; publishedOn?: number; details?: Partial<SmartFile>};

/**
 * A function, so that the days are worked out when the seed runs and each call gets new page
 * drafts.
 */
const rows = (): Row[] => [
  {
    title: 'Garden wedding',
    pages: [
      welcome(),
      contract(null, GARDEN_WORDS, fields()),
      invoice([wedding, items.album, items.hour], {...taxes, discount: 10, discount_type: 'relative'}, everyRule()),
      bookedPage('Planning call', null),
      payPage(),
    ],
  },
  {
    title: 'Choose your day',
    pages: [
      servicesPage([items.wholeDay, items.halfDay]),
      contract(null, '<p>We will photograph what you have chosen:</p><div data-recap="services_recap"></div>'),
      invoice([], {}, halves()),
      payPage(),
    ],
  },
  {
    title: 'Garden wedding, booked',
    publishedOn: -6,
    pages: [
      textPage('Welcome', 'We are looking forward to it.', 'juniper/lanterns'),
      contract(-4, GARDEN_WORDS, fields()),
      invoice([items.halfDay], {}, [
        paid('by hand', -5, {
          is_paid: true,
          is_manual: true,
          charge_date: instant(-5),
          charge_description: 'cash',
          transferred_to_vendor: true,
        }),
        paid('by card', -3, paidByCard(-3, {payment_method: cardOf('Petra Novak'), payment_payer_name: 'Petra Novak'})),
        [due('rest'), {amount_calc_type: 'divide_equally', date_calc_type: 'project_date'}],
      ]),
      bookedPage('Planning call', instant(9, '16:00')),
      payPage(),
    ],
    details: {status: 'in_progress', draft_begun_at: instant(-5), client_acted_at: instant(-3)},
  },
  {
    title: 'Weekly sessions',
    publishedOn: -8,
    pages: [recurringPage([items.session], 6, 'weekly'), payPage(['credit_card'])],
    details: {status: 'in_progress', recurring_payments: weekly()},
  },
];

/** Creates files with which all features of the editor can be tried. None of them was sent by email. */
export function seedGardenWedding(records: Records) {
  for (const {title, pages, publishedOn, details = {}} of rows()) {
    // Compared with undefined, so that day 0 would still count as published today.
    const first_published_at = publishedOn === undefined ? null : instant(publishedOn, '11:00');
    const workspace_id = projectId(PROJECT);
    const revision = makeRevision(pages);
    // Changes the revision itself, as nothing is returned to a variable here. It has to run before
    // changedSince copies the revision, or draft and published version would both keep the amounts
    // of 0.
    recalculateInvoice(revision, datesOf(records, {workspace_id, first_published_at}));
    // A file is created one day before it is published, so -6 gives -7, and an unpublished one
    // gets -2 - 1 = -3. Only a row with draft_begun_at gets a separate published revision through
    // changedSince. The details come last, so they replace fields of the same name.
    records.put(
      smartFiles,
      newSmartFile({
        _id: smartFileId(title),
        title,
        company_id: ids.studio,
        workspace_id,
        created_at: instant((publishedOn ?? -2) - 1),
        first_published_at,
        thumbnail_image: imageOf('juniper/lanterns'),
        ...(details.draft_begun_at ? changedSince(revision) : revision),
        ...details,
      }),
    );
  }
}
