/*
 * Collects the payments of one company from two kinds of files, classic and smart, and reports
 * them in six lists. `allLines` brings both kinds into the same `Line` shape and drops open
 * payments that nobody is expected to make. The endpoint then filters those lines by date, lets
 * `listOf` choose one list for each, and turns them into response fields with `lineResponse`.
 * Reading the report can also write, because arrived bank transfers are recorded while the lines
 * are gathered.
 */
import {PIPELINE_STAGES_CD} from '@/constants/DomainConstants/PIPELINE_STAGES_CD';
import {day, dayOf} from '../days';
import {dayFrom} from '../http/dayFrom';
import {type Call, forMembers} from '../http/endpoints';
import {receiveTransfers} from '../page/clientActions/receiveTransfers';
import {isEnded, isPendingOffer as isMereClassicOffer} from '../records/classicFileResponse';
import {activeVersion, type ClassicFile, classicFiles, latestVersion} from '../records/classicFiles';
import {expiredOn, isPendingOffer} from '../records/expiration';
import {billedIdIn} from '../records/invoices';
import {isOpen, isOwed, keptOf, type Payment, returnedOf} from '../records/payments';
import {roundToCents} from '../records/pricing';
import {isPlanAhead} from '../records/progress';
import {type Project, projects} from '../records/projects';
import {paymentsOf, revisionOf, type SmartFile, smartFiles} from '../records/smartFiles';
import {stages} from '../records/stages';
import type {Records} from '../storage/Records';

/**
 * These names are the keys of the response as well as the possible results of `listOf`. The
 * endpoint maps over them, so a list without payments is still sent, as an empty array.
 */
const LISTS = [
  'paid_payments',
  'late_payments',
  'pending_payments',
  'imminent_payments',
  'due_payments',
  'upcoming_payments',
] as const;

/**
 * `count` is the length of the plan that the payment was taken from, for the text "2 of 3". `file`
 * carries one of the two ids, depending on the kind of file, and is spread into the response
 * unchanged.
 */
export type Line = {
  payment: Payment;
  count: number;
  title: string;
  project_id: string | null;
  billed_id?: string | null;
  file: {workspace_file_id?: string; flow_id?: string};
};

/**
 * Recurring payments are read from the file itself and not from a revision, so they are in the
 * result for either value of `isPublished`. When both results are combined, `owedOrPaid` removes
 * the repeated ones by id.
 */
const paymentsIn = (file: SmartFile, isPublished = false) => [
  ...paymentsOf(revisionOf(file, isPublished)),
  ...file.recurring_payments,
];

/** Some payments are made before clients are asked for them, such as cash before the file is sent. */
function owedOrPaid(asked: Payment[], latest: Payment[]) {
  // With A and B asked for, and A, B, C and D in the latest plan, a settled C is added and an open
  // D is left out. A and B then count as part of 2 payments, but C as part of 4, because each
  // payment is counted within the plan it came from.
  const ids = new Set(asked.map(({_id}) => _id));
  const others = latest.filter(payment => !isOpen(payment) && !ids.has(payment._id));
  const within = (plan: Payment[]) => (payment: Payment) => ({payment, count: plan.length});
  return [...asked.map(within(asked)), ...others.map(within(latest))];
}

/** Whether clients can no longer make the file's open payments. */
export const isCalledOff = (records: Records, file: ClassicFile) =>
  isEnded(records, file) || !!activeVersion(file)?.content.payments_container?.recurring_payment?.is_canceled;

/**
 * A file without a project, or whose project isn't found, is not over, so its offers stay in the
 * report. An inactive project is over whatever its stage is.
 */
function isOver(records: Records, project_id: string | null) {
  const project = records.get(projects, project_id ?? undefined);
  const stage = records.get(stages, project?.stage_id);
  return !!project && (!project.active_state || PIPELINE_STAGES_CD[stage?.type_cd ?? 0] === 'closed');
}

/**
 * Open payments are left out if their file was canceled or has expired, or if the file is an offer that nobody accepted
 * before its project ended. Payments in changes that clients haven't got yet are left out, too. Bank transfers that
 * have arrived are recorded first.
 */
export function allLines({records, company}: Pick<Call, 'records' | 'company'>): Line[] {
  const where = {company_id: company._id};
  const classic = records
    .all(classicFiles, where)
    .filter(({couple_card_id}) => couple_card_id)
    .map(file => {
      // Without an active version nothing has been asked for, so such a file can only add settled
      // payments from its latest version.
      const plan = activeVersion(file)?.content.payments_container;
      return {
        payments: owedOrPaid(plan?.payments ?? [], latestVersion(file).content.payments_container?.payments ?? []),
        isCalledOff:
          isCalledOff(records, file) || (isMereClassicOffer(records, file) && isOver(records, file.couple_card_id)),
        title: file.file_title,
        project_id: file.couple_card_id,
        billed_id: file.bill_to_id,
        file: {workspace_file_id: file._id},
      };
    });
  // The files that `receiveTransfers` returns are used from here on, so a transfer recorded by
  // this very request already counts in the report.
  const flows = records.all(smartFiles, {...where, flow_type: 'flow'}).map(file => receiveTransfers(records, file));
  // Until this holds, the list of asked payments is empty, and just the settled payments of the
  // current content are reported.
  const isAsked = (file: SmartFile) => !!file.first_published_at && !isPlanAhead(revisionOf(file, true));
  const smart = flows.map(file => ({
    payments: owedOrPaid(isAsked(file) ? paymentsIn(file, true) : [], paymentsIn(file)),
    isCalledOff: expiredOn(file) !== null || (isPendingOffer(file) && isOver(records, file.workspace_id)),
    title: file.title,
    project_id: file.workspace_id,
    billed_id: billedIdIn(revisionOf(file, true)) ?? billedIdIn(file),
    file: {flow_id: file._id},
  }));
  // `isCalledOff` is taken out here so that the filter can use it without it ending up in the
  // lines. It affects open payments alone: a payment that is no longer open stays in the report
  // even if its file was canceled.
  return [...classic, ...smart].flatMap(({payments, isCalledOff, ...place}) =>
    payments
      .filter(({payment}) => !isOpen(payment) || (isOwed(payment) && !isCalledOff && payment.trouble !== 'CANCELED'))
      .map(line => ({...line, ...place})),
  );
}

/**
 * The order of the checks matters: a paid payment is never late, and a pending one isn't either,
 * even if its due date has passed. A due date 7 days ahead is still imminent, while 8 days ahead
 * is upcoming, as is a payment without a date.
 */
export function listOf({is_paid, is_pending, due_date}: Payment): (typeof LISTS)[number] {
  if (is_paid) return 'paid_payments';
  if (is_pending) return 'pending_payments';
  if (!due_date) return 'upcoming_payments';
  if (due_date < day(0)) return 'late_payments';
  if (due_date === day(0)) return 'due_payments';
  return due_date <= day(7) ? 'imminent_payments' : 'upcoming_payments';
}

/**
 * A line without a project is still reported, with null ids and an empty event name. If 97 of a
 * payment of 100 goes to the vendor and 40 is returned, 57 remains. If all 100 is returned, the
 * result would be -3, so it is raised to 0.
 */
const lineResponse = ({payment, count, file}: Line, project: Project | undefined) => ({
  payment_id: payment._id,
  event_id: project?.event._id ?? null,
  couple_card_id: project?._id ?? null,
  ...file,
  event_name: project?.event.event_name ?? '',
  payment_amount: keptOf(payment),
  // The transaction fee isn't refunded.
  payment_qn_transfer_to_vendor: Math.max(0, roundToCents(payment.qn_vendor_transfer_amount - returnedOf(payment))),
  payment_due_date: payment.due_date,
  payment_charge_date: payment.charge_date && dayOf(payment.charge_date),
  payment_count_description: `${payment.payment_index} of ${count}`,
  payment_is_paid: payment.is_paid,
  payment_is_pending: payment.is_pending,
  payment_date_is_tbd: payment.due_date === null,
});

export const paymentReportEndpoints = forMembers({
  'GET reporting/users/:user/reports/payments': call => {
    // Days are compared as text. An empty string sorts before every day and "9999" after the days
    // in use, so a missing limit leaves that side open.
    const from = dayFrom(call.input.textOr('from_date', null)) ?? '';
    const before = dayFrom(call.input.textOr('to_date', null)) ?? '9999';
    const isWanted = ({payment: {is_paid, charge_date, due_date}}: Line) => {
      // Paid payments are placed by the day they were charged, and the others by the day they are
      // due.
      const date = is_paid && charge_date ? dayOf(charge_date) : due_date;
      // `from_date` is included and `to_date` is not, so adjoining periods never count a payment
      // twice. Payments without a date are in every period, as they would otherwise never be seen.
      return date === null || (date >= from && date < before);
    };
    // The lines are gathered once for all six lists, which keeps the lists consistent and avoids
    // repeating the work on transfers.
    const lines = allLines(call).filter(isWanted);
    return Object.fromEntries(
      LISTS.map(list => [
        list,
        lines
          .filter(({payment}) => listOf(payment) === list)
          .map(line => lineResponse(line, call.records.get(projects, line.project_id ?? undefined))),
      ]),
    );
  },
});
