/*
 * Gathers the functions that open the project screens and pickers into one object and adds no
 * logic of its own.
 */
import {openCreateEventModal, pushCreateEvent} from './createProjectScreen';
import {getEditRightButton} from './openEditProject';
import {newShowChooseLeadSource, newShowChooseProjectType} from './projectPickers';

export const EventViewController = {
  getEditRightButton,
  pushCreateEvent,
  openCreateEventModal,
  newShowChooseProjectType,
  newShowChooseLeadSource,
};
