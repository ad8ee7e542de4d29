/*
 * Draws one row of a list to pick from, with an optional icon, badge, second line and check mark.
 * The item's fields decide the look and the role for screen readers, and the press is left to the
 * caller.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {ListPickerRow} from '@/navigation/ListPickerData';
import {Icon} from '@/src/app/Components/Icon';
import {NewBadge} from '@/src/app/Components/NewBadge';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

interface RowItemProps {
  item: ListPickerRow;
  onPress(): void;
}

/**
 * isSelected has three meanings. Undefined makes the row a plain button, while false and true make
 * it a radio button that is off or on, so a row in a choice should pass false and not leave it
 * out.
 */
export function RowItem({item, onPress}: RowItemProps) {
  const {title, icon, iconColor, textColor, isDestructive, isSelected, isNew, extraTextBelow, testID} = item;
  // Red wins over the item's own iconColor and textColor. Undefined lets those apply, with black
  // as the last resort.
  const color = isDestructive ? Colors._QUILLNEST_RED : undefined;

  return (
    <Pressable
      accessibilityRole={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      onPress={onPress}
      style={({pressed}) => [
        styles.row,
        isSelected && styles.selected,
        pressed && (isDestructive ? styles.pressedInRed : styles.pressed),
      ]}
      testID={testID}
    >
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
      {isSelected ? <Icon name="check" color={Colors.BLUE._THREE} /> : null}
    </Pressable>
  );
}

/**
 * The texts take up the free width, which puts the check mark at the right edge. The title can
 * shrink, so a long one wraps and the badge keeps its place.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', minHeight: 50, gap: 12, paddingHorizontal: 14, paddingVertical: 12},
  selected: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  pressed: {opacity: 0.6},
  pressedInRed: {backgroundColor: Colors._QUILLNEST_RED_OPACITY_08},
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flexShrink: 1},
  extra: {fontSize: 16, lineHeight: 18, color: Colors.GREY._TWO},
});
