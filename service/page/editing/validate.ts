import {itemsOf} from '../../records/invoices';
import type {Block} from '../../records/smartFiles';
import {blockReport} from '../reports/blockReport';
import {waitsForMember} from '../reports/contractFields';
import {isToBeChosen} from '../reports/paymentReport';
import type {Shown} from './Edit';

export const isBlank = (html: unknown) => !String(html ?? '').replace(/<(?!img)[^>]*>|&nbsp;|\s/g, '');

/** What still waits for the member in a block of this type. */
const faults: Record<string, (block: Block, shown: Shown) => boolean> = {
  contract_block: ({signatures = []}) => signatures.length === 0,
  contract_html_block: (block, shown) => isBlank(block.content?.html) || waitsForMember(shown, block),
  services_block: (block, shown) => itemsOf(block).length === 0 && !isToBeChosen(shown),
  payment_schedule_block: (block, shown) => Boolean(blockReport(shown, block)?.errorMessage),
};

/** Whether a page can be sent as it is: nothing in it still waits for the member. */
export const isValidPage = (shown: Shown, blocks: Block[]) =>
  !blocks.some(block => Object.hasOwn(faults, block.type) && faults[block.type](block, shown));
