/*
 * Fills a project's task list when there are no rows, with a picture above a message. An empty
 * list can mean that the project has no tasks at all or that the chosen filter matches none, and
 * the caller tells which of the two applies.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TASK_FILTERS_BY_KEY} from '@/constants/DomainConstants/TASK_FILTERS_BY_KEY';
import type {TaskFilter} from '@/controllers/Tasks/TaskCounts';
import {SvgImage} from '@/platform/svg';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import nest from '@/src/assets/illustrations/tasks-empty-state.svg';

interface ListEmptyViewProps {
  filter: TaskFilter;
  /**
   * When true, the message is fixed and `filter` has no effect on it.
   */
  isProjectWithoutTasks: boolean;
}

export const ListEmptyView = ({filter, isProjectWithoutTasks}: ListEmptyViewProps) => (
  <View style={styles.view}>
    <SvgImage source={nest} width={180} height={137} />
    <PaperText style={[Typography.body16, styles.text]}>
      {isProjectWithoutTasks
        ? 'Happy days! No more tasks for this project. Add a task if you need a reminder.'
        : `${TASK_FILTERS_BY_KEY[filter]?.titleText} will show here when you have some. Change the task filter above to see other tasks.`}
    </PaperText>
  </View>
);

const styles = StyleSheet.create({
  view: {alignItems: 'center', gap: 24, paddingTop: 32, paddingHorizontal: 37},
  text: {textAlign: 'center', color: Colors.GREY._TWO},
});
