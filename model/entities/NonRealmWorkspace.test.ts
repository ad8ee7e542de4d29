/*
 * Checks how a project entity is built from raw records and how its people, files, flows, event
 * and notes can be queried. Most tests send one or two records for the same project through the
 * shared manager and compare what it then reports. The related entities live in managers of their
 * own, so some tests change an event, company or person there and expect the project to follow.
 * The signed-in member and their company are set in the root store before each test.
 */
import {autorun} from 'mobx';
import {beforeEach, describe, expect, test} from 'vitest';
import {rootStore} from '@/stores/rootStore';
import {NonRealmModelRegistry} from './base/NonRealmModelRegistry';
import type {RawRecord} from './base/RawRecord';
import {NonRealmCompanyManager} from './NonRealmCompanyManager';
import {NonRealmEventManager} from './NonRealmEventManager';
import type {NonRealmWorkspace} from './NonRealmWorkspace';
import {NonRealmWorkspaceFileManager} from './NonRealmWorkspaceFileManager';
import {NonRealmWorkspaceManager} from './NonRealmWorkspaceManager';

const projects = NonRealmWorkspaceManager.instance;
/**
 * Each call updates the same project unless the record brings another id, so a second call acts as
 * a later, partial response.
 */
const upsert = (raw: RawRecord) =>
  projects.createOrUpdateEntityNew(undefined, {_id: 'p1', ...raw}) as NonRealmWorkspace;
/**
 * Joining the titles makes both the selection and the order visible in one comparison.
 */
const names = (list: {title?: string}[]) => list.map(({title}) => title).join(' ');

/**
 * Without a first name the id is used, and without a company the field stays undefined.
 */
const person = (_id: string, kind: 'client' | 'vendor', company?: string, first_name = _id) => ({
  _id,
  first_name,
  system_user_type: kind,
  company: company && {_id: company},
});

// The managers are shared between tests, so leftovers of project p1 would otherwise mix with the
// next one.
beforeEach(() => {
  NonRealmModelRegistry.instance.clearAll();
  rootStore.userStore.setUserId('mara');
  rootStore.userStore.setCompanyId('studio');
});

// Stage data may be an object or a list. The list form fills in a missing stage, but in the last
// row it doesn't replace the held s1. A project without stage data is "hidden".
test.each([
  {steps: [{}], stage: 'hidden'},
  {steps: [{workspace_pipeline_data: {current_stage: {stage_id: 's1'}}}, {}], stage: 's1'},
  // The project had no stage before.
  {steps: [{}, {workspace_pipeline_data: [{current_stage: {stage_id: 's2'}}]}], stage: 's2'},
  {
    steps: [
      {workspace_pipeline_data: {current_stage: {stage_id: 's1'}}},
      {workspace_pipeline_data: [{current_stage: {stage_id: 's2'}}]},
    ],
    stage: 's1',
  },
])('after $steps, the project is in the stage "$stage"', ({steps, stage}) => {
  expect(steps.map(upsert).at(-1)?.stageId).toBe(stage);
});

// If both flags are sent, active_state decides: true means not archived, although is_archived says
// otherwise. A record with neither keeps the held value.
test.each([
  {sent: {active_state: false}, isArchived: true},
  {sent: {active_state: true, is_archived: true}, isArchived: false},
  {sent: {is_archived: true}, isArchived: true},
  {sent: {event: null}, isArchived: false},
])('with $sent, the project is archived: $isArchived', ({sent, isArchived}) => {
  upsert({is_archived: false});
  expect(upsert(sent).isArchived).toBe(isArchived);
});

test('people without a name get one from their email address, and come last', () => {
  // The second person gets the first two letters of the email as a name. The third has neither,
  // gets a single space and still has to come last.
  const {members} = upsert({members: [{_id: 'a', email: 'zoe@x.example'}, {_id: 'b', first_name: 'Ann'}, {_id: 'c'}]});
  expect(members?.map(({firstName, email}) => [firstName, email])).toEqual([
    ['Ann', ''],
    ['zo', 'zoe@x.example'],
    [' ', ''],
  ]);
});

test('separates the answers to the standard questions of a contact form from all others', () => {
  const project = upsert({
    new_lead_data: [
      {data_key: 'email', value: 'a@x.example'},
      {data_key: 'favourite_colour', text: 'Favourite colour?', value: ['red', 'gold']},
    ],
  });
  // An empty list must not wipe out the answers received before.
  upsert({new_lead_data: []});
  expect(project.knownContactFormFields?.map(({key}) => key)).toEqual(['email']);
  // An answer with several values is joined into one text.
  expect(project.customContactFormFields?.map(field => field.getValue(true))).toEqual(['red, gold']);
});

test('the name and date are those of the event, also after the event has changed', () => {
  const event = {_id: 'e1', event_name: 'Ann & Bob', last_activity_date: '2030-05-01T10:00:00Z'};
  const project = upsert({event: {...event, event_date: '2030-06-01'}});
  const drawn: unknown[] = [];
  // The autorun runs at once and again when something it read changes, so the list shows each
  // redraw.
  const stop = autorun(() => drawn.push(`${project.eventName} ${project.eventDate?.getDate()}`));
  // The event is changed through its own manager, without touching the project; the project has to
  // show the new day nevertheless.
  NonRealmEventManager.instance.createOrUpdateEntityNew(undefined, {_id: 'e1', event_date: '2030-06-02'});
  // A different event must not cause a redraw.
  NonRealmEventManager.instance.createOrUpdateEntityNew(undefined, {_id: 'e2', event_date: '2030-06-03'});
  // "TBD" is not a date, so the held day stays and nothing is redrawn.
  upsert({event: {...event, event_date: 'TBD'}});
  stop();
  // Two entries for four updates: the first run and the one real change.
  expect(drawn).toEqual(['Ann & Bob 1', 'Ann & Bob 2']);
  expect(projects.searchWorkspacesByEventId('e1')).toEqual([project]);
  // An explicit null does clear the date, unlike an unreadable text.
  expect(upsert({event: {_id: 'e1', event_date: null}}).eventDate).toBeNull();
});

test('accepts attachments without one of their two lists', () => {
  // One list is null and the other filled; the null must not stop the files from being read.
  const {fileAttachments} = upsert({attachments: {images: null, files: [{_id: 'a1', url: '/timeline.pdf'}]}});
  expect(fileAttachments?.map(({id}) => id)).toEqual(['a1']);
});

test('a file that is missing in a response is removed from the project, but can still be found by its id', () => {
  upsert({workspace_files: [{_id: 'f1'}, {_id: 'f2'}]});
  // The list in the latest response replaces the earlier one, so f1 leaves the project while its
  // entity stays with the manager.
  expect(upsert({workspace_files: [{_id: 'f2'}]}).workspaceFiles?.map(({id}) => id)).toEqual(['f2']);
  expect(NonRealmWorkspaceFileManager.instance.getById('f1')).toBeDefined();
});

test('returns only drafts that can still be sent, without recurring invoices', () => {
  // The defaults describe an invoice that qualifies as a draft; each use below changes one thing
  // to see whether it still does.
  const invoice = (title: string, more: object) => ({
    _id: title,
    file_title: title,
    file_type: 'invoice',
    status_cd: 5,
    vendor_proposal: {_id: `sheet of ${title}`},
    ...more,
  });
  const project = upsert({
    workspace_files: [
      invoice('old', {created_at: '2030-01-01T10:00:00Z'}),
      invoice('new', {created_at: '2030-01-02T10:00:00Z'}),
      invoice('sent', {status_cd: 6}),
      invoice('recurring', {payment_type: 'recurring'}),
      invoice('empty', {vendor_proposal: null}),
      {_id: 'x', file_title: 'questions', file_type: 'questionnaire', status_cd: 0},
    ],
    flows: [
      {_id: 'a', title: 'A', status: 'draft'},
      {_id: 'b', title: 'B', status: 'draft', scheduled_to_be_sent: '2030-02-01T10:00:00Z'},
      {_id: 'c', title: 'C', status: 'completed'},
      {_id: 'd', title: 'D', status: 'viewed'},
    ],
  });
  // The older invoice was sent first in the list, so this also proves that the newest comes first.
  // The other three fail on their status, payment type or missing proposal.
  expect(names(project.getRecentDrafts('invoice'))).toBe('new old');
  // A questionnaire needs no proposal to count as a draft.
  expect(names(project.getRecentDrafts('questionnaire'))).toBe('questions');
  expect(names(project.getRecentDrafts('flow'))).toBe('B A');
  // Flows come back in the reverse of the order they were sent in.
  expect(names(project.getFlows())).toBe('D C B A');
  expect(names(project.getFlowsThatAreNotDraft())).toBe('D C');
  // A draft with a planned sending time counts as active, a plain draft or a completed flow
  // doesn't.
  expect(names(project.getActiveFlows())).toBe('D B');
});

describe('the people of a project', () => {
  // The first two share the member's company; the planner is a vendor from elsewhere, and the
  // client has no company.
  const me = person('mara', 'vendor', 'studio');
  const colleague = person('theo', 'vendor', 'studio');
  const client = person('priya', 'client');
  const planner = person('wren', 'vendor', 'planners');

  // A real client comes first. Without one, a vendor of another company takes that place. A
  // colleague can be the main contact but never signs, and a member alone has no main client.
  test.each([
    {members: [me, colleague, planner, client], primary: 'priya', clients: ['priya']},
    {members: [me, colleague, planner], primary: 'wren', clients: ['wren']},
    {members: [me, colleague], primary: 'theo', clients: []},
    {members: [me], primary: undefined, clients: []},
  ])('the main client is $primary, and $clients sign', ({members, primary, clients}) => {
    const project = upsert({members});
    expect(project.getPrimaryClient({id: 'mara', company: {id: 'studio'}})?.id).toBe(primary);
    expect(project.getClients().map(({id}) => id)).toEqual(clients);
    // A project counts as empty when the member is its single person.
    expect(project.isWorkspaceEmpty()).toBe(members.length === 1);
  });

  test('a florist who gets married is a client, and a client who only bakes the cake is not', () => {
    const florist = {...person('ivy', 'client'), system_user_type: 'external'};
    const members = [me, colleague, client, florist, planner];
    // The collaborator list overrides the kind of person: the client on it is left out, while the
    // external florist who isn't on it becomes the client.
    const project = upsert({members, collaborator_ids: ['priya', 'wren'], creator_company_id: 'studio'});
    expect(project.getClients().map(({id}) => id)).toEqual(['ivy']);
    expect(project.getPrimaryClient({id: 'mara'})?.id).toBe('ivy');
  });

  // The first row relies on the project's creator, with an empty team. The second relies on the
  // studio's team list, because the creator is someone else.
  test.each([
    {who: 'the creator of a project', creator: colleague, team: []},
    {who: 'a colleague', creator: me, team: [me, colleague]},
  ])('$who is not a client, although their record has another company', ({creator, team}) => {
    const members = [me, colleague, client];
    const project = upsert({members, collaborator_ids: [], creator, creator_company_id: 'studio'});
    NonRealmCompanyManager.instance.createOrUpdateEntityNew(undefined, {_id: 'studio', team_members: team});
    // People are shared between projects by id, so this second project also changes the
    // colleague's company in the first one.
    upsert({_id: 'p2', members: [me, person('theo', 'vendor', 'paper')]});
    expect(project.getClients().map(({id}) => id)).toEqual(['priya']);
  });

  // Editing is allowed if the event belongs to the member's company or the member created the
  // project. View mode overrides both, and without an event there is nothing to edit.
  test.each([
    {event: {creator: {company_id: 'studio'}}, creator: undefined, canEdit: true},
    {event: {creator: {company_id: 'planners'}}, creator: planner, canEdit: false},
    {event: {creator: {company_id: 'planners'}}, creator: me, canEdit: true},
    {event: {is_in_view_mode: true}, creator: me, canEdit: false},
    {event: undefined, creator: me, canEdit: false},
  ])(
    'with the creator $creator.first_name and $event, the member can change the details: $canEdit',
    ({event, creator, canEdit}) => {
      // The id is added only to an existing event, so the last row sends none.
      expect(upsert({event: event && {_id: 'e1', ...event}, creator}).canEditEventDetails()).toBe(canEdit);
    },
  );
});

test('returns the newest note first, and ignores the older list if there are private notes', () => {
  const at = (day: number) => `2030-01-0${day}T10:00:00Z`;
  const {event} = upsert({
    event: {
      _id: 'e1',
      company_notes: [{_id: 'x', text: 'old form', created_at: at(9)}],
      private_notes: [
        {_id: 'n1', text: 'first', created_at: at(1)},
        {_id: 'n3', text: '', created_at: at(3)},
        {_id: 'n2', text: 'second', created_at: at(2)},
      ],
    },
  });
  expect(event?.getNotes()?.map(({id}) => id)).toEqual(['n3', 'n2', 'n1']);
  // The newest note has an empty text and is skipped here.
  expect(event?.getLatestNoteWithText()?.text).toBe('second');
  NonRealmEventManager.instance.deleteNote('e1', 'n3');
  // An unknown event must be ignored without an error.
  NonRealmEventManager.instance.deleteNote('unknown', 'n3');
  expect(event?.getLatestNote()?.id).toBe('n2');
});

test('a new start time without an end time clears the old end time', () => {
  upsert({event: {_id: 'e1', event_time_start: '4:00 pm', event_time_end: '6:00 pm'}});
  // A record that mentions no times leaves both of them alone.
  expect(upsert({event: {_id: 'e1', event_name: 'Ann'}}).event?.eventEndTime).toBe('6:00 pm');
  // The old end at 6:00 pm belonged to the old start, so it is dropped rather than kept with the
  // new one.
  expect(upsert({event: {_id: 'e1', event_time_start: '5:00 pm'}}).event?.eventEndTime).toBeNull();
});
