import {runInAction} from 'mobx';
import {cancelAllPendingUploads} from '@/controllers/Photos/runningUploads';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NonRealmTaskManager} from '@/model/entities/NonRealmTaskManager';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {reset} from '@/stores/reset';
import {rootStore} from '@/stores/rootStore';

/** Empties all that shows one business, so that nothing of it is left in the next. */
export const forgetCompany = () =>
  runInAction(() => {
    hideInAppNotification(); // its RETRY would send to the next business
    const {companyStore, countStore, flowTemplatesStore, leadForms, clientWorkspaceStore, financeStore} = rootStore;
    for (const store of [companyStore, countStore, flowTemplatesStore, leadForms, clientWorkspaceStore, financeStore]) {
      store.dispose();
    }
    reset(rootStore.reusableSmartFileTemplatesStore);
    reset(rootStore.alternateOnboardingStore);
    rootStore.projectsStore.clearAllProjects();
    rootStore.notificationsStore.setNotificationsCount(0);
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
