/*
 * Moves a project that passes `isOwnProject` from a stage of type 0 to the next one by `order`,
 * and records the time.
 */
import type {Call} from '../http/endpoints';
import {isOwnProject} from './projectResponse';
import {type Project, projects} from './projects';
import {stages} from './stages';

export function leaveInquiryStage(call: Pick<Call, 'records' | 'caller'>, project: Project) {
  const {records} = call;
  if (!isOwnProject(call, project)) return;
  const all = records.all(stages, {company_id: project.company_id}, {sortBy: 'order'});
  const place = all.findIndex(({_id}) => _id === project.stage_id);
  // An unknown stage gives index -1 and so no entry. Then, as on the last stage, nothing changes.
  const next = all[place]?.type_cd === 0 ? all[place + 1] : undefined;
  if (next) records.change(projects, project._id, {stage_id: next._id, moved_on: new Date().toISOString()});
}
