/*
 * Finds the project that a request names and refuses callers who may not use it; the check for a
 * company's own projects builds on the one for seeing a project.
 */
import type {Call} from '../http/endpoints';
import {forbidden, HttpError, notFound} from '../http/HttpError';
import {isOwnProject} from '../records/projectResponse';
import {deletedProjects, type Project, projects} from '../records/projects';

/** A project that the caller may see: one of their company's, or one that they take part in. */
export function projectFor(call: Call, id = call.params.project): Project {
  const {records, caller} = call;
  if (records.get(deletedProjects, id)) throw new HttpError(410, 'QNGoneError', 'This project has been deleted.');
  const project = records.get(projects, id);
  // A caller without access gets the same error as for an unknown id, so the answer doesn't reveal
  // that the project exists.
  if (!project || !(isOwnProject(call, project) || project.member_ids.includes(caller._id))) {
    throw notFound('This project');
  }
  return project;
}

export function ownProjectFor(call: Call, id = call.params.project): Project {
  const project = projectFor(call, id);
  if (!isOwnProject(call, project)) throw forbidden('This project belongs to another business.');
  return project;
}
