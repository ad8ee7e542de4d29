import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import type {Attachment, Image} from './images';

export type Note = {_id: string; company_id: string; text: string; created_at: string};
export type CustomField = {_id: string; name: string; value: string; type: string; order: number; identifier: string};

export type Event = {
  _id: string;
  event_name: string;
  event_type: string | null;
  event_date: string | null;
  event_end_date: string | null;
  event_time_start: string | null;
  event_time_end: string | null;
  event_timezone: string | null;
  event_location: string | null;
  event_details: string | null;
  event_venue_name?: string | null;
  event_budget?: string | null;
  event_guests?: string | null;
  event_services?: string | null;
  how_client_hear_about?: string | null;
  lead_source: string | null;
  lead_source_open_text: string | null;
  event_image: Image | Record<string, never>;
  last_activity_date: string;
  private_notes: Note[];
  custom_project_fields: CustomField[];
};

export type Project = Entry & {
  company_id: string;
  creator_id: string;
  event: Event;
  stage_id: string;
  moved_on: string;
  is_untracked: boolean;
  /** False if the project is archived. */
  active_state: boolean;
  archived_reason?: string;
  member_ids: string[];
  deleted_member_ids: string[];
  /** Members who work on the project for their own business. Older projects don't have this list. */
  collaborator_ids?: string[];
  related_ids: string[];
  attachments: {images: Attachment[]; files: Attachment[]};
  workspace_source: 'widget' | 'direct_link' | 'manual' | 'vendor_mobile';
  inquirer_id?: string;
  new_lead_data: {_id: string; data_key: string; text: string; value: string | string[]}[];
  scheduled_sessions: {title: string; date_time_start: string; date_time_end: string}[];
  created_at: string;
};

/** With this index, SQLite counts and sorts a business's projects for the pipeline without reading the records. */
const PIPELINE_INDEX = [
  'company_id',
  'is_untracked',
  'active_state',
  'stage_id',
  'event.last_activity_date',
  'event.event_date',
  'event.event_end_date',
  'event.event_name',
  'moved_on',
];

export const projects = kind<Project>('project', PIPELINE_INDEX, 'event._id', 'event.event_date');

/** Completed projects are archived, too, but don't count. */
export const isGivenUp = (project?: Project) => !project?.active_state && project?.archived_reason !== 'Completed';

/** The ids of deleted projects. The server tells devices that such a project was deleted, so that they remove it. */
export const deletedProjects = kind<Entry>('deleted_project');

export const touchProject = (records: Records, {_id, event}: Project, changes: Partial<Project> = {}) =>
  records.change(projects, _id, {
    ...changes,
    event: {...event, ...changes.event, last_activity_date: new Date().toISOString()},
  });
