import {openCreateEventModal, pushCreateEvent} from './createProjectScreen';
import {getEditRightButton} from './openEditProject';
import {newShowChooseLeadSource, newShowChooseProjectType} from './projectPickers';

/** Opens the screens around a project's details. */
export const EventViewController = {
  getEditRightButton,
  pushCreateEvent,
  openCreateEventModal,
  newShowChooseProjectType,
  newShowChooseLeadSource,
};
