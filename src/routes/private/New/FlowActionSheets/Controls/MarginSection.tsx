/*
 * Lets the member choose a block's vertical padding from preset tabs, with an extra field that
 * unfolds for the custom choice. A choice is sent as a change to the block and isn't stored here,
 * so the selected tab follows the `block` that the parent passes in.
 */
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {PADDING_OPTIONS} from '@/constants/DomainConstants/PADDING_OPTIONS';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {Expandable} from '@/src/app/Components/sheets/Expandable';
import {OptionTabs} from './OptionTabs';

interface MarginSectionProps {
  label: string;
  block: ReportedBlock;
  /** Shown if the block has no custom padding yet. */
  usualPadding: number;
  onPressCustomPadding(): void;
}

export function MarginSection({label, block, usualPadding, onPressCustomPadding}: MarginSectionProps) {
  // Undefined while the block has no styles or no padding; then no tab is selected and the custom
  // field stays folded.
  const selectedPadding = block.styles?.padding_y;
  return (
    <>
      <OptionTabs
        label={label}
        options={Object.entries(PADDING_OPTIONS)}
        value={selectedPadding}
        onChange={padding => sendChange(block, {'styles.padding_y': padding})}
      />
      <Expandable isOpen={selectedPadding === PADDING_OPTIONS.Custom}>
        <ClickableTextInput
          label="Custom padding"
          value={block.styles?.custom_padding_y || usualPadding}
          icon="edit"
          onPress={onPressCustomPadding}
        />
      </Expandable>
    </>
  );
}
