/*
 * Turns one version of a classic file into the plain object that its page shows, without writing
 * to the records. classicView takes the content of the version apart, and passes its prices and
 * payments on as rows. Titles, images and names of signers are looked up on the way, so the page
 * gets no ids that it would have to resolve itself.
 */
import {formatDay} from '../../days';
import {type ClassicFile, latestVersion, type Version} from '../../records/classicFiles';
import {classicPriceRows} from '../../records/classicPriceRows';
import {imageUrl} from '../../records/imageUrl';
import {money} from '../../records/money';
import {formatPaymentStatus, listedDay, type Payment, paymentStatus} from '../../records/payments';
import {users} from '../../records/users';
import type {Records} from '../../storage/Records';
import type {ClassicView, Row, Section} from '../protocol';
import {toneOf} from '../reports/words';
import {signingFault} from './fields';

/**
 * Returns a list instead of one section or null, so that an empty part of the file has no heading:
 * no payments give [], and two payments give one section with two rows.
 */
const section = (title: string, rows: Row[]): Section[] => (rows.length ? [{title, rows}] : []);

const paymentRow = (payment: Payment): Row => ({
  name: money(payment.amount),
  detail: formatDay(listedDay(payment)) || 'Date TBD',
  value: formatPaymentStatus(payment),
  tone: toneOf(paymentStatus(payment)),
});

export function classicView(
  records: Records,
  file: ClassicFile,
  viewerId: string,
  version: Version = latestVersion(file),
): ClassicView {
  const {content, file_version, sent_on} = version;
  // Without an agreement there are no signatures, so the mapping below yields an empty list.
  const signatures = content.agreement?.contract_signatures ?? [];
  return {
    _id: file._id,
    title: file.file_title,
    version: file_version,
    isDraft: sent_on === null,
    image: imageUrl(content.workspace_file_image ?? undefined),
    subtitle: content.header_subtitle ?? '',
    html: content.html,
    proposal: section('Pricing', content.vendor_proposal ? classicPriceRows(content.vendor_proposal) : []),
    pay: section('Payments', (content.payments_container?.payments ?? []).map(paymentRow)),
    signatures: signatures.map(({signee_id, signed_on, value}) => ({
      name: records.get(users, signee_id)?.full_name ?? 'Client',
      signed_on,
      value,
      isOwn: signee_id === viewerId,
    })),
    hasContract: content.agreement !== null,
    signingFault: signingFault(version),
    isProposal: file.file_type === 'proposal',
    isBrochure: file.file_type === 'brochure',
  };
}
