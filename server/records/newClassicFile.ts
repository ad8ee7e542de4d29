/*
 * Builds classic files, either blank ones with default settings or fresh copies of existing ones.
 * newClassicFile lays its defaults under whatever the caller gives and starts the file with a
 * single unsent version. blankClassicCopy takes the content of the latest version, renews ids,
 * signatures and payments, and hands the result to newClassicFile, so both ways share the same
 * defaults.
 */
import {day} from '../days';
import {idOf, newId} from '../storage/ids';
import {
  type ClassicFile,
  type ClassicFileType,
  type FileContent,
  latestVersion,
  type PaymentsContainer,
} from './classicFiles';
import {contractField, forgetProject} from './contractField';
import {redated, ruleOf} from './dueDates';
import {newPayment, type Payment} from './payments';
import {newPriceSheet, type PriceSheet} from './pricing';
import type {Project} from './projects';

export const isPriced = (type: ClassicFileType) => type === 'proposal' || type === 'invoice';
const isSigned = (type: ClassicFileType) => type === 'proposal' || type === 'agreement';

export const newPaymentsContainer = (given: Partial<PaymentsContainer> & {_id: string}): PaymentsContainer => ({
  payments: [],
  auto_payment: null,
  recurring_payment: null,
  is_recurring: false,
  ...given,
});

const CONTRACT = [
  '<p>This is an agreement between the business that sends it and the client who signs it.</p>',
  '<h3>What we agree on</h3>',
  `<p>${contractField('terms', 'Terms')}</p>`,
  '<h3>Changes</h3>',
  '<p>Changes take effect once we both agree to them in writing.</p>',
].join('');

const QUESTIONS = [
  'What are you planning?',
  'When and where will it take place?',
  'What matters most to you?',
  'Is there anything else we should know?',
];

/** The text of a blank file. Only details that the member alone can know are missing. */
const firstWords: Partial<Record<ClassicFileType, string>> = {
  agreement: CONTRACT,
  proposal: CONTRACT,
  questionnaire: QUESTIONS.map(question => `<h2>${question}</h2>`).join(''),
};

/**
 * A proposal is both priced and signed, so it gets a price sheet, a payments container and an
 * agreement. An invoice gets the first two, an agreement only the last and a questionnaire none of
 * them. A type without an entry in firstWords starts with empty html.
 */
function newContent(_id: string, type: ClassicFileType): FileContent {
  return {
    header_title: null,
    header_subtitle: null,
    html: firstWords[type] ?? '',
    workspace_file_image: null,
    workspace_file_header_icon: null,
    vendor_proposal: isPriced(type) ? newPriceSheet({_id: idOf(`sheet of ${_id}`)}) : null,
    payments_container: isPriced(type) ? newPaymentsContainer({_id: idOf(`payments of ${_id}`)}) : null,
    agreement: isSigned(type) ? {_id: idOf(`agreement of ${_id}`), contract_signatures: []} : null,
  };
}

type Given = Pick<ClassicFile, 'company_id' | 'owner_id' | 'file_type' | 'file_title'> &
  Partial<ClassicFile> & {content?: Partial<FileContent>};

/**
 * The _id is settled first because newContent derives the ids of the file's parts from it. Given
 * content replaces the default content field by field, but given versions would replace the whole
 * version that is built here.
 */
export function newClassicFile({content, _id = newId(), ...given}: Given): ClassicFile {
  return {
    _id,
    couple_card_id: null,
    bill_to_id: null,
    created_at: new Date().toISOString(),
    booked_on: null,
    versions: [
      {
        file_version: 1,
        sent_on: null,
        is_booked: false,
        status_type: 'proposal_created',
        content: {...newContent(_id, given.file_type), ...content},
      },
    ],
    active_file_version: null,
    is_canceled: false,
    auto_expiration: null,
    payment_type: 'single',
    accepted_payment_method: 'all',
    allow_gratuity: false,
    enable_client_notes: false,
    is_file_accepted: false,
    last_sent_email: null,
    ...given,
  };
}

const withNewId = <Held extends {_id: string}>(held: Held): Held => ({...held, _id: newId()});

/** Items get new ids, because the app finds items and images by their id alone, whatever file they belong to. */
const copiedPrices = (sheet: PriceSheet): PriceSheet => ({
  ...withNewId(sheet),
  vendor_packages: sheet.vendor_packages.map(held => ({
    ...withNewId(held),
    base_services: held.base_services.map(withNewId),
  })),
  package_services: sheet.package_services.map(withNewId),
});

/** An open copy of a payment. If it had a fixed due date that has passed, the copy has no date. */
function unpaidCopy({amount, due_date, date_calc_info, payment_index}: Payment) {
  // A payment with a rule keeps its date and rule, because redated handles it later with the
  // project's day. For a fixed date the comparison is strict, so a payment that is due on day(0)
  // itself keeps its date.
  const isOver = !ruleOf(date_calc_info) && due_date !== null && due_date < day(0);
  return isOver
    ? newPayment({amount, due_date: null, payment_index})
    : newPayment({amount, due_date, date_calc_info, payment_index});
}

/** Without the original's signatures and paid payments. Without a project, the copy is a template. */
export function blankClassicCopy(file: ClassicFile, project?: Project): ClassicFile {
  const {content} = latestVersion(file);
  // Copying from project p1 to p2, or to no project, makes this true and sends the html through
  // forgetProject. From a template to p1 it is true as well, but the template's couple_card_id is
  // null, so the check below keeps the html.
  const isForAnother = file.couple_card_id !== (project?._id ?? null);
  const _id = newId();
  // Stays undefined if the file has no payments container, and the copy then gets null instead of
  // an empty one. Otherwise the container is built anew, so the original's auto_payment and
  // recurring_payment aren't carried over.
  const payments = content.payments_container?.payments.map(unpaidCopy);
  const dates = {sentOn: null, projectDay: project?.event.event_date ?? null};
  return newClassicFile({
    _id,
    company_id: file.company_id,
    owner_id: file.owner_id,
    file_type: file.file_type,
    file_title: file.file_title,
    payment_type: file.payment_type,
    accepted_payment_method: file.accepted_payment_method,
    allow_gratuity: file.allow_gratuity,
    content: {
      ...content,
      html: isForAnother && file.couple_card_id ? forgetProject(content.html) : content.html,
      workspace_file_image: content.workspace_file_image && withNewId(content.workspace_file_image),
      workspace_file_header_icon: content.workspace_file_header_icon && withNewId(content.workspace_file_header_icon),
      vendor_proposal: content.vendor_proposal && copiedPrices(content.vendor_proposal),
      payments_container: payments ? newPaymentsContainer({_id: newId(), payments: redated(payments, dates)}) : null,
      agreement: content.agreement && {_id: newId(), contract_signatures: []},
    },
  });
}
