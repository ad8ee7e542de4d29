import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import type {Image} from './images';
import {isOpen, type Payment} from './payments';

export type Page = {
  page_id: string;
  title: string;
  /** Pages sort by it; fractions happen. */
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
  /** Without it the signature is needed. */
  required?: boolean;
  /** They had signed, and the contract was changed since. */
  was_signed?: boolean;
  /** The name as it was typed, or the address of a drawing. */
  value?: string | null;
  value_type?: 'typed' | 'drawn';
};

/** A piece of a page. What it shows stands in `content`; its children are named by their ids. */
export type Block = {
  block_id: string;
  type: string;
  page_id: string;
  children: string[];
  connected_variable_id?: string;
  styles?: Record<string, unknown>;
  content?: Record<string, unknown>;
  signatures?: Signature[];
  /** What a client has read in the fields and recaps of a contract, and signed. Contracts of older files follow the file. */
  as_signed?: {fields: Record<string, string>; recaps: Record<string, [name: string, value: string][]>};
  /** What the client has done with a choice of services or of times. */
  chosen_on?: string | null;
  recurring_schedule?: Record<string, unknown>;
};

/** What a client has booked with a scheduler, or may still book. */
export type Booking = {status: 'default' | 'scheduled'; session_name: string; date_time_start: string | null};

export type Variable = {variable_id: string; type: string; value: unknown};

/** What a client sees and fills in. */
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
    /** When it was sent again after it had expired: from then on its term counts. */
    reopened_at?: string;
    /** The member has asked to publish the draft as it is, with the letter that tells of it. */
    is_published_by_letter?: boolean;
    /** When a client first opened it; null before that. Files that went out before this was kept have none. */
    viewed_at?: string | null;
    /** When the member began to change what clients see, or last took their latest acts in. */
    draft_begun_at?: string | null;
    client_acted_at?: string | null;
    /** Clients had done all of it before something was left to do again. */
    was_completed?: boolean;
    scheduled_to_be_sent: string | null;
    /** By these names the file knows the latest words that were typed in it, when they come once more. */
    taken_words?: string[];
    /** Which window has written in a field last, and the mark of what it held then. */
    last_words?: Record<string, {window: string | null; mark: string}>;
    /** To questions that clients are no longer asked. */
    former_answers?: {question: string; answer: string}[];
    /** What clients see while the member works on changes. */
    published_revision?: Revision;
    /** Every payment of a recurring invoice, those to come included. */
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

/** Whether a client has opened the file. The status tells it only of older ones: members sign and settle payments, too. */
export const isSeen = ({viewed_at, status, client_acted_at}: SmartFile) =>
  viewed_at === undefined ? ['viewed', 'completed'].includes(status) || !!client_acted_at : viewed_at !== null;

/** The latest work on a file, or what clients see of it. */
export const revisionOf = ({pages, blocks, variables, questions, published_revision}: SmartFile, isPublished = false) =>
  (isPublished && published_revision) || {pages, blocks, variables, questions};

/** Whether anything was paid, or a signature counts as given, whatever the work on the file says. */
export function isPaidOrSigned(file: SmartFile, isGiven: (signature: Signature) => boolean) {
  const revisions = [file, revisionOf(file, true)];
  const signatures = revisions.flatMap(({blocks}) => blocks).flatMap(block => block.signatures ?? []);
  return (
    [...revisions.flatMap(paymentsOf), ...file.recurring_payments].some(payment => !isOpen(payment)) ||
    signatures.some(isGiven)
  );
}

/** Such a file has to be kept. */
export const isBooked = (file: SmartFile) => isPaidOrSigned(file, ({signed_on}) => !!signed_on);

/** The files that clients got, by a letter or by link, the latest first. */
export const recentlySent = (records: Records, company_id: string, limit: number) =>
  records.all(
    smartFiles,
    {company_id, flow_type: 'flow', shared_at: {from: '0', before: ':'}},
    {sortBy: 'shared_at', isDescending: true, limit},
  );
