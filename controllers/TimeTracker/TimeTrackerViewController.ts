/*
 * Opens the two views of the stopwatch: the action sheet for tracking, and the modal form for
 * saving the tracked time. The project is handed over through the shared `TimeTrackerController`,
 * not as a parameter of the screen.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TimeTrackerController, type TrackedProject} from '@/controllers/TimeTracker/TimeTrackerController';
import {withInstance} from '@/core/withInstance';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

export const TimeTrackerViewController = withInstance({
  /** Without `project`, the stopwatch keeps its current one. */
  showTrackTimeSheet(project?: TrackedProject) {
    // Runs before the sheet opens, so that the sheet finds the new project. Without the check, a
    // missing project would replace the tracked one.
    if (project) TimeTrackerController.instance.setTrackedWorkspace(project);
    return ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.TrackTimeActionSheet});
  },

  // The Save button has an id but no handler, so the code that reacts to a tap must recognise it
  // by `Screens.TRACK_TIME._SAVE`.
  showTrackTime: () =>
    openModal({
      name: PrivateRoutes.TrackTimeSave,
      title: 'Save tracked time',
      closeId: Screens.TRACK_TIME._CLOSE,
      options: {
        modalPresentationStyle: 'pageSheet',
        layout: {componentBackgroundColor: Colors.WHITE._ONE},
        topBar: {
          animate: true,
          drawBehind: false,
          rightButtons: [
            {
              id: Screens.TRACK_TIME._SAVE,
              icon: ICON_IMAGE.NAV_BAR._SAVE,
              color: Colors.BLUE._THREE,
              accessibilityLabel: 'Save',
            },
          ],
        },
      },
    }),
});
