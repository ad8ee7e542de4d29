import type {ContactProject} from '@/stores/ClientWorkspaceStore';

/**
 * Groups the projects of a contact by the contact's role in them, and archived ones separately. Each project is in one
 * group. Empty groups are left out.
 */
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
