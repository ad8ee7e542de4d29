import {PipelineProjectsController} from '@/controllers/Projects/PipelineProjectsController';
import {startServices} from './startServices';

/** What a signed-in member sees first: the screen, its projects, and what has to run before it can open. */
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
