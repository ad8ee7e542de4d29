import {Log} from '@/core/Log';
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
  const member = UserController.instance.getConnectedUser();
  if (!CompanyController.getConnectedCompany() && member.id) {
    await CompanyController.updateCompanyAndReactToChanges(member, 'CompanyService:onActive');
  }
  const companyId = CompanyController.getConnectedCompanyId();
  if (!companyId) return;
  const answer = await CompanyService.refreshCompanySettings(companyId);
  const company = CompanyController.getConnectedCompany();
  company?.updateFromRawData({...answer, _id: companyId});
  userStore.setShareTeamMembersCalendar(company?.companySettings?.shareTeamMembersCalendar ?? false);
}

/** The switch goes back when the server refuses: colleagues would still see what seems hidden. */
export async function updateShareTeamMembersCalendar(isShared: boolean) {
  const before = isShareTeamMembersCalendar();
  userStore.setShareTeamMembersCalendar(isShared);
  const companyId = CompanyController.getConnectedCompanyId();
  if (!companyId) return;
  try {
    const settings = CompanyController.getConnectedCompany()?.companySettings;
    await CompanyService.updateCompanySettings(companyId, {...settings, shareTeamMembersCalendar: isShared});
  } catch (error) {
    userStore.setShareTeamMembersCalendar(before);
    Log.log('The team calendars were not switched', error);
  }
}
