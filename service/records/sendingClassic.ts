/*
 * Records that a version of a classic file has gone out to its clients. The version gets its
 * sending time and, if it is the first, its due dates; it then becomes the active one, and the
 * file's expiry and last e-mail are renewed along with it.
 */
import type {Records} from '../storage/Records';
import {expiryFrom} from './classicExpiry';
import {
  type ClassicFile,
  classicFiles,
  type FileContent,
  isBookedVersion,
  latestVersion,
  type Version,
} from './classicFiles';
import {paymentsIn, progressOf} from './classicPayments';
import {redated} from './dueDates';
import {projects} from './projects';

type Plan = FileContent['payments_container'];

/** What was paid on an earlier version of an invoice counts. A proposal is to be accepted anew. */
const withProgress = (version: Version, {file_type}: ClassicFile): Version =>
  file_type === 'invoice' && isBookedVersion(version)
    ? {...version, is_booked: true, status_type: progressOf(version, paymentsIn(version))}
    : version;

/** A version has reached its clients: what counts from that day begins to count. */
export function markClassicSent(
  records: Records,
  file: ClassicFile,
  email: {subject: string; html_body: string},
  version = latestVersion(file),
) {
  const sent_on = new Date().toISOString();
  // Null when the file belongs to no project or the project is not found.
  const projectDay = records.get(projects, file.couple_card_id ?? undefined)?.event.event_date ?? null;
  const counted = (plan: Plan): Plan =>
    plan && {...plan, payments: redated(plan.payments, {sentOn: sent_on, projectDay})};
  // Sent once more, a version keeps its status and due dates and only its sending time is new.
  const sent = version.sent_on
    ? {...version, sent_on}
    : {
        ...version,
        sent_on,
        status_type: 'proposal_sent' as const,
        content: {...version.content, payments_container: counted(version.content.payments_container)},
      };
  const {auto_expiration} = file;
  // The version is found by identity, so a caller has to pass an object out of file.versions: a
  // copy would match none, and the versions would stay as they were. Unlike the due dates, the
  // expiry starts again with each sending.
  records.change(classicFiles, file._id, {
    versions: file.versions.map(one => (one === version ? withProgress(sent, file) : one)),
    active_file_version: version.file_version,
    auto_expiration: auto_expiration && {...auto_expiration, ...expiryFrom(auto_expiration.period, sent_on)},
    last_sent_email: {_id: file._id, ...email},
  });
}
