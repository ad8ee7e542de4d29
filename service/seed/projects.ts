/*
 * Fills the records with the demo's projects and the first feed items of the studio's own. Short
 * rows, some written out and some computed from an index, are expanded to full projects whose
 * dates count from today, and are then stored one by one. Projects, events, stages and people are
 * linked by ids made from their names, so a name must be spelled the same wherever it is used, and
 * two projects must not share one.
 */
import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {feedItems, newFeedItem} from '../records/feedItems';
import {letterFacts} from '../records/letterFacts';
import {newProject} from '../records/newProject';
import {type Event, type Project, projects} from '../records/projects';
import {stageId} from '../records/stages';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {randomFrom} from '../storage/random';
import {clientNames, personId} from './contacts';
import {day, instant} from './days';
import {ids} from './ids';
import {imageOf} from './imageOf';
import type {SeedOptions} from './seed';

/**
 * A project in short. Fields of Project that a row sets replace the defaults in projectFrom, while
 * its event is merged field by field into the one built there.
 */
type Row = Partial<Omit<Project, 'event'>> & {
  name: string;
  stage: string;
  /** Days from today; without it the date is yet to be found. */
  on?: number;
  /**
   * Full names, which become member ids behind the owner's; the first of them is the one greeted
   * in the feed.
   */
  clients?: string[];
  /** What the cover shows; none leaves it out. */
  cover?: string | null;
  /**
   * Wins over what is derived from the row: the empty event_image of the Hale Wedding replaces the
   * cover that its name would have led to.
   */
  event?: Partial<Event>;
  /** Days since something happened in it. */
  quietFor?: number;
};

export const projectId = (name: string) => idOf(`project ${name}`);
export const eventId = (name: string) => idOf(`event ${name}`);

const LONG_NAME =
  'Amara and Jonas, lakeside ceremony with dinner in the old boat house and dancing until the last guest goes home';

/** The studio's projects outside the planning stage, each there for a reason. */
const rows: Row[] = [
  {
    name: 'Nadia & Owen',
    stage: '_INQUIRY_',
    on: 160,
    clients: ['Nadia Petrov'],
    workspace_source: 'widget',
    quietFor: 0,
  },
  {
    name: 'Castellano Family Portraits',
    stage: '_INQUIRY_',
    on: 33,
    clients: ['Marco Castellano'],
    workspace_source: 'direct_link',
    quietFor: 1,
  },
  {
    name: 'Rosewood Gala',
    stage: '_INQUIRY_',
    on: 75,
    clients: ['Rosalind Achterberg'],
    workspace_source: 'widget',
    quietFor: 2,
  },
  {name: 'Lindqvist Engagement Session', stage: '_INQUIRY_', clients: ['Ingrid Lindqvist'], cover: null, quietFor: 3},
  {name: LONG_NAME, stage: '_MEETING_', on: 192, clients: ['Amara Osei', 'Jonas Berg'], cover: 'lake', quietFor: 1},
  {
    name: 'Okafor Anniversary Dinner',
    stage: '_PROPOSAL_SENT_',
    on: 62,
    clients: ['Chidi Okafor'],
    cover: 'lanterns',
    quietFor: 2,
  },
  {
    name: 'Delgado Beach Elopement',
    stage: '_PROPOSAL_SENT_',
    on: 110,
    clients: ['Lucia Delgado'],
    cover: 'beach',
    quietFor: 4,
  },
  {
    name: 'Petra & Milo',
    stage: '_PROPOSAL_SIGNED_',
    on: 88,
    clients: ['Petra Novak', 'Milo Hart'],
    cover: 'roses',
    quietFor: 5,
  },
  {
    name: 'Hale Wedding',
    stage: '_CONTRACT_SIGNED_',
    on: 140,
    clients: ['Daniel Hale'],
    event: {event_image: {}},
    quietFor: 6,
  },
  {
    name: 'Hollis & June',
    stage: '_RETAINER_PAID_',
    on: 45,
    clients: ['Hollis Grant', 'June Abara', 'Ruth Grant'],
    cover: 'roses',
    quietFor: 0,
  },
  {
    name: 'Whitaker & Cole Wedding',
    stage: '_RETAINER_PAID_',
    on: 0,
    clients: ['Nora Whitaker', 'Theo Cole'],
    cover: 'vineyard',
    quietFor: 0,
  },
  {name: 'Sato Wedding', stage: 'Album design', on: -48, clients: ['Emily Sato'], cover: 'table', quietFor: 3},
  {name: 'Moreau Wedding', stage: '_CLOSED_', on: -120, clients: ['Camille Moreau'], quietFor: 40},
  {name: 'Brandt Family Spring Session', stage: '_CLOSED_', on: -400, clients: ['Greta Brandt'], quietFor: 90},
  {
    name: 'Kim Maternity Session',
    stage: '_INQUIRY_',
    on: -20,
    clients: ['Soo-ah Kim'],
    active_state: false,
    archived_reason: 'NoResponse',
    quietFor: 30,
  },
  {
    name: 'Fox & Daly Wedding',
    stage: '_RETAINER_PAID_',
    on: -10,
    clients: ['Saoirse Fox'],
    active_state: false,
    archived_reason: 'ProjectWasCancelled',
    quietFor: 25,
  },
  {
    name: 'Bakery Opening',
    stage: '_PROPOSAL_SENT_',
    clients: ['Chidi Okafor'],
    active_state: false,
    archived_reason: 'OutsideBudget',
    quietFor: 60,
  },
  {name: 'Studio Open House', stage: '_PLANNING_', on: 20, clients: [], is_untracked: true, quietFor: 8},
];

/**
 * Runs parallel to TITLES: one index picks the event type here and the title there, so both lists
 * need the same length and order.
 */
const OCCASIONS = ['Wedding', 'Engagement', 'Family', 'Portrait', 'Corporate'];
const TITLES = ['Wedding Weekend', 'Engagement Walk', 'Family Session', 'Portraits', 'Team Day'];

/**
 * Planned projects that are there with any options; the number in the options is added to it.
 */
const PLANNED = 51;
/** One of each family, so that their projects have names of their own. */
const regulars = clientNames.filter(name => name !== 'Ruth Grant');

/** What the studio is busy with. The names repeat in a large demo, with a number behind them. */
function plannedRow(index: number): Row {
  const random = randomFrom(`planned ${index}`);
  const client = regulars[index % regulars.length];
  // The added quotient moves the occasion on by one with each pass through the regulars. Without
  // it, a list whose length is a multiple of five would give a client the same occasion every
  // time. With 10 regulars, index 3 gives 3, and index 13, the same client, gives (13 + 1) % 5 =
  // 4.
  const occasion = (index + Math.floor(index / regulars.length)) % OCCASIONS.length;
  // Stays 0 for the first regulars × occasions rows, whose titles get no number. With 10 regulars,
  // index 49 is still in round 0, and index 50 is in round 1 and ends in 2.
  const round = Math.floor(index / (regulars.length * OCCASIONS.length));
  // Some indexes stand for special cases: 3 lasts two days, 7 has no date, 11 has no client, and
  // the first ones go through the time zones, one each. Changing the order of the regulars gives
  // these cases to other clients.
  return {
    name: `${client.split(' ').at(-1)} ${TITLES[occasion]}${round ? ` ${round + 1}` : ''}`,
    stage: '_PLANNING_',
    on: index === 7 ? undefined : Math.round(random() * 296) + 4,
    clients: index === 11 ? [] : [client],
    quietFor: Math.round(random() * 60) + 1,
    event: {
      event_type: OCCASIONS[occasion],
      ...(index === 3 && {event_date: day(58), event_end_date: day(59)}),
      ...(index < TIMEZONES.length && {event_timezone: TIMEZONES[index].value}),
    },
  };
}

/**
 * The order of the spreads matters: others comes after the defaults, so an archived row can set
 * active_state, and the event comes last because its own fields need merging. A cover left
 * undefined is found by the project's name, so Moreau Wedding takes covers/moreau-wedding, while
 * null gives no image. With quietFor 0 the last activity is the present moment, since 16:20 today
 * may still lie ahead.
 */
function projectFrom({name, stage, on, clients = [], cover, event, quietFor = 10, ...others}: Row): Project {
  // Keeps the times of a project in order: with quietFor 6 it is created 36 days ago, moved to its
  // stage 8 days ago and last active 6 days ago.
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

/** How a project's feed begins: the client is added and greeted. */
function firstWords(project: Project) {
  // The owner stands first in projectFrom, so the second member is the first client. A project
  // without clients has no second member and gets no feed items.
  const [, client] = project.member_ids;
  if (!client) return [];
  const html_body = '<p>Hello!</p><p>It was lovely to hear from you. Here is the next step.</p>';
  // Both times are taken from the project: the client is added when it is created and greeted when
  // it moves to its stage, 28 days later.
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
      data: {subject: project.event.event_name, html_body, ...letterFacts(html_body), images: [], files: []},
    }),
  ];
}

/**
 * A function, because day counts from the present: a constant would keep the dates of the moment
 * this module was loaded.
 */
const others = (): Project[] => [
  newProject({
    _id: projectId('Garden Festival'),
    company_id: ids.plannersOffice,
    creator_id: ids.birthday,
    stage_id: stageId(ids.plannersOffice, '_PLANNING_'),
    member_ids: [ids.birthday, ids.owner, personId('Wren Alder')],
    event: {
      _id: eventId('Garden Festival'),
      event_name: 'Garden Festival',
      event_type: 'Corporate',
      event_date: day(70),
      event_image: imageOf('covers/roses-garden'),
    },
  }),
  ...[
    {name: 'Grant & Abara Invitations', stage: 'Design', on: 45},
    {name: 'Harbour Market Posters', stage: 'At the printer', on: 9},
    {name: 'Thank-you Cards for June', stage: '_INQUIRY_', on: 80},
  ].map(({name, stage, on}) =>
    newProject({
      _id: projectId(name),
      company_id: ids.paper,
      creator_id: ids.owner,
      stage_id: stageId(ids.paper, stage),
      member_ids: [ids.owner, personId('June Abara')],
      event: {_id: eventId(name), event_name: name, event_type: 'Other', event_date: day(on)},
    }),
  ),
];

export function seedProjects(records: Records, {projects: more}: SeedOptions) {
  // Extra projects are appended behind the fixed ones, so a larger number leaves the earlier rows
  // as they were. With 3 extra, the indexes run from 0 to 53.
  const planned = Array.from({length: PLANNED + more}, (_, index) => plannedRow(index));
  for (const row of [...rows, ...planned]) {
    const project = records.put(projects, projectFrom(row));
    // This one is stored like the others but does not get the usual first words.
    if (row.name === 'Hollis & June') continue;
    for (const item of firstWords(project)) records.put(feedItems, item);
  }
  // These go without first words, which take the second member for the client; in Garden Festival
  // that is the owner.
  for (const project of others()) records.put(projects, project);
}
