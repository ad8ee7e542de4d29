import type {Call} from '../../http/endpoints';
import type {Input} from '../../http/Input';
import type {Revision, SmartFile} from '../../records/smartFiles';
import type {Records} from '../../storage/Records';
import type {Message, Selected} from '../protocol';
import type {Everywhere} from './history';

/** One revision of a file. The reports for members and clients are made from it. */
export type Shown = {
  records: Records;
  file: SmartFile;
  revision: Revision;
  /** For people outside of the business, reports leave out where and how a booked session takes place. */
  isOutsider?: boolean;
};

export type Edit = Shown & {
  call: Call;
  /** The latest draft, which is the same object as `file`. Commands change it in place, and it is saved afterwards. */
  revision: Revision;
  /** The command's `eventData`. */
  input: Input;
  selected: Selected | null;
  page_id: string | null;
  /** Undo and redo set this to false, so that they aren't undo steps themselves. */
  isStep: boolean;
  /** The command has published the draft. What was recalculated on publishing is then not an unpublished change. */
  isPublished?: boolean;
  /** All typing in one field is one undo step. */
  typingIn?: string;
  /**
   * Applies a change that can't be undone, such as a payment, signature, answer or booking. It runs on every revision
   * of the file: the draft, the published one and the undo steps. Some of them may lack the block.
   */
  everywhere: Everywhere;
};

/** Runs after the command, when all totals are up to date. */
export type Reply = (edit: Edit) => Message | Message[];

/** Changes the file in place. Returns the replies in the order in which they are posted. */
export type EditCommand = (edit: Edit) => Reply | Reply[] | undefined;

export type EditCommands = Record<string, EditCommand>;
