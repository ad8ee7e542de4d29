/*
 * Creates a project together with its event, which has an id of its own. Given fields replace the
 * defaults on both levels, and the creator is the first member.
 */
import {newId} from '../storage/ids';
import type {Event, Project} from './projects';

type Given = Pick<Project, 'company_id' | 'creator_id' | 'stage_id'> &
  Partial<Omit<Project, 'event'>> & {event: Partial<Event> & Pick<Event, 'event_name'>};

/**
 * The event is separated from the other fields because it may be partial: spread with them, it
 * would lose its defaults. One timestamp serves both levels, so created_at, moved_on and
 * last_activity_date agree by default.
 */
export function newProject({event, ...given}: Given): Project {
  const now = new Date().toISOString();
  return {
    _id: newId(),
    moved_on: now,
    is_untracked: false,
    active_state: true,
    member_ids: [given.creator_id],
    deleted_member_ids: [],
    collaborator_ids: [],
    related_ids: [],
    attachments: {images: [], files: []},
    workspace_source: 'manual',
    new_lead_data: [],
    scheduled_sessions: [],
    created_at: now,
    ...given,
    event: {
      _id: newId(),
      event_type: null,
      event_date: null,
      event_end_date: null,
      event_time_start: null,
      event_time_end: null,
      event_timezone: null,
      event_location: null,
      event_details: null,
      lead_source: null,
      lead_source_open_text: null,
      event_image: {},
      last_activity_date: now,
      private_notes: [],
      custom_project_fields: [],
      ...event,
    },
  };
}
