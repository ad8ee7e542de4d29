/*
 * Shows a list of options in a sheet and hands the tapped one back to whoever opened it.
 * Everything comes in through `data`, and a tap runs a callback wrapped by `answer`, which passes
 * on the event name, the block id and the whole option. The sheet keeps no choice of its own: the
 * marked row follows from comparing `selected` with the value of each option.
 */
import {StyleSheet, View} from 'react-native';
import {InvoiceHiddenTypes} from '@/constants/InvoiceEnums';
import {TestIds} from '@/constants/TestIds';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {Hidden} from '../../Hidden';
import {useOverlaySheet} from '../../useOverlaySheet';

interface Option {
  /**
   * Also serves as the React key of the row, so two options in one list need different labels.
   */
  label: string;
  /**
   * Compared with `selected` by `===`, so an object only counts as selected if it is the very same
   * reference, not an equal copy.
   */
  value: unknown;
}

interface SmartFileSelectProps {
  componentId: string;
  data: {
    title?: string;
    blockId: string;
    /** The name of the event with which the web page gets the choice. */
    onSelectedEventName: string;
    options: readonly Option[];
    /**
     * If this is left out, a row is marked only if its own value is undefined.
     */
    selected?: unknown;
    /** Whether the invoice hides the column of this field. */
    isHidden?: boolean;
    onItemSelected(choice: {eventName: string; blockId: string; item: Option}): void;
  };
}

export function SmartFileSelectActionSheet({componentId, data}: SmartFileSelectProps) {
  const {title, blockId, onSelectedEventName: eventName, options, selected, isHidden, onItemSelected} = data;
  const {sheetProps, close, answer} = useOverlaySheet(componentId);
  return (
    <UltraActionSheet {...sheetProps} accessibilityLabel={title}>
      <View style={styles.head}>
        <Header style={styles.title}>{title}</Header>
        {isHidden ? <Hidden type={InvoiceHiddenTypes.ServiceUnit} closeParent={close} /> : null}
      </View>
      {options.map(item => (
        <ChoiceRow
          key={item.label}
          isSelected={item.value === selected}
          onPress={answer(() => onItemSelected({eventName, blockId, item}))}
          style={styles.row}
          testID={TestIds.FLOW.BUILDER._SMART_FILE_SELECT}
        >
          <PaperText style={[Typography.body18, styles.label]}>{item.label}</PaperText>
        </ChoiceRow>
      ))}
      <View style={styles.end} />
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingLeft: 14},
  title: {flex: 1, marginBottom: 0},
  row: {height: 56},
  label: {flex: 1},
  end: {height: 14},
});
