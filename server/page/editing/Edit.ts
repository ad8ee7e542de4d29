import type {Call} from '../../http/endpoints';
import type {Input} from '../../http/Input';
import type {Revision, SmartFile} from '../../records/smartFiles';
import type {Records} from '../../storage/Records';
import type {Message, Selected} from '../protocol';
import type {Everywhere} from './history';

/** One revision of a file as it is looked at. Reports are made from it, for members and clients alike. */
export type Shown = {
  records: Records;
  file: SmartFile;
  revision: Revision;
  /** The reader does not work for the file's business, so reports leave out where and how a booked session takes place. */
  isOutsider?: boolean;
};

/** A command at work on a file. */
export type Edit = Shown & {
  call: Call;
  /** The latest work, which is also `file` itself: commands change it in place, and it is saved after them. */
  revision: Revision;
  /** The command's `eventData`. */
  input: Input;
  selected: Selected | null;
  page_id: string | null;
  /** Set to false by what goes back and forth itself: then the change can not be undone. */
  isStep: boolean;
  /** Clients have the latest work from now on: whatever publishing itself has reckoned anew is no change to it. */
  isPublished?: boolean;
  /** Names the field that is typed in: one field is one step. */
  typingIn?: string;
  /**
   * For what is no step of editing: payments, signatures, answers, bookings. The change runs on every revision that is
   * kept, the published one and those of the undo steps included, so it has to cope with a block that is missing there.
   */
  everywhere: Everywhere;
};

/** Made once the command has done its work and everything is reckoned anew. See `replies.ts`. */
export type Reply = (edit: Edit) => Message | Message[];

/** Changes the file in place and names the replies, in the order in which they are posted. */
export type EditCommand = (edit: Edit) => Reply | Reply[] | undefined;

export type EditCommands = Record<string, EditCommand>;
