/*
 * Shows how a list is sorted, with two buttons at opposite ends of a bar: one names the property,
 * the other shows the direction with a pair of arrows. The bar sorts nothing itself. It reports
 * presses, and the parent passes the new name and direction back in.
 */
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ListSortBarViewProps {
  style?: StyleProp<ViewStyle>;
  isAscending: boolean;
  /**
   * Shown on the button and read out after "Sorted by", so it has to be a text for the member.
   */
  selectedSortPropertyName: string;
  onSortPropertyPress(): void;
  /**
   * Gets no argument, so the parent has to flip its own value of `isAscending`.
   */
  onSortOrderPress(): void;
}

/**
 * Both arrows are drawn in either direction, and only the color tells which one applies: if the
 * order is ascending, the up arrow gets `_TWO` and the down arrow `_FOUR`.
 */
const colorOf = (isCurrent: boolean) => (isCurrent ? Colors.GREY._TWO : Colors.GREY._FOUR);

/**
 * The arrows contain no text, so the second button needs a label. It names the order in effect,
 * not the one that a press would bring.
 */
export const ListSortBarView = (props: ListSortBarViewProps) => (
  <View style={[styles.bar, props.style]}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Sorted by ${props.selectedSortPropertyName}`}
      onPress={props.onSortPropertyPress}
      style={({pressed}) => [styles.button, pressed && styles.pressed]}
      testID={TestIds.SORT_BAR._SORT_BY_BUTTON}
    >
      <PaperText style={[Typography.title14, styles.name]}>{props.selectedSortPropertyName}</PaperText>
      <Icon name="caret-16" color={Colors.GREY._TWO} />
    </Pressable>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={props.isAscending ? 'Ascending' : 'Descending'}
      onPress={props.onSortOrderPress}
      style={({pressed}) => [styles.button, styles.order, pressed && styles.pressed]}
      testID={TestIds.SORT_BAR._SORT_ORDER_BUTTON}
    >
      <Icon name="sort-down-14" color={colorOf(!props.isAscending)} />
      <Icon name="sort-up-14" color={colorOf(props.isAscending)} />
    </Pressable>
  </View>
);

/**
 * `order` comes after `button` in the style list, so its gap of 0 replaces the 4 and the arrows
 * stand side by side without a space.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 14},
  button: {flexDirection: 'row', alignItems: 'center', minWidth: 44, height: 44, gap: 4},
  order: {justifyContent: 'flex-end', gap: 0},
  pressed: {opacity: 0.6},
  name: {fontWeight: '500', letterSpacing: 0.3, color: Colors.GREY._TWO},
});
