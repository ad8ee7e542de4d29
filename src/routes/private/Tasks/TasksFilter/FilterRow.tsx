import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';
import {Icon} from '@/src/app/Components/Icon';
import {QNText} from '@/src/app/Components/QNText';

interface FilterRowProps {
  filter: (typeof TASK_FILTERS)[number];
  count?: number;
  isSelected: boolean;
  onPress(): void;
}

export const FilterRow = ({filter, count, isSelected, onPress}: FilterRowProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={({pressed}) => [styles.row, (isSelected || pressed) && styles.tinted]}
  >
    <QNText style={[styles.label, isSelected && styles.selected]}>{filter.optionText}</QNText>
    {count ? (
      <View style={[styles.badge, {backgroundColor: filter.labelColor}]}>
        <QNText style={[styles.count, {color: filter.textColor}]}>{count}</QNText>
      </View>
    ) : null}
    <View style={styles.mark}>{isSelected ? <Icon name="check" color={Colors._QUILLNEST} /> : null}</View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 50, gap: 8, paddingHorizontal: 14},
  tinted: {backgroundColor: Colors.WHITE._THREE},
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
  mark: {flex: 1, alignItems: 'flex-end'},
});
