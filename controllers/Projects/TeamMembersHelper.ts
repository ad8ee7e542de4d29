/*
 * Finds the member's colleagues, and those of them who aren't in a project yet. The company is
 * refreshed first and read afterwards, so the list is taken from the updated company.
 */
import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {rootStore} from '@/stores/rootStore';

/** Returns the member's colleagues. Rejects if the company can't be loaded. */
async function getCompanyTeamMembers() {
  const {id, companyId} = rootStore.userStore;
  await CompanyController.updateCompany(companyId ?? '');
  return CompanyController.getConnectedCompany()?.getTeamMembersExclusive(id ?? '') ?? [];
}

export const TeamMembersHelper = {
  getCompanyTeamMembers,

  // `team` is a promise, so a caller who has already started loading the colleagues can pass it on
  // and avoid a second request.
  async getTeamMembersWithoutParticipants(workspaceId: string, team = getCompanyTeamMembers()) {
    const colleagues = await team;
    const workspace = WorkspaceController.getWorkspaceById(workspaceId);
    const {companyId} = rootStore.userStore;
    const participants = workspace?.getWorkspaceTeamMembersThatBelongToCompany(companyId ?? '') ?? [];
    const ids = new Set(participants.map(participant => participant.id));
    return colleagues.filter(member => !ids.has(member.id));
  },
};
