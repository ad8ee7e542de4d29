import {observer} from 'mobx-react-lite';
import {withPendingChanges} from '@/bridge/pendingChanges';
import {ViewState} from '@/constants/ViewState';
import type {SmartFileBuilderData} from '@/stores/SmartFileBuilderStore';
import {blockSheets} from './Blocks/sheets';
import type {BuilderSheet, BuilderSheetContext} from './builderSheet';
import {invoiceSheets} from './Invoice/sheets';
import {pageSheets, pagesSheet} from './Pages/sheets';
import {opensElsewhere, useSelectedBlock} from './useSelectedBlock';

export const sheetsByView: Partial<Record<number, BuilderSheet>> = {
  ...pageSheets.views,
  ...blockSheets.views,
  ...invoiceSheets.views,
};

/** The keys are the types of the selected block. */
const sheetsByBlock: Record<string, BuilderSheet | undefined> = {
  ...pageSheets.blocks,
  ...blockSheets.blocks,
  ...invoiceSheets.blocks,
};

/** Used when no block is selected. The sheets that concern the whole file don't read it. */
const NO_BLOCK = {block_id: '', type: ''};

function sheetFor({viewState, block}: SmartFileBuilderData) {
  if (viewState !== ViewState.BlockView) return sheetsByView[viewState];
  if (!block || opensElsewhere(block)) return undefined;
  return sheetsByBlock[block.type] ?? blockSheets.anyBlock;
}

export const BuilderSheets = observer(function BuilderSheets(props: Omit<BuilderSheetContext, 'block'>) {
  useSelectedBlock(props);
  const {builder} = props;
  const Sheet = sheetFor(builder);
  const block = builder.block ? withPendingChanges(builder.block) : NO_BLOCK;
  // A new key resets the state of the sheets. It changes with each block, except for the sheets about the file's pages.
  const key = Sheet === pagesSheet ? 'pages' : `${builder.viewState} ${block.type} ${block.block_id}`;
  return Sheet ? <Sheet key={key} context={{...props, block}} /> : null;
});
