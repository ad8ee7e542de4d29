import {tryAndLog} from '@/core/tryAndLog';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';

const files = () => import('./Files/WorkspaceFilesListView').then(module => module.WorkspaceFilesListView);
const details = () => import('./Details/ProjectDetailsListView').then(module => module.ProjectDetailsListView);

// Most members open a project for its first page, which doesn't wait for the code of these two.
export const WorkspaceFilesListView = lazyComponent(files);
export const ProjectDetailsListView = lazyComponent(details);

export const fetchLaterPages = () =>
  tryAndLog('The further pages of a project', () => Promise.all([files(), details()]));
