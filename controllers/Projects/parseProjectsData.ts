/*
 * Turns the server's projects into the flat rows that the pipeline's store uses, keeping their
 * order.
 */
import {Log} from '@/core/Log';
import type {ServerProject} from '@/model/services/PipelineService';
import type {PipelineProjectRow} from '@/stores/ProjectsStore';

/** A project without an id or event is left out, so that the others are still shown. */
export const parseProjectsData = (projects: ServerProject[]) => projects.flatMap(project => rowOf(project) ?? []);

/**
 * Returning undefined makes the caller's `flatMap` add nothing for this project.
 */
function rowOf({_id, active_state, workspace_pipeline_data: pipeline, event}: ServerProject) {
  if (!_id || !event) {
    Log.log('parseProjectsData - left out an incomplete project', _id, event?._id);
    return undefined;
  }
  // Without pipeline data a project counts as tracked and has no stage. A missing `active_state`
  // counts as archived, and an empty image id becomes undefined, so readers have one case for "no
  // image".
  const row: PipelineProjectRow = {
    id: _id,
    untracked: pipeline?.disable_tracking ?? false,
    stageId: pipeline?.current_stage?.stage_id,
    movedOn: pipeline?.current_stage?.moved_on,
    isArchived: !active_state,
    event: {
      id: event._id,
      name: event.event_name,
      date: event.event_date,
      cloudinaryPublicId: event.event_image?.cloudinary_public_id || undefined,
    },
    eventDate: event.event_date,
    eventName: event.event_name,
    eventLastActivityDate: event.last_activity_date,
  };
  return row;
}
