import type {Json} from '../http/Input';
import type {Block, Page} from '../records/smartFiles';

export type Command = {eventName: string; eventData: Json; selected: Selected | null; page_id: string | null};

export type Selected = {block_id: string; type: string};

/** A message from the page to the app. */
export type Message = {eventName: string; eventData: Json};

/** The data of a page or a block that the app's sheets need. */
export type Report = Json;

export type View = {
  file: Json;
  pages: Report[];
  /** As they are stored. The page renders their `content`. */
  blocks: Block[];
  /** By block id. A block without a report can't be selected. */
  reports: Record<string, Report>;
  /** The clients' answers, by variable id. */
  answers: Record<string, unknown>;
  isSubmitted: Page['page_id'][];
  /** For members: the blocks with the clients' responses, if the draft differs from the version that clients see. */
  responses?: Pick<View, 'blocks' | 'reports' | 'answers'>;
  /** For members: answers to questions that are no longer in the file. */
  formerAnswers?: {question: string; answer: string}[];
  /** When the file expires, if clients may know that. */
  expires_on?: string;
  /** The message above a file that clients can only read: it has expired, or its project has no client. */
  expired?: string;
  /** For members: the file was sent, but its project has no client who could sign or pay it. */
  lacksClient?: boolean;
  /** For members: sent to the app with every message about the file. */
  state?: EditState;
  /** For members: what is missing before the file can be sent, by block id. */
  faults?: Record<string, string>;
};

export type EditState = {actionsStack: {isUndoAvailable: boolean; isRedoAvailable: boolean}; isDirty: boolean};

export type CommandResponse = {view: View; messages: Message[]};

export type Person = {_id: string; full_name: string};

export type ClientView = View & {
  /** Null as long as it could be any of several clients. */
  visitor: Person | null;
  /** If there are none, the file can only be read. */
  clients: Person[];
  freeTimes: Record<string, string[]>;
};

/** The code was emailed to `visitor`, and `pass` is valid once it is entered. */
export type ClientPage =
  | {view: ClientView}
  | {message: string}
  | {needsCode: true; file: View['file']; clients: Person[]; visitor?: Person; pass?: string};

/** `text` is the label of the form's button. */
export type VisitorPage = {view: ClientView; text: string};

/** The page shows `time` in the visitor's time zone. */
export type VisitorThanks = {title: string; text: string; time?: string};

export type Row = {
  name: string;
  detail?: string;
  value?: string;
  tone?: 'done' | 'alarm' | 'quiet';
  tap?: Message;
  /** Only in tools: a tap requests the next view from this path. With `entries`, the request changes something. */
  send?: {path: string; entries?: Record<string, string>};
};
export type Section = {title: string; total?: string; rows: Row[]};

export type ToolView = {
  title: string;
  sections: Section[];
  /** Shown if there are no lists. */
  nothing: string;
  pictures?: string[];
  button?: Message & {text: string};
  form?: {path: string; fields: {name: string; label: string; value: string}[]; text: string};
};

/** A file of the older kind, with the content of each step that a client goes through. */
export type ClassicView = {
  _id: string;
  title: string;
  version: number;
  /** The contract's fields can only be changed in a draft. */
  isDraft: boolean;
  image: string | null;
  subtitle: string;
  html: string;
  proposal: Section[];
  pay: Section[];
  signatures: {name: string; signed_on: string | null; value?: string; isOwn: boolean}[];
  hasContract: boolean;
  signingFault: string | null;
  isProposal: boolean;
  isBrochure: boolean;
};
