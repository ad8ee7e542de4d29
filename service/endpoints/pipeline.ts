/*
 * Answers the pipeline view in two forms from one address: the stages with their numbers of
 * projects, or one page of the projects themselves. Both work within the caller's current
 * business.
 */
import {type Call, forMembers} from '../http/endpoints';
import {projectSummary} from '../records/projectAnswer';
import {projects} from '../records/projects';
import {stages} from '../records/stages';
import type {Where} from '../storage/Records';

/**
 * Maps the names that a call may use to paths in the record; an unknown or absent name falls back
 * to recent_activity.
 */
const SORTED_BY: Record<string, string> = {
  recent_activity: 'event.last_activity_date',
  event_date: 'event.event_date',
  event_name: 'event.event_name',
  stage_moved_on: 'moved_on',
};

function stagesWithCounts({records, company}: Call) {
  // Untracked projects are left out of both counts, whatever the call asks for.
  const countIn = (stage_id: string, active_state: boolean) =>
    records.count(projects, {stage_id, active_state, is_untracked: false});
  return records
    .all(stages, {company_id: company._id}, {sortBy: 'order'})
    .map(stage => ({...stage, counts: {active: countIn(stage._id, true), inactive: countIn(stage._id, false)}}));
}

function pageOfProjects(call: Call) {
  const {records, company, input} = call;
  const {limit, offset} = input.page('page', 'perPage', {size: 25});
  const stage_id = input.textOr('stage_id', '');
  // The same conditions serve the page and the total below, and must stay shared for last_page to
  // be right.
  const where: Where = {
    company_id: company._id,
    active_state: !input.flag('show_archive'),
    ...(stage_id && {stage_id}),
    ...(!input.flag('show_untracked') && {is_untracked: false}),
  };
  const page = records.all(projects, where, {
    sortBy: SORTED_BY[input.textOr('sort_by', '')] ?? SORTED_BY.recent_activity,
    isDescending: !input.flag('sort_desc'), // true is the arrow up: the oldest first, A to Z
    limit,
    offset,
  });
  // With 60 matches and 25 a page, offset 50 brings 10 rows, and 50 + 10 >= 60 marks the last
  // page; offset 25 gives 50 and does not.
  return {
    data: page.map(project => projectSummary(call, project)),
    last_page: offset + page.length >= records.count(projects, where),
  };
}

export const pipelineEndpoints = forMembers({
  'GET workspaces/pipeline': call =>
    call.input.flag('counts_only') ? {user_pipeline_stages: stagesWithCounts(call)} : pageOfProjects(call),
});
