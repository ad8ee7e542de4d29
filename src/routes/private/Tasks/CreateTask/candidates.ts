/*
 * Builds the list of people a task can be assigned to, from the team and the connected member.
 */
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {TaskPerson} from '@/model/entities/NonRealmTask';

/**
 * Copies three fields only, so the rest of a team member's record doesn't end up in the form.
 */
const personOf = ({id, name, initials}: TaskPerson): TaskPerson => ({id, name, initials});

export function me(): TaskPerson {
  const {id, name} = UserController.getConnectedUser();
  return {id: id ?? '', name: `${name} (Me)`, initials: UserController.getCachedUser(id)?.initials};
}

/** The colleagues in the task's project, or the whole team without a project. The member comes first. */
export function candidates(workspaceId?: string): TaskPerson[] {
  const companyId = CompanyController.getConnectedCompanyId() ?? '';
  const team = workspaceId
    ? WorkspaceController.getWorkspaceById(workspaceId)?.getWorkspaceTeamMembersThatBelongToCompany(companyId)
    : CompanyController.getConnectedCompany()?.teamMembers;
  // The member's own entry is filtered out of the team, because `me()` already stands first,
  // marked with "(Me)". If the project isn't found, the member is the only candidate.
  const own = me();
  return [own, ...(team ?? []).filter(({id}) => id !== own.id).map(personOf)];
}
