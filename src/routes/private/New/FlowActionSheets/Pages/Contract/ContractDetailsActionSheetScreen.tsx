/*
 * Shows the settings of a contract block and leaves the switching of sheets to its parent.
 * Template, colour and custom padding each lead to another sheet; Done just closes this one.
 * Deletion depends on a flag that the web page reports with the block.
 */
import type {ReportedBlock} from '@/bridge/PageReports';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {ColorPicker} from '../../Controls/ColorPicker';
import {MarginSection} from '../../Controls/MarginSection';
import {colorOf} from '../../colorOf';
import {deleteBlock} from '../../deleteBlock';
import {FlowActionSheet} from '../../FlowActionSheet';
import {showCantDeleteActionSheet} from '../../Messages/showCantDeleteActionSheet';
import {ReuseFromTemplateButton} from '../../Templates/ReuseFromTemplateButton';

/**
 * The three `onPress...` callbacks name the sheet to show next.
 */
interface ContractDetailsProps {
  block: ReportedBlock;
  onPressTemplatePicker(): void;
  onPressColorPicker(): void;
  onPressCustomPadding(): void;
  onMove(): void;
  onClose(): void;
}

/** The settings of a contract, except for its text. */
export function ContractDetailsActionSheetScreen({block, onMove, onClose, ...group}: ContractDetailsProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Tells the parent which sheet comes next and then closes this one, in that order, so the target
  // is known before the closing begins.
  const leadTo = (lead: () => void) => () => {
    lead();
    close();
  };
  const onDelete = () => {
    // Returns before anything is deleted or closed, so the explanation appears while the contract
    // and its settings stay in place.
    if (block.isDeleteDisabled) return showCantDeleteActionSheet({isContract: true});
    deleteBlock(block);
    onClose();
  };

  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      title="Contract"
      callbacks={{onDelete, onMove, onDone: close}}
      containerStyle={{paddingBottom: 24}}
      onClose={onClose}
    >
      <ReuseFromTemplateButton
        type="contract"
        disabled={block.isContractDisabled}
        onPress={leadTo(group.onPressTemplatePicker)}
      >
        Reuse a contract from a template
      </ReuseFromTemplateButton>
      <ColorPicker label="Background color" selectedColor={colorOf(block)} onPress={leadTo(group.onPressColorPicker)} />
      <MarginSection
        label="Top & bottom margin"
        block={block}
        usualPadding={0}
        onPressCustomPadding={leadTo(group.onPressCustomPadding)}
      />
    </FlowActionSheet>
  );
}
