/*
 * Lets members find each other, connect, browse portfolio projects and join chapters. Each handler
 * gets a `Call` with the records, the signed-in caller, path params and input, and what it returns
 * is the response. Members are mostly shown through `memberOf`, which takes the caller's id
 * because a profile is presented from the caller's side. A connection is one record with a
 * direction: `connect` creates it as requested, and `answerConnection` lets its receiver turn it
 * into connected or ignored. Profile views are likewise stored once per viewer and member, and
 * `lookedAt` reads them back as search history.
 */
import {type Call, forMembers} from '../http/endpoints';
import {badRequest, conflict, forbidden, notFound} from '../http/HttpError';
import {
  allProfiles,
  type Connection,
  chapters,
  connectionBetween,
  connectionResponse,
  connections,
  memberOf,
  portfolioProjectResponse,
  portfolioProjects,
  portfolioProjectsResponse,
  profileOf,
  profileViews,
} from '../records/community';
import {users} from '../records/users';
import {newId} from '../storage/ids';
import {plainText} from '../storage/plainText';
import {isNear, milesBetween} from './distances';
import {notifyInCommunity} from './notifyInCommunity';

const MILES_AROUND_A_MEMBER = 150;

/**
 * Dropping empty strings matters: an empty or blank text gives no words at all, and `every` on no
 * words is true, so an empty search matches everything.
 */
const wordsOf = (text: string) => plainText(text).split(/\s+/).filter(Boolean);
/** The app sends whole addresses: "Austin, TX, USA". */
const cityIn = (address: string) => address.split(',')[0].trim();
/**
 * One input entry can hold several types, so callers use `flatMap`: the entries "a,b" and "c"
 * become a, b and c.
 */
const typesIn = (text: string) => text.split(',').filter(Boolean);

function findMembers({records, caller, input}: Call) {
  const words = wordsOf(input.textOr('term', ''));
  const types = input.texts('vendor_types').flatMap(typesIn);
  const excluded = input.texts('exclude_vendor_types').flatMap(typesIn);
  const city = cityIn(input.textOr('city', '')).toLowerCase();
  // Longitude comes first in the pair, as in the stored coordinates it is compared with. Both
  // values have to be present, otherwise the search falls back to the city.
  const around =
    input.has('lat') && input.has('long')
      ? ([input.number('long'), input.number('lat')] as [number, number])
      : undefined;
  const radius = input.number('radius', 50);
  const needsProject = input.flag('require_project');
  // An unknown distance counts as infinite, so with a search point, members without coordinates
  // are outside a radius such as the default 50.
  const distanceOf = (coordinates?: [number, number] | null) =>
    around && coordinates ? milesBetween(around, coordinates) : Number.POSITIVE_INFINITY;

  // A search point takes precedence over the city, which is compared only without one. Each word
  // may match in a different field, so a first name and a company name can be combined. When both
  // distances are infinite, their difference is NaN, and `|| 0` turns that into a tie that keeps
  // the stored order.
  const found = allProfiles(records)
    .filter(({_id, profile}) => {
      if (_id === caller._id) return false;
      const text = plainText([profile.full_name, profile.company_name, profile.company_type_name].join(' '));
      return (
        words.every(word => text.includes(word)) &&
        (!types.length || types.includes(profile.vendor_type ?? '')) &&
        !excluded.includes(profile.vendor_type ?? '') &&
        (around ? distanceOf(profile.coordinates) <= radius : !city || profile.city?.toLowerCase() === city) &&
        (!needsProject || records.count(portfolioProjects, {creator_id: _id}) > 0)
      );
    })
    .sort((one, other) => distanceOf(one.profile.coordinates) - distanceOf(other.profile.coordinates) || 0);

  const {limit, offset} = input.page('page', 'num_results');
  // No results still make one page. With a limit of 20, 45 results give 3 pages, and offset 40 is
  // page 3, the last one.
  const total_pages = Math.max(1, Math.ceil(found.length / limit));
  const cur_page = offset / limit + 1;
  const withProjects = input.has('include_project');
  return {
    data: found.slice(offset, offset + limit).map(({_id}) => memberOf(records, _id, caller._id, {withProjects})),
    cur_page,
    last_page: cur_page >= total_pages,
    total_count: found.length,
    total_pages,
  };
}

/**
 * Path and caller decide what is returned, so `changeOwnPlace` can call this after saving and
 * answer with the updated member.
 */
function memberFor({records, caller, params}: Call) {
  const member = memberOf(records, params.member, caller._id);
  if (!member) throw notFound('This member');
  return member;
}

/**
 * The member may be at either end of a connection: one from a to b yields b for a, and a for b.
 * Connections between others yield an empty list, which `flatMap` removes.
 */
const connectedWith = (records: Call['records'], id: string) =>
  records
    .all(connections, {status: 'connected'})
    .flatMap(({from_id, to_id}) => (from_id === id ? to_id : to_id === id ? from_id : []));

function connect(call: Call) {
  const {records, caller, input} = call;
  const to_id = input.text('user_id');
  if (!profileOf(records, to_id) || to_id === caller._id) throw notFound('This member');
  // Only an ignored request can be made again. It keeps its id, so the pair still has one record,
  // now with the caller as the sender. A requested or connected one is a conflict.
  const known = connectionBetween(records, caller._id, to_id);
  if (known && known.status !== 'ignored') throw conflict('You’ve already asked.');
  const connection: Connection = records.put(connections, {
    _id: known?._id ?? newId(),
    from_id: caller._id,
    to_id,
    status: 'requested',
  });
  notifyInCommunity(call, to_id, 'network_connection_request');
  return {network: {connection_data: connectionResponse(connection, caller._id)}};
}

function answerConnection(call: Call) {
  const {records, caller, params, input} = call;
  const connection = records.get(connections, params.connection);
  // Only the receiver may answer. An unknown id ends here too, since `undefined` never equals the
  // caller's id, so senders and outsiders can't tell the two cases apart.
  if (connection?.to_id !== caller._id) throw notFound('This request');
  const action = input.text('connection_action');
  if (action !== 'approve' && action !== 'ignore') throw badRequest('"connection_action" is "approve" or "ignore".');
  const changed = records.change(connections, connection._id, {
    status: action === 'approve' ? 'connected' : 'ignored',
  });
  // Compares with the status read before the change, so approving twice doesn't notify the sender
  // twice.
  const isNew = changed.status !== connection.status;
  if (isNew && changed.status === 'connected') notifyInCommunity(call, changed.from_id, 'network_connection_approval');
  return {network: {connection_data: connectionResponse(changed, caller._id)}};
}

function lookedAt({records, caller}: Call) {
  // The limit applies before members who can't be found are dropped, so the list may have fewer
  // than five entries.
  return records
    .all(profileViews, {user_id: caller._id}, {sortBy: 'seen_at', isDescending: true, limit: 5})
    .flatMap(({seen_id}) => {
      const member = memberOf(records, seen_id, caller._id);
      return member ? {id: seen_id, network: member.network} : [];
    });
}

function changeOwnPlace(call: Call) {
  const {records, caller, params, input} = call;
  if (params.member !== caller._id) throw forbidden('Only members themselves say where they are.');
  // Spreading the present `network` first keeps everything that the request doesn't mention; only
  // the fields that were sent overwrite it.
  records.change(users, caller._id, {
    network: {
      ...caller.network,
      ...(input.all.coordinates != null && {coordinates: input.coordinates('coordinates')}),
      ...(input.has('city') && {city: cityIn(input.text('city'))}),
      ...(input.has('state') && {state: {value: input.textOr('state', null)}}),
    },
  });
  return memberFor(call);
}

export const communityEndpoints = forMembers({
  'GET network/users': findMembers,
  'GET network/user/:member': memberFor,
  'PUT network/user/:member': changeOwnPlace,
  'GET m/network/user/:member'(call) {
    const {records, caller, params} = call;
    const {network, ...user} = memberFor(call);
    // The count includes connections whose member can't be found, while the list below leaves them
    // out, so the two can differ.
    const connected = connectedWith(records, params.member);
    return {
      user: {...user, network: {...network, connections_count: connected.length}},
      connections: connected.flatMap(id => memberOf(records, id, caller._id) ?? []),
      projects: portfolioProjectsResponse(records, params.member),
    };
  },
  /** New portfolio projects from around the member, including their own. */
  'GET network/user/:member/projects'({records, params, input}) {
    const place = profileOf(records, params.member)?.coordinates;
    // Sorting comes before the cut to `page_size`, so the newest projects nearby are kept.
    // Projects without images drop out only if `require_images` is set.
    const found = records
      .all(portfolioProjects, {}, {sortBy: 'created_at', isDescending: true})
      .filter(
        ({creator_id, gallery_assets}) =>
          (gallery_assets.length || !input.flag('require_images')) &&
          isNear(place, profileOf(records, creator_id)?.coordinates, MILES_AROUND_A_MEMBER),
      );
    return {
      data: found.slice(0, input.number('page_size', 50)).map(project => portfolioProjectResponse(records, project)),
    };
  },
  'GET network/projects/:member': ({records, params}) => portfolioProjectsResponse(records, params.member),
  'POST network/connections': connect,
  'PUT network/connections/:connection': answerConnection,
  'GET network/search/history': lookedAt,
  'POST network/search/history/record'(call) {
    const {records, caller, input} = call;
    const seen_id = input.text('object_id');
    if (!profileOf(records, seen_id)) throw notFound('This member');
    // Looking at the same member again reuses the id and renews `seen_at`, which moves the member
    // to the front of the history instead of listing them twice.
    const before = records.first(profileViews, {user_id: caller._id, seen_id});
    records.put(profileViews, {
      _id: before?._id ?? newId(),
      user_id: caller._id,
      seen_id,
      seen_at: new Date().toISOString(),
    });
    return lookedAt(call);
  },
  'GET vdl/chapters/search'({records, input}) {
    const words = wordsOf(input.textOr('query', '') ?? '');
    return records
      .all(chapters)
      .filter(({name, city, state}) => words.every(word => plainText(`${name} ${city} ${state}`).includes(word)))
      .map(({_id, member_ids, ...chapter}) => ({id: _id, ...chapter}));
  },
  'POST vdl/:chapter/members/:user'({records, caller, params}) {
    const chapter = records.get(chapters, params.chapter);
    if (!chapter) throw notFound('This chapter');
    // The set keeps the caller from being listed twice when they join a chapter again.
    records.change(chapters, chapter._id, {member_ids: [...new Set([...chapter.member_ids, caller._id])]});
    return {};
  },
});
