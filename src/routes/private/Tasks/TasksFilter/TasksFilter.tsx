/*
 * Shows the task filters as a sheet at the bottom of a lightbox, with the number of tasks beside
 * each. After mounting, the counts come from loadCounts and, if no project is given, also from the
 * counts event. Both write the same state, so the latest to arrive is shown. A choice goes to
 * onFilterChanged first, then the lightbox is dismissed, and the event bus hears of it last.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TASK_FILTERS} from '@/constants/DomainConstants/TASK_FILTERS';
import type {TaskCounts} from '@/controllers/Tasks/TasksController';
import type {TasksFilterData} from '@/controllers/Tasks/TasksViewController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {BaseLightbox, type LightboxProps, type LightboxState} from '@/src/app/Components/screens/BaseLightbox';
import {BottomInset} from '@/src/app/Components/screens/BottomInset';
import {QNText} from '@/src/app/Components/texts/QNText';
import {FilterRow} from './FilterRow';

/**
 * Here loadCounts moves from the top level into data, while the other fields of TasksFilterData
 * stay direct props.
 */
type TasksFilterProps = LightboxProps &
  Omit<TasksFilterData, 'loadCounts'> & {data: Pick<TasksFilterData, 'loadCounts'> & {close?(): void}};

/**
 * The event with the new filter is sent after this time. The dialog no longer covers the list then, so the member sees
 * how the list changes.
 */
const MS_UNTIL_ANNOUNCED = 400;

export class TasksFilter extends BaseLightbox<TasksFilterProps, LightboxState & {counts?: TaskCounts}> {
  /**
   * Set by the first choice and not reset, so further taps while the dialog is closing do nothing.
   */
  private hasChosen = false;

  constructor(props: TasksFilterProps) {
    super(props);
    QNAnalyticsController.startScreen('Tasks Filter Screen');
  }

  componentDidMount() {
    super.componentDidMount();
    // This event reports the numbers for all projects together, so it isn't used for the tasks of one project.
    if (!this.props.workspaceId) this.addListener(EVENT.TASKS._COUNTS_UPDATED, this.setCounts);
    // The rows are drawn without badges until this ends. If loadCounts fails, setCounts isn't
    // reached and the counts stay as they were.
    void tryAndLog('Counting the tasks', async () => this.setCounts(await this.props.data.loadCounts()));
  }

  /**
   * An arrow function keeps this bound when it is handed to addListener.
   */
  private setCounts = (counts?: TaskCounts) => this.setStateWrapper({counts});

  _getAnalyticsPage() {
    return ANALYTICS_PAGES.TASKS._FILTER;
  }

  private choose(filter: string) {
    if (this.hasChosen) return;
    this.hasChosen = true;
    this.trackAnalyticsTap('task filter selected');
    this.trackAnalyticsTap('task_mgmt_change_filter', {origin: ANALYTICS_PAGES.TASKS.PARAMS._ORIGIN});
    this.props.onFilterChanged?.(filter, this.props.workspaceId);
    this._dismiss();
    // The timer isn't tied to the component, so the event is still sent after the lightbox has
    // gone.
    setTimeout(() => AppEventBus.asyncEmit(EVENT.TASKS._FILTER_SELECTED, filter), MS_UNTIL_ANNOUNCED);
  }

  _innerRender() {
    return (
      <View style={styles.screen}>
        <View role="dialog" aria-modal aria-label="Filters" style={styles.sheet}>
          <QNText accessibilityRole="header" style={styles.title}>
            Filters
          </QNText>
          {TASK_FILTERS.map(filter => (
            <FilterRow
              key={filter.key}
              filter={filter}
              count={this.state.counts?.[filter.key]}
              isSelected={filter.key === this.props.selectedFilter}
              onPress={() => this.choose(filter.key)}
            />
          ))}
          <BottomInset />
        </View>
      </View>
    );
  }
}

/**
 * The screen fills the lightbox, and flex-end moves the sheet to its lower edge.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, width: '100%', justifyContent: 'flex-end'},
  sheet: {
    paddingTop: 20,
    paddingBottom: SCREEN._IS_IPHONE_X ? 34 : 14,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.WHITE._ONE,
  },
  title: {marginBottom: 12, textAlign: 'center', fontWeight: '500', fontSize: 18, lineHeight: 22},
});
