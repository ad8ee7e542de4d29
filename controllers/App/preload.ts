/*
 * Starts the services, loads the first projects and imports the modules of the tabs, all in
 * parallel. Repeated calls share one start of the services, because `startServices` keeps its
 * promise.
 */
import {PipelineProjectsController} from '@/controllers/Projects/PipelineProjectsController';
import {startServices} from './startServices';

export const preload = () =>
  Promise.all([
    startServices(),
    PipelineProjectsController.loadFirst(),
    import('@/platform/navigation/views/Tabs'),
    import('@/platform/navigation/views/TopBar'),
    import('@/src/routes/private/Tabs/ProjectsTab/ProjectsTabScreen'),
    import('@/src/routes/privateBindings'),
    import('@/src/routes/public/TopBar/NavBarPipeline'),
  ]);
