/*
 * Turns the data of a link into the one screen it stands for. `openDeepLink` goes through the
 * `OPENERS` table, takes the first entry whose key has a truthy value in the link, and returns the
 * opener's result, so that a caller can await it. Fields without an entry, such as `source` or
 * `isNewInquiry`, never choose an opener and only adjust one. A link that matches no entry is
 * logged as a warning.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ShowReferralSource} from '@/constants/ShowReferralSource';
import {DatadogLogger} from '@/core/DatadogLogger';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {openReferralPage} from '@/navigation/openReferralPage';
import {CalendarViewController} from '../Calendar/CalendarViewController';
import {showFile} from '../ClassicFiles/showFile';
import {openPost, showPosts} from '../Community/openPost';
import {showNetworkProject} from '../Community/showNetworkProject';
import {showWorkspaceWithJustId} from '../Projects/openProject';
import {openProfile} from './openProfile';

/** What a link may open. If it has several keys, only the first one in the order of `OPENERS` counts. */
export type DeepLink = {
  meeting?: Record<string, unknown>;
  workspaceFile?: string;
  workspace?: string;
  isNewInquiry?: boolean;
  networkProfileId?: string;
  goReferral?: boolean;
  source?: string;
  opportunityId?: string;
  focusOnReply?: boolean;
  opportunityIds?: string[];
  networkProjectId?: string;
  goSetupGuide?: boolean;
};

function showMeeting({meeting = {}}: DeepLink) {
  DatadogLogger.log('actionOnDeepLink - showing meeting', 'Info', {meetingId: meeting._id});
  return CalendarViewController.showMeeting(meeting, {source: 'deeplink'});
}

async function showReferral({source}: DeepLink) {
  // Without a share link the function ends here, so neither the event is tracked nor the page
  // opened.
  if (!(await UserController.getShareLink())) return;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'referral_mixpanel_cfa', {
    page: 'in_app_mixpanel_msg',
    source,
  });
  await openReferralPage(ShowReferralSource.DEEP_LINK);
}

/**
 * The order is the priority: `{workspace: 'w1', isNewInquiry: true, opportunityId: 'o1'}` calls
 * `showWorkspaceWithJustId('w1', true)` and ignores the opportunity. The defaults only satisfy the
 * optional types, because an opener runs only if its key is set.
 */
const OPENERS: [keyof DeepLink, (link: DeepLink) => unknown][] = [
  ['meeting', showMeeting],
  ['workspaceFile', ({workspaceFile = ''}) => showFile(workspaceFile)],
  ['workspace', ({workspace = '', isNewInquiry}) => showWorkspaceWithJustId(workspace, isNewInquiry)],
  ['networkProfileId', ({networkProfileId = ''}) => openProfile(networkProfileId)],
  ['goReferral', showReferral],
  ['opportunityId', ({opportunityId = '', ...how}) => openPost({...how, opportunityId})],
  ['opportunityIds', ({opportunityIds = []}) => showPosts(opportunityIds)],
  ['networkProjectId', ({networkProjectId = ''}) => showNetworkProject(networkProjectId)],
  // Nothing to open: the first tab shows the setup guide already.
  ['goSetupGuide', () => {}],
];

export function openDeepLink(link: DeepLink) {
  // An empty string or `false` counts as absent, but an empty array or object is truthy and gets
  // selected.
  const opener = OPENERS.find(([key]) => link[key]);
  if (opener) return opener[1](link);
  DatadogLogger.log("actionOnDeepLink - Didn't find the required deep linking action", 'Warning', link);
}
