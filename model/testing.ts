import {StoreAccess} from '@/core/StoreAccess';
import type {startForTests} from '@/service/testing';
import {rootStore} from '@/stores/rootStore';
import {UserController} from './controllers/UserController';
import {NonRealmModelRegistry} from './entities/base/NonRealmModelRegistry';

type Service = Awaited<ReturnType<typeof startForTests>>;

/** The app as after a login, for a test of what a signed-in member does. */
export async function signInMember(service: Service, member?: Parameters<Service['signInApp']>[0]) {
  await rootStore.logout();
  NonRealmModelRegistry.instance.clearAll();
  StoreAccess.set(rootStore);

  const signedIn = await service.signInApp(member);
  const user = await UserController.instance.refreshUser(signedIn.id, true);
  await UserController.instance.setConnectedUser(user);
  return {...signedIn, user};
}
