import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {memberRecords} from '@/model/controllers/UserStoreAccessors';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {rootStore} from '@/stores/rootStore';

let isProjectRefreshSkipped = false;

/** A tap on a notification opens a project, so the next return to the app must not refresh the open one. */
export function setIsIgnoreAppStateChange(isIgnored: boolean) {
  isProjectRefreshSkipped = isIgnored;
}

function refreshOpenProject() {
  if (!isProjectRefreshSkipped) WorkspaceController._refreshSomeWorkspace(false);
  isProjectRefreshSkipped = false;
}

async function refreshSignatures() {
  const response = await UserController.getAllEmailSignatures();
  const signatures = response?.email_signatures as RawRecord[] | undefined;
  if (signatures?.length) UserController.setEmailSignatures(signatures);
}

export async function fetchQnDataOnActive() {
  if (UserController.getConnectedUser(true) && rootStore.deepLinkingStore.isCompanyFetched) return;
  await tryAndLog('The company', CompanyController.onActive);
  await tryAndLog('The open project', refreshOpenProject);
  await tryAndLog('The email signatures', refreshSignatures);
  await tryAndLog('The member', () => UserController.refreshConnectedUser());
  memberRecords.reportChanged(); // screens that opened without a connection still wait for them
}
