import {createAtom} from 'mobx';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {rootStore} from '@/stores/rootStore';

/** Makes screens render again when the entity of the member or of their company was replaced by another one. */
export const memberRecords = createAtom('the records of the member');

export const UserStoreAccessors = {
  getUserStore: () => rootStore.userStore,
  getConnectedUserId: () => rootStore.userStore.id,
  getConnectedCompanyId: () => rootStore.userStore.companyId,

  getConnectedUser,
  getConnectedUserEntity: () => getConnectedUser(true),

  setShareTeamMembersCalendar(isShared: boolean) {
    rootStore.userStore.setShareTeamMembersCalendar(isShared);
  },
  getShareTeamMembersCalendar: () => rootStore.userStore.shareTeamMembersCalendar,
};

/** The entity of the signed-in member. Until it's loaded, returns the user store, which has the same fields. */
function getConnectedUser(entityOnly: true): NonRealmUser | undefined;
function getConnectedUser(entityOnly?: boolean): NonRealmUser | typeof rootStore.userStore;
function getConnectedUser(entityOnly = false) {
  memberRecords.reportObserved();
  const {userStore} = rootStore;
  // A direct import would be circular, because entities import this file.
  const users = NonRealmModelRegistry.instance.getModel('NonRealmUser');
  return users.get(userStore.id ?? '') ?? (entityOnly ? undefined : userStore);
}
