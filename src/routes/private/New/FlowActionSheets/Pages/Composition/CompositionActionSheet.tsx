/*
 * Shows the settings of an existing layout block: columns, background colour and image, content
 * width and margin. Simple values are sent to the web page from here, and the controls show what
 * the block reports. Choices that need a sheet of their own are passed up to the parent, which
 * swaps the sheets, so this one closes after asking for the next.
 */
import {StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {CONTENT_WIDTH_OPTIONS} from '@/constants/DomainConstants/CONTENT_WIDTH_OPTIONS';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {Icon} from '@/src/app/Components/images/Icon';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {BackgroundImageControl} from '../../Controls/BackgroundImageControl';
import {ColorPicker} from '../../Controls/ColorPicker';
import {MarginSection} from '../../Controls/MarginSection';
import {OptionTabs} from '../../Controls/OptionTabs';
import {SliderProps} from '../../Controls/SliderProps';
import {colorOf} from '../../colorOf';
import {deleteBlock} from '../../deleteBlock';
import {FlowActionSheet} from '../../FlowActionSheet';

/**
 * The `onPress...` callbacks ask the parent for another sheet.
 */
interface CompositionActionSheetProps {
  block: ReportedBlock;
  onPressColorPicker(): void;
  onPressCustomPadding(): void;
  onPressBackgroundImagePicker(): void;
  /**
   * Clears the image without leaving this sheet, unlike the picker callbacks, which are wrapped in
   * `leadTo`.
   */
  onClearImageSelection(): void;
  onMove(): void;
  onClose(): void;
}

/**
 * The callbacks that are not named here stay together in `group`.
 */
export function CompositionActionSheet({block, onMove, onClose, ...group}: CompositionActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Wraps a callback so that it first names the next sheet and then closes this one. In the other
  // order, the closing would begin before the parent knew what should follow.
  const leadTo = (lead: () => void) => () => {
    lead();
    close();
  };
  // Deletes the block and calls the parent's `onClose` itself, whereas Done goes through `close`.
  const onDelete = () => {
    deleteBlock(block);
    onClose();
  };

  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      title={block.block_name}
      initialHeight={230}
      height={450}
      callbacks={{onDelete, onMove, onDone: close}}
      containerStyle={styles.body}
      onClose={onClose}
    >
      <ColumnsSection block={block} />
      <ColorPicker label="Background color" selectedColor={colorOf(block)} onPress={leadTo(group.onPressColorPicker)} />
      <SliderProps
        text="Background color opacity"
        minValue={0}
        value={block.styles?.background_color_opacity}
        save={opacity => sendChange(block, {'styles.background_color_opacity': opacity})}
      />
      <BackgroundImageControl
        label="Background image"
        image={block.background_image}
        onPress={leadTo(group.onPressBackgroundImagePicker)}
        onClear={group.onClearImageSelection}
      />
      <OptionTabs
        label="Content width"
        options={Object.entries(CONTENT_WIDTH_OPTIONS)}
        value={block.styles?.content_width}
        onChange={width => sendChange(block, {'styles.content_width': width})}
      />
      <MarginSection
        label="Top & bottom margin"
        block={block}
        usualPadding={40}
        onPressCustomPadding={leadTo(group.onPressCustomPadding)}
      />
    </FlowActionSheet>
  );
}

/**
 * Each string has three uses: the value of a tab, the key of its icon and the end of the icon's
 * name, as in `columns-2`.
 */
const COLUMNS = ['1', '2', '3'];

/** The selected tab only changes when the web page has reported the new columns. */
function ColumnsSection({block}: {block: ReportedBlock}) {
  // The number of children is the number of columns, and tabs count from 0: three children select
  // index 2. A block that reports no `children` counts as having two columns, which selects index
  // 1.
  const selectedIndex = (block.children?.length ?? 2) - 1;
  // Turns the index of the tab back into a number of columns, so pressing the third tab sends 3.
  // No local state is set here, as the selection is derived from the block.
  const onTabPress = (index: number) => injectJavaScript(FlowBuilderCommands.updateBlockColumns(block, index + 1));
  return (
    <View style={styles.columns}>
      <PaperText style={Typography.body16}>Columns</PaperText>
      <ControlTabs
        values={COLUMNS}
        badges={COLUMNS.map((number, index) => (
          <Icon
            key={number}
            name={`columns-${number}`}
            size={24}
            color={index === selectedIndex ? Colors.BLUE._THREE : Colors.BLUE._THREE_OPACITY_30}
          />
        ))}
        tabTextStyle={styles.unseen}
        allowFontScaling={false}
        selectedIndex={selectedIndex}
        onTabPress={onTabPress}
      />
      <PaperText style={[Typography.body14, styles.note]}>
        Layouts with two or more columns are only represented as columns on a desktop browser.
      </PaperText>
    </View>
  );
}

/**
 * `unseen` shrinks the text of the tabs to almost nothing, because the icons passed as badges show
 * the columns instead.
 */
const styles = StyleSheet.create({
  body: {paddingBottom: 24},
  columns: {gap: 10, paddingBottom: 8},
  unseen: {fontSize: 1, lineHeight: 1},
  note: {color: Colors.GREY._TWO},
});
