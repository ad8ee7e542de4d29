/*
 * Stores the demo projects. The studio's come from a fixed table of rows followed by generated
 * ones, which projectFrom turns into full projects; those of two other companies are built
 * directly with newProject. Once a studio project is stored, the feed items that firstWords makes
 * from it follow, with one exception. A project's name doubles as its key: smart files and tasks
 * pass the same name to projectId to refer to it, so renaming a row means changing the name there
 * as well.
 */
import {day} from '../days';
import {feedItems} from '../records/feedItems';
import {newProject} from '../records/newProject';
import {type Project, projects} from '../records/projects';
import {stageId} from '../records/stages';
import type {Records} from '../storage/Records';
import {personId} from './contacts';
import {eventId, ids, projectId} from './ids';
import {imageOf} from './imageOf';
import {plannedProjects} from './plannedProjects';
import {firstWords, type ProjectRow, projectFrom} from './projectFrom';
import type {SeedOptions} from './seed';

/**
 * The seeds for smart files and tasks import projectId from here.
 */
export {eventId, projectId};

/**
 * How many generated projects are requested before the option is added. With `projects: 100`,
 * plannedProjects is asked for 151, and with 0 still for 51, in addition to the rows below.
 */
const PLANNED = 51;

/**
 * Exported because a smart file belongs to this project and has to give exactly the same name. At
 * more than a hundred characters, it shows how the app copes with a very long name.
 */
export const LONG_NAME =
  'Amara and Jonas, lakeside ceremony with dinner in the old boat house and dancing until the last guest goes home';

/** The studio's projects that aren't generated. Each one shows a different case. */
const rows: ProjectRow[] = [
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
    event: {event_type: 'Family'},
    stage: '_INQUIRY_',
    on: 33,
    clients: ['Marco Castellano'],
    workspace_source: 'direct_link',
    quietFor: 1,
  },
  {
    name: 'Rosewood Gala',
    event: {event_type: 'Corporate'},
    stage: '_INQUIRY_',
    on: 75,
    clients: ['Rosalind Achterberg'],
    workspace_source: 'widget',
    quietFor: 2,
  },
  {
    name: 'Lindqvist Engagement Session',
    event: {event_type: 'Engagement'},
    stage: '_INQUIRY_',
    clients: ['Ingrid Lindqvist'],
    cover: null,
    quietFor: 3,
  },
  {name: LONG_NAME, stage: '_MEETING_', on: 192, clients: ['Amara Osei', 'Jonas Berg'], cover: 'lake', quietFor: 1},
  {
    name: 'Okafor Anniversary Dinner',
    event: {event_type: 'Family'},
    stage: '_PROPOSAL_SENT_',
    on: 62,
    clients: ['Chidi Okafor', 'Wren Alder'],
    collaborator_ids: [personId('Wren Alder')],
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
    quietFor: 1,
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
  {
    name: 'Brandt Family Spring Session',
    event: {event_type: 'Family'},
    stage: '_CLOSED_',
    on: -400,
    clients: ['Greta Brandt'],
    quietFor: 90,
  },
  {
    name: 'Kim Maternity Session',
    event: {event_type: 'Portrait'},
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
    event: {event_type: 'Corporate'},
    stage: '_PROPOSAL_SENT_',
    clients: ['Chidi Okafor'],
    active_state: false,
    archived_reason: 'OutsideBudget',
    quietFor: 60,
  },
  {
    name: 'Studio Open House',
    event: {event_type: 'Corporate'},
    stage: '_PLANNING_',
    on: 20,
    clients: ['Chidi Okafor'],
    collaborator_ids: [personId('Chidi Okafor')],
    is_untracked: true,
    quietFor: 8,
  },
];

/**
 * A function, so that `day` counts from the date of the current seeding, also when a running
 * server is reset later. The company passed to stageId has to be the project's own company_id,
 * since stages are looked up per company. The creator is listed among the members too, and so are
 * the collaborators of the festival.
 */
const others = (): Project[] => [
  newProject({
    _id: projectId('Garden Festival'),
    company_id: ids.plannersOffice,
    creator_id: ids.birthday,
    stage_id: stageId(ids.plannersOffice, '_PLANNING_'),
    member_ids: [ids.birthday, ids.owner, personId('Wren Alder')],
    collaborator_ids: [ids.owner, personId('Wren Alder')],
    event: {
      _id: eventId('Garden Festival'),
      event_name: 'Garden Festival',
      event_type: 'Corporate',
      lead_source: 'Word of mouth',
      event_date: day(70),
      event_image: imageOf('covers/roses-garden'),
    },
  }),
  ...[
    {name: 'Grant & Abara Invitations', stage: 'Design', on: 45},
    {name: 'Harbor Market Posters', stage: 'At the printer', on: 9},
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
  for (const row of [...rows, ...plannedProjects(PLANNED + more)]) {
    // The feed items are made from the project that put returns, so the project is stored before
    // them.
    const project = records.put(projects, projectFrom(row));
    // This project is stored like the others but gets no first words here; seedHollisAndJune runs
    // later in the same seeding. The check compares the exact name, so it has to change together
    // with the row.
    if (row.name === 'Hollis & June') continue;
    for (const item of firstWords(project)) records.put(feedItems, item);
  }
  // These projects get no feed items here.
  for (const project of others()) records.put(projects, project);
}
