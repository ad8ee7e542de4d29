import {WebAppCommands} from '@/bridge/WebAppCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {attempt} from '@/core/attempt';
import {Log} from '@/core/Log';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {UserController} from '@/model/controllers/UserController';
import {NonRealmUser} from '@/model/entities/NonRealmUser';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {rootStore} from '@/stores/rootStore';
import {fetchCompanyLists} from './fetchCompanyLists';
import {forgetCompany} from './forgetCompany';

type Member = ReturnType<typeof UserController.getConnectedUser>;

/** Makes a business the connected one and loads the member and the business anew. A failure puts everything back. */
export async function enterCompany(companyId: string) {
  const formerId = CompanyController.getConnectedCompanyId();
  const member = UserController.getConnectedUser();
  const {calendarStore, countStore} = rootStore;
  const {memberCalendarsVisibility} = calendarStore;
  const {tasksCount} = countStore;
  // The new record must not inherit what the old one knows of the former business.
  NonRealmUserManager.instance.deleteEntityById(member.id);
  try {
    connect(companyId);
    await load();
  } catch (error) {
    Log.error('MultiBrandController: failed to switch company, reverting', error);
    connect(formerId);
    calendarStore.setMemberCalendarVisibility(memberCalendarsVisibility);
    countStore.setTasksCount(tasksCount);
    await restore(member);
    throw error;
  } finally {
    fetchCompanyLists();
    void attempt('Counting the tasks', () => TasksController.initTasks());
    void attempt('The notifications', async () => {
      const {NotificationsController} = await import('@/controllers/Notifications/NotificationsController');
      await NotificationsController.resetNotifications();
    });
  }
}

/** From here on every request carries the new context, and late answers of the old one are dropped. */
function connect(companyId: string | null) {
  CompanyController.setConnectedCompany(companyId);
  if (companyId) injectJavaScript(WebAppCommands.switchCompany(companyId));
  forgetCompany();
}

async function load() {
  const member = await UserController.refreshConnectedUser(true);
  await UserController.setConnectedUser(member);
  await CompanyController.updateCompanyAndReactToChanges(member, 'Multibrand: switch company', false, true);
  UserController.pipelineViewLoaded(member);
}

async function restore(member: Member) {
  const company = CompanyController.getConnectedCompany();
  if (member instanceof NonRealmUser) {
    // A project of the other business has put that one into the member's record.
    if (company) Object.assign(member, {company, companyId: company.id});
    NonRealmUserManager.instance._getEntities().set(member.id, member);
  }
  await UserController.setConnectedUser(member);
  CompanyStoreController.setCompanyStore(company ?? undefined);
  rootStore.flowTemplatesStore.setFolders(company?.folders);
  rootStore.userStore.setShareTeamMembersCalendar(company?.companySettings?.shareTeamMembersCalendar ?? null);
}
