/*
 * Switches between the settings of a divider and one colour picker that serves both of its
 * colours. The settings sheet says which colour is meant, and that choice fixes the picker's title
 * and the style that is read and written.
 */
import {useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ColorPickerActionSheet} from '../../Colors/ColorPickerActionSheet';
import {colorOf} from '../../colorOf';
import {DEFAULT_STATE} from '../../sheetStack';
import {useActionSheetManager} from '../../useActionSheetManager';
import {DividerActionSheet} from './DividerActionSheet';

/**
 * `besides` is sent along with the colour. Picking `#ff0000` for the background also sets its
 * opacity to 100, so the new colour is not hidden by a low opacity; for the line, nothing is
 * added.
 */
const COLORS = {
  background: {title: 'Background color', style: 'background_color', besides: {'styles.background_color_opacity': 100}},
  line: {title: 'Line color', style: 'line_color', besides: {}},
};

interface DividerActionSheetsProps {
  block: ReportedBlock;
  onMove(): void;
  onClose(): void;
}

export function DividerActionSheets({block, onMove, onClose}: DividerActionSheetsProps) {
  const {viewState, goto, onCloseFinish} = useActionSheetManager<'DIVIDER' | 'COLOR_PICKER'>({
    initialState: 'DIVIDER',
    // Unselects the block in the web page, then tells the parent.
    onDefaultState() {
      injectJavaScript(FlowBuilderCommands.unselectBlock());
      onClose();
    },
  });
  // Lives here and not in the settings sheet, which is not rendered while the picker is open.
  const [isLineColor, setIsLineColor] = useState(false);
  const {title, style, besides} = isLineColor ? COLORS.line : COLORS.background;

  // These returns must stay below the hooks, as React needs the same hooks on each render.
  if (viewState === DEFAULT_STATE) return null;
  if (viewState === 'COLOR_PICKER') {
    return (
      <ColorPickerActionSheet
        title={title}
        selectedColor={colorOf(block, style)}
        onSelectColor={color => sendChange(block, {[`styles.${style}`]: color, ...besides})}
        onClose={() => onCloseFinish()}
      />
    );
  }
  // Sets the colour along with the next sheet, so the picker opens with the matching title and
  // style.
  const onPressColorPicker = (isLine: boolean) => {
    setIsLineColor(isLine);
    goto('COLOR_PICKER');
  };
  return (
    <DividerActionSheet
      block={block}
      onPressColorPicker={onPressColorPicker}
      onMove={onMove}
      onClose={() => onCloseFinish()}
    />
  );
}
