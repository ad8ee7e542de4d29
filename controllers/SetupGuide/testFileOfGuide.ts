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

/** False only if the server has said that the file doesn't exist any more or belongs to another company. */
async function isThere(flowId: string) {
  await FlowController.refreshFlow({flowId});
  const companyId = FlowController.getFlowWithId(flowId)?.companyId;
  return FlowController.isFlowValid(flowId) && (!companyId || companyId === CompanyController.getConnectedCompanyId());
}

/** If the server can't be reached, the project counts as existing, so that no second one is created. */
export async function isTestProjectThere() {
  const {testProjectId} = getSetupGuideData();
  if (!testProjectId) return false;
  return WorkspaceController.getWorkspace(testProjectId).then(
    project => project.creatorCompanyId === CompanyController.getConnectedCompanyId(),
    failure => !isDeleted(failure),
  );
}

async function findOrMake() {
  if (!knownId()) await UserController.refreshConnectedUser(); // another device may have created it
  const id = knownId();
  if (id && (await isThere(id))) return id;
  return ensureTestFile((await isTestProjectThere()) ? getSetupGuideData().testProjectId : undefined);
}

/** Creates the file if there is none. Calls at the same time get the same file. */
export function getTestFileId() {
  asked ??= findOrMake().finally(() => {
    asked = undefined;
  });
  return asked;
}

/** Creates the test file before a step needs it. If this fails, the step tries again. */
export async function createTestFileIfNeeded() {
  if (knownId()) return;
  LoadingViewController.showLoading();
  await tryAndLog('Making the test file', getTestFileId);
  LoadingViewController.dismissLoading();
}
