import {Log} from '@/core/Log';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {sendLatest} from '@/core/sendLatest';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {CompanyService} from '@/model/services/CompanyService';
import {rootStore} from '@/stores/rootStore';

const {userStore} = rootStore;

/** Whether the members of a business see each other's calendars. */
export const isShareTeamMembersCalendar = () => userStore.shareTeamMembersCalendar === true;

/** False until the server has said it once. */
export const isTeamCalendarSettingKnown = () => userStore.shareTeamMembersCalendar !== null;

export async function refreshCompanySettings() {
  const member = UserController.getConnectedUser();
  if (!CompanyController.getConnectedCompany() && member.id) {
    await CompanyController.updateCompanyAndReactToChanges(member, 'CompanyService:onActive');
  }
  const companyId = CompanyController.getConnectedCompanyId();
  if (!companyId) return;
  keepSettings(companyId, await choose.load(() => CompanyService.refreshCompanySettings(companyId)));
  showWhatIsKnown();
}

const keepSettings = (companyId: string, answer: object) =>
  CompanyController.getConnectedCompany()?.updateFromRawData({...answer, _id: companyId});

const showWhatIsKnown = () =>
  userStore.setShareTeamMembersCalendar(
    CompanyController.getConnectedCompany()?.companySettings?.shareTeamMembersCalendar ?? false,
  );

const choose = sendLatest<string>({
  show: (_companyId, isShared) => userStore.setShareTeamMembersCalendar(isShared),
  async send(companyId, shareTeamMembersCalendar) {
    const id = CompanyController.getConnectedCompany()?.companySettings?.id;
    keepSettings(companyId, await CompanyService.updateCompanySettings(companyId, {id, shareTeamMembersCalendar}));
  },
  async onFailure(_companyId, error) {
    Log.log('The team calendars were not switched', error);
    if (mayHaveSucceeded(error)) await tryAndLog('Asking how the team calendars stand', refreshCompanySettings);
  },
});

/** The switch goes back when the server refuses: colleagues would still see what seems hidden. */
export async function updateShareTeamMembersCalendar(isShared: boolean) {
  const companyId = CompanyController.getConnectedCompanyId();
  if (companyId) await choose(companyId, isShared);
}
