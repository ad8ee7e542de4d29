/*
 * Finds what is still missing in the blocks of a page and words it for the member. The checks are
 * listed by block type, and a block whose type has none passes. `isValidPage` and `faultsIn` share
 * the same lookup, so a page is valid exactly if none of its blocks would get a message.
 */
import {itemsOf} from '../../records/invoices';
import {isChoiceAhead} from '../../records/progress';
import type {Block} from '../../records/smartFiles';
import {isBlank} from '../isBlank';
import {blockReport} from '../reports/blockReport';
import {waitsForMember} from '../reports/contractReading';
import type {Shown} from './Edit';

const faults: Record<string, (block: Block, shown: Shown) => string | false> = {
  contract_block: ({signatures = []}) => signatures.length === 0 && 'Add a signer to this contract.',
  contract_html_block: (block, shown) => {
    if (isBlank(block.content?.html)) return 'Add your contract terms.';
    return waitsForMember(shown, block) && 'Fill in the fields that your client can’t edit.';
  },
  services_block: (block, shown) =>
    itemsOf(block).length === 0 && !isChoiceAhead(shown.revision) && 'Add at least one item.',
  // A report without an error gives an empty text, which counts as no fault.
  payment_schedule_block: (block, shown) => String(blockReport(shown, block)?.errorMessage ?? ''),
};

const faultOf = (shown: Shown, block: Block) => Object.hasOwn(faults, block.type) && faults[block.type](block, shown);

export const isValidPage = (shown: Shown, blocks: Block[]) => !blocks.some(block => faultOf(shown, block));

/** By block id. */
export const faultsIn = (shown: Shown): Record<string, string> =>
  Object.fromEntries(
    shown.revision.blocks.flatMap(block => {
      const fault = faultOf(shown, block);
      return fault ? [[block.block_id, fault]] : [];
    }),
  );
