/*
 * Lets members write, find, answer and like posts in a community that spans companies. Changes to
 * a post begin with `postFor` or `ownPost`, which refuse the request before anything is written.
 * Lists start from `newestFirst` and are filtered in memory. Posts are returned through
 * `responseOf`, since the response depends on who is asking. Replies, likes and views are arrays
 * within the post, so a change replaces the whole array.
 */
import {type Call, forMembers} from '../http/endpoints';
import {conflict, forbidden, notFound} from '../http/HttpError';
import {memberOf, type Post, postResponse, posts, profileOf} from '../records/community';
import {preferencesOf} from '../records/preferences';
import {newId} from '../storage/ids';
import {isNear} from './distances';
import {notifyInCommunity} from './notifyInCommunity';

/**
 * Used by `feedOf` alone. The other lists contain posts from any distance.
 */
const MILES_AROUND_A_POST = 300;

function postFor({records, params}: Call) {
  const post = records.get(posts, params.post);
  if (!post) throw notFound('This post');
  return post;
}

/**
 * A post that doesn't exist is reported as not found before its author is compared.
 */
function ownPost(call: Call) {
  const post = postFor(call);
  if (post.creator_id !== call.caller._id) throw forbidden('Only its author can change a post.');
  return post;
}

const responseOf = ({records, caller}: Call, post: Post) => postResponse(records, post, caller._id);
/**
 * The empty condition is deliberate in its effect: posts aren't limited to the caller's company.
 */
const newestFirst = ({records}: Call) => records.all(posts, {}, {sortBy: 'created_at', isDescending: true});

export function feedOf(call: Call) {
  const {records, caller} = call;
  // The caller may have no profile or no coordinates, so `place` can be undefined when it is given
  // to `isNear`.
  const place = profileOf(records, caller._id)?.coordinates;
  const {notification_settings} = preferencesOf(records, caller._id);
  const {filtered_vendor_types: wanted, show_offered_services_opportunities: hasOffers} = notification_settings;
  // A post must pass all four conditions. An empty list of wanted vendor types means no
  // restriction, otherwise one shared type is enough. Posts that offer services are shown only if
  // the member's settings include them.
  return newestFirst(call).filter(
    ({status, coordinates, vendor_types, opportunity_type}) =>
      status === 'active' &&
      isNear(place, coordinates && [coordinates.lon, coordinates.lat], MILES_AROUND_A_POST) &&
      (!wanted.length || vendor_types.some(type => wanted.includes(type))) &&
      (hasOffers || opportunity_type !== 'offer_services'),
  );
}

function createPost(call: Call) {
  const {records, caller, input} = call;
  const now = new Date().toISOString();
  const dist_type = input.textOr('dist_type', 'pin_location') ?? 'pin_location';
  // A post without coordinates is treated like one for anywhere, even if `dist_type` says
  // something else. The loose comparison covers both null and a missing value.
  const isEverywhere = dist_type === 'anywhere' || input.all.coordinates == null;
  const place = isEverywhere ? null : input.coordinates('coordinates');
  // Coordinates arrive with the longitude first, but are stored by name, so the indexes are
  // swapped here. `feedOf` turns them back into a pair. A budget that wasn't given is stored as
  // null, which keeps it distinct from a budget of 0.
  const post = records.put(posts, {
    _id: newId(),
    creator_id: caller._id,
    created_at: now,
    updated_at: now,
    looking_for: input.text('looking_for'),
    description: input.textOr('description', '') ?? '',
    location: input.textOr('location', null),
    vendor_types: input.has('vendor_types') ? input.texts('vendor_types') : [],
    opportunity_type: input.textOr('opportunity_type', 'other') ?? 'other',
    status: 'active',
    dist_type,
    coordinates: place && {lat: place[1], lon: place[0]},
    min_budget: input.has('min_budget') ? input.number('min_budget') : null,
    max_budget: input.has('max_budget') ? input.number('max_budget') : null,
    event_date: input.textOr('event_date', null),
    liked_by: [],
    viewed_by: [],
    replies: [],
  });
  return responseOf(call, post);
}

export function reply(call: Call) {
  const {records, caller, input} = call;
  const post = postFor(call);
  // Checked before anything else happens, so a closed post neither gets a reply nor causes
  // notifications.
  if (post.status !== 'active') throw conflict('This post is no longer accepting replies.');
  const now = new Date().toISOString();
  const comment = input.text('comment_body');
  const replies = [...post.replies, {_id: newId(), created_at: now, sender_id: caller._id, data: {html_body: comment}}];
  const isAuthor = post.creator_id === caller._id;
  const type = isAuthor ? 'author_comment_on_opportunity' : 'reader_comment_on_opportunity';
  // An author's comment goes to those who replied before, and a reader's comment to the author.
  // The set keeps people from being notified twice: after replies from B, C and B, the author's
  // comment reaches B and C once each.
  const readers = isAuthor ? new Set(post.replies.map(({sender_id}) => sender_id)) : [post.creator_id];
  const {looking_for, location} = post;
  for (const id of readers)
    notifyInCommunity(call, id, type, {opportunity_id: post._id, looking_for, location, comment});
  return responseOf(call, records.change(posts, post._id, {replies, updated_at: now}));
}

export function like(call: Call) {
  const {records, caller, input} = call;
  const post = postFor(call);
  // The caller is removed first in either case, so liking twice leaves one entry. Any status other
  // than "liked" takes the like back.
  const others = post.liked_by.filter(id => id !== caller._id);
  const liked_by = input.text('status') === 'liked' ? [...others, caller._id] : others;
  return responseOf(call, records.change(posts, post._id, {liked_by}));
}

export const postEndpoints = forMembers({
  'GET network/user/:member/opportunities'(call) {
    const {caller, input} = call;
    const isOwn = input.flag('my_opportunities_only');
    const isFollowing = input.flag('following');
    // Following means having replied to someone else's post. With both flags set nothing is found,
    // because a post can't be the caller's own and someone else's.
    const found = newestFirst(call).filter(
      ({creator_id, replies}) =>
        (!isOwn || creator_id === caller._id) &&
        (!isFollowing || (creator_id !== caller._id && replies.some(({sender_id}) => sender_id === caller._id))),
    );
    return {data: found.slice(0, input.number('page_size', 50)).map(post => responseOf(call, post))};
  },
  'GET network/opportunities'(call) {
    // Ids may come as repeated parameters, as one text separated by commas, or as a mix of both.
    const wanted = call.input.texts('opportunity_ids').flatMap(ids => ids.split(','));
    // The result is in order of creation and not in the order of the ids, and unknown ids are left
    // out without an error.
    return {data: newestFirst(call).flatMap(post => (wanted.includes(post._id) ? responseOf(call, post) : []))};
  },
  'GET network/opportunity/:post': call => responseOf(call, postFor(call)),
  'POST network/referrals': createPost,
  'PUT network/referrals/:post'(call) {
    const {records, input} = call;
    // Only these three fields are taken from the request. `ownPost` runs before `records.change`
    // is called, so a member who isn't the author changes nothing.
    const changes = input.changes('looking_for', 'description', 'status');
    return responseOf(
      call,
      records.change(posts, ownPost(call)._id, {...changes, updated_at: new Date().toISOString()}),
    );
  },
  'POST network/referrals/:post/comment': reply,
  'PUT network/opportunity/:post/like': like,
  'GET network/opportunity/:post/likes'(call) {
    const {liked_by} = postFor(call);
    const {records, caller} = call;
    // `total` counts every like, while members who can't be found are missing from `data`, so it
    // can be larger than the length of the list.
    return {
      data: liked_by.flatMap(id => memberOf(records, id, caller._id) ?? []),
      total: liked_by.length,
      is_liked: liked_by.includes(caller._id),
    };
  },
  'POST network/opportunity/view'({records, caller, input}) {
    for (const id of input.texts('ids')) {
      const post = records.get(posts, id);
      // Apps may report the same post repeatedly, so each member is stored once. An unknown id is
      // skipped and doesn't stop the others from being recorded.
      if (!post || post.viewed_by.includes(caller._id)) continue;
      records.change(posts, id, {viewed_by: [...post.viewed_by, caller._id]});
    }
    return {};
  },
});
