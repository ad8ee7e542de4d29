import {WORKSPACE_FILE_STATUS} from '@/constants/DomainConstants/WORKSPACE_FILE_STATUS';
import {type Entry, kind} from '../storage/kind';
import type {Expiry} from './classicExpiry';
import type {Image} from './images';
import type {Payment} from './payments';
import type {PriceSheet} from './pricing';

export type ClassicFileType = 'proposal' | 'invoice' | 'agreement' | 'questionnaire' | 'brochure' | 'timeline';
export type StatusType = (typeof WORKSPACE_FILE_STATUS)[number]['type'];

export type PaymentsContainer = {
  _id: string;
  payments: Payment[];
  auto_payment: {status: 'inactive' | 'pending_approval' | 'active'} | null;
  recurring_payment: {is_active: boolean; is_canceled: boolean} | null;
  is_recurring: boolean;
};

export type ClassicSignature = {signee_id: string; signed_on: string | null; value?: string};

export type FileContent = {
  /** The text on the cover. While it is null, the app shows the names of the company and the member. */
  header_title: string | null;
  header_subtitle: string | null;
  html: string;
  workspace_file_image: Image | null;
  workspace_file_header_icon: Image | null;
  vendor_proposal: PriceSheet | null;
  payments_container: PaymentsContainer | null;
  agreement: {_id: string; contract_signatures: ClassicSignature[]} | null;
};

export type Version = {
  file_version: number;
  sent_on: string | null;
  is_booked: boolean;
  status_type: StatusType;
  content: FileContent;
};

/** A document of the older type, which has a fixed layout and several versions. */
export type ClassicFile = Entry & {
  company_id: string;
  /** The project. Templates have none. */
  couple_card_id: string | null;
  owner_id: string;
  bill_to_id: string | null;
  file_type: ClassicFileType;
  file_title: string;
  created_at: string;
  booked_on: string | null;
  /** The last version is a draft until it is sent. */
  versions: Version[];
  active_file_version: number | null;
  is_canceled: boolean;
  auto_expiration: Expiry | null;
  payment_type: 'single' | 'recurring';
  accepted_payment_method: string | null;
  allow_gratuity: boolean;
  enable_client_notes: boolean;
  is_file_accepted: boolean;
  last_sent_email: object | null;
};

export const classicFiles = kind<ClassicFile>('classic_file', 'company_id', 'couple_card_id');

export const statusCode = (status: StatusType) => WORKSPACE_FILE_STATUS.find(({type}) => type === status)?.cd ?? 0;

export const latestVersion = ({versions}: ClassicFile) => versions[versions.length - 1];

/** The version that clients have; undefined until the file is first sent. */
export const activeVersion = ({versions, active_file_version}: ClassicFile) =>
  versions.find(({file_version}) => file_version === active_file_version);

export function withContent(file: ClassicFile, changes: Partial<FileContent>): Pick<ClassicFile, 'versions'> {
  const latest = latestVersion(file);
  return {versions: [...file.versions.slice(0, -1), {...latest, content: {...latest.content, ...changes}}]};
}

export const unsigned = (agreement: FileContent['agreement']): FileContent['agreement'] =>
  agreement && {
    ...agreement,
    contract_signatures: agreement.contract_signatures.map(({signee_id}) => ({signee_id, signed_on: null})),
  };

/** Whether something in this version was paid or signed. */
export const isBookedVersion = ({content}: Version) =>
  content.payments_container?.payments.some(({is_paid, is_pending}) => is_paid || is_pending) ||
  content.agreement?.contract_signatures.some(({signed_on}) => signed_on) ||
  false;

export const isBookedClassic = ({versions}: ClassicFile) => versions.some(isBookedVersion);
