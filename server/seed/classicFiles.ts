/*
 * Builds the demo classic files and stores them. A table of short rows gives each file's title,
 * type, project, client, prices and payments, and fileFrom expands a row into a full record by way
 * of newClassicFile. Row dates are day offsets that instant turns into dates, and ids are derived
 * from titles and names, so rows can point to people and projects without reading any records. The
 * status and sending date go onto the file's first version and not onto the file itself. One
 * proposal also gets a second, unsent version before it is stored.
 */
import {instant} from '../days';
import {
  type ClassicFile,
  type ClassicFileType,
  classicFiles,
  type FileContent,
  type StatusType,
} from '../records/classicFiles';
import {contractField} from '../records/contractField';
import {isPriced, newClassicFile, newPaymentsContainer} from '../records/newClassicFile';
import type {Payment} from '../records/payments';
import {newPriceSheet, type PriceSheet} from '../records/pricing';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {personId} from './contacts';
import {ids} from './ids';
import {imageOf} from './imageOf';
import {items, savedPackages} from './library';
import {paidByCard, paymentDue, wholePlan} from './paymentPlan';
import {projectId} from './projects';

/**
 * The title is the only input, so two rows with the same title would share one id. Renaming a row
 * changes its id, and also the ids of the price sheet and payments container derived from it.
 */
export const classicFileId = (title: string) => idOf(`classic file ${title}`);

/**
 * The named fields below are shorthand that fileFrom takes out and converts. Whatever else a row
 * sets is a real ClassicFile field and is spread over fileFrom's defaults, which is how the
 * festival invoice gets another company, owner and payer.
 */
type Row = Partial<ClassicFile> & {
  file_title: string;
  file_type: ClassicFileType;
  /** Without a project, the file is a template. */
  project?: string;
  /**
   * A full name spelled exactly as in contacts.ts, because personId derives the id from the text
   * and does not look the person up. Without it, bill_to_id is null unless the row sets that field
   * directly.
   */
  client?: string;
  /**
   * Ends up as status_type on the first version. A row that leaves it out becomes
   * 'proposal_created'.
   */
  status?: StatusType;
  /** When the file was sent, in days from today. */
  sentOn?: number;
  /**
   * Prices, payments and container reach the file only when isPriced accepts its type; for other
   * types fileFrom leaves them out.
   */
  prices?: Partial<PriceSheet>;
  payments?: Payment[];
  container?: Partial<NonNullable<FileContent['payments_container']>>;
  /**
   * Spread last over the generated content, so a key given here replaces the whole generated value
   * and is not merged into it.
   */
  content?: Partial<FileContent>;
};

/**
 * Splits a total into two equal payments, due 14 days ago and 40 days from now, and marks the
 * first `paid` of them as paid by card. With a total of 3600 and paid = 1, the result is a paid
 * 1800 at day -14 and an open 1800 at day 40. For an open payment the spread receives false, which
 * adds no fields.
 */
const halves = (name: string, total: number, paid: number) =>
  [-14, 40].map((due, index) =>
    paymentDue(`${name} ${index + 1}`, total / 2, due, {
      payment_index: index + 1,
      ...(index < paid && paidByCard(due)),
    }),
  );

/**
 * Four payments of 120, thirty days apart, placed so that the paid ones lie in the past. With paid
 * = 2 the due days are -50, -20, 10 and 40, and the first two are paid; with paid = 4 they are
 * -110, -80, -50 and -20, all paid. An unpaid month therefore never falls before day 10.
 */
const monthly = (name: string, paid: number) =>
  Array.from({length: 4}, (_, index) =>
    paymentDue(`${name}, month ${index + 1}`, 120, (index - paid) * 30 + 10, {
      payment_index: index + 1,
      is_recurring_payment: true,
      ...(index < paid && paidByCard((index - paid) * 30 + 10)),
    }),
  );

/**
 * With null for `on`, the person is listed as a signee who has not signed yet. The day is part of
 * the id, so one client's two agreements, signed on days -48 and -47, stay separate.
 */
const signed = (name: string, on: number | null) => ({
  _id: idOf(`agreement ${name} ${on}`),
  contract_signatures: [{signee_id: personId(name), signed_on: on === null ? null : instant(on)}],
});

/** The text of a contract. The field for the project's location is still empty. */
const contractWords = (event = '', client = '') =>
  [
    `<p>We will photograph ${contractField('event_name', 'Project Name', event)} at ${contractField('event_location', 'Project Location')}.</p>`,
    `<p>${contractField('client_full_name', 'Client Full Name', client, 'client_field')} agrees to make all payments by their due dates.</p>`,
  ].join('');

/**
 * Spread into a price sheet beside its packages or services, so the rows that charge tax share the
 * same two rates and titles.
 */
const taxes = {tax: 8.5, tax_title: 'Sales tax', secondary_tax: 1.25, secondary_tax_title: 'City tax'};

/**
 * A function, so the dates are worked out when seeding runs and not when the module loads. The
 * rows without a project at the end are the templates; they have no sentOn, and their payments
 * have null as the due date.
 */
const rows = (): Row[] => [
  {
    file_title: 'Wedding invoice',
    file_type: 'invoice',
    project: 'Hollis & June',
    client: 'Hollis Grant',
    status: 'payments_seen',
    sentOn: -45,
    allow_gratuity: true,
    prices: {
      vendor_packages: savedPackages.slice(0, 2),
      package_services: [items.album, {...items.hour, order: 2}, {...items.session, order: 3}],
      discount: 10,
      ...taxes,
    },
    payments: wholePlan(),
    content: {workspace_file_image: imageOf('juniper/roses')},
  },
  {
    file_title: 'Wedding proposal',
    file_type: 'proposal',
    project: 'Hollis & June',
    client: 'Hollis Grant',
    status: 'retainer_paid',
    sentOn: -50,
    booked_on: instant(-48),
    is_file_accepted: true,
    prices: {package_services: [items.wholeDay]},
    payments: halves('Wedding proposal', 3600, 1),
    content: {agreement: signed('Hollis Grant', -48), html: contractWords('Hollis &amp; June', 'Hollis Grant')},
  },
  {
    file_title: 'Wedding contract',
    file_type: 'agreement',
    project: 'Hollis & June',
    client: 'Hollis Grant',
    status: 'agreement_signed',
    sentOn: -49,
    content: {agreement: signed('Hollis Grant', -47), html: contractWords('Hollis &amp; June', 'Hollis Grant')},
  },
  {
    file_title: 'Your day',
    file_type: 'questionnaire',
    project: 'Hollis & June',
    status: 'payment_done',
    sentOn: -42,
    content: {html: '<h2>Who walks in first?</h2><p>June, with her father.</p>'},
  },
  {
    file_title: 'Wedding brochure',
    file_type: 'brochure',
    project: 'Hollis & June',
    status: 'proposal_seen',
    sentOn: -58,
    content: {html: '<p>The whole day, or half of it.</p>', workspace_file_image: imageOf('juniper/vineyard')},
  },
  {
    file_title: 'Timeline of the day',
    file_type: 'timeline',
    project: 'Hollis & June',
    status: 'proposal_sent',
    sentOn: -41,
    content: {html: '<p>11:00 Getting ready</p><p>15:00 Ceremony</p><p>20:30 First dance</p>'},
  },
  {
    file_title: 'Engagement proposal',
    file_type: 'proposal',
    project: 'Lindqvist Engagement Session',
    client: 'Ingrid Lindqvist',
    prices: {package_services: [items.session]},
    payments: halves('Engagement proposal', 450, 0),
    content: {html: contractWords('Lindqvist Engagement Session', 'Ingrid Lindqvist')},
  },
  {
    file_title: 'Dinner proposal',
    file_type: 'proposal',
    project: 'Okafor Anniversary Dinner',
    client: 'Chidi Okafor',
    status: 'agreement_signed',
    sentOn: -12,
    auto_expiration: {
      _id: idOf('expiry of the dinner'),
      period: 'four_weeks',
      started_on: instant(-12),
      ends_on: instant(16),
    },
    prices: {package_services: [items.halfDay]},
    payments: halves('Dinner proposal', 2400, 0),
    content: {agreement: signed('Chidi Okafor', -10), html: contractWords('Okafor Anniversary Dinner', 'Chidi Okafor')},
  },
  {
    file_title: 'Elopement proposal',
    file_type: 'proposal',
    project: 'Delgado Beach Elopement',
    client: 'Lucia Delgado',
    status: 'agreement_seen',
    sentOn: -35,
    is_canceled: true,
    prices: {package_services: [items.halfDay]},
    payments: halves('Elopement proposal', 2400, 0),
    content: {
      agreement: signed('Lucia Delgado', null),
      html: contractWords('Delgado Beach Elopement', 'Lucia Delgado'),
    },
  },
  {
    file_title: 'Album by the month',
    file_type: 'invoice',
    project: 'Sato Wedding',
    client: 'Emily Sato',
    status: 'retainer_paid',
    sentOn: -60,
    payment_type: 'recurring',
    prices: {package_services: [items.album]},
    payments: monthly('Album', 2),
    container: {is_recurring: true, recurring_payment: {is_active: true, is_canceled: false}},
  },
  {
    file_title: 'Prints by the month',
    file_type: 'invoice',
    project: 'Moreau Wedding',
    client: 'Camille Moreau',
    status: 'payment_done',
    sentOn: -110,
    booked_on: instant(-105),
    payment_type: 'recurring',
    prices: {package_services: [items.album]},
    payments: monthly('Prints', 4),
    container: {is_recurring: true, recurring_payment: {is_active: false, is_canceled: true}},
  },
  {
    file_title: 'Retainer invoice',
    file_type: 'invoice',
    project: 'Hale Wedding',
    client: 'Daniel Hale',
    status: 'proposal_sent',
    sentOn: -3,
    prices: {package_services: [items.halfDay], ...taxes},
    payments: [paymentDue('Hale retainer', 2400, 7)],
  },
  {
    file_title: 'Festival fee',
    file_type: 'invoice',
    company_id: ids.plannersOffice,
    owner_id: ids.birthday,
    bill_to_id: ids.owner,
    project: 'Garden Festival',
    status: 'proposal_seen',
    sentOn: -6,
    prices: {package_services: [items.hour]},
    payments: [paymentDue('Festival fee', 600, 14)],
  },

  {
    file_title: 'Invoice for a session',
    file_type: 'invoice',
    prices: {package_services: [items.session]},
    payments: [paymentDue('session template', 450, null)],
  },
  {
    file_title: 'Proposal for a wedding',
    file_type: 'proposal',
    prices: {vendor_packages: savedPackages.slice(0, 1)},
    payments: [paymentDue('wedding template', 4080, null)],
    content: {html: contractWords()},
  },
  {
    file_title: 'Our contract',
    file_type: 'agreement',
    content: {html: '<p>We will photograph your event. You agree to make each payment by its due date.</p>'},
  },
  {file_title: 'Before the wedding', file_type: 'questionnaire', content: {html: '<h2>Who walks in first?</h2>'}},
  {file_title: 'What we offer', file_type: 'brochure', content: {html: '<p>Weddings, families, portraits.</p>'}},
];

/**
 * Turns a row into a complete file. The shorthand fields are picked out by name so that `row`
 * holds only real ClassicFile fields, which can then be spread safely over the defaults.
 */
function fileFrom({
  project,
  client,
  status = 'proposal_created',
  sentOn,
  prices,
  payments = [],
  container,
  content,
  ...row
}: Row) {
  // Needed before the file is built, because the ids of the price sheet and the payments container
  // include it.
  const _id = classicFileId(row.file_title);
  // The creation date is two days before sending: sentOn -45 gives day -47, and an unsent file
  // falls back to -7 and gives day -9. The order of the spreads matters, since row comes after the
  // defaults and content is merged after it.
  const file = newClassicFile({
    _id,
    company_id: ids.studio,
    owner_id: ids.owner,
    couple_card_id: project ? projectId(project) : null,
    bill_to_id: client ? personId(client) : null,
    created_at: instant((sentOn ?? -7) - 2),
    active_file_version: sentOn === undefined ? null : 1,
    ...row,
    content: {
      ...(isPriced(row.file_type) && {
        vendor_proposal: newPriceSheet({_id: idOf(`sheet of ${_id}`), ...prices}),
        payments_container: newPaymentsContainer({_id: idOf(`payments of ${_id}`), payments, ...container}),
      }),
      ...content,
    },
  });
  // Changes the version inside the file that newClassicFile returned, so the file needs no
  // rebuilding. A booked_on date on the row makes is_booked true; the strict comparison means only
  // null counts as not booked.
  const [version] = file.versions;
  Object.assign(version, {
    status_type: status,
    sent_on: sentOn === undefined ? null : instant(sentOn),
    is_booked: file.booked_on !== null,
  });
  return file;
}

/** Adds a second version as a draft, as when a member edits a file that was already sent. */
function reopened(file: ClassicFile): ClassicFile {
  // The first version is kept as it was sent, and the draft is made from copies, so changing the
  // draft's own fields leaves the sent version alone. The copies are shallow: objects nested
  // deeper are still shared by both versions.
  const [sent] = file.versions;
  const plan = sent.content.payments_container;
  // The draft's plan needs its own id to be told apart from the sent one. When there is no plan,
  // `plan &&` passes the missing value on instead of building an object that has only an id.
  const payments_container = plan && {...plan, _id: idOf(`second plan of ${file._id}`)};
  const content = {...sent.content, payments_container};
  // Fields not named here, such as is_booked, carry over from the sent version. Clearing sent_on
  // and resetting the status is what makes this copy a draft.
  const draft = {...sent, content, file_version: 2, sent_on: null, status_type: 'proposal_created' as const};
  // active_file_version is copied unchanged, so it stays at 1 and still points to the sent
  // version.
  return {...file, versions: [sent, draft]};
}

export function seedClassicFiles(records: Records) {
  for (const row of rows()) {
    const file = fileFrom(row);
    // The row is picked by its title, so renaming the dinner proposal without changing this text
    // would leave it with a single version.
    records.put(classicFiles, row.file_title === 'Dinner proposal' ? reopened(file) : file);
  }
}
