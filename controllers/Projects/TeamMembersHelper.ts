import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {rootStore} from '@/stores/rootStore';

function withoutParticipants(team: NonRealmUser[], workspaceId: string) {
  const workspace = WorkspaceController.getWorkspaceById(workspaceId);
  const participants = workspace?.getWorkspaceTeamMembersThatBelongToCompany(rootStore.userStore.companyId ?? '') ?? [];
  const ids = new Set(participants.map(({id}) => id));
  return team.filter(({id}) => !ids.has(id));
}

/** The people of the member's business, without the member. Rejects when the business cannot be refreshed. */
export const TeamMembersHelper = {
  async getCompanyTeamMembers() {
    const {id, companyId} = rootStore.userStore;
    await CompanyController.updateCompany(companyId ?? '');
    return CompanyController.getConnectedCompany()?.getTeamMembersExclusive(id ?? '') ?? [];
  },

  async getTeamMembersWithoutParticipants(workspaceId: string) {
    return withoutParticipants(await TeamMembersHelper.getCompanyTeamMembers(), workspaceId);
  },

  /** Both lists after one refresh. */
  async getTeam(workspaceId: string) {
    const team = await TeamMembersHelper.getCompanyTeamMembers();
    return {team, teamMembersWithoutParticipants: withoutParticipants(team, workspaceId)};
  },
};
