/*
 * Opens the screen on which the member picks a project for something, either pushed onto the
 * current stack or as a modal. Both ways share one layout, and the choice comes back through the
 * callback in `data`, not through a return value.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ScreenLayout} from '@/navigation/ScreenProps';

export interface AttachProjectData {
  /** Called without a project if the member wants a new one. It gets the `name` if `showChooseName` is set. */
  onWorkspaceChosenCallback(
    workspace: NonRealmWorkspace | undefined,
    workspaceId: string | null,
    componentId: string,
    name?: string,
  ): void;
  /** What is being attached: "task", "expense", a kind of file. */
  type?: string;
  /**
   * Without it, the callback can't count on a `name` for a new project.
   */
  showChooseName?: boolean;
  disableCreateProject?: boolean;
}

/**
 * `isPushed` must match how the screen is opened, because the leave button is made for one case or
 * the other.
 */
const attachScreen = (data: AttachProjectData, title: string, isPushed: boolean, page?: string): ScreenLayout => ({
  name: PrivateRoutes.AttachProject,
  passProps: {data, page},
  options: {
    layout: {componentBackgroundColor: Colors.WHITE._ONE},
    topBar: {
      visible: true,
      drawBehind: false,
      noBorder: true,
      elevation: 0,
      title: {text: title, ...DESIGN._TITLE},
      leftButtons: [{...leaveButton(isPushed, Screens.PIPELINE.ATTACH_PROJECT), testID: 'e2e_rules'}],
    },
  },
});

/**
 * `componentId` is the screen whose stack receives the new one.
 */
export const pushAttachToWorkspace = (data: AttachProjectData, title: string, componentId: string, page?: string) =>
  NavigationAdapter.push(componentId, {component: attachScreen(data, title, true, page)});

/**
 * A modal starts a stack of its own, so no `componentId` is needed.
 */
export const showAttachToWorkspace = (data: AttachProjectData, title: string) =>
  NavigationAdapter.showModal({stack: {children: [{component: attachScreen(data, title, false)}]}});
