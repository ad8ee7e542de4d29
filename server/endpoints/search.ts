/*
 * Answers the app's searches. `search` looks up the finder for the kind in the address, turns the
 * input into a term and a page, and passes both on. A finder returns its page of results together
 * with the number of matches on all pages. Projects and smart files are paged by the record store,
 * while contacts and classic files are first collected in memory and then sliced. Because projects
 * come from two sources, their page has to be put together from both.
 */
import {orderBy} from 'es-toolkit';
import {EXTENDED_CREATIVE_TYPES_MAP} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES_MAP';
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {classicFiles, latestVersion} from '../records/classicFiles';
import {collaboratorsOf} from '../records/clients';
import {waysToReach} from '../records/contacts';
import {expiredOn} from '../records/expiration';
import {imageUrl} from '../records/imageUrl';
import {isOwnProject} from '../records/projectResponse';
import {type Project, projects} from '../records/projects';
import {smartFiles} from '../records/smartFiles';
import {stages} from '../records/stages';
import type {Selection, Where} from '../storage/Records';
import {peopleKnownTo} from './contacts';

/**
 * The envelope is the same for every kind, with a constant score, so only `properties` differs
 * between the finders.
 */
type Result = {type: string; _id: string; score: number; properties: object};
type Found = {total_results: number; results: Result[]};
type Part = {term: string; limit: number; offset: number};

const result = (type: string, _id: string, properties: object): Result => ({type, _id, score: 1, properties});

const projectOf = ({records}: Call, id: string | null): Project | undefined => records.get(projects, id ?? undefined);

/**
 * The query selects by a list of company ids, so the list holds every company that has projects
 * except the caller's own. Being a member isn't enough: the caller must also be among the
 * project's collaborators.
 */
function sharedProjects({records, caller}: Call, term: string) {
  const companies = records.countBy(projects, {}, 'company_id').map(({values: [id]}) => String(id));
  return records
    .all(projects, {
      company_id: companies.filter(id => !caller.company_ids.includes(id)),
      'event.event_name': {contains: term},
    })
    .filter(
      project => project.member_ids.includes(caller._id) && collaboratorsOf(records, project).includes(caller._id),
    );
}

function findProjects(call: Call, {term, limit, offset}: Part): Found {
  const {records, caller, company, input} = call;
  // When the member is choosing a project, only projects that they can change are found.
  const isChoice = input.flag('hide_archived_workspaces');
  // The page and the total use the same conditions, so that the number of results fits what paging
  // can reach.
  const where: Where = {
    company_id: company._id,
    'event.event_name': {contains: term},
    ...(isChoice && {active_state: true}),
  };
  const shared = isChoice ? [] : sharedProjects(call, term);
  // Each shared project may have moved one of the company's own projects from an earlier page to this one.
  const start = Math.max(0, offset - shared.length);
  // With 3 shared projects, offset 20 and limit 10, `start` is 17 and `skipped` is 3. So 13 own
  // projects are read from position 17, merged with the shared ones, and places 3 to 12 of the
  // merged list form the page.
  const skipped = offset - start;
  const own = records.all(projects, where, {
    sortBy: 'event.last_activity_date',
    isDescending: true,
    limit: skipped + limit,
    offset: start,
  });
  // Both lists have to be sorted together before the slice, or the shared projects would all end
  // up behind the company's own.
  const found = orderBy([...own, ...shared], [({event}) => event.last_activity_date], ['desc']);
  const results = found.slice(skipped, skipped + limit).map(project => {
    const {_id, event, active_state, stage_id, created_at} = project;
    // For a project that isn't the company's own, the stage isn't looked up and stays undefined.
    const stage = isOwnProject(call, project) ? records.get(stages, stage_id) : undefined;
    return result('Event', _id, {
      workspace: {
        id: _id,
        inactive_users: active_state ? [] : [caller._id],
        stage: stage && {_id: stage._id, nameCaps: stage.name},
      },
      event_id: event._id,
      event_name: event.event_name,
      event_image: imageUrl(event.event_image),
      event_date: event.event_date,
      created_at,
    });
  });
  return {total_results: records.count(projects, where) + shared.length, results};
}

/**
 * A type that the map doesn't know is shown as it is stored.
 */
const typeName = (type: string | null) => EXTENDED_CREATIVE_TYPES_MAP[type ?? '']?.displayName ?? type;

function findContacts(call: Call, {term, limit, offset}: Part): Found {
  const found = peopleKnownTo(call, term);
  const results = found.slice(offset, offset + limit).map(({contact, user}) => {
    const {company_name, company_type, website_url} = contact;
    // Everyone who isn't a client counts as a vendor here, and the same choice decides whether the
    // id is sent as `client_id` or `vendor_id`.
    const isClient = user.system_user_type === 'client';
    return result('Contact', contact._id, {
      contact_id: contact._id,
      _id: user._id,
      user_id: user._id,
      full_name: user.full_name,
      email: user.email,
      [isClient ? 'client_id' : 'vendor_id']: user._id,
      system_user_type: isClient ? 'client' : 'vendor',
      ...waysToReach(user, call.company._id, contact),
      notes: contact.notes,
      profile_image: user.profile_image ? imageUrl(user.profile_image) : null,
      company: company_name
        ? {company_name, company_type, company_type_name: typeName(company_type), website_url}
        : null,
    });
  });
  return {total_results: found.length, results};
}

function findClassicFiles(call: Call, {term, limit, offset}: Part): Found {
  // The filter runs before the slice, so neither the page nor the total counts a file that is left
  // out.
  const found = call.records
    .all(classicFiles, {company_id: call.company._id, file_title: {contains: term}})
    // the app's search shows neither templates nor timelines
    .filter(({couple_card_id, file_type}) => couple_card_id && file_type !== 'timeline');
  const results = found.slice(offset, offset + limit).map(file =>
    result('File', file._id, {
      workspace_file_id: file._id,
      workspace_id: file.couple_card_id,
      file_type: file.file_type,
      status_type: latestVersion(file).status_type,
      file_title: file.file_title,
      event_name: projectOf(call, file.couple_card_id)?.event.event_name ?? '',
    }),
  );
  return {total_results: found.length, results};
}

function findSmartFiles(call: Call, {term, limit, offset}: Part): Found {
  // Restricting `flow_type` keeps templates and lead forms out of the results.
  const where: Where = {
    company_id: call.company._id,
    flow_type: 'flow',
    title: {contains: term},
  };
  const selection: Selection = {sortBy: 'created_at', isDescending: true, limit, offset};
  const results = call.records.all(smartFiles, where, selection).map(file =>
    result('Flow', file._id, {
      id: file._id,
      workspace_id: file.workspace_id,
      status: file.status,
      is_expired: expiredOn(file) !== null,
      thumbnail_image: file.thumbnail_image,
      title: file.title,
      event: {event_name: projectOf(call, file.workspace_id)?.event.event_name ?? null},
    }),
  );
  return {total_results: call.records.count(smartFiles, where), results};
}

const kinds: Record<string, (call: Call, part: Part) => Found> = {
  events: findProjects,
  contacts: findContacts,
  workspace_files: findClassicFiles,
  flows: findSmartFiles,
};

function search(call: Call) {
  const {input, params} = call;
  // An own key is required, because a plain lookup would also find inherited names such as
  // `constructor`.
  if (!Object.hasOwn(kinds, params.kind)) throw notFound('This kind of search');
  // Sizes are rounded down and kept between 1 and 100: 7.9 becomes 7, 0 becomes 1 and 250 becomes
  // 100.
  const limit = Math.min(100, Math.max(1, Math.floor(input.number('page_size', 20))));
  const found = kinds[params.kind](call, {
    term: input.textOr('term', ''),
    limit,
    offset: Math.max(0, Math.floor(input.number('offset', 0))),
  });
  // Without the flag the response is the bare list, and the total is dropped.
  return input.flag('with_metadata') ? found : found.results;
}

export const searchEndpoints = forMembers({
  'GET search_all/:kind': search,
  'POST search/:kind': search,
});
