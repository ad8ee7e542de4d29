import {ensureTestFile} from '@/controllers/Onboarding/testFile';
import {isDeleted} from '@/core/isDeleted';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowController} from '@/model/controllers/FlowController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {getSetupGuideData} from './guideEntries';

const knownId = () => getSetupGuideData().setupGuideTestFileId;

let asked: Promise<string> | undefined;

/**
 * False only when the server has said that there is no such file, as the member may have deleted its project, or that it
 * is one of their other business.
 */
async function isThere(flowId: string) {
  await FlowController.refreshFlow({flowId});
  const companyId = FlowController.getFlowWithId(flowId)?.companyId;
  return FlowController.isFlowValid(flowId) && (!companyId || companyId === CompanyController.getConnectedCompanyId());
}

/** False only when the server has no such project any more, or when it is not one of this business. */
export async function isTestProjectThere() {
  const {testProjectId} = getSetupGuideData();
  if (!testProjectId) return false;
  return WorkspaceController.getWorkspace(testProjectId).then(
    project => project.creatorCompanyId === CompanyController.getConnectedCompanyId(),
    failure => !isDeleted(failure),
  );
}

async function findOrMake() {
  if (!knownId()) await UserController.refreshConnectedUser(); // another device may have made it
  const id = knownId();
  if (id && (await isThere(id))) return id;
  return ensureTestFile((await isTestProjectThere()) ? getSetupGuideData().testProjectId : undefined);
}

/** The file with which a new member tries everything. Who asks while it is being made gets the same one. */
export function getTestFileId() {
  asked ??= findOrMake().finally(() => {
    asked = undefined;
  });
  return asked;
}

/** Has the file ready before a step asks for it. After a failure that step tries again. */
export async function createTestFileIfNeeded() {
  if (knownId()) return;
  LoadingViewController.showLoading();
  await tryAndLog('Making the test file', getTestFileId);
  LoadingViewController.dismissLoading();
}
