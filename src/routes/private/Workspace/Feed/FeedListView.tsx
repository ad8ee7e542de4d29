/*
 * Shows the feed of a project as a list in sections, with rows for tasks, smart files and feed
 * items. `feedSections` derives the sections from the workspace, and `_renderItem` draws each row
 * by its kind. On mounting, the view subscribes to refresh events and counts the tasks. Reloading
 * goes through `_loadFeed`, which fetches through `WorkspaceController` and then calls
 * `_refreshState`. The task count is kept in the view's own state, separate from the feed.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {BaseParallaxListView, type ProjectPageProps, type ProjectPageState} from '../BaseParallaxListView';
import {FlowsPager} from '../Flows/FlowsPager';
import {TasksSection} from '../TasksSection';
import {FeedStaticActivityItemView} from './Activities/FeedStaticActivityItemView';
import {FeedItemRow} from './FeedItemRow';
import {type FeedRow, type FeedSection, feedSections} from './feedSections';

/**
 * The count is state because it is fetched separately from the workspace. It is 0 until the first
 * count arrives.
 */
interface FeedState extends ProjectPageState {
  tasksCount: number;
}

export class FeedListView extends BaseParallaxListView<FeedRow, FeedSection, ProjectPageProps, FeedState> {
  state: FeedState = {isLoading: true, tasksCount: 0};
  _pageColor: string = Colors.WHITE._ONE;

  /**
   * The first event calls `_refreshState` without fetching, the second fetches the feed first, and
   * the third concerns only the task count. The handlers are arrow functions, so they keep `this`
   * when passed on.
   */
  componentDidMount() {
    super.componentDidMount();
    QNAnalyticsController.startScreen('Feed');
    void this._refreshTasksCount();
    this.addListener(EVENT.MODAL._REFRESH_FEED_VIEW, this._refreshState);
    this.addListener(EVENT.MODAL._REFRESH_FEED, this._refreshFeed);
    this.addListener(EVENT.MODAL._REFRESH_TASKS_COUNT, this._refreshTasksCount);
  }

  /**
   * Wrapped so that an argument passed by the event can't end up as `full`.
   */
  _refreshFeed = () => this._loadFeed();

  /** Called after the member has sent an email from here, which may have moved the project to another stage. */
  _refreshWorkspace = () => this._loadFeed(true);

  /**
   * Fetches the whole workspace if `full` is set, otherwise just its feed. The state is refreshed
   * after the fetch has finished, and then the file list is told to refresh. If fetching fails,
   * neither happens and the error is logged.
   */
  async _loadFeed(full = false) {
    const {id} = this.props.workspace;
    const {getWorkspace, getWorkspaceFeed} = WorkspaceController;
    try {
      // Both functions were taken off `WorkspaceController` and are called without it, so they
      // can't rely on `this`.
      await (full ? getWorkspace(id) : getWorkspaceFeed(id));
      this._refreshState();
      void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FILE_LIST_);
    } catch (error) {
      this.log('_loadFeed - Error getting workspace feed', error);
    }
  }

  /**
   * If counting fails, the previous count stays on the screen.
   */
  _refreshTasksCount = async () => {
    try {
      const {all} = await TasksController.getProjectTasksCounts(this.props.workspace.id);
      this.setStateWrapper({tasksCount: all});
    } catch (error) {
      this.log('The tasks of the project could not be counted', error);
    }
  };

  _viewProjectTasks = () => {
    const workspace = this._getWorkspace();
    if (!workspace) return;
    const page = ANALYTICS_PAGES.FEED;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'view_project_tasks', {page});
    void ProjectViewController.showTasksListModal({
      workspaceId: workspace.id,
      workspaceName: workspace.eventName ?? '',
    });
  };

  /**
   * Rows for tasks and smart files have no feed item that could be marked as seen.
   */
  _onView = (rows: FeedRow[]) => {
    for (const row of rows) {
      if (row.kind !== 'item') continue;
      WorkspaceController.markSingleFeedItemAsSeen(this.props.workspace.id, row.item);
    }
  };

  /**
   * Adds 'RE: ' just once: 'Menu' becomes 'RE: Menu', and 'RE: Menu' stays as it is. The check is
   * case-sensitive, so 're: Menu' gets the prefix too.
   */
  _reply = ({id, subject = ''}: NonRealmFeedItem) =>
    this._showComposer({
      fromReply: true,
      feedItemId: id,
      subject: subject.startsWith('RE:') ? subject : `RE: ${subject}`,
    });

  _openUser = (user: NonRealmUser) => this.props.userOnClick(user, 'activity tab');

  _getAnalyticsPage() {
    return ANALYTICS_PAGES.FEED;
  }

  _getAnalyticsUnique() {
    return 'feed_input';
  }

  /**
   * Builds the sections anew from the current workspace on each call, so they reflect what the
   * last fetch stored there.
   */
  _getSections() {
    return feedSections(this._getWorkspace());
  }

  /**
   * The keys are made together with the rows in `feedSections`. React needs them to be unique and
   * stable to keep rows apart when the feed changes.
   */
  _keyExtractor({key}: FeedRow) {
    return key;
  }

  /**
   * A section without a title gets no header. For dates, the `day` style comes second in the list
   * and so overrides the header's background.
   */
  _renderSection({section: {title, isDate}}: {section: FeedSection}) {
    if (!title) return null;
    return (
      <View style={[styles.header, isDate && styles.day]}>
        <PaperText accessibilityRole="header" aria-level={2} style={[Typography.emphasis12, styles.title]}>
          {title}
        </PaperText>
      </View>
    );
  }

  /**
   * The workspace may be missing, in which case the row stays empty.
   */
  _renderItem({item: row, index, section}: {item: FeedRow; index: number; section: FeedSection}) {
    const workspace = this._getWorkspace();
    if (!workspace) return null;
    switch (row.kind) {
      case 'tasks':
        return <TasksSection count={this.state.tasksCount} onPress={this._viewProjectTasks} style={styles.tasks} />;
      case 'flows':
        // A single smart file gets extra space below it.
        return (
          <FlowsPager
            flows={row.flows}
            workspaceId={workspace.id}
            page={ANALYTICS_PAGES.FEED}
            style={[styles.flows, row.flows.length === 1 && styles.onlyFlow]}
          />
        );
      // The remaining kind is a feed item. Each is followed by a space of 20, except the last of
      // its section with 12: three items are followed by 20, 20 and 12.
      default:
        return (
          <>
            <View style={styles.row}>
              <FeedItemRow
                feedItem={row.item}
                workspace={workspace}
                componentId={this.props.componentId}
                onReply={this._reply}
                onUserPress={this._openUser}
              />
            </View>
            {/* A view of its own, and not the row's padding: browsers can't keep the scroll position at a row whose
                padding changes. */}
            <View style={index === section.data.length - 1 ? styles.dayEnd : styles.gap} />
          </>
        );
    }
  }

  /**
   * The static activity view gets no feed item here, just the workspace, and closes the list.
   */
  _renderListFooterComponent() {
    const workspace = this._getWorkspace();
    return workspace ? (
      <View style={styles.footer}>
        <FeedStaticActivityItemView workspace={workspace} />
      </View>
    ) : null;
  }

  _renderListEmptyComponent() {
    return (
      <View style={styles.empty}>
        <PaperText style={styles.invitation}>Collaborate. Message. Send files.</PaperText>
      </View>
    );
  }
}

/**
 * The large bottom padding of the footer leaves room to scroll the last entry up from the lower
 * edge.
 */
const styles = StyleSheet.create({
  header: {paddingHorizontal: 16, backgroundColor: Colors.WHITE._THREE},
  day: {paddingBottom: 6, backgroundColor: Colors.WHITE._ONE},
  title: {lineHeight: 26, letterSpacing: 0.4, color: Colors.GREY._TWO},
  tasks: {paddingBottom: 16},
  flows: {backgroundColor: Colors.WHITE._THREE},
  onlyFlow: {paddingBottom: 12},
  row: {paddingHorizontal: 12},
  gap: {height: 20},
  dayEnd: {height: 12},
  footer: {paddingBottom: 120},
  empty: {paddingTop: 132},
  invitation: {textAlign: 'center', fontSize: 18, lineHeight: 22, fontWeight: 'bold'},
});
