/*
 * Lets the member pick a project for a payment, and tells whether it was added. Saving lies
 * between the two functions and is up to the caller, who passes the outcome as `isAdded`.
 */
import {pushAttachToWorkspace} from '@/controllers/Projects/attachProject';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import type {ProjectReference} from '@/stores/financeRecords';

type Asking = {componentId: string; type: 'expense' | 'transaction'; page: string};

export const pickProject = ({componentId, type, page}: Asking, onPicked: (project: ProjectReference) => void) =>
  pushAttachToWorkspace(
    {
      type,
      disableCreateProject: true,
      // The picker is closed before the choice is reported, so `onPicked` can show something on
      // the screen below.
      onWorkspaceChosenCallback(workspace, workspaceId, pickerId) {
        NavigationAdapter.pop(pickerId);
        // If no workspace comes back, the id is empty. connectProject refuses an empty project id
        // and resolves to false, so nothing is sent.
        const {id = '', name} = workspace?.event ?? {};
        onPicked({workspaceId: workspaceId ?? undefined, id, name: name ?? ''});
      },
    },
    'What project is this for?',
    componentId,
    page,
  );

export function tellOfProject(what: 'Expense' | 'Transaction', {name}: ProjectReference, isAdded: boolean) {
  if (isAdded) notices.success(`${what} was added to: ${name}.`);
  else notices.error(`${what} was not added\nTry again later or contact support.\nProject name: ${name}`);
}
