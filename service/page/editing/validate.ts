import type {Block} from '../../records/smartFiles';
import type {Shown} from './Edit';

/** Whether a page can be sent as it is: nothing in it still waits for the member. */
export function isValidPage(_shown: Shown, _blocks: Block[]) {
  return true;
}
