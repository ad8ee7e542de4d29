import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedPage} from '@/bridge/PageReports';
import {TBlockType} from '@/constants/BlockEnums';
import {EAddBlockTypes} from '@/constants/Blocks';
import type {ValueOf} from '@/constants/ValueOf';
import {startAddingBlock} from '@/controllers/SmartFileBuilder/addingBlock';
import {trackAction} from '../../track';

export type AddedType = ValueOf<typeof EAddBlockTypes>;

const {createBlock, createComposition, createInvoiceBlock} = FlowBuilderCommands;

const commands = {
  [EAddBlockTypes.Composition]: createComposition,
  [EAddBlockTypes.Invoice]: createInvoiceBlock,
  [EAddBlockTypes.Text]: siblingId => createBlock(TBlockType.TextBlock, siblingId),
  [EAddBlockTypes.Image]: siblingId => createBlock(TBlockType.ImageBlock, siblingId),
  [EAddBlockTypes.Divider]: siblingId => createBlock(TBlockType.DividerBlock, siblingId),
  [EAddBlockTypes.Contract]: siblingId => createBlock(TBlockType.ContractBlock, siblingId),
} satisfies Record<AddedType, typeof createComposition>;

/** `siblingId` is the id of a layout, or of a page's root block. */
export function addBlock(type: AddedType, siblingId: string) {
  trackAction(type === EAddBlockTypes.Composition ? 'add block' : 'add element', {type});
  startAddingBlock(commands[type](siblingId));
}

/** Names what a page asks the client to do, for use in a sentence. */
export function actionOf(page: ReportedPage) {
  if (page.isContractContainerBlock) return 'a signature action';
  if (page.isInvoiceContainerBlock) return 'an invoice';
  if (page.isPayContainerBlock) return 'a pay action';
  return page.isServiceSelectionContainerBlock ? 'a service selection' : undefined;
}

export const invoicePageOf = (pages: readonly ReportedPage[]) => pages.find(page => page.isInvoiceContainerBlock);

/** Returns the rule that forbids the new block, if there is one: a file can have one invoice, and a page one action. */
export function ruleAgainst(type: AddedType, page: ReportedPage, pages: readonly ReportedPage[]) {
  if (type === EAddBlockTypes.Invoice && invoicePageOf(pages)) return 'INVOICE_EXISTS_ERROR';
  const isAction = type === EAddBlockTypes.Invoice || type === EAddBlockTypes.Contract;
  return isAction && actionOf(page) ? 'ACTION_EXISTS_ERROR' : undefined;
}
