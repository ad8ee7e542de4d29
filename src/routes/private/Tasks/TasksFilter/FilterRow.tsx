/*
 * Draws one filter as a selectable row, with its text and a badge in the filter's own colours. The
 * parent owns both the selection and the count.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {QNText} from '@/src/app/Components/texts/QNText';

interface FilterRowProps {
  filter: (typeof TASK_FILTERS)[number];
  /**
   * Undefined and 0 both hide the badge. The explicit null matters there: with count && a 0 would
   * be rendered as bare text inside a View.
   */
  count?: number;
  isSelected: boolean;
  onPress(): void;
}

export const FilterRow = ({filter, count, isSelected, onPress}: FilterRowProps) => (
  <ChoiceRow
    isSelected={isSelected}
    selectedColor={Colors.WHITE._THREE}
    tickColor={Colors._QUILLNEST}
    onPress={onPress}
  >
    <View style={styles.words}>
      <QNText style={[styles.label, isSelected && styles.selected]}>{filter.optionText}</QNText>
      {count ? (
        <View style={[styles.badge, {backgroundColor: filter.labelColor}]}>
          <QNText style={[styles.count, {color: filter.textColor}]}>{count}</QNText>
        </View>
      ) : null}
    </View>
  </ChoiceRow>
);

/**
 * The style selected follows label in the array, so its colour replaces the grey. A badge with one
 * digit is a square of 23 by 23.
 */
const styles = StyleSheet.create({
  words: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8},
  label: {fontSize: 18, lineHeight: 24, color: Colors.GREY._TWO},
  selected: {fontWeight: 'bold', color: Colors.BLACK._TWO},
  badge: {
    minWidth: 23,
    height: 23,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 3,
  },
  count: {fontWeight: '500', fontSize: 16, lineHeight: 20},
});
