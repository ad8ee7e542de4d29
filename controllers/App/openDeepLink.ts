import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ShowReferralSource} from '@/constants/ShowReferralSource';
import {DatadogLogger} from '@/core/DatadogLogger';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openReferralPage} from '@/navigation/openReferralPage';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {DataOf, RouteName} from '@/navigation/ScreenProps';
import {sheetLayout} from '@/navigation/screenLayout';
import {IS_IPHONE} from '@/platform/device';
import {CalendarViewController} from '../Calendar/CalendarViewController';
import {showFile} from '../ClassicFiles/showFile';
import {showNetworkProject} from '../Community/showNetworkProject';
import {showWorkspaceWithJustId} from '../Projects/openProject';
import {openProfile} from './openProfile';

/** What a link may name. Only the first key in the order of `OPENERS` counts, and unknown keys are ignored. */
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
  onReport?: () => void;
  opportunityIds?: string[];
  networkProjectId?: string;
  goSetupGuide?: boolean;
};

const show = <Name extends RouteName>(name: Name, data: DataOf<Name>) =>
  NavigationAdapter.showModal({stack: {children: [{component: sheetLayout(name, data)}]}});

function showMeeting({meeting = {}}: DeepLink) {
  DatadogLogger.log('actionOnDeepLink - showing meeting', 'Info', {meetingId: meeting._id});
  return CalendarViewController.showMeeting(meeting, {source: 'deeplink'});
}

function showOpportunities(oppIds: string[]) {
  const title = oppIds.length === 1 ? 'One New Opportunity' : `${oppIds.length} New Opportunities`;
  return show(PrivateRoutes.OpportunitiesFeed, {oppIds, load: true, title});
}

function showOpportunity({opportunityId = '', focusOnReply = false, onReport}: DeepLink) {
  return IS_IPHONE
    ? show(PrivateRoutes.ISOFull, {isoID: opportunityId, focusOnReply, onReport})
    : showOpportunities([opportunityId]);
}

async function showReferral({source}: DeepLink) {
  if (!UserController.instance.getConnectedUser(true)?.shareLink) return;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'referral_mixpanel_cfa', {
    page: 'in_app_mixpanel_msg',
    source,
  });
  await openReferralPage(ShowReferralSource.DEEP_LINK);
}

const OPENERS: [keyof DeepLink, (link: DeepLink) => unknown][] = [
  ['meeting', showMeeting],
  ['workspaceFile', ({workspaceFile = ''}) => showFile(workspaceFile)],
  ['workspace', ({workspace = '', isNewInquiry}) => showWorkspaceWithJustId(workspace, isNewInquiry)],
  ['networkProfileId', ({networkProfileId = ''}) => openProfile(networkProfileId)],
  ['goReferral', showReferral],
  ['opportunityId', showOpportunity],
  ['opportunityIds', ({opportunityIds = []}) => showOpportunities(opportunityIds)],
  ['networkProjectId', ({networkProjectId = ''}) => showNetworkProject(networkProjectId)],
  // The guide stands on the first tab already.
  ['goSetupGuide', () => {}],
];

export function openDeepLink(link: DeepLink) {
  const opener = OPENERS.find(([key]) => link[key]);
  if (opener) return opener[1](link);
  DatadogLogger.log("actionOnDeepLink - Didn't find the required deep linking action", 'Warning', link);
}
