import type {ContactProject} from '@/stores/ClientWorkspaceStore';

/** A contact's projects by what the contact is in them; each in one group only, and no empty groups. */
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
