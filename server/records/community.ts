/*
 * Defines the stored kinds of the community (members, portfolio projects, posts, connections,
 * chapters and profile views) and builds responses from them as one caller sees them. A profile
 * comes either from a community member's record or from an account that has joined the network,
 * and profileOf hides that difference. memberOf adds the caller's connection to such a profile,
 * and postResponse uses memberOf for a post's creator and for everyone who replied. The functions
 * here only read records; creating and changing them is left to their callers.
 */
import {OWN_ORIGIN} from '../http/ownOrigin';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import type {Image} from './images';
import {type User, users} from './users';

export type Profile = {
  first_name: string;
  last_name: string;
  full_name: string;
  company_name?: string | null;
  company_type_name?: string | null;
  vendor_type?: string | null;
  city?: string | null;
  state?: {value: string | null};
  /**
   * A stored value matters only where a profile is passed on as it is: memberOf replaces it with
   * one calculated from city and state.
   */
  city_state?: string | null;
  /** Longitude, then latitude. */
  coordinates?: [number, number] | null;
  about?: string | null;
  website_url?: string | null;
  instagram_url?: string | null;
  facebook_url?: string | null;
  pinterest_url?: string | null;
  profile_image?: Image | null;
  company_icon_image?: Image | null;
  company_brand_color?: string | null;
  affiliation_vdl?: boolean;
  affiliation_vdl_chapter?: string | null;
};

/** A member of another business who only exists in the community and has no account on this server. */
export type CommunityMember = Entry & {network: Profile};
export const communityMembers = kind<CommunityMember>('community_member');

type PortfolioProject = Entry & {
  creator_id: string;
  created_at: string;
  project_name: string;
  project_date: string | null;
  project_type: string;
  description: string;
  location: string;
  coordinates: [number, number] | null;
  default_cover_image_id: string;
  gallery_assets: (Image & {asset_type: 'image'})[];
};
export const portfolioProjects = kind<PortfolioProject>('portfolio_project', 'creator_id');

export type Reply = Entry & {created_at: string; sender_id: string; data: {html_body: string}};
export type Post = Entry & {
  creator_id: string;
  created_at: string;
  updated_at: string;
  looking_for: string;
  description: string;
  location: string | null;
  vendor_types: string[];
  opportunity_type: string;
  status: string;
  dist_type?: string;
  /**
   * Named keys here, but pairs of numbers in profiles, projects and chapters, so a value has to be
   * converted before it moves from one to another.
   */
  coordinates: {lat: number; lon: number} | null;
  min_budget: number | null;
  max_budget: number | null;
  event_date: string | null;
  liked_by: string[];
  viewed_by: string[];
  replies: Reply[];
};
export const posts = kind<Post>('post', 'creator_id', 'created_at');

export type Connection = Entry & {from_id: string; to_id: string; status: 'requested' | 'connected' | 'ignored'};
export const connections = kind<Connection>('connection', 'from_id', 'to_id');

export type Chapter = Entry & {
  name: string;
  city: string;
  state: string;
  coordinates: [number, number];
  member_ids: string[];
};
export const chapters = kind<Chapter>('chapter');

type ProfileView = Entry & {user_id: string; seen_id: string; seen_at: string};
export const profileViews = kind<ProfileView>('profile_view', 'user_id');

/**
 * Missing parts are dropped before joining, so a city without a state gives just the city, without
 * a comma. If both are missing, the empty text becomes null.
 */
const cityState = ({city, state}: Partial<Profile>) => [city, state?.value].filter(Boolean).join(', ') || null;

/**
 * The network's own values come last and win over the account's names and image, even where the
 * network holds a null.
 */
const profileOfUser = ({first_name, last_name, full_name, profile_image, network}: User): Profile => ({
  first_name,
  last_name,
  full_name,
  profile_image,
  ...network,
});

/**
 * A community member's record is looked up first. An account counts only with has_network_user, so
 * the result is undefined for other accounts as well as for unknown ids.
 */
export function profileOf(records: Records, id: string): Profile | undefined {
  const member = records.get(communityMembers, id);
  if (member) return member.network;
  const user = records.get(users, id);
  return user?.has_network_user ? profileOfUser(user) : undefined;
}

export const allProfiles = (records: Records) => [
  ...records.all(communityMembers).map(({_id, network}) => ({_id, profile: network})),
  ...records.all(users, {has_network_user: true}).map(user => ({_id: user._id, profile: profileOfUser(user)})),
];

/**
 * A connection is stored once with a direction, so both directions are tried. If both exist, the
 * one that starts from the first argument wins.
 */
export const connectionBetween = (records: Records, one: string, other: string) =>
  records.first(connections, {from_id: one, to_id: other}) ?? records.first(connections, {from_id: other, to_id: one});

/** The status of a connection from the caller's point of view, with the names that the app uses. */
function statusFor({from_id, status}: Connection, callerId: string) {
  // Only an open request looks different from each side: if A asked B, A gets 'requested' and B
  // gets 'needs_response'.
  if (status !== 'requested') return status;
  return from_id === callerId ? 'requested' : 'needs_response';
}

export const connectionResponse = (connection: Connection, callerId: string) => ({
  connection_id: connection._id,
  connection_status: statusFor(connection, callerId),
});

export const portfolioProjectResponse = (records: Records, {creator_id, ...project}: PortfolioProject) => ({
  ...project,
  creator: {_id: creator_id, network: profileOf(records, creator_id)},
});

export const portfolioProjectsResponse = (records: Records, creatorId: string) =>
  records.all(portfolioProjects, {creator_id: creatorId}).map(project => portfolioProjectResponse(records, project));

/**
 * Returns undefined for an id without a profile, so callers have to expect that. The projects are
 * added only on request.
 */
export function memberOf(records: Records, id: string, callerId: string, {withProjects = false} = {}) {
  const profile = profileOf(records, id);
  if (!profile) return;
  const connection = id === callerId ? undefined : connectionBetween(records, id, callerId);
  return {
    _id: id,
    network: {
      _id: id,
      ...profile,
      city_state: cityState(profile),
      public_profile_url: `${OWN_ORIGIN}/members/${id}`,
      ...(withProjects && {projects: portfolioProjectsResponse(records, id)}),
      ...(connection && {connection_data: connectionResponse(connection, callerId)}),
    },
  };
}

/**
 * The ids of those who liked or viewed the post are reduced to counts and a flag for the caller.
 * The feed's date is that of the last array element, so replies must stay in chronological order;
 * without replies it is the post's creation date.
 */
export function postResponse(records: Records, post: Post, callerId: string) {
  const {creator_id, liked_by, viewed_by, replies, ...facts} = post;
  // Someone who replied several times is listed once: senders a, b, a become a, b. Writers without
  // a profile are dropped below, though their replies stay in the feed.
  const writers = [...new Set(replies.map(({sender_id}) => sender_id))];
  return {
    ...facts,
    creator: memberOf(records, creator_id, callerId),
    likes_count: liked_by.length,
    is_liked: liked_by.includes(callerId),
    uniq_views: viewed_by.length,
    public_referral_url: `${OWN_ORIGIN}/posts/${post._id}`,
    feed: {
      updated_at: replies.at(-1)?.created_at ?? post.created_at,
      feed_items: replies,
      feed_users_info: writers.flatMap(id => memberOf(records, id, callerId) ?? []),
    },
  };
}
