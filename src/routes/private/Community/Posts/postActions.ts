/*
 * Carries out what a member can do with a community post: share it, open its menu, like it and see
 * who likes it. The menu works out from the post's owner and state which entries to offer, then
 * passes a tap to one of the small handlers here. Handlers record an analytics event first and
 * then hand over to a controller, a screen or the event bus, so an event means that an action was
 * started, not that it succeeded. No state is kept here; everything is read from the post that the
 * caller passes in.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {OPPORTUNITY} from '@/constants/AppConstants/OPPORTUNITY';
import {SHARE} from '@/constants/AppConstants/SHARE';
import {chooseLike} from '@/controllers/Community/chooseLike';
import {OpportunitiesViewController} from '@/controllers/Community/OpportunitiesViewController';
import {editPost} from '@/controllers/Community/postingScreens';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {AppEventBus} from '@/core/AppEventBus';
import {getLikesString} from '@/core/common/counts';
import {FirebaseController} from '@/core/FirebaseController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import type {Opportunity} from '@/model/entities/Opportunity';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

const {ORDER} = NavigationAdapter;
const page = 'opportunity';

/**
 * The given properties are spread after the page, so a caller could replace the page by passing
 * its own. Without properties the spread adds nothing.
 */
const track = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties('action', action, {page, ...properties});

/**
 * The default covers a type that is undefined; a null would be passed on as it is.
 */
const about = ({id, opportunityType = ''}: Opportunity) => ({opportunityId: id, opp_type: opportunityType});

export function sharePost(post: Opportunity) {
  const {id, location, lookingFor, description, publicReferralUrl, opportunityType = ''} = post;
  track('share_opportunity');
  return ShareController.share({
    type: SHARE._OPPORTUNITY,
    id,
    city: location,
    subject: lookingFor,
    message: description,
    url: publicReferralUrl,
    contentType: description,
    // Runs after the share call has begun, so one share can give two events: the first for opening
    // it and this one with the chosen channel.
    afterShareTap: (type: string) => track('share_opportunity_channel', {type, opp_type: opportunityType}),
  });
}

/**
 * Nothing changes on the post here. The light box gets a copy of three fields and can be dismissed
 * with a tap on the background, so the event counts openings of the box.
 */
function disableReplies({id, lookingFor, description}: Opportunity) {
  track('close_opp', {opportunityId: id});
  return NavigationAdapter.showLightBox({
    screen: PrivateRoutes.OppCloseReasons,
    passProps: {data: {opp: {id, lookingFor, description}}},
    style: {tapBackgroundToDismiss: true},
  });
}

/**
 * Takes effect without a further question, unlike disabling. The post object isn't touched: the
 * new status travels in the event, and whoever handles that event has to apply it.
 */
function enableReplies({id, lookingFor = '', description}: Opportunity) {
  track('activate_opp', {opportunityId: id});
  const data = {oppId: id, lookingFor, description, status: OPPORTUNITY.STATUS_TYPES._ACTIVE};
  void AppEventBus.asyncEmit(EVENT._COMMUNITY, {type: EVENT.COMMUNITY._UPDATE_ISO, data});
}

function reportPost(post: Opportunity) {
  track('report_opp', about(post));
  post.updateReported(true);
}

/**
 * For the member's own active post the menu offers Share, Disable, Edit and Report; once the post
 * is inactive, it offers Share, Enable and Report. For someone else's post just Share and Report
 * remain.
 */
export function showPostMenu(post: Opportunity) {
  const isOwn = post.creatorId === UserController.getConnectedUserID();
  const isActive = post.isOppActive();
  // A row without a third value is offered to everyone. Reporting must stay the last row, because
  // the destructive style is given to the last offered index.
  const rows: [title: string, act: () => unknown, isOffered?: boolean][] = [
    ['Share Opportunity', () => sharePost(post)],
    ['Disable Replying', () => disableReplies(post), isOwn && isActive],
    ['Enable Replying', () => enableReplies(post), isOwn && !isActive],
    [
      'Edit Opportunity',
      () => {
        track('edit_opp', about(post));
        return editPost(post);
      },
      isOwn && isActive,
    ],
    ['Report Opportunity', () => reportPost(post)],
  ];
  // The default applies to a missing value but not to false, so rows without a condition stay and
  // rows with a failed condition go.
  const offered = rows.filter(([, , isOffered = true]) => isOffered);
  // The sheet's index counts the offered rows, not all rows, so the handler has to look it up in
  // the same filtered list. With four offered rows the destructive index is 3, with two it is 1.
  return ActionSheetPresenter.showActionSheetWithOptions(
    {title: post.lookingFor, options: offered.map(([title]) => title), destructiveButtonIndex: offered.length - 1},
    (_title, index) => offered[index][1](),
  );
}

export function toggleLike({id, isLiked, opportunityType}: Opportunity, isFullView: boolean) {
  // A missing type is recorded as an error but doesn't stop the like.
  if (!opportunityType) FirebaseController.firebaseRecordError('no opp type');
  // An empty type is also recorded as an error above, yet it is sent as an empty string here; the
  // fallback replaces just null and undefined.
  const properties = {full_view: isFullView, opp_type: opportunityType ?? 'no_type'};
  track(isLiked ? 'unlike_opportunity' : 'like_opportunity', properties);
  // The event name and the requested state both come from the same isLiked, so a liked post is
  // tracked as an unlike and sent with false.
  void chooseLike(id, !isLiked);
}

/** Shows who likes a post. From the post's own screen this opens in the same stack, and from a list in a modal. */
export function showLikers(post: Opportunity, componentId: string, isFullView: boolean) {
  track('open_opp_likers', {full_view: isFullView});
  const order = isFullView ? ORDER._PUSH : ORDER._MODAL;
  return OpportunitiesViewController.openIsoLikesView({isoId: post.id}, getLikesString(post), order, componentId);
}
