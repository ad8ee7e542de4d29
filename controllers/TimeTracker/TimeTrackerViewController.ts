import {TimeTrackerController, type TrackedProject} from '@/controllers/TimeTracker/TimeTrackerController';
import {withInstance} from '@/core/withInstance';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** Opens the screens of the time tracker. */
export const TimeTrackerViewController = withInstance({
  /** Without a project the tracked one stays. */
  showTrackTimeSheet(project?: TrackedProject) {
    if (project) TimeTrackerController.instance.setTrackedWorkspace(project);
    return ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.TrackTimeActionSheet}, {});
  },
});
