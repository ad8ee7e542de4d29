/*
 * Offers three tiles and adds the pressed one to the layout in `block`, whose id goes to
 * `addBlock` as the sibling id. A press and a plain close both finish through `end`.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Blocks} from '@/constants/Blocks';
import {addBlock} from './addBlock';
import {TilesActionSheet} from './Tiles';

const tiles = [Blocks.Text, Blocks.Image, Blocks.Divider];

interface AddElementActionSheetsProps {
  /** The layout that gets the new element. */
  block: ReportedBlock;
  onClose(): void;
}

export function AddElementActionSheets({block, onClose}: AddElementActionSheetsProps) {
  // Clears the selection in the web view before the parent hears of the close.
  const end = () => {
    injectJavaScript(FlowBuilderCommands.unselectBlock());
    onClose();
  };
  // Adds first and unselects after, so the command to add is issued while the layout is still
  // selected.
  const onPress = ({type}: (typeof tiles)[number]) => {
    addBlock(type, block.block_id);
    end();
  };
  return <TilesActionSheet title="Add Element" tiles={tiles} onPress={onPress} onClose={end} />;
}
