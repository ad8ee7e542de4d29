import {tryAndLog} from '@/core/tryAndLog';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';

const files = () => import('./Files/WorkspaceFilesListView').then(module => module.WorkspaceFilesListView);
const details = () => import('./Details/ProjectDetailsListView').then(module => module.ProjectDetailsListView);

// The first page shows what a member came for, and waits for neither.
export const WorkspaceFilesListView = lazyComponent(files);
export const ProjectDetailsListView = lazyComponent(details);

export const fetchLaterPages = () =>
  tryAndLog('The further pages of a project', () => Promise.all([files(), details()]));
