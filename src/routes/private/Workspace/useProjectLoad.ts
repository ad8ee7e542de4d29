/*
 * Holds the project of a screen together with the state of its loading. What is already in the
 * model or was passed in is shown first, and reload then requests the newest data. An answer leads
 * to onLoaded, onDeleted or a failure, whose form depends on whether there is loaded data to keep
 * on screen.
 */
import {useRef, useState} from 'react';
import {WORKSPACE_ACTION} from '@/constants/AppConstants/WORKSPACE_ACTION';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import type {ValueOf} from '@/constants/ValueOf';
import {LatestRequest} from '@/core/LatestRequest';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {notices} from '@/navigation/notices';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {LOAD_PROBLEM} from './ProjectErrorView';
import type {ProjectScreenData, ShownProject} from './ShownProject';

const {_LOADING, _IDLE, _ERROR} = SCREEN_STATES;

interface ProjectLoad {
  onLoaded(): void;
  onDeleted(): void;
}

/** If the project was loaded before, its old data is shown until the request has finished. */
export function useProjectLoad(
  {extra: {workspaceId}, workspace, selectedView, stageId}: ProjectScreenData,
  {onLoaded, onDeleted}: ProjectLoad,
) {
  const held = WorkspaceController.getWorkspaceById(workspaceId);
  const first = useRef<ShownProject | undefined>(undefined);
  // Set once and kept, so the screen still has a project if the model has none later.
  first.current ??= workspace?.() ?? held;
  // The model's project wins once it has an event; until then the first one found is used.
  const project = held?.event ? held : first.current;

  // A project whose feed is held starts as idle, so its old data shows without a loading state.
  const [isLoadingCompleted, setStatus] = useState<ValueOf<typeof SCREEN_STATES>>(held?.feed ? _IDLE : _LOADING);
  const status = useRef(isLoadingCompleted);
  // The ref changes at once, while the state changes with the next render. After its await, reload
  // would otherwise read the status of an older render.
  const turnTo = (next: ValueOf<typeof SCREEN_STATES>) => {
    status.current = next;
    setStatus(next);
  };

  const [loads, setLoads] = useState(0);

  // Responses that arrive after the screen has closed are ignored.
  const requests = useRef(new LatestRequest()).current;
  useOnMount(() => () => requests.invalidate());

  const reload = async (isQuiet = false) => {
    if (!project) return;
    if (status.current === _ERROR) turnTo(_LOADING);
    const isOpen = requests.start();
    const [{action, entity}] = await WorkspaceController.refreshSpecificWorkspace(
      project as NonRealmWorkspace,
      selectedView,
      stageId,
    );
    // A closed screen must neither change its state nor call back.
    if (!isOpen()) return;
    if (action === WORKSPACE_ACTION._DELETED) return onDeleted();
    if (entity?.isLoadingCompleted === _IDLE) {
      turnTo(_IDLE);
      setLoads(count => count + 1);
      return onLoaded();
    }
    // With nothing loaded yet, the whole screen turns to the error. Otherwise the old data stays,
    // and a notice offers to try again, unless the reload was quiet.
    if (status.current !== _IDLE) turnTo(_ERROR);
    else if (!isQuiet) void notices.failure(LOAD_PROBLEM, reload);
  };

  return {project, isLoadingCompleted, loads, reload};
}
