/*
 * Opens the two screens of the client workspace: the workspace itself as a modal, and the list of
 * all projects as a push from the component that asks for it. Both screens receive their data as
 * `passProps`.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ScreenProps} from '@/navigation/ScreenProps';

export const openClientWorkspace = (contactId: string, source: string) =>
  openModal({
    name: PrivateRoutes.ClientWorkspace,
    passProps: {contactId, source},
    closeId: Screens.CLIENT_WORKSPACE._CLOSE,
    testID: TestIds.CLIENT_WORKSPACE._CLOSE_BUTTON,
    options: {popGesture: false, topBar: {drawBehind: true, background: {color: Colors._TRANSPARENT}}},
  });

interface ContactProjects {
  componentId: string;
  name: string;
  contactId: string;
  /**
   * Taken from the props of the target screen, so the compiler reports a mismatch between the two.
   */
  groups: ScreenProps[typeof PrivateRoutes.AllProjects]['groups'];
}

/**
 * `componentId` and `name` are used up here, and the rest reaches the screen as props. The name
 * "Ann" gives the title "Ann projects".
 */
export const openClientWorkspaceAllProjects = ({componentId, name, ...passProps}: ContactProjects) =>
  NavigationAdapter.push(componentId, {
    component: {
      name: PrivateRoutes.AllProjects,
      passProps,
      options: {
        topBar: {
          title: {text: `${name} projects`},
          leftButtons: [
            {
              id: Screens.CLIENT_WORKSPACE_All_PROJECTS._CLOSE,
              testID: TestIds.CLIENT_WORKSPACE_All_PROJECTS._CLOSE_BUTTON,
              icon: ICON_IMAGE.NAV_BAR._BACK,
              color: Colors.GREY._TWO,
            },
          ],
        },
      },
    },
  });
