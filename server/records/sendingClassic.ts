/*
 * Records in a classic file that one of its versions was sent. `markClassicSent` stamps the
 * version and its payments with the time, moves the due dates on a first sending, lets an already
 * booked invoice keep its progress, and restarts the expiration. Everything is written in a single
 * change of the file, together with the email's words.
 */
import type {Records} from '../storage/Records';
import {expiryFrom} from './classicExpiry';
import {
  type ClassicFile,
  classicFiles,
  type FileContent,
  isBookedClassic,
  isBookedVersion,
  latestVersion,
  type Version,
} from './classicFiles';
import {paymentsIn, progressOf} from './classicPayments';
import {redated} from './dueDates';
import type {Payment} from './payments';
import {projects} from './projects';

/** For a proposal that nobody has accepted yet, each new version starts again. */
function askedOn(file: ClassicFile, version: Version, {_id, sent_on}: Payment) {
  // Null makes the caller use the present sending time, so the payments don't take over a date
  // from an earlier version.
  if (!version.sent_on && file.file_type === 'proposal' && !isBookedClassic(file)) return null;
  if (sent_on !== undefined) return sent_on;
  // Payments keep their `_id` from version to version, so the first sent version in the list that
  // contains this one tells when it was asked for.
  return file.versions.find(one => one.sent_on && paymentsIn(one).some(payment => payment._id === _id))?.sent_on;
}

/** Payments on an earlier version of an invoice still count. A proposal has to be accepted again. */
const withProgress = (version: Version, {file_type}: ClassicFile): Version =>
  file_type === 'invoice' && isBookedVersion(version)
    ? {...version, is_booked: true, status_type: progressOf(version, paymentsIn(version))}
    : version;

/** Marks a version as sent. Due dates and the expiration are calculated from this day. */
export function markClassicSent(
  records: Records,
  file: ClassicFile,
  email: {subject: string; html_body: string},
  version = latestVersion(file),
) {
  // One timestamp serves the version, its payments, the due dates and the expiration, so they
  // can't differ by a few milliseconds.
  const sent_on = new Date().toISOString();
  const projectDay = records.get(projects, file.couple_card_id ?? undefined)?.event.event_date ?? null;
  const {payments_container: plan} = version.content;
  const payments = paymentsIn(version).map(one => ({...one, sent_on: askedOn(file, version, one) ?? sent_on}));
  const withPayments = (payments: Payment[]): FileContent => ({
    ...version.content,
    payments_container: plan && {...plan, payments},
  });
  // A version that is sent again keeps its due dates and its status. `redated` runs just for the
  // first sending.
  const sent = version.sent_on
    ? {...version, sent_on, content: withPayments(payments)}
    : {
        ...version,
        sent_on,
        status_type: 'proposal_sent' as const,
        content: withPayments(redated(payments, {sentOn: sent_on, projectDay})),
      };
  const {auto_expiration} = file;
  // The version is found by identity, so `version` must be an object out of `file.versions`. With
  // a copy, no version would be replaced.
  records.change(classicFiles, file._id, {
    versions: file.versions.map(one => (one === version ? withProgress(sent, file) : one)),
    active_file_version: version.file_version,
    auto_expiration: auto_expiration && {...auto_expiration, ...expiryFrom(auto_expiration.period, sent_on)},
    last_sent_email: {_id: file._id, ...email},
  });
}
