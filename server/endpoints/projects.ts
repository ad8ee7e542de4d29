/*
 * Handles members' requests about projects: creating, opening, moving between stages, archiving,
 * deleting and searching them, and reading their feed. Handlers that work on an existing project
 * first get it from `projectFor` or `ownProjectFor`; moving, archiving and deleting use the
 * latter, while reading and marking feed items as seen use the former. Changes go through the
 * records store of the call, and several writes that belong together run inside
 * `records.together`. The route table at the end connects the paths to these functions.
 */
import {type Call, forMembers} from '../http/endpoints';
import {escapeHtml} from '../http/escapeHtml';
import {conflict, notFound} from '../http/HttpError';
import {receiveTransfers} from '../page/clientActions/receiveTransfers';
import {classicFiles, isBookedClassic} from '../records/classicFiles';
import {sendDueEmails} from '../records/emails';
import {feedItems} from '../records/feedItems';
import {meetings} from '../records/meetings';
import {newProject} from '../records/newProject';
import {send} from '../records/outbox';
import {feedFor, isOwnProject, projectResponse} from '../records/projectResponse';
import {deletedProjects, type Project, projects, touchProject} from '../records/projects';
import {keepPromisedMeetings} from '../records/promisedMeetings';
import {isBooked, smartFiles} from '../records/smartFiles';
import {stages} from '../records/stages';
import {tasks} from '../records/tasks';
import {users} from '../records/users';
import type {Entry} from '../storage/kind';
import {ownProjectFor, projectFor} from './access';
import {eventChanges} from './events';
import {addPerson} from './projectMembers';

/**
 * Gives an empty string when the company has no stage with order 0, so creating a project doesn't
 * fail for lack of one.
 */
const firstStage = ({records, company}: Call) => records.first(stages, {company_id: company._id, order: 0})?._id ?? '';

/**
 * The event's fields come from the request itself unless the caller passes another input.
 * `event_name` is read separately and placed after the spread, so it wins over a name that
 * `eventChanges` may return.
 */
export function createProject(
  call: Call,
  event = call.input,
  workspace_source: Project['workspace_source'] = 'manual',
) {
  const {records, caller, company} = call;
  return records.put(
    projects,
    newProject({
      company_id: company._id,
      creator_id: caller._id,
      stage_id: firstStage(call),
      workspace_source,
      event: {...eventChanges(event), event_name: event.text('event_name')},
    }),
  );
}

function moveToStage(call: Call) {
  const project = ownProjectFor(call);
  const stage = call.records.get(stages, call.params.stage);
  // An unknown stage gives undefined here, which differs from the project's company too. So a
  // missing stage and one of another company get the same answer.
  if (stage?.company_id !== project.company_id) throw notFound('This stage');
  // Moving a project also makes it active again, which undoes the `active_state: false` set by
  // `archive`.
  touchProject(call.records, project, {
    stage_id: stage._id,
    moved_on: new Date().toISOString(),
    active_state: true,
    is_untracked: false,
  });
  return {};
}

function archive(call: Call) {
  const {records, caller, input} = call;
  const project = ownProjectFor(call);
  // Turns the null of a missing reason into undefined, so null is never passed on as the reason.
  const archived_reason = input.textOr('reason', null) ?? undefined;
  const changed = touchProject(records, project, {active_state: false, archived_reason});
  if (input.flag('notify_members')) {
    // The caller knows about the archiving already and gets no email.
    const others = project.member_ids.filter(id => id !== caller._id);
    for (const user of records.several(users, others)) {
      const subject = `${project.event.event_name} has been archived`;
      // The body is HTML, so the name must be escaped; the subject is plain text and takes the
      // event name as it is.
      const body = `<p>${escapeHtml(caller.full_name)} archived this project.</p>`;
      send(records, {channel: 'email', to: user.email, subject, body});
    }
  }
  return projectResponse(call, changed);
}

function remove(call: Call) {
  const {records} = call;
  const project = ownProjectFor(call);
  if (!isDeletable(call, project)) {
    throw conflict('A project with a paid payment or a signed contract cannot be deleted.');
  }
  // Runs as one transaction: if a step throws, the project isn't left behind with half of its
  // records gone.
  records.together(() => {
    records.removeAll(feedItems, {project_id: project._id});
    // Classic files refer to their project by `couple_card_id`, so the loop over `workspace_id`
    // below would miss them.
    records.removeAll(classicFiles, {couple_card_id: project._id});
    records.remove(projects, project._id);
    // Must run before the loop below, after which no meeting with this project's id is left to be
    // found.
    keepPromisedMeetings(records, project);
    for (const kind of [smartFiles, tasks, meetings]) records.removeAll<Entry>(kind, {workspace_id: project._id});
    // Leaves a record under the same id, so that a deleted project can be told from one that never
    // existed.
    records.put(deletedProjects, {_id: project._id});
  });
  return {};
}

/**
 * One booked file of either kind is enough to prevent deletion; a project without files can be
 * deleted. It doesn't check whose project this is, so callers get the project from `ownProjectFor`
 * first.
 */
const isDeletable = ({records}: Call, {_id}: Project) =>
  !records.all(smartFiles, {workspace_id: _id}).some(isBooked) &&
  !records.all(classicFiles, {couple_card_id: _id}).some(isBookedClassic);

/** Marks feed items as seen. When a guest reads them, nothing is saved, because they are still new for the business. */
function markSeen(call: Call) {
  const {records, input} = call;
  const project = projectFor(call);
  const isOwn = isOwnProject(call, project);
  const now = new Date().toISOString();
  const ids = input.texts('item_ids');
  // Only items in the feed this caller gets can match, so ids from other projects are ignored.
  return feedFor(call, project)
    .feed_items.filter(({_id}) => ids.includes(_id))
    .map(item => {
      // The first time counts: an item seen at 09:00 and sent again at 10:00 keeps 09:00.
      const seen_at = item.seen_at ?? now;
      return isOwn ? records.change(feedItems, item._id, {seen_at}) : {...item, seen_at};
    });
}

/** Loads a project. Its due emails are sent first, and bank transfers that have arrived are recorded. */
function openProject(call: Call) {
  const {records} = call;
  const project = projectFor(call);
  sendDueEmails(records, project);
  for (const file of records.all(smartFiles, {workspace_id: project._id})) receiveTransfers(records, file);
  // Reads the project again, because sending emails and recording transfers may have changed it
  // since the first read.
  return projectFor(call);
}

export const projectEndpoints = forMembers({
  'GET m/workspaces/:project': call => projectResponse(call, openProject(call)),
  'GET workspaces/:project/feed': call => {
    const project = projectFor(call);
    // Comes before `feedFor`, so that the feed is built from the state after sending.
    sendDueEmails(call.records, project);
    return {_id: project._id, feed: feedFor(call, project)};
  },
  'GET workspaces/:project/attachments': call => {
    const {_id, attachments} = projectFor(call);
    return {_id, attachments};
  },
  'PUT workspaces/:project/feed_items/seen': markSeen,

  'POST events': call => projectResponse(call, createProject(call, call.input, 'vendor_mobile')),
  'POST workspace/vendor_inquiries': call =>
    call.records.together(() => {
      // The project, its client and the `inquirer_id` are saved in one transaction, so a person
      // who can't be added leaves no project without an inquirer.
      const project = createProject(call, call.input, 'vendor_mobile');
      // The same input describes both the event and the person; the type is set here to make that
      // person a client.
      const {user} = addPerson({...call, input: call.input.with({system_user_type: 'client'})}, project);
      return projectResponse(call, call.records.change(projects, project._id, {inquirer_id: user._id}));
    }),

  'PUT workspaces/:project/stages/:stage': moveToStage,
  'PUT workspaces/:project/block': archive,
  'GET workspaces/:project/is_deletable': call => ({is_deletable: isDeletable(call, ownProjectFor(call))}),
  'DELETE workspaces/:project': remove,

  'GET search/couple_cards/:text': ({records, company, params}) =>
    records
      .all(
        projects,
        {company_id: company._id, 'event.event_name': {contains: params.text}},
        {sortBy: 'event.event_name'},
      )
      .map(({_id, event}) => ({properties: {event_name: event.event_name, workspace_id: _id, event_id: event._id}})),
});
