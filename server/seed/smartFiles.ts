/*
 * Stores the demo smart files, most of them for the studio and one for the paper company. A row
 * describes a file briefly: its title, the name of its project, its pages and the days on which it
 * was sent or published. The helpers above the rows build signatures and payment plans for those
 * pages, and seedSmartFiles turns the days into timestamps, the page drafts into a revision and
 * the names into ids. Days count from today, negative ones lie in the past, and everything is
 * computed anew whenever the data is seeded.
 */
import {instant} from '../days';
import {newSmartFile} from '../records/newSmartFile';
import type {Payment} from '../records/payments';
import {
  contractPage,
  invoicePage,
  makeRevision,
  type PageDraft,
  paymentPage,
  questionsPage,
  recurringPage,
  schedulerPage,
  servicesPage,
  textPage,
} from '../records/smartFilePages';
import {type SmartFile, smartFiles} from '../records/smartFiles';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {personId} from './contacts';
import {ids} from './ids';
import {imageOf} from './imageOf';
import {items} from './library';
import {cardOf, paidByCard, paymentDue, refundOf} from './paymentPlan';
import {LONG_NAME, projectId} from './projects';

/**
 * The id depends on the title alone, so titles have to be unique across both companies: storing a
 * second file with the same title would replace the first. Changing a title changes the id as
 * well.
 */
export const smartFileId = (title: string) => idOf(`smart file ${title}`);

/**
 * What a row may say about a file. The two omitted properties are derived instead: shared_at from
 * `sentOn`, and the stored pages from the drafts. Any other property given here overrides the
 * value that seedSmartFiles would set.
 */
type Row = Partial<Omit<SmartFile, 'shared_at' | 'pages'>> & {
  title: string;
  /**
   * The project's name exactly as in the project seed, or null for a file that belongs to no
   * project.
   */
  project: string | null;
  pages: PageDraft[];
  /** When clients got the file by email (`sentOn`) or could first see it (`publishedOn`), in days from today. */
  sentOn?: number;
  /**
   * Falls back to `sentOn` when left out, because a file that was emailed could be seen from then
   * on. Given alone, it makes a file that was published but not emailed.
   */
  publishedOn?: number;
};

/**
 * The signatures of a contract: the client first, then the studio's owner. The numbers are days
 * from today, and null means that this person hasn't signed. For example, -20 and null give a
 * contract that the client signed twenty days ago and that still waits for the owner.
 */
export const signedBy = (client: string, client_signed: number | null, member_signed: number | null) =>
  [
    {
      signee_id: personId(client),
      full_name: client,
      is_client: true,
      signed_on: client_signed && instant(client_signed),
    },
    {
      signee_id: ids.owner,
      full_name: 'Mara Lind',
      is_client: false,
      signed_on: member_signed && instant(member_signed),
    },
  ] as Parameters<typeof contractPage>[0];

/**
 * One payment for each state listed here, all on the same invoice. A state results from the due
 * date together with the details: -6 without details is overdue, while -20 with paidByCard(-20) is
 * paid.
 */
const everyState = (): Payment[] => {
  // A due date of null leaves the day undecided, which differs from 0, today. In the paid rows,
  // the day of payment equals the due day, so both numbers have to be changed together.
  const rows: [name: string, due: number | null, details?: Partial<Payment>][] = [
    ['unpaid', 30],
    ['to be decided', null],
    ['upcoming', 5],
    ['due today', 0],
    ['overdue', -6],
    ['pending', -1, {is_pending: true, payment_method: cardOf('Hollis Grant'), payment_method_type: 'bank_account'}],
    ['processing', 0, {trouble: 'PROCESSING', is_pending: true}],
    ['failed', -2, {trouble: 'FAILED'}],
    ['canceled', -9, {trouble: 'CANCELED'}],
    ['paid', -20, paidByCard(-20)],
    ['paid with a tip', -19, paidByCard(-19, {tip_paid: 25})],
    ['refund asked for', -29, paidByCard(-29, {trouble: 'PENDING REFUND'})],
    ['refund under way', -30, paidByCard(-30, {refund_data: refundOf(100, true)})],
    ['partly refunded', -31, paidByCard(-31, {refund_data: refundOf(40)})],
    ['refunded', -32, paidByCard(-32, {refund_data: refundOf(100)})],
    ['disputed', -40, paidByCard(-40, {trouble: 'DISPUTE'})],
    ['dispute under way', -41, paidByCard(-41, {trouble: 'DISPUTE_IN_PROCESS'})],
    ['held', -42, paidByCard(-42, {trouble: 'HELD FOR DISPUTE'})],
    ['dispute won', -43, paidByCard(-43, {trouble: 'DISPUTE WON'})],
    ['dispute lost', -44, paidByCard(-44, {trouble: 'DISPUTE LOST'})],
    ['dispute partly won', -45, paidByCard(-45, {trouble: 'DISPUTE PARTIALLY WON'})],
  ];
  // Each payment is over 100, which is why refundOf(40) is a partial refund and refundOf(100) a
  // full one. The index counts from 1 in the order of the rows; a row's details are spread last
  // and could override it.
  return rows.map(([name, due, details], index) => paymentDue(name, 100, due, {payment_index: index + 1, ...details}));
};

/** Card payments for each state of the instant payout, which costs a fee and is only possible for a short time. */
const deposits = (): Payment[] => [
  paymentDue(
    'deposit possible',
    800,
    0,
    paidByCard(0, {
      payment_index: 1,
      allow_charged_instant_payout: true,
      instant_until: new Date(Date.now() + 2 * 3600_000).toISOString(),
    }),
  ),
  paymentDue(
    'deposit too late',
    400,
    -2,
    paidByCard(-2, {payment_index: 2, allow_charged_instant_payout: true, instant_until: instant(-1)}),
  ),
  paymentDue(
    'deposit done',
    300,
    -3,
    paidByCard(-3, {payment_index: 3, is_paid_and_instant: true, transferred_to_vendor: true}),
  ),
  paymentDue('deposit not offered', 120, -4, paidByCard(-4, {payment_index: 4})),
];

/**
 * Six payments, thirty days apart, around today: they are due on days -57, -27, 3, 33, 63 and 93.
 * The first two were paid on their due days, and the spread of `false` adds nothing to the rest.
 * The length has to match the 6 given to recurringPage in the album file, which was sent on day
 * -58, just before the first payment.
 */
const monthly = (): Payment[] =>
  Array.from({length: 6}, (_, index) =>
    paymentDue(`album, month ${index + 1}`, 80, (index - 2) * 30 + 3, {
      payment_index: index + 1,
      is_recurring_payment: true,
      recurring_payment_number: index + 1,
      ...(index < 2 && paidByCard((index - 2) * 30 + 3)),
    }),
  );

/**
 * Splits a total into three equal payments, due on days -21, 24 and 45. `paid` says how many of
 * them, counted from the first, were paid on their due day. Thus a total of 3600 with 1 paid gives
 * three payments of 1200, the first one settled; 2400 with 0 paid gives three open ones of 800.
 */
const thirds = (name: string, total: number, paid: number) =>
  [-21, 24, 45].map((due, index) =>
    paymentDue(`${name} ${index + 1}`, Math.round(total / 3), due, {
      payment_index: index + 1,
      ...(index < paid && paidByCard(due)),
    }),
  );

/**
 * A function rather than a constant, because the timestamps inside, including the two hours left
 * for the instant payout, must start from the moment of seeding. Rows without a status or days are
 * files that haven't gone out yet.
 */
const rows = (): Row[] => [
  {
    title: 'Wedding collection',
    project: 'Hollis & June',
    status: 'in_progress',
    sentOn: -21,
    thumbnail_image: imageOf('juniper/roses'),
    configuration: {
      require_authentication: false,
      default_email_template_id: idOf('email template Offer'),
      auto_expiration: {
        state: 'active',
        unit_count: 30,
        unit_type: 'days',
        start_expire_condition: 'after_sent',
        show_in_flow: true,
        started_on: instant(-21, '11:00'),
      },
    },
    pages: [
      textPage('Hello, you two', 'Here is everything for your day.', 'juniper/vineyard'),
      servicesPage([items.wholeDay, items.halfDay], instant(-20)),
      contractPage(signedBy('Hollis Grant', -20, null)),
      invoicePage([items.wholeDay], thirds('Wedding collection', 3600, 1)),
      schedulerPage('Planning call'),
      paymentPage(paymentDue('second photographer', 350, 30)),
    ],
  },
  {
    title: 'Questions before the day',
    project: 'Hollis & June',
    status: 'viewed',
    sentOn: -9,
    configuration: {
      auto_expiration: {
        state: 'active',
        unit_count: 2,
        unit_type: 'weeks',
        start_expire_condition: 'is_viewed',
        show_in_flow: false,
      },
    },
    pages: [
      questionsPage('The morning', {'Where do you get ready?': 'At the farm', 'Who is there?': null}),
      questionsPage('The evening', {'Which song?': null}),
    ],
  },
  {
    title: 'Album payments',
    project: 'Hollis & June',
    status: 'in_progress',
    sentOn: -58,
    recurring_payments: monthly(),
    pages: [recurringPage([items.album], 6)],
  },
  {
    title: 'Remaining payments',
    project: 'Hollis & June',
    status: 'in_progress',
    sentOn: -46,
    pages: [invoicePage([items.prints], everyState())],
  },
  {
    title: 'Second photographer',
    project: 'Hollis & June',
    pages: [textPage('Meet Ines', 'She sees what I miss.', 'people/ines-ruiz')],
  },
  {
    title: 'See you soon',
    project: 'Hollis & June',
    scheduled_to_be_sent: instant(1, '09:00'),
    pages: [textPage('See you soon', 'Sleep well.', 'juniper/lanterns')],
  },
  {
    title: 'Print order',
    project: 'Whitaker & Cole Wedding',
    status: 'in_progress',
    sentOn: -5,
    pages: [invoicePage([items.prints], deposits())],
  },
  {
    title: 'Wedding booking',
    project: 'Whitaker & Cole Wedding',
    status: 'completed',
    sentOn: -90,
    pages: [
      contractPage(signedBy('Nora Whitaker', -88, -87)),
      invoicePage([items.wholeDay], [paymentDue('Whitaker', 3600, -80, paidByCard(-80))]),
    ],
  },
  {
    title: 'Plan of the day',
    project: 'Whitaker & Cole Wedding',
    status: 'sent',
    sentOn: -2,
    pages: [textPage('Today', 'Hour by hour.', 'juniper/vineyard')],
  },
  {
    title: 'Wedding offer',
    project: 'Petra & Milo',
    status: 'in_progress',
    sentOn: -6,
    pages: [contractPage(signedBy('Petra Novak', -5, null)), invoicePage([items.halfDay], thirds('Petra', 2400, 0))],
  },
  {
    title: 'Elopement offer',
    project: 'Delgado Beach Elopement',
    status: 'viewed',
    sentOn: -15,
    canceled: {canceled_on: instant(-1)},
    configuration: {
      auto_expiration: {
        state: 'active',
        message: 'This date is no longer available. Message me and we’ll find another one.',
      },
    },
    pages: [servicesPage([items.halfDay]), contractPage(signedBy('Lucia Delgado', null, null))],
  },
  {
    title: 'Anniversary offer',
    project: 'Okafor Anniversary Dinner',
    status: 'sent',
    publishedOn: -3,
    pages: [servicesPage([items.halfDay, items.prints]), invoicePage([items.halfDay], thirds('Okafor', 2400, 0))],
  },
  {
    title: 'Contract',
    project: 'Hale Wedding',
    status: 'completed',
    publishedOn: -30,
    pages: [contractPage(signedBy('Daniel Hale', -28, -27))],
  },
  {
    title: 'First call',
    project: LONG_NAME,
    status: 'completed',
    publishedOn: -8,
    pages: [schedulerPage('First call', instant(-7))],
  },
  {
    title: 'Album selection',
    project: 'Sato Wedding',
    status: 'in_progress',
    publishedOn: -20,
    pages: [
      servicesPage([items.album, items.prints], instant(-18)),
      questionsPage('Your album', {'Which color?': null}),
    ],
  },
  {
    title: 'Final payment',
    project: 'Sato Wedding',
    status: 'completed',
    publishedOn: -60,
    pages: [paymentPage(paymentDue('Sato', 480, -50, paidByCard(-50)))],
  },
  {
    title: 'Thank you',
    project: 'Moreau Wedding',
    status: 'completed',
    publishedOn: -100,
    pages: [{...textPage('Thank you', 'It was a joy.'), is_submitted: true}],
  },
  {
    title: 'Spring prints',
    project: 'Brandt Family Spring Session',
    status: 'sent',
    publishedOn: -95,
    pages: [paymentPage(paymentDue('Brandt', 160, -60))],
  },
  {title: 'Engagement offer', project: 'Lindqvist Engagement Session', pages: [servicesPage([items.session])]},
  {
    title: 'Gala offer',
    project: 'Rosewood Gala',
    pages: [servicesPage([items.halfDay]), contractPage(signedBy('Rosalind Achterberg', null, null))],
  },
  {title: 'Untitled draft', project: null, pages: [textPage('An idea', 'For later.')]},
];

export function seedSmartFiles(records: Records) {
  // A file counts as created one day before it was published, or five days ago if it wasn't. With
  // `sentOn: -21`, it is created on day -22 and both published and shared on day -21. With just
  // `publishedOn: -3`, it is created on day -4 and shared_at stays null. With neither, both
  // timestamps are null.
  for (const {title, project, pages, sentOn, publishedOn = sentOn, ...details} of rows()) {
    // The order of the spreads matters: the row's remaining details come last, so its status,
    // configuration or recurring payments win over what precedes them.
    records.put(
      smartFiles,
      newSmartFile({
        _id: smartFileId(title),
        title,
        company_id: ids.studio,
        workspace_id: project && projectId(project),
        created_at: instant((publishedOn ?? -4) - 1),
        first_published_at: publishedOn === undefined ? null : instant(publishedOn, '11:00'),
        shared_at: sentOn === undefined ? null : instant(sentOn, '11:00'),
        ...makeRevision(pages),
        ...details,
      }),
    );
  }
  // Stored apart from the rows because the loop gives its files to the studio. The company here
  // has to be the one that owns the project, which the project seed creates for the paper company.
  records.put(
    smartFiles,
    newSmartFile({
      _id: smartFileId('Invitation suite'),
      title: 'Invitation suite',
      company_id: ids.paper,
      workspace_id: projectId('Grant & Abara Invitations'),
      status: 'sent',
      first_published_at: instant(-4),
      shared_at: instant(-4),
      ...makeRevision([textPage('Paper for two', 'Letterpress on cotton.', 'harbour/roses')]),
    }),
  );
}
