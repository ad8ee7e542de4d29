import type {ContactProject} from '@/stores/ClientWorkspaceStore';

/** Groups a contact's projects by the contact's role, and archived ones separately. Leaves out empty groups. */
export function projectGroups(projects: readonly ContactProject[] = []) {
  const groups = [
    {title: 'ACTIVE', projects: projects.filter(({isArchived, userType}) => !isArchived && userType !== 'vendor')},
    {
      title: 'COLLABORATING',
      projects: projects.filter(({isArchived, userType}) => !isArchived && userType === 'vendor'),
    },
    {title: 'ARCHIVED', projects: projects.filter(({isArchived}) => isArchived)},
  ];
  return groups.filter(group => group.projects.length);
}

export type ProjectGroup = ReturnType<typeof projectGroups>[number];
