import {createAtom} from 'mobx';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {rootStore} from '@/stores/rootStore';

/** Whoever shows the member or their business draws anew when another record has taken the place of the one they know. */
export const memberRecords = createAtom('the records of the member');

/** Who is signed in, and for which business. */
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

/** The member's record. Until it has arrived the user store stands in, which answers the same questions. */
function getConnectedUser(entityOnly: true): NonRealmUser | undefined;
function getConnectedUser(entityOnly?: boolean): NonRealmUser | typeof rootStore.userStore;
function getConnectedUser(entityOnly = false) {
  memberRecords.reportObserved();
  const {userStore} = rootStore;
  // Looked up here and not through its manager, since the kinds of records that ask who is signed in lead to users.
  const users = NonRealmModelRegistry.instance.getModel('NonRealmUser');
  return users.get(userStore.id ?? '') ?? (entityOnly ? undefined : userStore);
}
