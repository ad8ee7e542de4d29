import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import type {Image} from './images';
import {isOpen, type Payment} from './payments';

export type Page = {
  page_id: string;
  title: string;
  /** The position of the page in the file. It may be a fraction. */
  order: number;
  is_submitted: boolean;
  styles?: Record<string, unknown>;
  background_image?: Image | null;
};

export type Signature = {
  signee_id: string;
  full_name: string;
  is_client: boolean;
  signed_on: string | null;
  /** If this is missing, the signature is required. */
  required?: boolean;
  /** The person had signed, but the contract was changed afterwards. */
  was_signed?: boolean;
  /** The typed name, or the drawn signature as a data URL. */
  value?: string | null;
  value_type?: 'typed' | 'drawn';
};

/** A part of a page. `content` is what it shows, and `children` are the ids of the blocks inside it. */
export type Block = {
  block_id: string;
  type: string;
  page_id: string;
  children: string[];
  connected_variable_id?: string;
  styles?: Record<string, unknown>;
  content?: Record<string, unknown>;
  signatures?: Signature[];
  /** The values of fields and recaps at the signing. Older contracts don't store them and show the current ones. */
  as_signed?: {fields: Record<string, string>; recaps: Record<string, [name: string, value: string][]>};
  /** When a client made their choice, in a block with services or times to choose from. */
  chosen_on?: string | null;
  recurring_schedule?: Record<string, unknown>;
};

export type Booking = {status: 'default' | 'scheduled'; session_name: string; date_time_start: string | null};

export type Variable = {variable_id: string; type: string; value: unknown};

/** The parts of a smart file that a client sees and fills in. */
export type Revision = {
  pages: Page[];
  blocks: Block[];
  variables: Variable[];
  questions: {connected_variable_id: string; title: string}[];
};

export type Expiration = {
  unit_count?: number;
  unit_type?: string;
  start_expire_condition?: 'after_sent' | 'is_viewed';
  show_in_flow?: boolean;
  state: 'active' | 'inactive';
  message?: string;
  started_on?: string;
};

/** A document made of pages and blocks: sent to a client, kept as a template, or open to everybody as a lead form. */
export type SmartFile = Entry &
  Revision & {
    title: string;
    company_id: string;
    workspace_id: string | null;
    flow_type: 'flow' | 'flow_template' | 'public_flow';
    status: 'draft' | 'sent' | 'viewed' | 'in_progress' | 'completed';
    created_at: string;
    first_published_at: string | null;
    shared_at: string | null;
    /** When the file was sent again after it had expired. Its expiration period counts from then. */
    reopened_at?: string;
    /** Publishes the draft with the email that announces its changes. Any other change of the draft resets this. */
    is_published_by_letter?: boolean;
    /** When a client first opened the file; null before that. Undefined in older files, which didn't store this. */
    viewed_at?: string | null;
    /** When the member began this draft, or last confirmed that they know what clients have done meanwhile. */
    draft_begun_at?: string | null;
    client_acted_at?: string | null;
    /** Clients had already completed the file before it got new tasks. */
    was_completed?: boolean;
    scheduled_to_be_sent: string | null;
    /** The ids of the latest text changes. A repeated request with one of these ids is ignored. */
    taken_words?: string[];
    /** For each text field, the window that changed it last, and a hash of the text at that time. */
    last_words?: Record<string, {window: string | null; mark: string}>;
    /** The answers to questions that are no longer part of the file. */
    former_answers?: {question: string; answer: string}[];
    /** The version that clients see while the member edits a new one. */
    published_revision?: Revision;
    /** All payments of a recurring invoice, including future ones. */
    recurring_payments: Payment[];
    theme: Record<string, unknown>;
    thumbnail_image: Image | null;
    configuration: {
      auto_expiration?: Expiration;
      default_email_template_id?: string | null;
      [setting: string]: unknown;
    };
    canceled: {canceled_on: string} | null;
    folder_id: string | null;
    starred: boolean;
    usage_count: number;
    /** A template of the gallery, which every business may copy. */
    is_in_gallery?: boolean;
    /** The template of the gallery, or of another company, that this one was made from. */
    source_flow_id?: string;
    public_flow_status?: 'live' | 'draft' | 'inactive';
    public_flow_workflow_id?: string | null;
  };

export const smartFiles = kind<SmartFile>('smart_file', 'company_id', 'workspace_id');

export const paymentsOf = ({variables}: Revision) =>
  variables.filter(({type}) => type === 'payment_variable').map(({value}) => value as Payment);

/**
 * Whether a client has opened the file. Older files don't store this, so there the status decides. In newer files the
 * status says less, because members also change it when they sign or record payments.
 */
export const isSeen = ({viewed_at, status, client_acted_at}: SmartFile) =>
  viewed_at === undefined ? ['viewed', 'completed'].includes(status) || !!client_acted_at : viewed_at !== null;

export const revisionOf = ({pages, blocks, variables, questions, published_revision}: SmartFile, isPublished = false) =>
  (isPublished && published_revision) || {pages, blocks, variables, questions};

/** In the latest version or in the one that clients see. `isGiven` decides which signatures count. */
export function isPaidOrSigned(file: SmartFile, isGiven: (signature: Signature) => boolean) {
  const revisions = [file, revisionOf(file, true)];
  const signatures = revisions.flatMap(({blocks}) => blocks).flatMap(block => block.signatures ?? []);
  return (
    [...revisions.flatMap(paymentsOf), ...file.recurring_payments].some(payment => !isOpen(payment)) ||
    signatures.some(isGiven)
  );
}

/** Whether something was paid or signed. Such a file can't be deleted. */
export const isBooked = (file: SmartFile) => isPaidOrSigned(file, ({signed_on}) => !!signed_on);

export const recentlySent = (records: Records, company_id: string, limit: number) =>
  records.all(
    smartFiles,
    {company_id, flow_type: 'flow', shared_at: {from: '0', before: ':'}},
    {sortBy: 'shared_at', isDescending: true, limit},
  );
