import type {Input} from '../../http/Input';
import type {Revision, SmartFile} from '../../records/smartFiles';
import type {User} from '../../records/users';
import type {Records} from '../../storage/Records';
import type {Everywhere} from '../editing/history';

/** What an action of a client needs to know, and what it can do. */
export type ClientActionContext = {
  records: Records;
  /** The stored file. Its published revision is what the client sees. */
  file: SmartFile;
  seen: Revision;
  visitor: User;
  input: Input;
  /** Applies a change to all revisions: what the client sees, the member's draft, and its undo steps. */
  everywhere: Everywhere;
  /** Adds an entry to the project's feed, and notifies the member. */
  notifyMember(type: string, facts?: object): void;
};

export type ClientActions = Record<string, (act: ClientActionContext) => void>;
