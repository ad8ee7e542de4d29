/*
 * Runs the search for a project and reports the member's choice through the callback in `data`. A
 * tap on a result reports at once; a tap on create reports at once or after a name has been
 * entered in an action sheet. Both go through `report`, which does nothing once `leave` has marked
 * the screen as closed.
 */
import {useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import type {AttachProjectData} from '@/controllers/Projects/attachProject';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {dismissKeyboard} from '@/platform/keyboard';
import {usePagedSearch} from '@/src/app/Components/lists/usePagedSearch';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {findProjects} from './findProjects';

export interface AttachProjectProps {
  componentId: string;
  data: AttachProjectData;
  /** The name of the screen that has opened this one, for the analytics. */
  page?: string;
}

const {_BACK, _CLOSE} = Screens.PIPELINE.ATTACH_PROJECT;
const {_PAGE, _SELECT_EXISTING_PROJECT, _SELECT_NEW_PROJECT} = ANALYTICS_PAGES.ATTACH_PROJECT;
const {_LOAD, _TAPPED, _ACTION} = ANALYTICS_EVENT_NAMES;
const SELECT = 'select_project_for_template';

const track = (event: string, action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(event, action, {...properties});

/** Passes the chosen project to the caller, which then has to close this screen or open the next one. */
export function useAttachProjectViewController({componentId, data, page}: AttachProjectProps) {
  const {type, showChooseName, onWorkspaceChosenCallback} = data;
  // A ref, because the sheet's `onSubmit` must read the value at the time it runs, not the one
  // from when the sheet was opened.
  const isClosed = useRef(false);
  const {close} = useCloseScreen(componentId);

  // The flag is set before closing, so nothing that happens during the close can still report a
  // choice.
  const leave = () => {
    isClosed.current = true;
    close?.();
  };
  useNavigationScreen(componentId, {}, leave, buttonId => {
    if (buttonId === _BACK || buttonId === _CLOSE) leave();
  });
  useOnMount(() => {
    QNAnalyticsController.startScreen(_PAGE);
    track(_LOAD, SELECT, {page});
  });

  // Without a workspace the choice is a new project: the callback gets undefined, null for the id,
  // the component id, and the name if one was asked for.
  const report = (workspace?: NonRealmWorkspace, name?: string) => {
    if (isClosed.current) return;
    track(_ACTION, workspace ? _SELECT_EXISTING_PROJECT : _SELECT_NEW_PROJECT, {type});
    onWorkspaceChosenCallback(workspace, workspace?.id ?? null, componentId, name);
  };
  const onTap = () => {
    dismissKeyboard();
    track(_TAPPED, SELECT, {page});
  };

  // usePagedSearch is a hook, so no early return may come before this one.
  return {
    ...usePagedSearch(findProjects),

    onProjectPress(workspace: NonRealmWorkspace) {
      onTap();
      report(workspace);
    },

    onCreatePress() {
      onTap();
      // Without the name step, `report` gets no arguments, and the caller receives an undefined
      // name.
      if (!showChooseName) return report();
      const onSubmit = ({title}: {title: string}) => report(undefined, title);
      void ActionSheetPresenter.showActionSheetOverlay(
        {screen: PrivateRoutes.FlowActionRename},
        {title: 'Draft', isChooseWorkspaceName: true, onSubmit},
      );
    },
  };
}
