/*
 * Builds the list of entries with which a member can fill a contract field. Small functions
 * describe the fields of the project, clients, payments, company and file as plain `Field`
 * objects, with values taken from the records passed in. `getSmartFields` sorts these into titled
 * groups, filters them by title and only then turns them into entries with `entry`. Without a
 * record, the fields of the project, the first client and the company stay in the list, with an
 * empty value or "TBD" for a date. Nothing is loaded or stored here.
 */
import {formatWithPattern} from '@/core/date/formatWithPattern';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {writeFieldKey} from './fieldKey';

export interface SmartFieldEntry {
  title: string;
  entry_key: string;
  fieldQnDataType: 'vendor_field' | 'client_field';
  fieldRequired: boolean;
  value: string;
  /** Shown instead of the value if the title alone could be misunderstood. */
  note?: string;
  isCustom?: boolean;
}

interface Field {
  title: string;
  name: string;
  value?: unknown;
  type?: string;
  /** The name by which the web page finds the value. */
  source?: string;
  /** The web page shows this text if there is no value. */
  placeholder?: string;
  /**
   * The right written into the key, if it has to differ from the one shown in the list.
   */
  keyType?: SmartFieldEntry['fieldQnDataType'];
  fieldQnDataType?: SmartFieldEntry['fieldQnDataType'];
  isRequired?: boolean;
  note?: string;
  isCustom?: boolean;
}

/**
 * Fills in what a field leaves out and packs its settings into one key. For "Default Tax", the key
 * gets `field_default:company_tax` from the name and `field_placeholder:Default Tax` from the
 * title. The value is not part of the key but travels beside it, as text: 0 becomes "0", while
 * null and undefined become an empty string.
 */
function entry({title, name, value, ...field}: Field): SmartFieldEntry {
  const {type = 'String', source = name, placeholder = title, isRequired = true, note, isCustom} = field;
  // The key carries the same right as the entry unless `keyType` is set. The client's first name
  // needs both: the list shows `client_field`, the key says `vendor_field`. `InputField.choose`
  // copies the key first and then applies the right from the list, so the latter wins.
  const {fieldQnDataType = 'vendor_field', keyType = fieldQnDataType} = field;
  const settings = [
    ['field_name', name],
    ['field_type', type],
    ['field_default', source],
    ['field_input_type', 'String'],
    ['field_placeholder', placeholder],
    ['field_changed', 'false'],
    ['field_qn_data_type', keyType],
    ['field_required', String(isRequired)],
  ] as const;
  return {
    title,
    entry_key: writeFieldKey(settings, ', ') ?? '',
    fieldQnDataType,
    fieldRequired: isRequired,
    value: String(value ?? ''),
    note,
    isCustom,
  };
}

/**
 * A missing date gives "TBD" rather than an empty value, so choosing the entry writes that text
 * into the contract.
 */
const day = (date?: Date | null) => (date ? formatWithPattern(date, 'MMM DD, YYYY') : 'TBD');

const projectFields = (event?: NonRealmEvent): Field[] => [
  {title: 'Project Name', name: 'event_name', value: event?.name},
  {title: 'Project Location', name: 'event_location', value: event?.location},
  {title: 'Project Type', name: 'event_type', value: event?.eventType},
  {title: 'Project Date', name: 'event_date', type: 'Date', value: day(event?.date)},
  {title: 'Project Time Start', name: 'event_time_start', value: event?.eventStartTime},
  {title: 'Project End Date', name: 'event_end_date', type: 'Date', value: day(event?.endDate)},
  {title: 'Project Time End', name: 'event_time_end', value: event?.eventEndTime},
  {title: 'Project Venue Name', name: 'event_venue_name', value: event?.eventVenueName},
  {
    title: 'Project budget',
    name: 'event_budget',
    type: 'Currency',
    placeholder: 'Project Budget',
    value: event?.budget,
  },
  {
    title: 'Project guests',
    name: 'event_guests_number',
    type: 'Integer',
    placeholder: 'Guests Number',
    value: event?.guests,
  },
];

/**
 * The name and the source number the client differently. For the second client's email, the name
 * is `client_email_2` and the source is `second_client_email`, so neither can be derived from the
 * other by a simple suffix.
 */
function clientFields(client: NonRealmUser | undefined, nth: 'First' | 'Second'): Field[] {
  const number = nth === 'First' ? 1 : 2;
  const field = (label: string, name: string, value: unknown, more?: Partial<Field>): Field => ({
    title: `${nth} Client ${label}`,
    name: `client_${name}_${number}`,
    source: `${nth.toLowerCase()}_client_${name}`,
    value,
    ...more,
  });
  return [
    field('Full Name', 'full_name', client?.name),
    field('Address', 'address', client?.getUserAddress()?.name),
    field('Phone Number', 'phone_number', client?.getPhoneNumber(), {placeholder: `${nth} Phone Number`}),
    field('Email', 'email', client?.email, {type: 'Email'}),
    field('Initials', 'initials', client?.initials, {fieldQnDataType: 'client_field'}),
    field('First Name', 'first_name', client?.firstName, {fieldQnDataType: 'client_field', keyType: 'vendor_field'}),
  ];
}

/**
 * Two entries below share these settings, so they yield the same key whichever title the member
 * picks. Only the title and the note tell them apart.
 */
const SUBTOTAL = {
  name: 'proposal_sub_total_price',
  source: 'proposal_sub_total',
  type: 'Currency',
  placeholder: 'Proposal Subtotal',
};

const amount = (title: string, name: string): Field => ({title, name, type: 'Currency'});
const dueDate = (title: string, name: string): Field => ({title, name, type: 'Date'});

/**
 * These fields have no value, as nothing here reads the payments of the file. Their entries carry
 * an empty string, and the key alone tells the web page which amount or date is meant.
 */
const PAYMENT_FIELDS: Field[] = [
  {title: 'Proposal Total Amount', ...SUBTOTAL, note: 'Subtotal, before discount and tax'},
  amount('First Payment Amount', 'first_payment_amount'),
  dueDate('Last Payment Due Date', 'last_payment_due_date'),
  amount('Last Payment Amount', 'last_payment_amount'),
  amount('Second Payment Amount', 'second_payment_amount'),
  dueDate('First Payment Due Date', 'first_payment_due_date'),
  dueDate('Second Payment Due Date', 'second_payment_due_date'),
  {title: 'Proposal Subtotal', ...SUBTOTAL},
  {...amount('Proposal Tax', 'proposal_tax'), placeholder: 'Tax'},
  {title: 'Default Tax', name: 'company_tax', type: 'Float'},
];

const companyFields = (company?: NonRealmCompany): Field[] => [
  {title: 'Company name', name: 'company_name', placeholder: 'Company Name', value: company?.name},
  {title: 'Company email', name: 'company_email', type: 'Email', placeholder: 'Company Email', value: company?.email},
  {title: 'Company type', name: 'company_type', placeholder: 'Company Type', value: company?.companyTypeName},
  {
    title: 'Company phone number',
    name: 'company_phone_number',
    placeholder: 'Company Phone Number',
    value: company?.phoneNumber,
  },
];

const fileFields = (file?: NonRealmWorkspaceFile): Field[] => [
  {
    title: 'Contract date',
    name: 'agreement_date',
    source: 'current_date',
    type: 'Date',
    placeholder: 'Agreement Date',
    value: day(new Date()),
  },
  {title: 'Proposal title', name: 'proposal_title', placeholder: 'Proposal Title', value: file?.title},
];

/**
 * Fields without a title are left out, as the list could neither show nor find them. The others
 * are not required, unlike the built-in fields.
 */
const ownFields = (event?: NonRealmEvent): Field[] =>
  (event?.customProjectFields ?? []).flatMap(({name: title, identifier, value}) =>
    title ? {title, name: identifier, value, isRequired: false} : [],
  );

/**
 * Turns the typed text into an entry of its own. The text also becomes the placeholder in the key,
 * where `writeFieldKey` keeps it from being read as further settings. The source is the word
 * "null", not a missing value: without it, `entry` would use the name "other".
 */
const customField = (title: string): Field => ({
  title,
  name: 'other',
  source: 'null',
  fieldQnDataType: 'client_field',
  isRequired: false,
  isCustom: true,
});

interface Known {
  file?: NonRealmWorkspaceFile;
  workspace?: NonRealmWorkspace;
  company?: NonRealmCompany;
}

/** The entries that can fill a contract field, filtered by the typed text. The typed text itself is the first entry. */
export function getSmartFields(filterText: string, {file, workspace, company}: Known) {
  const event = workspace?.event;
  // The first client's fields appear even if the workspace has no clients, so that a contract can
  // be prepared early. The second client's fields need a second client.
  const [first, second] = workspace?.getClients() ?? [];
  const wanted = filterText.toLowerCase();
  const groups = [
    {title: 'CUSTOM', entryValue: 'Other', fields: filterText ? [customField(filterText)] : []},
    {title: 'PROJECT', entryValue: 'Project', fields: projectFields(event)},
    {
      title: 'CLIENT',
      entryValue: 'Clients',
      fields: [...clientFields(first, 'First'), ...(second ? clientFields(second, 'Second') : [])],
    },
    {title: 'PAYMENTS', entryValue: 'Payments', fields: PAYMENT_FIELDS},
    {title: 'COMPANY', entryValue: 'Company', fields: companyFields(company)},
    {title: 'FILE', entryValue: 'File', fields: fileFields(file)},
    {title: 'CUSTOMIZED FIELDS', entryValue: 'Customized Fields', fields: ownFields(event)},
  ];
  // An empty text matches every title. The typed text matches itself, so the custom entry survives
  // the filter. Values are not searched: typing a client's name finds only the custom entry unless
  // a title contains it. Groups without a match are dropped, so no heading stands alone.
  return groups
    .map(({fields, ...group}) => ({
      ...group,
      data: fields.filter(({title}) => title.toLowerCase().includes(wanted)).map(entry),
    }))
    .filter(({data}) => data.length);
}
