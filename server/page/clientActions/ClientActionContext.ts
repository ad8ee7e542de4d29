import type {Input} from '../../http/Input';
import type {Revision, SmartFile} from '../../records/smartFiles';
import type {User} from '../../records/users';
import type {Records} from '../../storage/Records';
import type {Everywhere} from '../editing/history';

export type ClientActionContext = {
  records: Records;
  /** Its published revision is what the client sees. */
  file: SmartFile;
  seen: Revision;
  visitor: User;
  input: Input;
  /** Applies a change to all revisions: what the client sees, the member's draft, and its undo steps. */
  everywhere: Everywhere;
  /** Also adds an entry to the project's feed. */
  notifyMember(type: string, facts?: object): void;
};

/** An action returns false if there was nothing to store. */
export type ClientActions = Record<string, (act: ClientActionContext) => unknown>;
