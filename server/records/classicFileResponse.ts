import type {Records} from '../storage/Records';
import {hasExpired} from './classicExpiry';
import {
  activeVersion,
  type ClassicFile,
  latestVersion,
  type PaymentsContainer,
  statusCode,
  type Version,
} from './classicFiles';
import {paymentsIn} from './classicPayments';
import {isOpen, type Payment, paymentResponse} from './payments';
import {projects} from './projects';
import {personOf, personWithId, users} from './users';

const containerResponse = (container: PaymentsContainer | null, isSent: boolean, asked: Payment[] = []) =>
  container && {
    ...container,
    payments: container.payments.map(payment => ({
      ...paymentResponse(payment, isSent),
      /** The amount in the version that clients have. They pay this one, even if a newer draft says otherwise. */
      asked_amount: asked.find(({_id}) => _id === payment._id)?.amount ?? payment.amount,
    })),
  };

const clientsSignaturesIn = (records: Records, {company_id}: ClassicFile, {content}: Version) =>
  (content.agreement?.contract_signatures ?? []).filter(
    ({signee_id}) => !records.get(users, signee_id)?.company_ids.includes(company_id),
  );

/** Whether a client has signed or paid. Then the file no longer expires automatically. */
export const hasClientSignedOrPaid = (records: Records, file: ClassicFile) =>
  file.versions.some(
    version =>
      clientsSignaturesIn(records, file, version).some(({signed_on}) => signed_on) ||
      paymentsIn(version).some(payment => !isOpen(payment)),
  );

/** False if a client has already signed or paid something. */
export function isPendingOffer(records: Records, file: ClassicFile) {
  const active = activeVersion(file);
  return !!active && clientsSignaturesIn(records, file, active).length > 0 && !hasClientSignedOrPaid(records, file);
}

/** Whether clients can no longer sign or pay, because the member has canceled the file or it has expired. */
export const isEnded = (records: Records, file: ClassicFile) =>
  file.is_canceled || (hasExpired(file.auto_expiration) && !hasClientSignedOrPaid(records, file));

export function classicFileResponse(records: Records, file: ClassicFile, version: Version = latestVersion(file)) {
  const {versions, owner_id, bill_to_id, company_id, ...rest} = file;
  const project = records.get(projects, file.couple_card_id ?? undefined);
  const active = activeVersion(file);
  const {payments_container, ...content} = version.content;
  const payments = payments_container?.payments ?? [];
  return {
    ...rest,
    ...content,
    is_canceled: isEnded(records, file),
    payments_container: containerResponse(payments_container, version.sent_on !== null, active && paymentsIn(active)),
    status_type: version.status_type,
    status_cd: statusCode(version.status_type),
    // A new version that isn't sent yet shows when clients got the previous one.
    sent_on: version.sent_on ?? active?.sent_on ?? null,
    file_version: version.file_version,
    is_booked_version: version.is_booked,
    file_version_container: {
      draft_editable: versions.length > 1 && latestVersion(file).sent_on === null,
      versions: versions.map(({file_version, sent_on, is_booked}) => ({file_version, sent_on, is_booked})),
      active_content: active && {
        status_cd: statusCode(active.status_type),
        sent_on: active.sent_on,
        payments_container: containerResponse(active.content.payments_container, true),
      },
    },
    owner: personWithId(records, owner_id, company_id),
    users: records.several(users, project?.member_ids ?? [owner_id]).map(user => personOf(records, user, company_id)),
    bill_to: personWithId(records, bill_to_id ?? undefined) ?? null,
    event: {event_name: project?.event.event_name ?? ''},
    has_pending_payment: payments.some(({is_pending}) => is_pending),
    has_milestone_payment: payments.some(({date_calc_info}) => date_calc_info.related_value_type === 'milestone'),
    is_new_brochure: true,
  };
}
