import type {Input} from '../../http/Input';
import type {Revision, SmartFile} from '../../records/smartFiles';
import type {User} from '../../records/users';
import type {Records} from '../../storage/Records';
import type {Everywhere} from '../editing/history';

/** Something that a client does with a file. */
export type ClientActionContext = {
  records: Records;
  /** As it is stored; its published revision is what the client sees. */
  file: SmartFile;
  seen: Revision;
  visitor: User;
  input: Input;
  /** Changes what the client sees, the member's draft, and every step back from it. */
  everywhere: Everywhere;
  /** Tells the member, in the project's feed and among their notifications. */
  tell(type: string, facts?: object): void;
};

export type ClientActions = Record<string, (act: ClientActionContext) => void>;
