import {isEqual} from 'es-toolkit/predicate/isEqual';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {LOCATION} from '@/constants/AppConstants/LOCATION';
import {OPPORTUNITY} from '@/constants/AppConstants/OPPORTUNITY';
import {OPPORTUNITY_FEED_TYPES} from '@/constants/DomainConstants/OPPORTUNITY_FEED_TYPES';
import {AppEventBus} from '@/core/AppEventBus';
import {createOnce} from '@/core/createOnce';
import {formDrafts} from '@/core/formDrafts';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {OpportunitiesManager} from '@/model/entities/OpportunitiesManager';
import {Opportunity} from '@/model/entities/Opportunity';
import {InAppNotification} from '@/navigation/InAppNotification';
import {notices} from '@/navigation/notices';
import type {PostDraft} from '@/src/routes/private/Community/Posting/postDraft';
import {CommunityService} from './CommunityService';
import {openPost} from './openPost';

export type NewPost = {
  lookingFor: string;
  vendorTypes: string[];
  description?: string;
  /** The name of a place, or "All Locations". */
  location?: string;
  /** Longitude, then latitude. */
  coordinates?: [number, number];
  opportunityType?: string;
  min?: number;
  max?: number;
};
export type PostChanges = {oppId: string; lookingFor: string; description?: string; status?: string};

const EVERYWHERE = LOCATION._EVERYWHERE.description;
const posts = OpportunitiesManager.instance;

export const postDraftName = (postId = 'new') => `post.${postId}`;

/** Keeps the draft if the member has changed it meanwhile or started another post. */
function forgetDraft({lookingFor, description}: Pick<NewPost, 'lookingFor' | 'description'>, postId?: string) {
  const name = postDraftName(postId);
  const written = formDrafts.read<{values: PostDraft}>(name)?.values;
  const isSent = written?.lookingFor.trim() === lookingFor && written.moreDetails.description.trim() === description;
  if (isSent) formDrafts.forget(name);
}

const bodyOf = (post: NewPost) => ({
  looking_for: post.lookingFor,
  vendor_types: post.vendorTypes,
  description: post.description,
  location: post.location,
  coordinates: post.coordinates,
  opportunity_type: post.opportunityType,
  ...(post.min !== undefined && {min_budget: post.min, max_budget: post.max}),
  ...(post.location === EVERYWHERE && {dist_type: OPPORTUNITY.DISTRIBUTION_TYPES._EVERYWHERE}),
});

function placeKind(location?: string) {
  if (location === EVERYWHERE) return 'everywhere';
  const own = UserStoreAccessors.getConnectedUser().getUserAddress();
  return own && own.name === location ? 'profile' : 'other';
}

const tellSuccess = (text: string, opportunityId: string) => {
  const open = () => {
    QNAnalyticsController.newTrackWithProperties('action', 'open_opportunity_full_view', {
      page: 'opportunity',
      source: 'opp creation',
    });
    void openPost({opportunityId});
  };
  new InAppNotification().text(text).success().thickBarIOS().duration(3.5).onPress(open).onView(open).show();
};

const factsOf = ({lookingFor, description, location, coordinates, opportunityType, min, max}: NewPost) => ({
  lookingFor,
  description,
  location,
  opportunityType,
  minBudget: min,
  maxBudget: max,
  ...(location !== EVERYWHERE && {long: coordinates?.[0], lat: coordinates?.[1]}),
});

/** Whether the server's record is this post. Compares all fields, as an older post may have the same headline. */
function isSame(response: RawRecord, post: NewPost) {
  const told = new Opportunity(response);
  const facts = Object.entries(factsOf(post)) as [keyof ReturnType<typeof factsOf>, unknown][];
  return (
    told.isOppActive() &&
    isEqual(told.getVendorTypes(), post.vendorTypes) &&
    facts.every(([name, value]) => (told[name] || null) === (value || null))
  );
}

const create = (post: NewPost) =>
  createOnce({
    name: `post ${JSON.stringify(post)}`,
    create: () => CommunityService.serverCreateISO(bodyOf(post)),
    knownIds: () => posts.getAllEntities().map(({id}) => id),
    async find(known) {
      if (!post.lookingFor) return;
      const ownId = UserStoreAccessors.getConnectedUserId() ?? '';
      const {data = []} = await CommunityService.getOpportunities(ownId, 1);
      return data.find(response => isSame(response, post) && !known.has(response._id));
    },
  });

export async function createPost(post: NewPost) {
  notices.ongoing('Posting opportunity...');
  try {
    const response = await create(post);
    forgetDraft(post);
    const entity = posts.createOrUpdateEntityNew(response._id, response) as Opportunity;
    QNAnalyticsController.newTrackWithProperties('success', 'opp_posted_successfully', {
      page: 'opps_more_details',
      creatives_tagged: post.vendorTypes.length,
      description: post.description ? 'yes' : 'no',
      location: placeKind(post.location),
      opp_type: post.opportunityType ?? '',
    });
    void AppEventBus.asyncEmit(EVENT.COMMUNITY._ISO_HAS_BEEN_CREATED, {
      type: OPPORTUNITY_FEED_TYPES._OPPORTUNITY,
      entity,
    });
    tellSuccess('New opportunity created', response._id);
  } catch (error) {
    Log.log('A post was not created', error);
    notifyFailure(error, 'Failed creating opportunity', () => createPost(post));
  }
}

/** Without `status`, the post's status doesn't change. */
export async function updatePost(changes: PostChanges) {
  const {oppId, lookingFor, description, status} = changes;
  notices.ongoing('Updating opportunity...');
  try {
    const body = {looking_for: lookingFor, description, status};
    const response = await CommunityService.updateOpportunity(oppId, body);
    forgetDraft(changes, oppId);
    const post = posts.createOrUpdateEntityNew(response._id, response);
    AppEventBus.syncEmit(EVENT.COMMUNITY._ISO_HAS_BEEN_CREATED);
    tellSuccess('Opportunity has been updated', oppId);
    return post;
  } catch (error) {
    Log.log('Error in CommunityService.updateOpportunity: ', error);
    notifyFailure(error, 'Failed updating opportunity', () => updatePost(changes));
  }
}
