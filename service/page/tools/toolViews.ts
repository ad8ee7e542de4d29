/*
 * Builds the views of the member's tools from records of the company, one function for each name
 * in `toolViews`. The money tools start from the same payment lines: `payments` sorts them into
 * states, while `grouped` and `yearInReview` take only what was paid, newest first. Sums count
 * what was kept after refunds. The other tools show projects by stage or the payout settings,
 * which `saveBankDetails` changes and then draws again.
 */
import {groupBy} from 'es-toolkit';
import {PIPELINE_STAGES} from '@/constants/DomainConstants/PIPELINE_STAGES';
import {day, dayInWords, dayOf} from '../../days';
import {allLines, type Line, listOf} from '../../endpoints/paymentReport';
import type {Call} from '../../http/endpoints';
import {OWN_ORIGIN} from '../../http/ownOrigin';
import {forbidden} from '../../http/Refusal';
import {firstClientOf} from '../../records/clients';
import {companies, isInCharge} from '../../records/companies';
import {money} from '../../records/money';
import {isOpen} from '../../records/payments';
import {projects} from '../../records/projects';
import {stages} from '../../records/stages';
import type {Row, Section, ToolView} from '../protocol';
import {networkProject, opportunities} from './communityViews';

type Tool = (call: Call) => ToolView;

/**
 * A section without rows would be a bare title. When all of them go, the view is left with its
 * `nothing` text.
 */
const filled = (sections: Section[]) => sections.filter(({rows}) => rows.length > 0);

/** What was refunded did not stay with the business. */
const keptOf = ({payment}: Line) => payment.grand_total - (payment.refund_data?.refunded_amount ?? 0);

/**
 * Two payments of 100, one with 40 refunded, make 160. No lines make 0.
 */
const sumOf = (lines: Line[]) => lines.reduce((sum, line) => sum + keptOf(line), 0);

/** By the day on which it was paid. */
const paidLines = (call: Call) =>
  allLines(call)
    .filter(({payment}) => payment.is_paid && payment.charge_date)
    .toSorted((one, other) => String(other.payment.charge_date).localeCompare(String(one.payment.charge_date)));

/**
 * A line may have no project; its null becomes undefined before the lookup, and callers need
 * another name to fall back on.
 */
const projectOf = ({records}: Call, {project_id}: Line) => records.get(projects, project_id ?? undefined);

/** Where the press on a payment leads. */
const fileTap = ({file, project_id}: Line): Row['tap'] =>
  file.flow_id
    ? {eventName: 'qn_app_open_flow', eventData: {flow_id: file.flow_id, workspace_id: project_id}}
    : {eventName: 'qn_app_open_file', eventData: {file_id: file.workspace_file_id}};

/**
 * The order here is the order on the page. After the title come the names that `listOf` may give a
 * payment; two of them share "Due soon". A payment whose list is named in no entry is not shown,
 * so a new list needs a place here.
 */
const STATES: [title: string, ...lists: string[]][] = [
  ['Late', 'late_payments'],
  ['Due soon', 'due_payments', 'imminent_payments'],
  ['On their way', 'pending_payments'],
  ['Later', 'upcoming_payments'],
  ['Paid', 'paid_payments'],
];

/** When the client paid, else when it is due. */
const listedDay = ({payment}: Line) =>
  !isOpen(payment) && payment.charge_date ? dayOf(payment.charge_date) : payment.due_date;

/**
 * Of 100 with 40 refunded, 60 is kept: partly refunded. With all 100 refunded nothing is kept, and
 * the shorter words stand.
 */
function refundInWords(line: Line) {
  if (!line.payment.refund_data) return '';
  return keptOf(line) > 0 ? ', partly refunded' : ', refunded';
}

const payments: Tool = call => {
  const wanted = call.input.textOr('project', null);
  // Days are compared as text, which works for dates written year first. A line without a day gets
  // '9', which comes after `2027-03-05`, so it stands last in its section.
  const lines = allLines(call)
    .filter(({project_id}) => !wanted || project_id === wanted)
    .toSorted((one, other) => (listedDay(one) ?? '9').localeCompare(listedDay(other) ?? '9'));
  // The row is named after the project's event, or after the payment line where there is no
  // project. Its day is written with spaces that do not break, so it stays on one line.
  const rowOf = (line: Line): Row => ({
    name: projectOf(call, line)?.event.event_name ?? line.title,
    detail: `${line.title}, ${(dayInWords(listedDay(line)) || 'no date yet').replaceAll(' ', '\u00A0')}${refundInWords(line)}`,
    value: money(keptOf(line)),
    tap: fileTap(line),
  });
  return {
    title: 'Payments',
    sections: filled(
      STATES.map(([title, ...lists]) => ({
        title,
        rows: lines.filter(({payment}) => lists.includes(listOf(payment))).map(rowOf),
      })),
    ),
    nothing: 'Payments of your invoices stand here, once you have sent one.',
    button: {text: 'New invoice', eventName: 'create_new_invoice', eventData: {}},
  };
};

/**
 * Groups appear in the order in which their names are first met. As the lines come newest first,
 * the latest month or the client who paid last leads. Lines with equal names fall together, so two
 * clients of one name share a row. A payment refunded in full still counts in the number, but adds
 * nothing to the sum.
 */
function grouped(call: Call, title: string, nameOf: (line: Line) => string): ToolView {
  const rows = Object.entries(groupBy(paidLines(call), nameOf)).map(([name, lines]) => ({
    name,
    detail: `${lines.length} ${lines.length === 1 ? 'payment' : 'payments'}`,
    value: money(sumOf(lines)),
  }));
  return {title, sections: filled([{title: 'Paid to you', rows}]), nothing: 'Nothing has been paid yet.'};
}

/**
 * Takes the words apart at the spaces: "Mar 05, 2027" gives "Mar 2027", the day being skipped.
 * Other wording of the day would break the name of the month.
 */
const monthOf = ({payment}: Line) => {
  const [month, , year] = dayInWords(payment.charge_date).split(' ');
  return `${month} ${year}`;
};

/**
 * Lines without a named client share one name, so in the year's review they count together as a
 * single client.
 */
const clientOf = ({records}: Call, {project_id}: Line) =>
  firstClientOf(records, {workspace_id: project_id})?.full_name ?? 'Others';

const yearInReview: Tool = call => {
  const year = day(0).slice(0, 4);
  const lines = paidLines(call).filter(({payment}) => dayOf(String(payment.charge_date)).startsWith(year));
  const own = call.records.all(projects, {company_id: call.company._id});
  const ofYear = own.filter(({created_at}) => dayOf(created_at).startsWith(year));
  // The leading 0 is for a year without payments: `Math.max` of nothing is minus infinity.
  const best = Math.max(0, ...lines.map(keptOf));
  // These rows are not filtered: a year without projects or payments shows its zeros, so the view
  // needs no words for an empty page.
  const rows = [
    {name: 'New projects', value: String(ofYear.length)},
    {name: 'Paid to you', value: money(sumOf(lines))},
    {name: 'Payments', value: String(lines.length)},
    {name: 'Largest payment', value: money(best)},
    {name: 'Clients who paid', value: String(new Set(lines.map(line => clientOf(call, line))).size)},
  ];
  return {
    title: `Your ${year}`,
    sections: [{title: call.company.company_name, rows}],
    nothing: '',
    button: {text: 'Share', eventName: 'year_in_review_share_clicked', eventData: {}},
  };
};

/** Where the money goes is settled without a number: the bank stays outside. */
const bankDetails: Tool = ({company}) => ({
  title: 'Bank account',
  sections: [
    {
      title: company.bank_verification_status === 'completed' ? 'Payouts are on' : 'Payouts are not on yet',
      rows: [
        {
          name: 'Type of business',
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
    fields: [
      {name: 'legal_name', label: 'Legal name of your business', value: company.legal_name ?? company.company_name},
    ],
    text: 'Save',
  },
});

/** Turns payouts on for a business whose name is known. */
export function saveBankDetails(call: Call) {
  // The right to change is checked before anything is read or written. The view is then drawn with
  // the changed company in place of the caller's, so the answer shows the new name and status at
  // once.
  const {records, company, caller, input} = call;
  if (!isInCharge(company, caller._id)) throw forbidden('Only an owner of the business can change this.');
  const changes = {legal_name: input.text('legal_name'), bank_verification_status: 'completed'} as const;
  return bankDetails({...call, company: records.change(companies, company._id, changes)});
}

/** The projects that are under way, by their stages. */
const pipeline: Tool = ({records, company}) => {
  // Sorted once by event date; filtering by stage keeps that order within each section. A project
  // whose stage is not among the company's own does not appear, nor does a stage without projects.
  const own = records.all(projects, {company_id: company._id, active_state: true}, {sortBy: 'event.event_date'});
  return {
    title: 'Projects',
    sections: filled(
      records.all(stages, {company_id: company._id}, {sortBy: 'order'}).map(stage => ({
        title: PIPELINE_STAGES.find(({name}) => name === stage.name)?.displayName ?? stage.name,
        rows: own
          .filter(({stage_id}) => stage_id === stage._id)
          .map(({event}) => ({name: event.event_name, value: dayInWords(event.event_date) || 'TBD'})),
      })),
    ),
    nothing: 'Your projects stand here.',
  };
};

/**
 * The keys are the names by which a tool is asked for. Look them up as own properties only: a
 * plain object also answers to inherited names such as `toString`.
 */
export const toolViews: Record<string, Tool> = {
  'bank-details': bankDetails,
  'network-project': networkProject,
  pipeline,
  opportunities,
  payments,
  'profit-and-loss': call => grouped(call, 'Profit & Loss', monthOf),
  reports: call => grouped(call, 'Reports', line => clientOf(call, line)),
  'year-in-review': yearInReview,
};
