/*
 * Turns a short row about a demo project into a full project, and writes the first feed items for
 * it. Days in a row count from today, and the ids come from the project's and clients' names. The
 * owner is put first among the members and the clients after that, an order firstWords relies on
 * to find the client.
 */
import {day, instant} from '../days';
import {emailBodyFields} from '../records/emailBodyFields';
import {newFeedItem} from '../records/feedItems';
import {newProject} from '../records/newProject';
import type {Event, Project} from '../records/projects';
import {stageId} from '../records/stages';
import {idOf} from '../storage/ids';
import {clientNames, personId} from './contacts';
import {eventId, ids, projectId} from './ids';
import {imageOf} from './imageOf';

/**
 * event is left out and added again because Partial only makes the event itself optional, not the
 * fields in it.
 */
export type ProjectRow = Partial<Omit<Project, 'event'>> & {
  name: string;
  stage: string;
  /** The project's date in days from today. Without it, the date isn't decided yet. */
  on?: number;
  clients?: string[];
  /** What the cover image shows. With null, the project has none. */
  cover?: string | null;
  event?: Partial<Event>;
  /** The number of days since the last activity in the project. */
  quietFor?: number;
};

/**
 * The other fields of a row replace the defaults before them, but the event is merged field by
 * field, so a row can give only a time zone. Without a cover, the image is named after the
 * project: 'Hollis & June' becomes covers/hollis-june.
 */
export function projectFrom({
  name,
  stage,
  on,
  clients = [],
  cover,
  event,
  quietFor = 10,
  ...others
}: ProjectRow): Project {
  // Keeps the dates in order. With the default of 10 quiet days, the project was created 40 days
  // ago, moved 12 days ago and last active 10 days ago. With 0, the last activity is now.
  const created = -quietFor - 30;
  return newProject({
    _id: projectId(name),
    company_id: ids.studio,
    creator_id: ids.owner,
    stage_id: stageId(ids.studio, stage),
    moved_on: instant(-quietFor - 2, '10:00'),
    member_ids: [ids.owner, ...clients.map(personId)],
    created_at: instant(created, '09:30'),
    ...others,
    event: {
      _id: eventId(name),
      event_name: name,
      event_type: 'Wedding',
      event_date: on === undefined ? null : day(on),
      event_time_start: on === undefined ? null : '2:00 pm',
      event_time_end: on === undefined ? null : '10:00 pm',
      event_timezone: 'PDT',
      event_location: 'Juniper Hill Vineyard, Napa, CA',
      lead_source: 'Referral',
      event_image: cover === null ? {} : imageOf(`covers/${cover ?? name.toLowerCase().replace(/\W+/g, '-')}`),
      last_activity_date: quietFor ? instant(-quietFor, '16:20') : new Date().toISOString(),
      ...event,
    },
  });
}

export function firstWords(project: Project) {
  // Skips the owner and takes the first client. A project without clients gets no feed items.
  const [, client] = project.member_ids;
  if (!client) return [];
  const html_body = '<p>Hello!</p><p>It was lovely to hear from you. When would be a good time for a call?</p>';
  // The client is added when the project is created, and the email follows at moved_on, 28 days
  // later by default. The name is found by comparing ids, since the project only stores those.
  return [
    newFeedItem(project._id, {
      _id: idOf(`added to ${project._id}`),
      type: 'activity',
      sender_id: ids.owner,
      created_at: project.created_at,
      data: {
        object_type: 'couple_card',
        action_type: 'added_user',
        on_object_id: project._id,
        user: {_id: ids.owner, full_name: 'Mara Lind'},
        target: {_id: client, full_name: clientNames.find(name => personId(name) === client) ?? ''},
      },
    }),
    newFeedItem(project._id, {
      _id: idOf(`hello to ${project._id}`),
      type: 'workspace_email',
      sender_id: ids.owner,
      created_at: project.moved_on,
      item_origin: 'quillnest',
      data: {subject: project.event.event_name, html_body, ...emailBodyFields(html_body), images: [], files: []},
    }),
  ];
}
