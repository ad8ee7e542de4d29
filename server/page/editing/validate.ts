import {itemsOf} from '../../records/invoices';
import {isChoiceAhead} from '../../records/progress';
import type {Block} from '../../records/smartFiles';
import {isBlank} from '../isBlank';
import {blockReport} from '../reports/blockReport';
import {waitsForMember} from '../reports/contractReading';
import type {Shown} from './Edit';

/** What a block of each type still waits for, as the member is told. */
const faults: Record<string, (block: Block, shown: Shown) => string | false> = {
  contract_block: ({signatures = []}) => signatures.length === 0 && 'Add a signer to this contract.',
  contract_html_block: (block, shown) => {
    if (isBlank(block.content?.html)) return 'Add your contract terms.';
    return waitsForMember(shown, block) && 'Fill in the fields that your client can’t edit.';
  },
  services_block: (block, shown) =>
    itemsOf(block).length === 0 && !isChoiceAhead(shown.revision) && 'Add at least one item.',
  payment_schedule_block: (block, shown) => String(blockReport(shown, block)?.errorMessage ?? ''),
};

const faultOf = (shown: Shown, block: Block) => Object.hasOwn(faults, block.type) && faults[block.type](block, shown);

/** Whether a page can be sent as it is: nothing in it still waits for the member. */
export const isValidPage = (shown: Shown, blocks: Block[]) => !blocks.some(block => faultOf(shown, block));

/** What holds a file back, by block. */
export const faultsIn = (shown: Shown): Record<string, string> =>
  Object.fromEntries(
    shown.revision.blocks.flatMap(block => {
      const fault = faultOf(shown, block);
      return fault ? [[block.block_id, fault]] : [];
    }),
  );
