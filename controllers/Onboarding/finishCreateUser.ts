import {authenticationFinished} from '@/controllers/Login/authenticationFinished';
import type {LoginResponse} from '@/core/AuthService';
import {StatsigController} from '@/core/StatsigController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserService} from '@/core/UserService';
import {UserController} from '@/model/controllers/UserController';
import {rootStore} from '@/stores/rootStore';

const GROUPS_TIMEOUT_MS = 2000;

/** The next steps of the sign-up depend on the new member's groups in the experiments. */
async function findGroups() {
  await StatsigController.init();
  const user = UserController.getConnectedUserEnt();
  if (user) await StatsigController.updateUserData(user);
  StatsigController.verifyAATest();
}

/** Logs the new member in and saves their answers. Never rejects, because the account has already been created. */
export async function finishCreateUser(record: LoginResponse) {
  await tryAndLog('Signing the new member in', () =>
    authenticationFinished(record, 'register', 'native', 'workflow_signup_form'),
  );
  await tryAndLog('The groups of the new member', findGroups, GROUPS_TIMEOUT_MS);
  const {intentData, hdyhau} = rootStore.alternateOnboardingStore.alternateOnboardingData;
  const tags = {...intentData, ...hdyhau};
  if (Object.keys(tags).length) {
    await tryAndLog('Keeping the answers', () => UserService.setOnboardingQuizData(tags, String(record._id)));
  }
}
