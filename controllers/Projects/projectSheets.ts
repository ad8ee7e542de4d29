/*
 * Opens the modal and the sheets that belong to projects: the move to another stage, the list of
 * tasks and the choice of a sort order. The sort order that is marked comes from the projects
 * store. A choice goes to the caller's callback, and the store is only read here, so the caller
 * has to apply the new order.
 */
import {SORT_PROJECT_PROPERTIES} from '@/constants/DomainConstants/SORT_PROJECT_PROPERTIES';
import {Screens} from '@/constants/Screens';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {DataOf} from '@/navigation/ScreenProps';
import type {SortParams} from '@/stores/ProjectsStore';
import {rootStore} from '@/stores/rootStore';

/** `data` comes from `WorkspaceController.getMoveWorkspaceToStageData`. */
export const moveToStage = (data: DataOf<typeof PrivateRoutes.MoveToStage>) =>
  openModal({
    name: PrivateRoutes.MoveToStage,
    passProps: {data},
    title: 'Move To',
    closeId: Screens.PIPELINE.WORKSPACE.MOVE_TO_STAGE._CLOSE,
    options: {modalPresentationStyle: 'pageSheet'},
  });

export const showTasksListModal = (data: {workspaceId: string; workspaceName?: string}) =>
  ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.ProjectTasks}, data);

/**
 * Rows are compared by `key`, so the mark doesn't depend on both sides holding the same object.
 */
export const getSortingTypes = (onChosen: (sortBy: SortParams['sortBy']) => void) =>
  SORT_PROJECT_PROPERTIES.map(sortBy => ({
    title: sortBy.selectorName,
    isSelected: sortBy.key === rootStore.projectsStore.sortParams.sortBy.key,
    opensNothing: true,
    // Passes the whole entry, not just its key, because that is the form in which `sortParams`
    // holds it.
    callBack: () => onChosen(sortBy),
  }));

export const showSortBy = (onChosen: (sortBy: SortParams['sortBy']) => void) =>
  ActionSheetPresenter.showListPicker({
    title: 'Sort projects by',
    isBigHeader: false,
    noFixedHeight: true,
    analytics: {eventName: 'action_sheet', pageName: 'Select Pipeline Sort Type Sheet Screen'},
    // The rows are made when the picker asks for them, so the mark follows the store's order at
    // that time.
    getData: () => getSortingTypes(onChosen),
  });
