/*
 * Clears everything the app holds about the connected company, in one MobX action, so observers
 * see only the final, empty state. `enterCompany` calls it just after changing the connected
 * company, and again when it reverts, before it puts the kept values back.
 */
import {runInAction} from 'mobx';
import {cancelAllPendingUploads} from '@/controllers/Photos/runningUploads';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NonRealmTaskManager} from '@/model/entities/NonRealmTaskManager';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {reset} from '@/stores/reset';
import {rootStore} from '@/stores/rootStore';

/** Deletes a company's data from the stores, so that it doesn't appear in the next company. */
export const forgetCompany = () =>
  runInAction(() => {
    hideInAppNotification(); // its retry button would send the data to the next company
    const {companyStore, countStore, flowTemplatesStore, leadForms, clientWorkspaceStore, financeStore} = rootStore;
    // The store objects stay in use after `dispose`: the next company's data is loaded into the
    // same ones.
    for (const store of [companyStore, countStore, flowTemplatesStore, leadForms, clientWorkspaceStore, financeStore]) {
      store.dispose();
    }
    reset(rootStore.reusableSmartFileTemplatesStore);
    reset(rootStore.alternateOnboardingStore);
    rootStore.projectsStore.clearAllProjects();
    rootStore.notificationsStore.setNotificationsCount(0);
    // The status is `loading` rather than `ready`, so an emptied list can be told from a company
    // that has no notifications.
    rootStore.notificationsStore.setNotificationsTabData({
      listViewData: [],
      pageCount: 0,
      status: 'loading',
      moreStatus: 'ready',
    });
    rootStore.userStore.setShareTeamMembersCalendar(null);
    rootStore.calendarStore.clearPartial();
    rootStore.calendarStore.setMemberCalendarVisibility({});
    WorkspaceController.resetLocalCache();
    PushNotificationsController.resetLocalCache();
    NonRealmTaskManager.instance.deleteAll();
    cancelAllPendingUploads();
  });
