import type {Json} from '../http/Input';
import type {Block, Page} from '../records/smartFiles';

/** What the app tells the page to do, as the page hands it on to the service. */
export type Command = {eventName: string; eventData: Json; selected: Selected | null; page_id: string | null};

export type Selected = {block_id: string; type: string};

/** What the page posts to the app. */
export type Message = {eventName: string; eventData: Json};

/** A page or a block as the app's sheets know it. */
export type Report = Json;

/** All that the page draws of a smart file. */
export type View = {
  file: Json;
  pages: Report[];
  /** As the file holds them; `content` is what is drawn. */
  blocks: Block[];
  /** By block id; what has none cannot be selected. */
  reports: Record<string, Report>;
  /** What clients have answered, by variable id. */
  answers: Record<string, unknown>;
  isSubmitted: Page['page_id'][];
  /** For members: what clients have done something with, while the work on the file differs from what they see. */
  responses?: Pick<View, 'blocks' | 'reports' | 'answers'>;
  /** For members: what clients have answered to questions that they are no longer asked. */
  formerAnswers?: {question: string; answer: string}[];
  /** Until when clients can fill in the file, if it tells them. */
  expires_on?: string;
  /** What clients read above a file that they can only look at: it has expired, or its project has no client. */
  expired?: string;
  /** For members: nobody can sign or pay what was sent, as the project has no client. */
  lacksClient?: boolean;
  /** Goes with every message about the file; clients have none. */
  state?: EditState;
  /** What holds the file back, by block id; for members alone. */
  faults?: Record<string, string>;
};

export type EditState = {actionsStack: {isUndoAvailable: boolean; isRedoAvailable: boolean}; isDirty: boolean};

export type CommandResponse = {view: View; messages: Message[]};

export type Person = {_id: string; full_name: string};

/** What a client gets: the file, who they are, who else it is for, and when the member has time for each session. */
export type ClientView = View & {
  /** Nobody while several clients could look at it. */
  visitor: Person | null;
  /** Without any the file is only looked at. */
  clients: Person[];
  freeTimes: Record<string, string[]>;
};

/** In place of the file: why there is none, or that a code comes first, which `visitor` was sent and `pass` waits for. */
export type ClientPage =
  | {view: ClientView}
  | {message: string}
  | {needsCode: true; file: View['file']; clients: Person[]; visitor?: Person; pass?: string};

/** A form for visitors whom nobody knows yet, and what its button says. */
export type VisitorPage = {view: ClientView; text: string};

/** In place of the form once it was sent; the page tells the time as clocks do where the visitor is. */
export type VisitorThanks = {title: string; text: string; time?: string};

/** A line of a plain list; with a tap it tells the app something. */
export type Row = {
  name: string;
  detail?: string;
  value?: string;
  tone?: 'done' | 'alarm' | 'quiet';
  tap?: Message;
  /** Of a tool: where a press asks for the view that comes next. With entries it changes something. */
  send?: {path: string; entries?: Record<string, string>};
};
/** `total` is the sum of its rows, shown beside the title. */
export type Section = {title: string; total?: string; rows: Row[]};

/** A tool is a heading and lists. */
export type ToolView = {
  title: string;
  sections: Section[];
  /** In place of lists that are empty. */
  nothing: string;
  pictures?: string[];
  button?: Message & {text: string};
  /** What the member can fill in, and where it is sent. */
  form?: {path: string; fields: {name: string; label: string; value: string}[]; text: string};
};

/** A file of the older kind: its words, sums and signatures, by the steps in which a client goes through it. */
export type ClassicView = {
  _id: string;
  title: string;
  version: number;
  /** Only then its contract's fields can change. */
  isDraft: boolean;
  image: string | null;
  subtitle: string;
  html: string;
  proposal: Section[];
  pay: Section[];
  signatures: {name: string; signed_on: string | null; value?: string; isOwn: boolean}[];
  hasContract: boolean;
  /** Why nobody can sign the contract yet. */
  signingFault: string | null;
  isProposal: boolean;
  isBrochure: boolean;
};
