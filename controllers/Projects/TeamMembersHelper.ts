import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {rootStore} from '@/stores/rootStore';

export const TeamMembersHelper = {
  /** The member's colleagues, and those of them who are not in the project. Rejects when the business does not load. */
  async getTeam(workspaceId: string) {
    const {id, companyId} = rootStore.userStore;
    await CompanyController.updateCompany(companyId ?? '');
    const team = CompanyController.getConnectedCompany()?.getTeamMembersExclusive(id ?? '') ?? [];

    const workspace = WorkspaceController.getWorkspaceById(workspaceId);
    const participants = workspace?.getWorkspaceTeamMembersThatBelongToCompany(companyId ?? '') ?? [];
    const ids = new Set(participants.map(participant => participant.id));
    return {team, teamMembersWithoutParticipants: team.filter(member => !ids.has(member.id))};
  },
};
