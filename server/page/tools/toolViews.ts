/*
 * Builds the views of the tools that are looked up by name, each a function from a call to
 * sections of rows. The books share one path: paid lines become dated entries, with refunds as
 * negative ones, which are then grouped by month or client, or narrowed to the current year. The
 * list of payments works on the lines themselves, so a refunded payment remains a single row
 * there. Views that drop their empty sections rely on their closing text to explain an empty page.
 */
import {groupBy, partition} from 'es-toolkit';
import {PIPELINE_STAGES} from '@/constants/DomainConstants/PIPELINE_STAGES';
import {day, dayOf, formatDay} from '../../days';
import {allLines, type Line, listOf} from '../../endpoints/paymentReport';
import type {Call} from '../../http/endpoints';
import {forbidden} from '../../http/HttpError';
import {OWN_ORIGIN} from '../../http/ownOrigin';
import {firstClientOf} from '../../records/clients';
import {companies, isInCharge} from '../../records/companies';
import {money} from '../../records/money';
import {keptOf, listedDay} from '../../records/payments';
import {roundToCents} from '../../records/pricing';
import {projects} from '../../records/projects';
import {stages} from '../../records/stages';
import {users} from '../../records/users';
import type {Row, Section, ToolView} from '../protocol';
import {networkProject, opportunities} from './communityViews';

type Tool = (call: Call) => ToolView;

const filled = (sections: Section[]) => sections.filter(({rows}) => rows.length > 0);

/** An amount that was paid or, if it is negative, refunded. */
type Entry = {line: Line; day: string; amount: number};

/**
 * Rounds after every step, so that fractions of a cent can't build up over a long list.
 */
const sumOf = (entries: Entry[]) => entries.reduce((sum, {amount}) => roundToCents(sum + amount), 0);

/** A refund counts on its own day. If that isn't known, it counts on the day of its payment. */
function entriesOf(line: Line): Entry[] {
  const {refunds = [], charge_date} = line.payment;
  // Refunds turn negative here, and everything after this tells them from payments by that sign
  // alone.
  const back = refunds.map(({amount, day}) => ({line, day, amount: -amount}));
  // Adds the listed refunds back to what was kept, so they aren't subtracted twice. With 2,900
  // kept and a refund of 700, the payment counts 3,600 on its day and -700 on the day of the
  // refund. Without a list, the 2,900 stands on the day of the payment.
  return [{line, day: dayOf(String(charge_date)), amount: roundToCents(keptOf(line.payment) - sumOf(back))}, ...back];
}

/** All payments and refunds, the latest first. */
const bookedBy = (call: Call) =>
  allLines(call)
    .filter(({payment}) => payment.is_paid && payment.charge_date)
    .flatMap(entriesOf)
    .toSorted((one, other) => other.day.localeCompare(one.day));

/**
 * A line can lack a project, and then this finds none. The list of payments falls back to the
 * line's own title.
 */
const projectOf = ({records}: Call, {project_id}: Line) => records.get(projects, project_id ?? undefined);

const fileTap = ({file, project_id}: Line): Row['tap'] =>
  file.flow_id
    ? {eventName: 'qn_app_open_flow', eventData: {flow_id: file.flow_id, workspace_id: project_id}}
    : {eventName: 'qn_app_open_file', eventData: {file_id: file.workspace_file_id}};

/**
 * Each section is followed by the lists it gathers, in the order of the page. A payment on a list
 * that isn't named here wouldn't be shown.
 */
const STATES: [title: string, ...lists: string[]][] = [
  ['Overdue', 'late_payments'],
  ['Due soon', 'due_payments', 'imminent_payments'],
  ['Pending', 'pending_payments'],
  ['Later', 'upcoming_payments'],
  ['Paid', 'paid_payments'],
];

function refundInWords({payment}: Line) {
  if (!payment.refund_data) return '';
  return keptOf(payment) > 0 ? ', partly refunded' : ', refunded';
}

const payments: Tool = call => {
  const wanted = call.input.textOr('project', null);
  // Days are compared as text, which works because they begin with the year. A payment without a
  // day sorts as “9”, after any year that starts with 2.
  const lines = allLines(call)
    .filter(({project_id}) => !wanted || project_id === wanted)
    .toSorted((one, other) => (listedDay(one.payment) ?? '9').localeCompare(listedDay(other.payment) ?? '9'));
  // The spaces within the date don't break, so it stays on one line.
  const rowOf = (line: Line): Row => ({
    name: projectOf(call, line)?.event.event_name ?? line.title,
    detail: `${line.title}, ${(formatDay(listedDay(line.payment)) || 'date TBD').replaceAll(' ', '\u00A0')}${refundInWords(line)}`,
    value: money(keptOf(line.payment)),
    tap: fileTap(line),
  });
  return {
    title: 'Payments',
    sections: filled(
      STATES.map(([title, ...lists]) => {
        // The filter makes a new array for each section, so reversing the paid ones leaves the
        // shared order alone.
        const listed = lines.filter(({payment}) => lists.includes(listOf(payment)));
        const total = listed.reduce((sum, {payment}) => roundToCents(sum + keptOf(payment)), 0);
        if (title === 'Paid') listed.reverse(); // the newest first
        return {title, total: money(total), rows: listed.map(rowOf)};
      }),
    ),
    nothing: 'Payments will show here once you send an invoice.',
    button: {text: 'New invoice', eventName: 'create_new_invoice', eventData: {}},
  };
};

/**
 * Returns a list rather than a text, so that a count of 0 leaves no stray comma: 2 and 0 give “2
 * payments”, 2 and 1 give “2 payments, 1 refund”.
 */
const counted = (count: number, name: string) => (count ? [`${count} ${name}${count === 1 ? '' : 's'}`] : []);

const isRefund = ({amount}: Entry) => amount < 0;

/**
 * Entries arrive with the latest first, and groups appear in the order of their first entry.
 * Months therefore run backwards, and clients follow their latest payment or refund.
 */
function grouped(call: Call, title: string, nameOf: (entry: Entry) => string): ToolView {
  const rows = Object.entries(groupBy(bookedBy(call), nameOf)).map(([name, entries]) => {
    const [refunds, payments] = partition(entries, isRefund);
    return {
      name,
      detail: [...counted(payments.length, 'payment'), ...counted(refunds.length, 'refund')].join(', '),
      value: money(sumOf(entries)),
    };
  });
  return {title, sections: filled([{title: 'Paid to you', rows}]), nothing: 'Nothing has been paid yet.'};
}

const monthOf = ({day}: Entry) => {
  // “Dec 7, 2025” splits into three parts, of which the day is skipped.
  const [month, , year] = formatDay(day).split(' ');
  return `${month} ${year}`;
};

/** The client that the invoice bills, even if they have left the project. */
const clientOf = ({records}: Call, {line: {billed_id, payment, project_id}}: Entry) =>
  (records.get(users, billed_id ?? payment.billed_id) ?? firstClientOf(records, {workspace_id: project_id}))
    ?.full_name ?? 'Others';

const yearInReview: Tool = call => {
  const year = day(0).slice(0, 4);
  // Entries are chosen by their own day, so a refund made this year lowers the sum even if its
  // payment was made last year.
  const entries = bookedBy(call).filter(entry => entry.day.startsWith(year));
  const paid = entries.filter(entry => !isRefund(entry));
  const own = call.records.all(projects, {company_id: call.company._id});
  const ofYear = own.filter(({created_at}) => dayOf(created_at).startsWith(year));
  // Compares what was kept after refunds. The 0 is needed for a year without payments, as Math.max
  // of nothing is -Infinity.
  const best = Math.max(0, ...paid.map(({line}) => keptOf(line.payment)));
  const rows = [
    {name: 'New projects', value: String(ofYear.length)},
    {name: 'Paid to you', value: money(sumOf(entries))},
    {name: 'Payments', value: String(paid.length)},
    {name: 'Largest payment', value: money(best)},
    {name: 'Clients who paid', value: String(new Set(paid.map(entry => clientOf(call, entry))).size)},
  ];
  return {
    title: `Your ${year}`,
    sections: [{title: call.company.company_name, rows}],
    nothing: '',
    button: {text: 'Share', eventName: 'year_in_review_share_clicked', eventData: {}},
  };
};

/** Payouts need no account number here, because the server isn't connected to a bank. */
const bankDetails: Tool = ({company}) => ({
  title: 'Bank account',
  sections: [
    {
      title: company.bank_verification_status === 'completed' ? 'Payouts are set up' : 'Payouts aren’t set up yet',
      rows: [
        {
          name: 'Business type',
          value: company.company_type_name,
          tap: {eventName: 'on_identify_business_type_click', eventData: {}},
        },
        {
          name: 'Payment agreement',
          tap: {
            eventName: 'on_stripe_agreement_link_click',
            eventData: {linkUrl: `${OWN_ORIGIN}/terms/terms-of-service`},
          },
        },
      ],
    },
  ],
  nothing: '',
  form: {
    path: '/app/api/bank_details',
    fields: [{name: 'legal_name', label: 'Legal business name', value: company.legal_name ?? company.company_name}],
    text: 'Save',
  },
});

/** Turns on payouts as soon as the legal name of the business is known. */
export function saveBankDetails(call: Call) {
  const {records, company, caller, input} = call;
  // Checked before the input is used, so that nobody else can change the record.
  if (!isInCharge(company, caller._id)) throw forbidden('Only an owner of the business can change this.');
  const changes = {legal_name: input.text('legal_name'), bank_verification_status: 'completed'} as const;
  // The call still holds the company as it was, so the view gets the changed record in its place.
  return bankDetails({...call, company: records.change(companies, company._id, changes)});
}

const pipeline: Tool = ({records, company}) => {
  // Sorted by date once. Filtering by stage keeps that order, so each stage lists its earliest
  // event first.
  const own = records.all(projects, {company_id: company._id, active_state: true}, {sortBy: 'event.event_date'});
  return {
    title: 'Projects',
    sections: filled(
      records.all(stages, {company_id: company._id}, {sortBy: 'order'}).map(stage => ({
        title: PIPELINE_STAGES.find(({name}) => name === stage.name)?.displayName ?? stage.name,
        rows: own
          .filter(({stage_id}) => stage_id === stage._id)
          .map(({event}) => ({name: event.event_name, value: formatDay(event.event_date) || 'TBD'})),
      })),
    ),
    nothing: 'Your projects will show here.',
  };
};

/**
 * The keys are the names in the path of a tool, as in /app/api/tool/payments, so renaming one
 * breaks the links to it.
 */
export const toolViews: Record<string, Tool> = {
  'bank-details': bankDetails,
  'network-project': networkProject,
  pipeline,
  opportunities,
  payments,
  'profit-and-loss': call => grouped(call, 'Profit & Loss', monthOf),
  reports: call => grouped(call, 'Reports', entry => clientOf(call, entry)),
  'year-in-review': yearInReview,
};
