import {TimeTrackerController, type TrackedProject} from '@/controllers/TimeTracker/TimeTrackerController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** Opens the screens of the time tracker. */
export class TimeTrackerViewController {
  private static _instance?: TimeTrackerViewController;

  static get instance() {
    TimeTrackerViewController._instance ??= new TimeTrackerViewController();
    return TimeTrackerViewController._instance;
  }

  /** Without a project the tracked one stays. */
  showTrackTimeSheet(project?: TrackedProject) {
    if (project) TimeTrackerController.instance.setTrackedWorkspace(project);
    return ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.TrackTimeActionSheet}, {});
  }
}
