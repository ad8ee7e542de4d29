import {itemsOf} from '../../records/invoices';
import type {Block, Revision} from '../../records/smartFiles';
import {withInner} from '../editing/blockTree';
import {isBlank} from '../isBlank';
import {imageOfBlock} from './pictures';

/** A template must not replace anything from the member. Older files may still offer one. */
export const isBegun = (revision: Revision, block: Block) =>
  withInner(revision, block).some(
    inner => itemsOf(inner).length > 0 || !isBlank(inner.content?.html) || imageOfBlock(inner),
  );
