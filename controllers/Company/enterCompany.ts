import {WebAppCommands} from '@/bridge/WebAppCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {withNotifications} from '@/controllers/Notifications/withNotifications';
import {TasksController} from '@/controllers/Tasks/TasksController';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {UserController} from '@/model/controllers/UserController';
import {NonRealmUser} from '@/model/entities/NonRealmUser';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {rootStore} from '@/stores/rootStore';
import {fetchCompanyLists} from './fetchCompanyLists';
import {forgetCompany} from './forgetCompany';

type Member = ReturnType<typeof UserController.getConnectedUser>;

/** Switches to a company, and loads the company and the member's record in it. Restores everything if that fails. */
export async function enterCompany(companyId: string) {
  const formerId = CompanyController.getConnectedCompanyId();
  const member = UserController.getConnectedUser();
  const {calendarStore, countStore} = rootStore;
  const {memberCalendarsVisibility} = calendarStore;
  const {tasksCount} = countStore;
  // Records are merged when they load again, and would keep data of the former company, such as notes on a client.
  const bringBackPeople = emptied(NonRealmUserManager.instance._getEntities());
  const bringBackProjects = emptied(NonRealmWorkspaceManager.instance._getEntities());
  try {
    connect(companyId);
    await load();
  } catch (error) {
    Log.error('MultiBrandController: failed to switch company, reverting', error);
    bringBackPeople();
    bringBackProjects();
    connect(formerId);
    calendarStore.setMemberCalendarVisibility(memberCalendarsVisibility);
    countStore.setTasksCount(tasksCount);
    await restore(member);
    throw error;
  } finally {
    fetchCompanyLists();
    void tryAndLog('Counting the tasks', () => TasksController.initTasks());
    void withNotifications(notifications => notifications.resetNotifications());
  }
}

/** Empties `records`, and returns a function that restores them. */
function emptied<Entity>(records: Map<string, Entity>) {
  const held = [...records];
  records.clear();
  return () => {
    records.clear();
    for (const [id, record] of held) records.set(id, record);
  };
}

/** From now on, requests are sent for the new company, and late responses for the old one are ignored. */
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
  // A project of the other company may have put that company into the member's record.
  if (company && member instanceof NonRealmUser) Object.assign(member, {company, companyId: company.id});
  await UserController.setConnectedUser(member);
  CompanyStoreController.setCompanyStore(company ?? undefined);
  rootStore.flowTemplatesStore.setFolders(company?.folders);
  rootStore.userStore.setShareTeamMembersCalendar(company?.companySettings?.shareTeamMembersCalendar ?? null);
}
