/*
 * Works out due dates in a project's files anew after the project's date has moved. Classic files
 * get a fresh list of versions with their plans re-dated, while smart files are reckoned in place
 * and put back whole. For classic files the day is read from the project passed in; smart files
 * get theirs from datesOf, which is given the records instead.
 */
import type {Records} from '../storage/Records';
import {classicFiles, type Version} from './classicFiles';
import {redated, ruleOf} from './dueDates';
import {datesOf} from './fileDates';
import {reckonInvoice} from './invoices';
import type {Project} from './projects';
import {type SmartFile, smartFiles} from './smartFiles';

function redatedVersion(version: Version, projectDay: string | null): Version {
  const {payments_container: plan} = version.content;
  if (!plan) return version;
  const {sent_on} = version;
  // The result is matched to the old plan by index below, so redated has to keep the order and
  // number of payments.
  const moved = redated(plan.payments, {sentOn: sent_on, projectDay});
  // What counts from the sending stays: the letter may have gone out once more since.
  const payments = plan.payments.map((payment, index) =>
    sent_on && ruleOf(payment.date_calc_info)?.from === 'sent' ? payment : moved[index],
  );
  return {...version, content: {...version.content, payments_container: {...plan, payments}}};
}

function redateSmartFile(records: Records, file: SmartFile) {
  const dates = datesOf(records, file);
  // A file has no published_revision while clients see the working state itself.
  for (const revision of [file, file.published_revision]) if (revision) reckonInvoice(revision, dates);
  records.put(smartFiles, file);
}

/** Moves the payments that fall due by the project's date. */
export function followProjectDate(records: Records, {_id, event}: Project) {
  for (const file of records.all(classicFiles, {couple_card_id: _id})) {
    const versions = file.versions.map(version => redatedVersion(version, event.event_date));
    records.change(classicFiles, file._id, {versions});
  }
  for (const file of records.all(smartFiles, {workspace_id: _id})) redateSmartFile(records, file);
}
