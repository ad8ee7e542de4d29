import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {rootStore} from '@/stores/rootStore';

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

type UserRecord = ReturnType<typeof NonRealmUserManager.instance.getById>;

/** The member's record. Until it has arrived the user store stands in, which answers the same questions. */
function getConnectedUser(entityOnly: true): UserRecord;
function getConnectedUser(entityOnly?: boolean): NonNullable<UserRecord> | typeof rootStore.userStore;
function getConnectedUser(entityOnly = false) {
  const user = NonRealmUserManager.instance.getById(rootStore.userStore.id);
  return user ?? (entityOnly ? undefined : rootStore.userStore);
}
