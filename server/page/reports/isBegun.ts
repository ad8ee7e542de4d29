import {itemsOf} from '../../records/invoices';
import type {Block, Revision} from '../../records/smartFiles';
import {withInner} from '../editing/blockTree';
import {isBlank} from '../isBlank';
import {imageOfBlock} from './pictures';

/** Whether it holds something of the member's own. Older files may offer to replace that; it has to stay. */
export const isBegun = (revision: Revision, block: Block) =>
  withInner(revision, block).some(
    inner => itemsOf(inner).length > 0 || !isBlank(inner.content?.html) || imageOfBlock(inner),
  );
