/*
 * Draws one row of a sheet from its data: an optional icon, a title, a badge and a text below. The
 * same content goes into either a `ChoiceRow` or a plain button, depending on whether the row can
 * be selected.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {ListPickerRow} from '@/navigation/ListPickerData';
import {Icon} from '@/src/app/Components/images/Icon';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {NewBadge} from '@/src/app/Components/notices/NewBadge';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface SheetRowProps {
  /**
   * `callBack` is left out because the row doesn't run it: the parent decides in `onPress` what a
   * tap does.
   */
  item: Omit<ListPickerRow, 'callBack'>;
  onPress(): void;
}

export function SheetRow({item, onPress}: SheetRowProps) {
  const {title, icon, iconColor, textColor, isDestructive, isSelected, isNew, extraTextBelow, testID} = item;
  // Red wins over the row's own colors. With `isDestructive` and a `textColor`, the title is red;
  // without `isDestructive`, `textColor` is used, and black if that is missing too.
  const color = isDestructive ? Colors._QUILLNEST_RED : undefined;

  const content = (
    <>
      {icon ? <Icon name={icon} color={color ?? iconColor ?? Colors.BLACK._TWO} /> : null}
      <View style={styles.texts}>
        <View style={styles.line}>
          <PaperText style={[Typography.body18, styles.title, {color: color ?? textColor ?? Colors.BLACK._TWO}]}>
            {title}
          </PaperText>
          {isNew ? <NewBadge /> : null}
        </View>
        {extraTextBelow ? <PaperText style={styles.extra}>{extraTextBelow}</PaperText> : null}
      </View>
    </>
  );
  // Compares with undefined on purpose: false means a choice that isn't selected now and still
  // needs a `ChoiceRow`. A plain truth check would turn such rows into buttons.
  if (isSelected !== undefined) {
    return (
      <ChoiceRow isSelected={isSelected} onPress={onPress} testID={testID}>
        {content}
      </ChoiceRow>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && (isDestructive ? styles.pressedInRed : styles.pressed)]}
      testID={testID}
    >
      {content}
    </Pressable>
  );
}

/**
 * `flexShrink` on the title lets a long one wrap, so that it doesn't push the badge out of the
 * line.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', minHeight: 50, gap: 12, paddingHorizontal: 14, paddingVertical: 12},
  pressed: {opacity: 0.6},
  pressedInRed: {backgroundColor: Colors._QUILLNEST_RED_OPACITY_08},
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flexShrink: 1},
  extra: {fontSize: 16, lineHeight: 18, color: Colors.GREY._TWO},
});
