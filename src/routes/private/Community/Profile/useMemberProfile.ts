/*
 * Supplies a profile page with its data and its connect and share actions. The hook starts with
 * what the store has, then loads the full profile, and the loaded data takes over when it arrives.
 * A successful load also sends the analytics event and records the visit. The connection status is
 * worked out again on each render, so it isn't part of the loaded data.
 */
import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SHARE} from '@/constants/AppConstants/SHARE';
import {CONNECTION_STATUS} from '@/constants/DomainConstants/CONNECTION_STATUS';
import {OpportunitiesUsersController} from '@/controllers/Community/OpportunitiesUsersController';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import type {CommunityMember, CommunityProfile} from '@/model/entities/CommunityMember';
import {notices} from '@/navigation/notices';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {occupationOf} from './profileTexts';

const PAGE = 'profile';
/**
 * An image address that contains this text counts as having no avatar in analytics.
 */
const STOCK_FACE = 'assets_users_demo';

const yesOrNo = (value: unknown) => (value ? 'Yes' : 'No');

/**
 * Sends which parts of the profile are filled in, as "Yes" or "No", and not the contents. A
 * missing picture and a stock picture both give "No" for the avatar.
 */
function trackProfile(profile: CommunityProfile, relationship: string | undefined, projects_count: number) {
  const face = profile.profileImage?.originalUrl;
  QNAnalyticsController.newTrackWithProperties('load', 'creative_profile', {
    page: PAGE,
    avatar: yesOrNo(face && !face.includes(STOCK_FACE)),
    relationship,
    projects_count,
    connection_count: profile.connectionsCount,
    'About?': yesOrNo(profile.about),
    VDL: yesOrNo(profile.affiliationVdl),
    link_fb: yesOrNo(profile.facebookUrl),
    link_instagram: yesOrNo(profile.instagramUrl),
    link_pinterest: yesOrNo(profile.pinterestUrl),
    link_website: yesOrNo(profile.websiteUrl),
  });
}

/** Reads observable values that change during a connection request, so components that use it must be an `observer`. */
function statusOf(member?: CommunityMember) {
  if (!member?.network) return;
  // The member's own profile is recognized first, so the controller isn't asked for a connection
  // between a member and themselves.
  if (member.id === UserController.getConnectedUserID()) return CONNECTION_STATUS._MYSELF;
  return OpportunitiesUsersController.getConnectionStatus(member);
}

/** Returns the profile that is in the store at once, and the one from the server when it's loaded. */
export function useMemberProfile(userId: string, sharePage: string) {
  // The lazy initializer reads the store on the first render and not on later ones. The result
  // stands in as `data` for as long as the load has returned nothing.
  const [known] = useState(() => OpportunitiesUsersController.getEnrichedNetworkProfileDataSync(userId));
  const {
    data = known,
    status: loadStatus,
    reload,
  } = useLoaded(async () => {
    const loaded = await OpportunitiesUsersController.getEnrichedNetworkProfileData(userId);
    // Turns an empty answer into a failed load with a readable message, before the next line would
    // break on destructuring it.
    if (!loaded) throw new Error('The profile did not load');
    const {user, projects} = loaded;
    if (user.network) trackProfile(user.network, statusOf(user), projects.length);
    // Not awaited, so the profile appears without waiting for the history record.
    void tryAndLog('Keeping the visit', () => OpportunitiesUsersController.saveSearchHistoryRecord(userId));
    return loaded;
  }, [userId]);
  // Loads again on the app's active event, because the profile may have changed in the meantime.
  useAppEvent(EVENT.APPSTATE._ACTIVE, reload);

  const user = data?.user;
  const profile = user?.network;

  // `hasFailed` needs both a failed load and nothing to show: if the store had the profile, a
  // failed load leaves that one on the page.
  return {
    ...data,
    hasFailed: loadStatus === 'failed' && !data,
    reload,
    connectionStatus: statusOf(user),

    connect() {
      // Ignores a tap while a request for this member is still running, so that it isn't sent
      // twice.
      if (!user || OpportunitiesUsersController.isConnecting(user)) return;
      OpportunitiesUsersController.connect(user, PAGE, notices.somethingWrong);
    },

    share() {
      if (!user || !profile) return;
      QNAnalyticsController.newTrackWithProperties('action', 'share_profile', {page: PAGE});
      return ShareController.share({
        type: SHARE._PROFILE,
        id: profile.id,
        isMe: statusOf(user) === CONNECTION_STATUS._MYSELF,
        firstName: profile.firstName,
        lastName: profile.lastName,
        fullName: profile.fullName,
        companyName: profile.companyName,
        companyType: occupationOf(profile),
        contentType: `${profile.fullName} ${profile.companyName}`,
        url: profile.publicProfileUrl,
        // The channel event reports the caller's `sharePage`, while the "share_profile" event
        // above reports the fixed `PAGE`.
        afterShareTap: (type: string) =>
          QNAnalyticsController.newTrackWithProperties('action', 'share_profile_channel', {page: sharePage, type}),
      });
    },
  };
}
