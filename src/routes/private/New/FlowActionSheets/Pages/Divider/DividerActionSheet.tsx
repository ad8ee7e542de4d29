/*
 * Shows the settings of a divider block: its background, its height and the line inside it. Values
 * come from the block's reported styles, and each change is sent back under the matching style
 * name. The controls of the line unfold when the line is switched on. Both colours are picked in a
 * sheet that the parent opens, so this sheet passes on which one is meant and closes.
 */
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {LINE_ALIGNMENT} from '@/constants/DomainConstants/LINE_ALIGNMENT';
import {LINE_STYLE} from '@/constants/DomainConstants/LINE_STYLE';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {Expandable} from '@/src/app/Components/sheets/Expandable';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {ColorPicker} from '../../Controls/ColorPicker';
import {ControlWithLabel} from '../../Controls/ControlWithLabel';
import {OptionTabs} from '../../Controls/OptionTabs';
import {SliderProps} from '../../Controls/SliderProps';
import {colorOf} from '../../colorOf';
import {deleteBlock} from '../../deleteBlock';
import {FlowActionSheet} from '../../FlowActionSheet';

/**
 * Swaps each entry so that the label comes before the key: `{solid: 'Solid'}` would become
 * `[['Solid', 'solid']]`.
 */
const optionsOf = (labels: Record<string, string>) =>
  Object.entries(labels).map(([key, label]) => [label, key] as const);

interface DividerActionSheetProps {
  block: ReportedBlock;
  /**
   * One callback serves both colours: true stands for the line, false for the background.
   */
  onPressColorPicker(isLineColor: boolean): void;
  onMove(): void;
  onClose(): void;
}

/** A divider is a band with a line between two blocks. */
export function DividerActionSheet({block, onPressColorPicker, onMove, onClose}: DividerActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // A block that reports no styles gets an empty object, so the controls below can read their
  // values without checks. The switch for the line is then off.
  const {styles = {}} = block;

  // Makes the save handler for one style: `change('height')` called with 20 sends
  // `{'styles.height': 20}`. The style name must match the one read for the control's value, or
  // the control would not follow its own change.
  const change = (style: string) => (value: unknown) => sendChange(block, {[`styles.${style}`]: value});
  // The parent has to know which colour is meant, and which sheet comes next, before this sheet
  // closes.
  const pickColor = (isLineColor: boolean) => () => {
    onPressColorPicker(isLineColor);
    close();
  };
  // Closes through `close`, so the parent is left to hear of it from the sheet's own `onClose`.
  const onDelete = () => {
    deleteBlock(block);
    close();
  };

  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      title={block.block_name}
      initialHeight={292}
      callbacks={{onDelete, onMove, onDone: close}}
      containerStyle={{paddingBottom: 24}}
      onClose={onClose}
    >
      <ColorPicker label="Background color" selectedColor={colorOf(block)} onPress={pickColor(false)} />
      <SliderProps text="Height" minValue={0} value={styles.height} save={change('height')} />
      <ControlWithLabel label="Show line">
        <PaperSwitch accessibilityLabel="Show line" value={!!styles.show_line} onValueChange={change('show_line')} />
      </ControlWithLabel>
      <Expandable isOpen={!!styles.show_line}>
        <OptionTabs
          label="Line style"
          options={optionsOf(LINE_STYLE)}
          value={styles.line_style}
          onChange={change('line_style')}
        />
        <OptionTabs
          label="Line alignment"
          options={optionsOf(LINE_ALIGNMENT)}
          value={styles.line_alignment}
          onChange={change('line_alignment')}
        />
        <ColorPicker label="Line color" selectedColor={colorOf(block, 'line_color')} onPress={pickColor(true)} />
        <SliderProps text="Line width" minValue={0} value={styles.line_width} save={change('line_width')} />
        <SliderProps text="Line thickness" minValue={0} value={styles.line_thickness} save={change('line_thickness')} />
      </Expandable>
    </FlowActionSheet>
  );
}
