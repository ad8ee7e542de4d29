/*
 * Compares the company in which a project was created with the one the member is connected to, and
 * offers to switch if they differ. The hook waits until the project carries a company id, checks
 * it a single time, and leaves the rest to the alert. Declining or a failed switch ends in
 * onLeave, so the project doesn't stay open under the wrong company.
 */
import {useEffect, useRef} from 'react';
import {MultiBrandController} from '@/controllers/Company/MultiBrandController';
import {WorkspaceViewController} from '@/controllers/Projects/WorkspaceViewController';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {IS_ANDROID} from '@/platform/device';
import {showAlert} from '@/platform/dialogs';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import type {ShownProject} from './ShownProject';

/** If the member has created the project in another of their companies, offers to switch to that company. */
export function useCompanyCheck(project: ShownProject | undefined, onLeave: () => void) {
  // A ref and not state, since setting it needs no render. It keeps the question from coming back
  // when the project is loaded again.
  const isChecked = useRef(false);
  // Stays undefined until a project with this field is there, and the effect below does nothing
  // until then.
  const companyId = project && 'creatorCompanyId' in project ? project.creatorCompanyId : undefined;

  const check = useLatestCallback((ownerId: string) => {
    if (isChecked.current) return;
    isChecked.current = true;
    if (isOwn(project) && ownerId !== CompanyController.getConnectedCompanyId())
      offerSwitch(ownerId, project?.id ?? '', onLeave);
  });
  useEffect(() => {
    if (companyId) check(companyId);
  }, [companyId, check]);
}

/**
 * Compares account ids. Without the first test, a creator without an account would match a user
 * without one, as undefined equals undefined.
 */
function isOwn(project?: ShownProject) {
  const creator = project?.creator;
  const accountId = creator && 'account' in creator ? creator.account?.id : undefined;
  return !!accountId && accountId === UserController.getConnectedUser().account?.id;
}

function offerSwitch(companyId: string, workspaceId: string, onLeave: () => void) {
  // An unknown company only leaves its name out of the text.
  const name = CompanyController.getCompanyById(companyId)?.name;
  const company = name ? ` - ${name}` : '';

  const switchCompany = async () => {
    try {
      await MultiBrandController.switchCompanyBrand(companyId);
    } catch (error) {
      Log.error('The business of a project could not be entered', error);
      showAlert('Failed to switch company', undefined, [{text: 'Ok', onPress: onLeave}]);
      return;
    }
    // On Android, switching the company has closed all screens, so the project has to be opened again.
    const {showWorkspaceWithJustId} = WorkspaceViewController;
    if (IS_ANDROID) await tryAndLog('Showing a project after the switch', () => showWorkspaceWithJustId(workspaceId));
  };
  showAlert(
    'Switch company?',
    `\nYou are trying to access a workspace that belongs to a different company of yours${company}.\n\n` +
      'To view the workspace, switch companies.',
    [
      {text: 'Don’t switch', style: 'cancel', onPress: onLeave},
      {text: 'Switch & view workspace', onPress: switchCompany},
    ],
  );
}
