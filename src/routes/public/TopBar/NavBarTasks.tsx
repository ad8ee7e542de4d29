/*
 * Shows the name of the selected task filter as a title, with a coloured badge for the number of
 * tasks in it. A tap opens the filters, and the choice comes back through the _FILTER_SELECTED
 * event rather than a callback. The counts belong to TasksController, which is asked to update
 * them on mounting.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {NavBarTitle} from './NavBarTitle';

export const NavBarTasks = observer(function NavBarTasks() {
  const [selectedFilter, setSelectedFilter] = useState('today');
  // A key that isn't in TASK_FILTERS falls back to the first filter. Title, count and colours all
  // come from this filter, so they can't disagree.
  const filter = TASK_FILTERS.find(({key}) => key === selectedFilter) ?? TASK_FILTERS[0];
  // The counts may not be there yet. Undefined and 0 both hide the badge.
  const count = TasksController.getTasksCount()?.[filter.key];

  useOnMount(() => {
    const subscription = AppEventBus.instance.addListener(EVENT.TASKS._FILTER_SELECTED, setSelectedFilter);
    void TasksController.updateCounts();
    return () => subscription.remove();
  });

  const onPress = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'tasks filter menu opened', {
      page: 'tasks',
    });
    // Passes the function rather than its present result, so that the counts can be read when the
    // view needs them.
    void TasksViewController.openTasksFilterView({selectedFilter, loadCounts: TasksController.getTasksCount});
  };

  return (
    <NavBarTitle text={filter.titleText} accessibilityHint="Filters your tasks" onPress={onPress}>
      {count ? (
        <View style={[styles.badge, {backgroundColor: filter.labelColor}]}>
          <PaperText style={[styles.count, {color: filter.textColor}]}>{count}</PaperText>
        </View>
      ) : null}
    </NavBarTitle>
  );
});

const styles = StyleSheet.create({
  badge: {
    minWidth: 23,
    height: 23,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 3,
  },
  count: {fontWeight: '500', fontSize: 16, lineHeight: 20, fontVariant: ['tabular-nums']},
});
