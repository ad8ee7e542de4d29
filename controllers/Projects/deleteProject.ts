/*
 * Deletes a project in two steps: the server is asked whether deletion is allowed, then the member
 * confirms it in an action sheet. If it isn't allowed, an alert offers archiving instead. The
 * removal itself happens in the sheet's submit handler, after the project's screen has been told
 * to close.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {checkIsDeletableWorkspace, WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showAlert} from '@/platform/dialogs';
import {openArchiveReasons} from './archiveReasons';

/** Enough time for the project's screen to close. */
const MS_UNTIL_DELETED = 1000;

const track = (event: string, action: string, properties?: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(event, action, properties);

/** Asks the server first: a project with payments or a signed contract can only be archived. */
export async function deleteWorkspaceWithConfirmation({id}: {id: string}, componentId: string) {
  // Tracked before the check, so a tap counts even if the check fails or deletion is refused.
  track(ANALYTICS_EVENT_NAMES._TAPPED, 'more_project_actions', {type: 'delete_workspace'});
  try {
    const isDeletable = await checkIsDeletableWorkspace(id);
    // Looked up after the request, since the model may have changed while it ran. A missing
    // project ends in the same notice as a failed check.
    const workspace = WorkspaceController.getWorkspaceById(id);
    if (!workspace) throw new Error('The project is no longer in the model');
    // Awaited so that a failure to open the sheet also reaches the catch block. It doesn't cover
    // the later removal, which runs from `onSubmit`.
    if (isDeletable) await openWorkspaceRemoveConfirmation(workspace, componentId);
    else offerArchive(workspace);
  } catch (error) {
    Log.error('A project could not be checked before its deletion', error);
    notices.error('An error occurred, please try again later.');
  }
}

function offerArchive(workspace: NonRealmWorkspace) {
  showAlert(
    'Project cannot be deleted',
    '\nThese projects have related payments or a signed contract so they can only be archived.\n',
    [
      {text: 'Archive project', onPress: () => void openArchiveReasons(workspace)},
      {text: 'Cancel', style: 'cancel'},
    ],
  );
}

export function openWorkspaceRemoveConfirmation({id, eventName = ''}: NonRealmWorkspace, componentId: string) {
  return ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.WorkspaceDeleteConfirmation},
    {
      title: `Delete ${eventName}?`,
      subtitle:
        'This will PERMANENTLY remove all data associated with this workspace, including all the files and ' +
        `communications within it. Are you sure you want to delete "${eventName}"?`,
      submitButtonText: 'YES, DELETE',
      cancelButtonText: "DON'T DELETE",
      analytics: {mainEvent: 'load', pageName: 'project', eventName: 'delete_workspace_confirmation'},
      // The order matters: the modal is dismissed first, then the wait of 1000 ms lets it close,
      // and only then is the project removed. Removing it sooner would take the data away from a
      // screen that is still visible.
      async onSubmit() {
        track(ANALYTICS_EVENT_NAMES._ACTION, 'delete_workspace');
        NavigationAdapter.dismissModal(componentId, 'delete project');
        await wait(MS_UNTIL_DELETED);
        await WorkspaceController.removeWorkspace(id, {workspaceName: eventName ?? ''});
      },
      onCancel: () => track(ANALYTICS_EVENT_NAMES._ACTION, 'dont_delete_workspace'),
      // The sheet passes its own overlay id, which is unrelated to `componentId`, the project's
      // screen.
      onClose: (sheetId: string) => NavigationAdapter.dismissOverlay(sheetId),
    },
  );
}
