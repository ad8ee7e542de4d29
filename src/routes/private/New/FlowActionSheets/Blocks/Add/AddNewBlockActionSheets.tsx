/*
 * Shows one of three sheets, depending on the view state: the tiles, a question whether to add the
 * block as a new page, or a notice that the file already has an invoice. A press on a tile asks
 * `ruleAgainst` first. Without a rule, the block is added after a delay; otherwise the tile is
 * remembered in `wanted` and the state changes to the rule's own name.
 */
import {useState} from 'react';
import type {ReportedPage} from '@/bridge/PageReports';
import {Blocks} from '@/constants/Blocks';
import {EntityUINames} from '@/constants/EntityUINames';
import {QuestionSheet} from '../../Messages/QuestionSheet';
import {useActionSheetManager} from '../../useActionSheetManager';
import {actionOf, addBlock, invoicePageOf, ruleAgainst} from './addBlock';
import {TilesActionSheet} from './Tiles';

const {Composition, Text, Image, Contract, Invoice, Divider} = Blocks;
const tiles = [Composition, Text, Image, Contract, Invoice, Divider];
type Kind = (typeof tiles)[number];

/** Waits until this sheet has closed, because the new block opens a sheet of its own. */
const AFTER_SHEET_MS = 300;

interface AddNewBlockActionSheetsProps {
  page: ReportedPage | null;
  pages: readonly ReportedPage[];
  onClose(): void;
}

/** Adds a block to the current page, or explains why the page can't contain it. */
export function AddNewBlockActionSheets({page, pages, onClose}: AddNewBlockActionSheetsProps) {
  // The two error states are spelled exactly like the results of `ruleAgainst`, so that
  // `goto(rule)` needs no mapping. A new rule needs a state here and a sheet below.
  const {viewState, goto, onCloseFinish} = useActionSheetManager<
    'ADD_NEW_BLOCK' | 'ACTION_EXISTS_ERROR' | 'INVOICE_EXISTS_ERROR'
  >({initialState: 'ADD_NEW_BLOCK', onDefaultState: onClose});
  // Contract is just a starting value: `onPress` stores the pressed tile before it goes to a state
  // that reads it.
  const [wanted, setWanted] = useState<Kind>(Contract);
  const invoicePage = invoicePageOf(pages);
  const onClosed = () => onCloseFinish();

  const onPress = (tile: Kind) => {
    // Without a page there is no root block to add to, so the press adds nothing.
    if (!page) return;
    const rule = ruleAgainst(tile.type, page, pages);
    // The type and root block id are captured at the press, so a later change of `page` doesn't
    // redirect the block.
    if (!rule) return void setTimeout(() => addBlock(tile.type, page.root_block_id), AFTER_SHEET_MS);
    setWanted(tile);
    goto(rule);
  };

  if (viewState === 'ACTION_EXISTS_ERROR' && page) {
    return (
      <QuestionSheet
        title={`Add ${wanted.type}`}
        text={
          `This page contains ${actionOf(page)}. To increase your chances of booking you can't have two actions for ` +
          'your client to complete on the same page. This action will be added as a new page following this one.'
        }
        confirmButtonText="CREATE PAGE & ADD"
        declineButtonText="DON'T ADD"
        onDone={() => addBlock(wanted.type, page.root_block_id)}
        onClose={onClosed}
      />
    );
  }
  if (viewState === 'INVOICE_EXISTS_ERROR') {
    // The trailing space belongs to the optional part. A page titled “Billing” gives “your Invoice
    // on page “Billing” or you may”, and a page without a title gives “your Invoice or you may”.
    const place = invoicePage?.title ? `on page “${invoicePage.title}” ` : '';
    return (
      <QuestionSheet
        title="Can’t add another Invoice block"
        text={
          `Each ${EntityUINames.FILE_SINGLE} can only have one Invoice & Pay block. You may delete your Invoice ` +
          `${place}or you may add additional payment to that invoice.`
        }
        confirmButtonText="GOT IT"
        onClose={onClosed}
      />
    );
  }
  // The Invoice tile only looks disabled once a page has an invoice. Its press still reaches
  // `onPress`, where `ruleAgainst` leads to the notice above.
  return (
    <TilesActionSheet
      title="What do you want to add?"
      tiles={tiles}
      disabledTypes={invoicePage ? [Invoice.type] : []}
      onPress={onPress}
      onClose={onClosed}
    />
  );
}
