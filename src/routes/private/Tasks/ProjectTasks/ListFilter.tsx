/*
 * Draws the pressable title of the current task filter, with a badge for the number of tasks and a
 * chevron. It keeps no state: the caller passes the filter and the count, and decides what a press
 * does.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TASK_FILTERS_BY_KEY} from '@/constants/DomainConstants/TASK_FILTERS_BY_KEY';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ListFilterProps {
  filter: TaskFilter;
  /** Undefined until the tasks have loaded. */
  count?: number;
  onPress(): void;
}

/**
 * The badge has three cases. An undefined count draws none, 0 draws a grey one, and 3 draws a blue
 * one with white digits. The check is against undefined, because a plain truthiness check would
 * hide the 0.
 */
export const ListFilter = ({filter, count, onPress}: ListFilterProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.filter, pressed && styles.pressed]}
  >
    <PaperText style={[Typography.title18, styles.title]}>{TASK_FILTERS_BY_KEY[filter]?.titleText}</PaperText>
    {count === undefined ? null : (
      <View style={[styles.badge, count > 0 && styles.filled]}>
        <PaperText style={[Typography.emphasis14, styles.count, count > 0 && styles.onFilled]}>{count}</PaperText>
      </View>
    )}
    <Icon name="chevron-down-16" color={Colors.GREY._TWO} />
  </Pressable>
);

/**
 * The minimum width keeps a one-digit badge from getting too narrow, and the padding lets it grow
 * with longer numbers.
 */
const styles = StyleSheet.create({
  filter: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, height: 44, marginTop: 12},
  pressed: {opacity: 0.6},
  title: {fontWeight: '500'},
  badge: {
    minWidth: 20,
    height: 23,
    paddingHorizontal: 5,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.GREY._FOUR,
  },
  filled: {backgroundColor: Colors.BLUE._THREE},
  count: {fontVariant: ['tabular-nums']},
  onFilled: {color: Colors.WHITE._ONE},
});
