import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {SHOW_WORKSPACE} from '@/constants/AppConstants/SHOW_WORKSPACE';
import {Screens} from '@/constants/Screens';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ScreenLayout} from '@/navigation/ScreenProps';
import {showWorkspaceModal} from './openProject';

/** `componentId` is the id of the screen with the form. */
type OnFinish = (project: {id: string}, componentId: string) => void;

export interface CreateProjectData {
  analyticsSource: string;
  onFinishCreateProject: OnFinish;
  /** If the form was pushed onto another screen, it has a back button. In a modal, it has a close button. */
  isPushed: boolean;
}

const createScreen = (data: CreateProjectData): ScreenLayout => ({
  name: PrivateRoutes.CreateProject,
  passProps: {data},
  options: {
    modalPresentationStyle: 'fullScreen',
    topBar: {
      visible: true,
      drawBehind: false,
      animate: true,
      noBorder: true,
      title: {text: 'Create project', ...DESIGN._TITLE},
      leftButtons: [{...leaveButton(data.isPushed, Screens.PIPELINE.CREATE_PROJECT), testID: 'e2e_rules'}],
    },
  },
});

export const pushCreateEvent = (componentId: string, analyticsSource: string, onFinishCreateProject: OnFinish) =>
  NavigationAdapter.push(componentId, {
    component: createScreen({analyticsSource, onFinishCreateProject, isPushed: true}),
  });

/** Opens the form for a new project. Without `onCreated`, the new project's details open afterwards. */
export function openCreateEventModal(analyticsSource: string, onCreated?: (project?: NonRealmWorkspace) => void) {
  const onFinishCreateProject: OnFinish = async ({id}, componentId) => {
    const workspace = WorkspaceController.getWorkspaceById(id);
    if (onCreated) {
      onCreated(workspace);
      NavigationAdapter.dismissModal(componentId, 'create project');
    } else if (workspace) {
      const {_PUSH, OPENED_ON} = SHOW_WORKSPACE;
      await showWorkspaceModal({workspace, componentId, order: _PUSH, selectedView: OPENED_ON._DETAILS});
    }
  };
  const component = createScreen({analyticsSource, onFinishCreateProject, isPushed: false});
  return NavigationAdapter.showModal({stack: {children: [{component}]}});
}
