/*
 * Builds the sheet of a selected block from a header and a body. The rule for the block's type
 * decides which header buttons appear, and the `settings` table decides which component fills the
 * body. Closing from the header goes through the sheet's own `close`, while the parent's `onClose`
 * is handed to the sheet.
 */
import {useEffect} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {TBlockType} from '@/constants/BlockEnums';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {NotAvailable} from '@/src/routes/private/App/NotAvailable/NotAvailable';
import {FlowActionSheet} from '../../FlowActionSheet';
import {trackAction} from '../../track';
import {useTrackLoad} from '../../useTrackLoad';
import {ImageBlock} from './ImageBlock';
import {InnerView} from './InnerView';
import {InvoiceServiceImageBlock} from './InvoiceServiceImageBlock';

interface BlockActionSheetProps {
  block: ReportedBlock;
  onClose(): void;
  onDelete(): void;
  onMove(): void;
  onChoseImage(): void;
}

/**
 * A type without an entry gives undefined, and its sheet shows `NotAvailable`. Both components
 * take the same props, so a new entry has to accept `ImageSettingsProps`.
 */
const settings: Record<string, typeof ImageBlock | undefined> = {
  [TBlockType.ImageBlock]: ImageBlock,
  [TBlockType.InvoiceServiceItemImageBlock]: InvoiceServiceImageBlock,
};

export function BlockActionSheet({block, onClose, onDelete, onMove, onChoseImage}: BlockActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const {type} = block;
  // There may be no rule for a type; the header then offers neither deleting nor moving.
  const rule = SmartFilesUtil.blockRuleOf(type);
  const Settings = settings[type];

  useTrackLoad('block_action_sheet', {page: ANALYTICS_PAGES._BUILDER, type});
  useEffect(() => {
    if (rule?.isMove) trackAction('reorder_block', {type: block.type});
  }, [rule, block]);

  // `InnerView` leaves out a button whose callback is undefined, so passing undefined is how a
  // rule hides it.
  const head = (
    <InnerView
      block={block}
      onClose={close}
      onDelete={rule?.isDelete ? onDelete : undefined}
      onMove={rule?.isMove ? onMove : undefined}
    />
  );
  // The side padding is only dropped for `NotAvailable`; the image settings keep the sheet's
  // default.
  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      accessibilityLabel={block.block_name}
      HeaderComponent={head}
      containerStyle={Settings ? undefined : {paddingHorizontal: 0}}
      onClose={onClose}
    >
      {Settings ? <Settings block={block} onChoseImage={onChoseImage} /> : <NotAvailable />}
    </FlowActionSheet>
  );
}
