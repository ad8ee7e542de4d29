/*
 * Keeps the switch for shared team calendars in step with the company's settings on the server.
 * Loading and switching both write the response into the connected company, while the user store
 * holds what the switch shows. A tap changes the store through `choose`, which also sends the
 * request and handles its failure.
 */
import {Log} from '@/core/Log';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {sendLatest} from '@/core/sendLatest';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {CompanyService} from '@/model/services/CompanyService';
import {rootStore} from '@/stores/rootStore';

const {userStore} = rootStore;

export const isShareTeamMembersCalendar = () => userStore.shareTeamMembersCalendar === true;

/** False until the setting has been loaded for the first time. */
export const isTeamCalendarSettingKnown = () => userStore.shareTeamMembersCalendar !== null;

/**
 * Uses `choose` and other constants defined further down, so it must not be called while this
 * module is still loading.
 */
export async function refreshCompanySettings() {
  const member = UserController.getConnectedUser();
  // The settings belong to a company, so the company is brought in first if the member has none
  // connected yet. If there is still none, the switch keeps its state.
  if (!CompanyController.getConnectedCompany() && member.id) {
    await CompanyController.updateCompanyAndReactToChanges(member, 'CompanyService:onActive');
  }
  const companyId = CompanyController.getConnectedCompanyId();
  if (!companyId) return;
  keepSettings(companyId, await choose.load(() => CompanyService.refreshCompanySettings(companyId)));
  showWhatIsKnown();
}

/**
 * `_id` comes last, so the company's id replaces one in the response.
 */
const keepSettings = (companyId: string, response: object) =>
  CompanyController.getConnectedCompany()?.updateFromRawData({...response, _id: companyId});

/**
 * Sets false rather than null if the company has no such setting, so the setting counts as known
 * from here on.
 */
const showWhatIsKnown = () =>
  userStore.setShareTeamMembersCalendar(
    CompanyController.getConnectedCompany()?.companySettings?.shareTeamMembersCalendar ?? false,
  );

const choose = sendLatest<string>({
  show: (_companyId, isShared) => userStore.setShareTeamMembersCalendar(isShared),
  async send(companyId, shareTeamMembersCalendar) {
    // Read when the request is sent, not when the member taps, so it reflects settings that an
    // earlier response has brought.
    const id = CompanyController.getConnectedCompany()?.companySettings?.id;
    keepSettings(companyId, await CompanyService.updateCompanySettings(companyId, {id, shareTeamMembersCalendar}));
  },
  async onFailure(_companyId, error) {
    Log.log('The team calendars were not switched', error);
    // After a lost response the server may hold the new value, so only asking it tells what the
    // switch should show.
    if (mayHaveSucceeded(error)) await tryAndLog('Asking how the team calendars stand', refreshCompanySettings);
  },
});

/** If the request fails, the switch shows the old setting again. */
export async function updateShareTeamMembersCalendar(isShared: boolean) {
  const companyId = CompanyController.getConnectedCompanyId();
  if (companyId) await choose(companyId, isShared);
}
