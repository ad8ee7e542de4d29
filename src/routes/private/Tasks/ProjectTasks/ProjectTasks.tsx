/*
 * Shows the tasks of one project in a sheet, under a header with the filter and the count. A hook
 * supplies the tasks, the load status and the actions, and the component turns them into rows, a
 * spinner, an empty message or a retry footer. The state kept here is whether the sheet reacts to
 * pan gestures, which the rows switch through a setter.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {BaseListItemView} from '../TaskRow/BaseListItemView';
import {HeaderView} from './HeaderView';
import {ListEmptyView} from './ListEmptyView';
import {type ProjectTasksProps, useProjectTasksViewController} from './useProjectTasksViewController';

/**
 * 72% of the screen height, rounded down: 800 gives 576.
 */
const HEIGHT = Math.floor(SCREEN._HEIGHT * 0.72);

export function ProjectTasks(props: ProjectTasksProps) {
  const {wrapperProps, tasks, filter, total, status, load, onCreatePress, onFilterPress, actions} =
    useProjectTasksViewController(props);
  // Rows that are present are counted whatever the status is. Without rows, the count is 0 only
  // when the status is 'ready', and undefined while loading or after a failure.
  const count = tasks.length || status === 'ready' ? tasks.length : undefined;
  // While a row shows its delete button, swipes must move the row and not the sheet.
  const [canScroll, setCanScroll] = useState(true);

  // After a failed load without rows, the empty component is null and only the footer with its
  // retry button appears.
  return (
    <ActionsUltraActionSheet
      {...wrapperProps}
      accessibilityLabel="Project Tasks"
      height={HEIGHT}
      panGestureEnabled={canScroll}
      HeaderComponent={
        <HeaderView filter={filter} count={count} onCreatePress={onCreatePress} onFilterPress={onFilterPress} />
      }
      flatListProps={{
        data: tasks,
        keyExtractor: ({id}) => id,
        showsVerticalScrollIndicator: false,
        renderItem: ({item}) => <BaseListItemView item={item} actions={actions} setPanGestureEnabled={setCanScroll} />,
        ListEmptyComponent:
          status === 'loading' ? (
            <View style={styles.loading}>
              <Spinner size={35} color={Colors._QUILLNEST} />
            </View>
          ) : status === 'ready' ? (
            <ListEmptyView filter={filter} isProjectWithoutTasks={!total} />
          ) : null,
        ListFooterComponent: (
          <View style={styles.foot}>
            {status === 'failed' ? <LoadFailure text="Tasks could not be loaded" onRetry={load} /> : null}
          </View>
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({
  loading: {alignItems: 'center', paddingTop: 32},
  foot: {minHeight: 24},
});
