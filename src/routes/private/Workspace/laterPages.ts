import {attempt} from '@/core/attempt';
import {loadedLater} from '@/src/app/Components/screens/loadedLater';

const files = () => import('./Files/WorkspaceFilesListView').then(module => module.WorkspaceFilesListView);
const details = () => import('./Details/ProjectDetailsListView').then(module => module.ProjectDetailsListView);

// The first page shows what a member came for, and waits for neither.
export const WorkspaceFilesListView = loadedLater(files);
export const ProjectDetailsListView = loadedLater(details);

export const fetchLaterPages = () => attempt('The further pages of a project', () => Promise.all([files(), details()]));
