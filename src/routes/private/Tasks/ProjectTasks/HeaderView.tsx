/*
 * Draws the top of a project's task list, with the title, a button for a new task and the filter
 * below them. It holds no state of its own: the filter and count are passed on to `ListFilter`,
 * and both presses go to the caller.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {Icon} from '@/src/app/Components/images/Icon';
import {Header} from '@/src/app/Components/texts/Header';
import {ListFilter} from './ListFilter';

interface HeaderViewProps {
  filter: TaskFilter;
  count?: number;
  onCreatePress(): void;
  onFilterPress(): void;
}

export const HeaderView = ({filter, count, onCreatePress, onFilterPress}: HeaderViewProps) => (
  <View style={styles.header}>
    <View style={styles.line}>
      <Header style={styles.title}>Project Tasks</Header>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="New task"
        onPress={onCreatePress}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <View style={styles.plus}>
          <Icon name="plus" size={16} color={Colors.BLUE._THREE} />
        </View>
      </Pressable>
    </View>
    <ListFilter filter={filter} count={count} onPress={onFilterPress} />
  </View>
);

/**
 * The touch area of 44 surrounds a circle of 32, which leaves (44 - 32) / 2 = 6 on each side. The
 * right margin of -6 cancels that, so the circle ends at the header's padding of 16.
 */
const styles = StyleSheet.create({
  header: {paddingHorizontal: 16, paddingTop: 8, paddingBottom: 8},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {marginBottom: 0},
  button: {width: 44, height: 44, marginRight: -6, alignItems: 'center', justifyContent: 'center'},
  plus: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BLUE._THREE_OPACITY_12,
  },
  pressed: {opacity: 0.6},
});
