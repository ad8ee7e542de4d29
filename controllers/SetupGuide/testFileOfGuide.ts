import {ensureTestFile} from '@/controllers/Onboarding/testFile';
import {attempt} from '@/core/attempt';
import {UserController} from '@/model/controllers/UserController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {getSetupGuideData} from './guideEntries';

const knownId = () => getSetupGuideData().setupGuideTestFileId;

let asked: Promise<string> | undefined;

async function findOrMake() {
  if (!knownId()) await UserController.refreshConnectedUser(); // another device may have made it
  return knownId() ?? ensureTestFile();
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
  await attempt('Making the test file', getTestFileId);
  LoadingViewController.dismissLoading();
}
