import {openCreateEventModal, pushCreateEvent} from './createProjectScreen';
import {openEditNotes} from './openEditNotes';
import {getEditRightButton, openEditProject} from './openEditProject';
import {newShowChooseLeadSource, newShowChooseProjectType} from './projectPickers';

/** Opens the screens around a project's details. */
export const EventViewController = {
  openEditProject,
  getEditRightButton,
  openEditNotes,
  pushCreateEvent,
  openCreateEventModal,
  newShowChooseProjectType,
  newShowChooseLeadSource,
};
