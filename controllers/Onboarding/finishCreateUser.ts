import {authenticationFinished} from '@/controllers/Login/authenticationFinished';
import type {LoginAnswer} from '@/core/AuthService';
import {attempt} from '@/core/attempt';
import {StatsigController} from '@/core/StatsigController';
import {UserService} from '@/core/UserService';
import {UserController} from '@/model/controllers/UserController';
import {rootStore} from '@/stores/rootStore';

const MOST_MS_FOR_GROUPS = 2000;

/** The first steps differ between the groups of an experiment. */
async function findGroups() {
  await StatsigController.init();
  const user = UserController.getConnectedUserEnt();
  if (user) await StatsigController.updateUserData(user);
  StatsigController.verifyAATest();
}

/** The account stands already: what fails from here on costs the member nothing. */
export async function finishCreateUser(record: LoginAnswer) {
  await attempt('Signing the new member in', () =>
    authenticationFinished(record, 'register', 'native', 'workflow_signup_form'),
  );
  await attempt('The groups of the new member', findGroups, MOST_MS_FOR_GROUPS);
  const {intentData, hdyhau} = rootStore.alternateOnboardingStore.alternateOnboardingData;
  const tags = {...intentData, ...hdyhau};
  if (Object.keys(tags).length) {
    await attempt('Keeping the answers', () => UserService.setOnboardingQuizData(tags, String(record._id)));
  }
}
