/*
 * Shows the member's tasks as a list that can be pulled to refresh, with a sort bar above it and
 * an invitation to add a task when it's empty. The parent owns the filter and the sort order, and
 * the view controller hook turns them into list data and handlers. The rows are the same as in the
 * project sheet, but get no gesture callback, since no sheet surrounds them here.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {ListSortBarView} from '@/src/app/Components/lists/ListSortBarView';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import nest from '@/src/assets/illustrations/tasks-empty-state.svg';
import {BaseListItemView} from '../TaskRow/BaseListItemView';
import {type TaskListProps, useTasksViewController} from './useTasksViewController';

export const TaskList = observer(function TaskList(props: TaskListProps) {
  const {sort} = props;
  const {list, actions, onAddPress, onSortPropertyPress, onSortOrderPress} = useTasksViewController(props);

  // The sort bar appears only when there are rows. Reversing the direction leaves
  // `sort.sortBy.key` as it is, so the list isn't mounted again in that case.
  return (
    <View style={styles.screen}>
      {list.data.length ? (
        <ListSortBarView
          isAscending={sort.isAscending}
          selectedSortPropertyName={sort.sortBy.displayName}
          onSortPropertyPress={onSortPropertyPress}
          onSortOrderPress={onSortOrderPress}
        />
      ) : null}
      <LoadedList
        key={sort.sortBy.key} // with a new sort key, the list is mounted again and starts at the top
        {...list}
        canPull
        failureText="Tasks could not be loaded"
        contentContainerStyle={styles.rows}
        empty={
          <EmptyState
            picture={nest}
            title="No tasks at the moment!"
            text="Make sure you don't miss out on anything and add a task now."
            button={{text: 'ADD A TASK', testID: 'task.create.button', onPress: onAddPress}}
          />
        }
        renderItem={({item}) => <BaseListItemView item={item} actions={actions} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  rows: {paddingTop: 10, paddingBottom: 24},
});
