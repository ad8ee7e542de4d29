import {openCreateEventModal, pushCreateEvent} from './createProjectScreen';
import {getEditRightButton} from './openEditProject';
import {newShowChooseLeadSource, newShowChooseProjectType} from './projectPickers';

/** Opens the forms for a new project, and the lists of project types and lead sources. */
export const EventViewController = {
  getEditRightButton,
  pushCreateEvent,
  openCreateEventModal,
  newShowChooseProjectType,
  newShowChooseLeadSource,
};
