/*
 * Connects the sheet of a selected block with the web view and the parent. Text blocks get a slim
 * bar, and other types get `BlockActionSheet`. Both end in `close`, which tracks the event, clears
 * the selection in the web view and then tells the parent.
 */
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {TBlockType} from '@/constants/BlockEnums';
import {Colors} from '@/constants/Colors';
import {IS_IPHONE} from '@/platform/device';
import {deleteBlock} from '../../deleteBlock';
import {trackAction} from '../../track';
import {askToDeleteScheduler} from './askToDeleteScheduler';
import {BlockActionSheet} from './BlockActionSheet';
import {InnerView} from './InnerView';

interface BlockViewProps {
  block: ReportedBlock;
  onClose(): void;
  onMove(): void;
  onChoseImage(): void;
  onDeleteImage(): void;
}

/** The sheet for a selected block whose type has no sheet of its own. */
export function BlockView({block, onClose, onMove, onChoseImage, onDeleteImage}: BlockViewProps) {
  // The picture of an invoice item is treated differently from a block: its deletion goes to the
  // parent, and closing passes true as `shouldNotSelectRoot`.
  const isItemPicture = block.type === TBlockType.InvoiceServiceItemImageBlock;

  const close = (shouldNotSelectRoot?: boolean) => {
    trackAction('close_block_action_sheet', {type: block.type});
    injectJavaScript(FlowBuilderCommands.unselectBlock(shouldNotSelectRoot));
    onClose();
  };
  const deleteAndClose = () => {
    deleteBlock(block);
    close();
  };
  // Chooses between three ways to delete. An item picture is left to `onDeleteImage`, a scheduler
  // that isn't on its default page needs a confirmation first, and other blocks go at once. Until
  // the confirmation is given, `deleteAndClose` doesn't run, so the block stays selected.
  const onDelete = () => {
    if (isItemPicture) {
      onDeleteImage();
      close(true);
    } else if (block.type === TBlockType.SchedulerBlock && !block.isSchedulePageIsDefault) {
      askToDeleteScheduler(block, deleteAndClose);
    } else deleteAndClose();
  };

  // There is no sheet to close here, so Done calls `close` directly. Without `onMove`, the bar has
  // no Move button.
  if (block.type === TBlockType.TextBlock) {
    return (
      <KeyboardAvoidingView behavior={IS_IPHONE ? 'position' : undefined}>
        <View style={styles.rule} />
        <InnerView block={block} onClose={() => close(false)} onDelete={deleteAndClose} />
      </KeyboardAvoidingView>
    );
  }
  return (
    <BlockActionSheet
      block={block}
      onClose={() => close(isItemPicture)}
      onDelete={onDelete}
      onMove={onMove}
      onChoseImage={onChoseImage}
    />
  );
}

const styles = StyleSheet.create({rule: {height: 2, backgroundColor: Colors.GREY._ONE}});
