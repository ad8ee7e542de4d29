/*
 * Builds what a caller may read of a project, its event, people, feed and files. One test decides
 * what is held back: whether the caller belongs to the project's company_id. Event and members go
 * into the summary, and the summary, feed and files go into the full response, so that a value
 * blanked at an inner level stays blanked further out. Members of the business get files as
 * stored, guests the part that was sent.
 */
import {pick} from 'es-toolkit/object/pick';
import type {Call} from '../http/endpoints';
import type {Records} from '../storage/Records';
import {classicFileResponse} from './classicFileResponse';
import {classicFiles} from './classicFiles';
import {acquaintanceOf} from './contacts';
import {type FeedItem, feedOf} from './feedItems';
import type {Meeting} from './meetings';
import {isBooked} from './projectHours';
import {type Event, type Project, projects} from './projects';
import {publishedPartOf, sentPartOf} from './sentParts';
import {smartFileResponse} from './smartFileResponse';
import {smartFiles} from './smartFiles';
import {users} from './users';

type Viewer = Pick<Call, 'records' | 'caller'>;

/** Everyone else can only read the project and write messages. */
export const isOwnProject = ({caller}: Pick<Call, 'caller'>, {company_id}: Project) =>
  caller.company_ids.includes(company_id);

/** All projects for the same event, the project itself first. */
const relatedTo = (records: Records, {_id, related_ids}: Project) =>
  records
    .several(projects, [_id, ...related_ids])
    .map(({_id, event, stage_id}) => ({_id, name: event.event_name, stage_id}));

/**
 * The event is spread first and the fields below replace its private values, so their order
 * matters. A private field that is added to Event reaches guests through the spread unless it is
 * blanked here as well.
 */
export function eventResponse(viewer: Viewer, project: Project) {
  const {records} = viewer;
  const isOwn = isOwnProject(viewer, project);
  return {
    ...project.event,
    creator: {_id: project.creator_id, company_id: project.company_id},
    is_in_view_mode: !isOwn,
    is_booked: isBooked(records, project),
    private_notes: isOwn ? project.event.private_notes : [],
    custom_project_fields: isOwn ? project.event.custom_project_fields : [],
    lead_source: isOwn ? project.event.lead_source : null,
    lead_source_open_text: isOwn ? project.event.lead_source_open_text : null,
    event_budget: isOwn ? project.event.event_budget : null,
    how_client_hear_about: isOwn ? project.event.how_client_hear_about : null,
    related_workspaces: isOwn ? relatedTo(records, project) : [],
  } satisfies Event & Record<string, unknown>;
}

/** Members of the project's business are always shown with it, or guests would take them for clients. */
const peopleOf = ({records}: Viewer, {company_id}: Project, ids: string[], companyId: string) =>
  records.several(users, ids).map(user => acquaintanceOf(records, user, companyId, company_id));

export const membersOf = (viewer: Viewer, project: Project) =>
  peopleOf(viewer, project, project.member_ids, isOwnProject(viewer, project) ? project.company_id : '');

/** A project as lists show it, without its feed and files. */
export function projectSummary(viewer: Viewer, project: Project) {
  // Keeps these fields out of the spread of rest. The ids come back as people or under another
  // name, and projectResponse adds the attachments itself.
  const {company_id, member_ids, deleted_member_ids, related_ids, attachments, ...rest} = project;
  const isOwn = isOwnProject(viewer, project);
  const viewersCompany = isOwn ? company_id : '';
  // Computed before the result because the creator is first looked for among the members. Only a
  // creator who is no longer a member is looked up separately.
  const members = membersOf(viewer, project);
  return {
    ...rest,
    archived_reason: isOwn ? rest.archived_reason : null,
    new_lead_data: isOwn ? rest.new_lead_data : [],
    event: eventResponse(viewer, project),
    workspace_pipeline_data: {
      disable_tracking: project.is_untracked,
      current_stage: {stage_id: project.stage_id, moved_on: project.moved_on},
    },
    members,
    deleted_members: peopleOf(viewer, project, deleted_member_ids, viewersCompany),
    creator:
      members.find(({_id}) => _id === project.creator_id) ?? peopleOf(viewer, project, [project.creator_id], '')[0],
    creator_company_id: company_id,
  };
}

/** The files of a project. Guests only get files that were sent, in the version that was sent. */
function filesFor(viewer: Viewer, project: Project) {
  const {records} = viewer;
  const classic = records.all(classicFiles, {couple_card_id: project._id});
  const smart = records.all(smartFiles, {workspace_id: project._id});
  // For guests, a file without a sent part becomes an empty array, which flatMap drops: of three
  // files with one sent, one remains.
  if (isOwnProject(viewer, project)) return {classic, smart};
  return {
    classic: classic.flatMap(file => sentPartOf(file) ?? []),
    smart: smart.flatMap(file => publishedPartOf(file) ?? []),
  };
}

type Files = ReturnType<typeof filesFor>;

/** Guests only see that there is a meeting, and when. Its place, notes, phone number and video link are removed. */
function withoutMeetingDetails(item: FeedItem): FeedItem {
  const meeting = item.data.calendar_item as Meeting | undefined;
  if (!meeting) return item;
  // A list of what may be shown, so a field added to Meeting stays hidden until it is named here.
  // The end times aren't in it.
  const calendar_item = pick(meeting, ['title', 'all_day', 'date_start', 'date_time_start', 'timezone']);
  // Copies the item and its data, so that the feed's own item keeps the full meeting.
  return {...item, data: {...item.data, calendar_item}};
}

/** Guests don't get emails that others have scheduled, nor activities about files that weren't sent. */
export function feedFor(viewer: Viewer, project: Project, files?: Files) {
  const {records, caller} = viewer;
  const feed = feedOf(records, project);
  if (isOwnProject(viewer, project)) return feed;
  // A caller that already has the files passes them in, which saves reading them again.
  const {classic, smart} = files ?? filesFor(viewer, project);
  const told = [...classic, ...smart].map(({_id}) => _id);
  // An item about an unsent smart file is dropped, because its type is 'flow' and its id isn't in
  // told. An item about no file at all passes.
  const isTold = ({scheduled_for, data: {object_type, action_type, on_object_id}}: FeedItem) => {
    const id = String(on_object_id);
    // A function, so that the store is only searched if the id isn't among the sent files.
    const isOfFile = () => object_type === 'flow' || records.get(classicFiles, id) !== undefined;
    return !scheduled_for && action_type !== 'flow_deleted' && (told.includes(id) || !isOfFile());
  };
  // What the caller sent is kept without this test, even if it is still scheduled. Meeting details
  // are removed afterwards from these items, too.
  const seen = feed.feed_items.filter(item => item.sender_id === caller._id || isTold(item));
  return {...feed, feed_items: seen.map(withoutMeetingDetails)};
}

export function projectResponse(viewer: Viewer, project: Project) {
  const {records} = viewer;
  // Read once for both the feed and the file lists, so that they agree on which files a guest
  // knows.
  const files = filesFor(viewer, project);
  return {
    ...projectSummary(viewer, project),
    feed: feedFor(viewer, project, files),
    attachments: project.attachments,
    workspace_files: files.classic.map(file => classicFileResponse(records, file)),
    flows: files.smart.map(file => smartFileResponse(records, file)),
  };
}
