/*
 * Builds the layout with which the navigation opens a project as a full-screen modal. The top bar
 * is transparent and drawn over the content, and its title is a component of its own that shows or
 * changes the stage. Both the screen and that title component receive their data from the
 * arguments. Nothing is opened here: the caller passes the result on to the navigation.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {DeviceInfoController} from '@/core/DeviceInfoController';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {DataOf, ScreenLayout} from '@/navigation/ScreenProps';
import {IS_IPHONE} from '@/platform/device';

/**
 * The API level of Android 9. Level 27 still gets the animation, level 28 doesn't.
 */
const ANDROID_9 = 28;

/** On Android 9 and newer, the animation isn't smooth, because the project's first frame takes long to render. */
const hasAnimation = () => IS_IPHONE || DeviceInfoController.getAPILevelSyncWrapper() < ANDROID_9;

export function projectScreen(workspaceId: string, data: DataOf<typeof PrivateRoutes.Project>): ScreenLayout {
  // One object serves all four transitions below, so opening and closing are either all animated
  // or all not. With `waitForRender`, the navigation holds the transition back until the new
  // screen has rendered.
  const transition = {waitForRender: true, enabled: hasAnimation()};
  return {
    name: PrivateRoutes.Project,
    passProps: {data},
    options: {
      modalPresentationStyle: 'fullScreen',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      statusBar: {style: 'light'},
      topBar: {
        visible: true,
        animate: true,
        drawBehind: true,
        noBorder: true,
        elevation: 0,
        background: {color: Colors._TRANSPARENT},
        title: {
          component: {
            name: PublicRoutes.NavBarMoveToStage,
            alignment: 'center',
            passProps: {data: {workspaceId, workspace: data.workspace}},
          },
        },
        leftButtons: [
          {
            id: Screens.PIPELINE.WORKSPACE._CLOSE,
            testID: TestIds.PROJECT.VIEW._CLOSE_BUTTON,
            icon: ICON_IMAGE.NAV_BAR._CLOSE,
            color: Colors.WHITE._ONE,
          },
        ],
      },
      animations: {push: transition, showModal: transition, dismissModal: transition, pop: transition},
    },
  };
}
