/*
 * Moves the due dates of a project's payments after its day has changed. Classic files get redated
 * copies of their versions, while the revisions of smart files are recalculated in place and then
 * stored. Both paths end in `firstDayFor`, which limits how early a moved payment may fall due.
 */
import {day} from '../days';
import type {Records} from '../storage/Records';
import {classicFiles, type Version} from './classicFiles';
import {type Dates, redated, ruleOf} from './dueDates';
import {stepsOf} from './editSteps';
import {datesOf} from './fileDates';
import {recalculateInvoice} from './invoices';
import type {Payment} from './payments';
import type {Project} from './projects';
import {paymentsOf, type Revision, type SmartFile, smartFiles} from './smartFiles';

/** Moving a project's date must not make a payment overdue, or more overdue than it was. */
function firstDayFor(moved: Payment, before: string | null = null) {
  // The limit is the earlier of the old due date and today. If today is May 10, a payment moved
  // from June 1 to May 3 is due on May 10, but one that was due on May 1 can go back to May 1.
  const firstDay = [before ?? day(0), day(0)].sort()[0];
  return moved.due_date && moved.due_date < firstDay ? firstDay : undefined;
}

function redatedVersion(version: Version, projectDay: string | null): Version {
  const {payments_container: plan} = version.content;
  if (!plan) return version;
  const {sent_on} = version;
  const moved = redated(plan.payments, {sentOn: sent_on, projectDay});
  // Days counted from sending stay as they are: `sent_on` may have changed because the file was sent again.
  const payments = plan.payments.map((payment, index) => {
    if (sent_on && ruleOf(payment.date_calc_info)?.from === 'sent') return payment;
    // Old and moved payments are matched by index, so `redated` has to keep their order.
    const firstDay = firstDayFor(moved[index], payment.due_date);
    return firstDay ? {...moved[index], sent_on: firstDay, due_date: firstDay} : moved[index];
  });
  return {...version, content: {...version.content, payments_container: {...plan, payments}}};
}

function redateRevision(revision: Revision, dates: Dates) {
  // The old days must be read first, because the recalculation overwrites them.
  const before = new Map(paymentsOf(revision).map(({_id, due_date}) => [_id, due_date]));
  recalculateInvoice(revision, dates);
  for (const payment of paymentsOf(revision)) {
    const due_from = firstDayFor(payment, before.get(payment._id));
    // `due_from` keeps the raised day for later recalculations, where `dueOn` passes it on as
    // `askedOn`.
    if (due_from) Object.assign(payment, {due_from, due_date: due_from});
  }
}

function redateSmartFile(records: Records, file: SmartFile) {
  const dates = datesOf(records, file);
  const {undo, redo} = stepsOf(records, file);
  // Undo and redo steps are included, or going back a step would restore days counted from the old
  // project date.
  for (const revision of [file, file.published_revision, ...undo, ...redo]) {
    if (revision) redateRevision(revision, dates);
  }
  records.put(smartFiles, file);
}

export function followProjectDate(records: Records, {_id, event}: Project) {
  for (const file of records.all(classicFiles, {couple_card_id: _id})) {
    const versions = file.versions.map(version => redatedVersion(version, event.event_date));
    records.change(classicFiles, file._id, {versions});
  }
  // `datesOf` reads the day from the stored project, not from the argument, so the new date must
  // be in `records` before this call.
  for (const file of records.all(smartFiles, {workspace_id: _id})) redateSmartFile(records, file);
}
