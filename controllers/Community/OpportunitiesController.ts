/*
 * Links the community screens with the server: requests go out through `CommunityService`, and the
 * posts that come back are merged into `OpportunitiesManager`, where `getISO` finds them without a
 * request. Creating and editing posts is handed on to `savePost`. Failures are treated by purpose:
 * loading posts logs and resolves to `undefined`, while likes and replies log and reject, so the
 * caller can react.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {OPPORTUNITY_FEED_TYPES} from '@/constants/DomainConstants/OPPORTUNITY_FEED_TYPES';
import {createOnce} from '@/core/createOnce';
import {Log} from '@/core/Log';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {UserController} from '@/model/controllers/UserController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {OpportunitiesManager} from '@/model/entities/OpportunitiesManager';
import type {Opportunity} from '@/model/entities/Opportunity';
import {notices} from '@/navigation/notices';
import {addContentToFeed} from './addContentToFeed';
import {CommunityService} from './CommunityService';
import {createPost, type NewPost, type PostChanges, updatePost} from './savePost';
import {watchedOpp} from './seenPosts';

export type FeedItem = {type: typeof OPPORTUNITY_FEED_TYPES._OPPORTUNITY; entity: Opportunity};
export type CommunityEvent =
  | {type: typeof EVENT.COMMUNITY._CREATE_ISO; data: NewPost}
  | {type: typeof EVENT.COMMUNITY._UPDATE_ISO; data: PostChanges};
type OwnPlace = {coordinates: [longitude: number, latitude: number]; city: string; state?: string};

const posts = OpportunitiesManager.instance;
/**
 * Looked up at each call instead of being kept, so it follows the user store.
 */
const ownId = () => UserStoreAccessors.getConnectedUserId() ?? '';

async function logged<Result>(name: string, request: Promise<Result>) {
  try {
    // Without `await` here, a rejection would bypass the `catch` and go unlogged.
    return await request;
  } catch (error) {
    Log.log(`${name} failed`, error);
    throw error;
  }
}

const setLikeStatus = async ({id}: Opportunity, status: 'liked' | 'unliked') => {
  const response = await logged('setOpportunityLikeStatus', CommunityService.setOpportunityLikeStatus(id, status));
  return posts.createOrUpdateEntityNew(id, response);
};

/** The response is the post with all its replies. */
const sendReply = ({id, comments}: Opportunity, text: string) =>
  createOnce({
    name: `reply ${id} ${text}`,
    create: () => CommunityService.postCommentOnISO(id, text),
    // Replies the app already has. `find` skips them, so an older reply with the same text is not
    // mistaken for the new one.
    knownIds: () => comments.map(reply => reply.id),
    idsOf: () => [], // the response is the post, so it has no id of the new reply
    // Looks for a reply that is new, by the connected member and with exactly this text. The
    // loaded post is stored on the way, whether or not the reply is in it.
    async find(known) {
      const response = await CommunityService.getOpportunity(id);
      const isSent = posts
        .createOrUpdateEntityNew(id, response)
        ?.comments.some(reply => !known.has(reply.id) && reply.senderId === ownId() && reply.htmlBody === text);
      // Hands back the raw response, as `create` does, so `postCommentOnIso` can store either
      // result in the same way.
      return isSent ? response : undefined;
    },
  });

export const OpportunitiesController = {
  async handleCommunityEvent(event: CommunityEvent) {
    if (event.type === EVENT.COMMUNITY._CREATE_ISO) await createPost(event.data);
    else if (event.type === EVENT.COMMUNITY._UPDATE_ISO) await updatePost(event.data);
  },

  /** Resolves to `undefined` if the posts can't be loaded. */
  async getOpportunities(filterType: number): Promise<FeedItem[] | undefined> {
    // Without a connected member no request is made, and the result is the same as after a
    // failure.
    if (!ownId()) return;
    try {
      // A response without `data` counts as an empty feed, not as a failure.
      const {data = []} = await CommunityService.getOpportunities(ownId(), filterType);
      return posts.createOrUpdateEntitiesNew(data).map(entity => ({type: OPPORTUNITY_FEED_TYPES._OPPORTUNITY, entity}));
    } catch (error) {
      Log.log('getOpportunities failed', error);
    }
  },

  _addContentToFeed: addContentToFeed,

  getISO: (opportunityId: string) => posts.getById(opportunityId),

  async fetchISO(opportunityId: string) {
    try {
      return posts.createOrUpdateEntityNew(opportunityId, await CommunityService.getOpportunity(opportunityId));
    } catch (error) {
      Log.log('fetchISO failed', error);
    }
  },

  async postCommentOnIso(post: Opportunity, text: string) {
    try {
      return posts.createOrUpdateEntityNew(post.id, await sendReply(post, text));
    } catch (error) {
      Log.log('postCommentOnIso failed', error);
      notices.error('Failed to post comment');
      // The notice informs the member; the rejection tells the caller that the reply is not
      // confirmed.
      throw error;
    }
  },

  likeOpportunity: (post: Opportunity) => setLikeStatus(post, 'liked'),
  unlikeOpportunity: (post: Opportunity) => setLikeStatus(post, 'unliked'),

  async getOpportunityLikes(opportunityId: string) {
    const response = await logged('getOpportunityLikes', CommunityService.getOpportunityLikes(opportunityId));
    const {data, total, is_liked} = response;
    // Returns before the update, so a response without a list leaves the stored count as it was.
    if (!data) return [];
    // If `total` is missing or 0, the number of loaded members is used: two members without a
    // total give 2.
    posts.updateEntityIfExists(opportunityId, {_id: opportunityId, likes_count: total || data.length, is_liked});
    return toCamelCaseKeys<CommunityMember[]>(data);
  },

  watchedOpp,

  async getVendors(term: string, filter: object = {}) {
    // The filter is spread first, so it can't override the page, its size or the term.
    const response = await CommunityService.listNetworkUsers({...filter, num_results: 25, page: 1, term});
    return toCamelCaseKeys<CommunityMember[]>(response.data ?? []);
  },

  /** The server expects the whole address as `city`. */
  async updateUser(place: OwnPlace) {
    // The server comes first: if it refuses, the stored user keeps the old location.
    await CommunityService.updateUser(ownId(), place);
    const user = UserStoreAccessors.getConnectedUserEntity();
    // The app keeps the part before the first comma: "Austin, TX" is sent, and "Austin" is stored.
    if (user) UserController.updateUserLocation(user, {...place, city: place.city.split(',')[0]});
  },

  getVDLChapters: CommunityService.getVDLChapters,
  addUserToChapter: (chapterId: string) => CommunityService.addUserToChapter(ownId(), chapterId),
};
