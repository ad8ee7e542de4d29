/*
 * Answers the pipeline's single endpoint in one of two ways: the stages with the number of
 * projects in each, or one page of projects. The flag `counts_only` decides between them. Both
 * look only at the caller's company, and the page takes its order from `ORDERS`.
 */
import {day} from '../days';
import {type Call, forMembers} from '../http/endpoints';
import {projectSummary} from '../records/projectResponse';
import {projects} from '../records/projects';
import {stages} from '../records/stages';
import type {Selection, Where} from '../storage/Records';

/** The orders of the pipeline in their usual direction: newest first, names from A to Z, dates from today on. */
const ORDERS: Record<string, () => Selection> = {
  recent_activity: () => ({sortBy: 'event.last_activity_date', isDescending: true}),
  stage_moved_on: () => ({sortBy: 'moved_on', isDescending: true}),
  event_name: () => ({sortBy: 'event.event_name', isDescending: false}),
  // The orders are functions so that today is worked out for each request and not once when the
  // server starts.
  event_date: () => ({sortBy: 'event.event_date', isDescending: false, startsAt: day(0)}),
};

function orderIn({input}: Call): Selection {
  const name = input.textOr('sort_by', '');
  // Names that aren't in the table fall back to recent activity. `Object.hasOwn` also keeps out
  // inherited names such as "toString".
  const {isDescending, ...order} = ORDERS[Object.hasOwn(ORDERS, name) ? name : 'recent_activity']();
  // `sort_desc` reverses the usual direction. Names normally run from A to Z and then from Z to A,
  // while recent activity changes from newest first to oldest first.
  return {...order, isDescending: isDescending !== input.flag('sort_desc')};
}

function stagesWithCounts({records, company}: Call) {
  const counts = records.countBy(projects, {company_id: company._id, is_untracked: false}, 'stage_id', 'active_state');
  // The counts hold `active_state` as 1 or 0, hence `Number`. A stage without matching projects
  // has no entry and counts as 0.
  const countIn = (id: string, isActive: boolean) =>
    counts.find(({values: [stage, active]}) => stage === id && active === Number(isActive))?.number ?? 0;
  return records
    .all(stages, {company_id: company._id}, {sortBy: 'order'})
    .map(stage => ({...stage, counts: {active: countIn(stage._id, true), inactive: countIn(stage._id, false)}}));
}

function pageOfProjects(call: Call) {
  const {records, company, input} = call;
  const {limit, offset} = input.page('page', 'perPage', {size: 25});
  const stage_id = input.textOr('stage_id', '');
  // The same conditions are used for the page and for the total, otherwise `last_page` would be
  // wrong.
  const where: Where = {
    company_id: company._id,
    active_state: !input.flag('show_archive'),
    ...(stage_id && {stage_id}),
    ...(!input.flag('show_untracked') && {is_untracked: false}),
  };
  const page = records.all(projects, where, {...orderIn(call), limit, offset});
  // Of 60 projects in pages of 25, the third page starts at 50 and holds 10, and 50 + 10 reaches
  // 60, so it is the last. A page beyond the end is empty and also counts as the last.
  return {
    data: page.map(project => projectSummary(call, project)),
    last_page: offset + page.length >= records.count(projects, where),
  };
}

export const pipelineEndpoints = forMembers({
  'GET workspaces/pipeline': call =>
    call.input.flag('counts_only') ? {user_pipeline_stages: stagesWithCounts(call)} : pageOfProjects(call),
});
