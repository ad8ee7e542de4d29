/*
 * Handles members' requests to read, create, copy, configure and delete smart files and to switch
 * public ones on or off. A request about an existing file first passes through one of the lookup
 * functions below, which throw if the caller may not have it, so records are changed after that
 * check. Reading applies arrived transfers first. The expiration helpers write nothing themselves:
 * they work out a set of changes, which the configuration handler stores in a single step.
 */
import {type Call, forMembers} from '../http/endpoints';
import {conflict, forbidden, notFound} from '../http/HttpError';
import {receiveTransfers} from '../page/clientActions/receiveTransfers';
import {endLostSessions} from '../records/bookings';
import {dropScheduledEmails} from '../records/emails';
import {hasClientSignedOrPaid} from '../records/expiration';
import {noteFlowActivity} from '../records/flowActivity';
import {meetings} from '../records/meetings';
import {copyFor, newSmartFile} from '../records/newSmartFile';
import {membersOf} from '../records/projectResponse';
import {projects} from '../records/projects';
import {publishedPartOf} from '../records/sentParts';
import {smartFileResponse} from '../records/smartFileResponse';
import {
  type Expiration,
  isBooked,
  isSeen,
  recentlySent,
  revisionOf,
  type SmartFile,
  smartFiles,
} from '../records/smartFiles';
import {workflows} from '../records/workflows';
import {ownProjectFor, projectFor} from './access';
import {createProjectFor} from './newFiles';

const isOwn = ({caller}: Call, {company_id}: SmartFile) => caller.company_ids.includes(company_id);

/** One of the company's own files, or what clients see of a file in a project in which the caller takes part. */
export function smartFileFor(call: Call, id = call.params.flow): SmartFile {
  const file = call.records.get(smartFiles, id);
  // Callers outside the company never get the stored record itself, only its published part. If
  // there is none, they get the same 404 as for an id that doesn't exist.
  const seen = file && (isOwn(call, file) ? file : publishedPartOf(file));
  if (!seen) throw notFound('This file');
  if (!isOwn(call, seen)) projectFor(call, seen.workspace_id ?? '');
  return seen;
}

/** Like `smartFileFor`, but first records bank transfers that have arrived since the file was last opened. */
export function openedSmartFileFor(call: Call): SmartFile {
  const file = smartFileFor(call);
  // The same object back means that nothing arrived. Otherwise the result is dropped and the file
  // is looked up again, so a client still gets the published part and not the full record.
  return receiveTransfers(call.records, file) === file ? file : smartFileFor(call);
}

/**
 * Callers who can't see the file get a 404 from `smartFileFor`. The 403 is left for those who can
 * see it through a project but whose company doesn't own it.
 */
export function ownSmartFileFor(call: Call, id = call.params.flow): SmartFile {
  const file = smartFileFor(call, id);
  if (!isOwn(call, file)) throw forbidden('This file belongs to another business.');
  return file;
}

/** The file from which a new one is copied: one of the company's own files, or a template of the gallery. */
export function sourceFor(call: Call, id: string): SmartFile {
  const file = call.records.get(smartFiles, id);
  // Gallery files skip the ownership check. An id without a file also goes on to
  // `ownSmartFileFor`, which throws the 404.
  return file?.is_in_gallery ? file : ownSmartFileFor(call, id);
}

/**
 * Can write a project, the usage count of the source and the new file, which is why the route runs
 * it inside `records.together`.
 */
function create(call: Call) {
  const {records, caller, input} = call;
  const project = input.has('workspace_id')
    ? ownProjectFor(call, input.text('workspace_id'))
    : createProjectFor(call, input.within('event'));
  const source = input.has('template_id') ? sourceFor(call, input.text('template_id')) : undefined;
  if (source) records.change(smartFiles, source._id, {usage_count: source.usage_count + 1});
  const {event_name} = project.event;
  // The new file belongs to the company of the project, not to that of the source, which matters
  // for gallery templates. What `copyFor` returns is spread last and so wins over the fields above
  // it.
  const file = newSmartFile({
    title: source?.title ?? (event_name === 'Draft' ? 'Untitled file' : event_name),
    company_id: project.company_id,
    workspace_id: project._id,
    ...(source && {
      theme: source.theme,
      thumbnail_image: source.thumbnail_image,
      ...copyFor(records, {workspace_id: project._id}, caller, source),
    }),
  });
  return smartFileResponse(records, records.put(smartFiles, file));
}

function saveAsTemplate(call: Call) {
  const source = ownSmartFileFor(call, call.input.text('flow_id'));
  // A template belongs to no project, hence the null `workspace_id`. An empty title falls back to
  // that of the source because of `||`, where `??` would keep it.
  const template = newSmartFile({
    title: call.input.textOr('title', '') || source.title,
    company_id: source.company_id,
    flow_type: 'flow_template',
    theme: source.theme,
    thumbnail_image: source.thumbnail_image,
    ...copyFor(call.records, {workspace_id: null}, call.caller, source),
  });
  return smartFileResponse(call.records, call.records.put(smartFiles, template));
}

function remove(call: Call) {
  const {records, caller} = call;
  const file = ownSmartFileFor(call);
  if (isBooked(file)) throw conflict('Cannot delete a booked smart file');
  // The loop reaches the meetings that still point to the file after `endLostSessions`, and
  // unlinks them before the file is gone, so none keeps a dead `flow_id`. The activity can be
  // noted last because it uses the copy in memory.
  records.together(() => {
    dropScheduledEmails(records, file.workspace_id, file._id);
    endLostSessions(records, file, caller, revisionOf(file, true));
    // Sessions that have begun stay in the calendar.
    for (const {_id} of records.all(meetings, {flow_id: file._id})) records.change(meetings, _id, {flow_id: null});
    records.remove(smartFiles, file._id);
    noteFlowActivity(records, file, caller, 'flow_deleted');
  });
  return {};
}

/**
 * The two flags are commands: `expirationWith` takes them out, so they are never stored with the
 * settings.
 */
type ExpirationChange = Partial<Expiration> & {is_forced_expired?: boolean; reactivate?: boolean};

/**
 * When the expiration period begins. A period that has already begun goes on. If it should begin when a client opens
 * the file, and a client already has, it begins now.
 */
function countedFrom(file: SmartFile, {state, start_expire_condition}: Partial<Expiration>) {
  if (state !== 'active') return undefined;
  if (start_expire_condition === 'after_sent') return file.reopened_at ?? file.first_published_at ?? undefined;
  const {auto_expiration: held} = file.configuration;
  // With the same condition, a change of other settings keeps the held start. With another
  // condition the old start is dropped, and the period begins now if a client has seen the file,
  // or stays unset until later.
  const isSame = held?.state === 'active' && held.start_expire_condition === start_expire_condition;
  return (isSame && held.started_on) || (isSeen(file) ? new Date().toISOString() : undefined);
}

/**
 * The cases are tried in order: forced expiry, reactivation, a change without a state, then a new
 * state. The first two ignore all other values sent.
 */
function expirationWith(file: SmartFile, change: ExpirationChange): Partial<SmartFile> {
  const {is_forced_expired, reactivate, state, ...sent} = change;
  const held = file.configuration.auto_expiration;
  const settle = (auto_expiration: Expiration, canceled: SmartFile['canceled']) => ({
    configuration: {...file.configuration, auto_expiration},
    canceled,
  });
  if (is_forced_expired) return settle({...held, state: 'active'}, {canceled_on: new Date().toISOString()});
  if (reactivate) return settle({...held, state: 'inactive', started_on: undefined}, null);

  // Later spreads win: the held state beats the default 'inactive', and the sent values beat the
  // held ones. Whether the file is canceled stays as it was.
  if (!state) return settle({state: 'inactive', ...held, ...sent}, file.canceled);
  if (state === 'active' && hasClientSignedOrPaid(file)) {
    throw conflict('A client has signed or paid, so this file no longer expires by itself.');
  }
  // Here the held settings are not merged in, so the caller has to send the complete expiration.
  // The computed start overrides a sent one, and is undefined for any state but 'active'.
  return settle({...sent, state, started_on: countedFrom(file, change)}, null);
}

function configure(call: Call) {
  const {records, input} = call;
  const file = ownSmartFileFor(call);
  const {auto_expiration, public_flow_workflow_id, is_workflow_activated, ...settings} = input.all;
  const changes: Partial<SmartFile> = {configuration: {...file.configuration, ...settings}};
  // The app sends the expiration along with other settings. It may be out of date, so it is ignored.
  if (auto_expiration && !Object.keys(settings).length) {
    const configured = {...file, ...changes};
    Object.assign(changes, expirationWith(configured, input.record('auto_expiration') as ExpirationChange));
  }
  if (is_workflow_activated !== undefined || public_flow_workflow_id !== undefined) {
    // An id without the flag counts as activation. With the flag off the result is null even if an
    // id was sent, which unlinks the workflow.
    const id = input.flag('is_workflow_activated', true) ? input.textOr('public_flow_workflow_id', null) : null;
    // An unknown id fails this test too, since undefined never equals the company of the file.
    if (id && records.get(workflows, id)?.company_id !== file.company_id) throw notFound('This automation');
    changes.public_flow_workflow_id = id;
  }
  return smartFileResponse(records, records.change(smartFiles, file._id, changes));
}

/**
 * Clears the planned time and the waiting emails together. It checks neither ownership nor state,
 * so callers must have done so.
 */
export function cancelScheduledSend({records}: Pick<Call, 'records'>, file: SmartFile) {
  records.change(smartFiles, file._id, {scheduled_to_be_sent: null});
  dropScheduledEmails(records, file.workspace_id, file._id);
}

export function stopScheduledSend({records}: Pick<Call, 'records'>, file: SmartFile) {
  // A file that was shared before but is scheduled again can still be stopped. One that was
  // neither shared nor scheduled passes without an error.
  if (file.shared_at && !file.scheduled_to_be_sent) throw conflict('This file has already been sent.');
  cancelScheduledSend({records}, file);
}

/**
 * Called with a status while the table of endpoints is built, it returns the handler. Drafts are
 * refused, so neither route can take a form out of that state.
 */
const setPublic = (public_flow_status: 'live' | 'inactive') => (call: Call) => {
  const file = ownSmartFileFor(call);
  if (file.public_flow_status === 'draft') throw conflict('Publish this form first.');
  call.records.change(smartFiles, file._id, {public_flow_status});
  return {};
};

export const smartFileEndpoints = forMembers({
  'GET m/flow/:flow': call => {
    const file = openedSmartFileFor(call);
    const project = call.records.get(projects, file.workspace_id ?? undefined);
    return {
      ...smartFileResponse(call.records, file, {isPublished: call.input.flag('active')}),
      members: project ? membersOf(call, project) : [],
    };
  },
  'POST flow/instance': call => call.records.together(() => create(call)),
  'POST flow/': saveAsTemplate,
  'PUT flow/:flow': call => {
    const {_id} = ownSmartFileFor(call);
    return smartFileResponse(call.records, call.records.change(smartFiles, _id, {title: call.input.text('title')}));
  },
  'DELETE flow/:flow': remove,
  'PUT flow/:flow/configuration': configure,
  'PUT flow/:flow/remove_schedule_send': call => {
    stopScheduledSend(call, ownSmartFileFor(call));
    return {};
  },
  'GET flows/recently_sent': ({records, company, input}) =>
    recentlySent(records, company._id, input.page('page', 'limit', {size: 10}).limit).map(file =>
      smartFileResponse(records, file),
    ),
  'POST public/:flow/activate': setPublic('live'),
  'POST public/:flow/deactivate': setPublic('inactive'),
});
