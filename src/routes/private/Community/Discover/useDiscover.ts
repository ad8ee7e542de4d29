/*
 * Loads the data of the discovery screen, handles its navigation buttons and reports what the
 * member has found. `spot` ties the parts together: when the location changes, an event sets it,
 * and the two member lists and the projects load again. The featured members don't depend on it.
 * If there is no spot on mount, the screen for choosing a location opens. The end of the first
 * load and the outcome are each recorded once per mount.
 */
import {useEffect, useRef, useState} from 'react';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Screens} from '@/constants/Screens';
import {directory} from '@/controllers/Community/directory';
import {NetworkProjectController} from '@/controllers/Community/NetworkProjectController';
import {OpportunitiesUsersController} from '@/controllers/Community/OpportunitiesUsersController';
import {OpportunitiesViewController} from '@/controllers/Community/OpportunitiesViewController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {type LoadStatus, useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

const {_DISCOVERY_SCREEN, _SELECT_LOCATION_MODAL} = ANALYTICS_PAGES.NETWORK_DISCOVERY;
const {_CLOSE, _INFO} = Screens.DISCOVER;

/**
 * Given properties replace the default ones as a whole, so a caller that passes some has to
 * include `page`.
 */
const trackTap = (action: string, properties: Record<string, string> = {page: _DISCOVERY_SCREEN}) =>
  QNAnalyticsController.newTrackWithProperties('tap', action, properties);

const REPORTS = {
  sameType: {report: 'Network Users: error fetching TopUsersLikeMeNearBy from server'},
  otherTypes: {report: 'Network Users: error fetching TopUsersNearBy from server'},
  projects: {report: 'Network Featured/Discovery Tab: error fetching projects from server'},
};

/**
 * Returns the name of the analytics event for what the member has found. Returns `undefined` while something is
 * loading, and if an error is the reason for the empty lists.
 */
function outcomeOf(parts: {status: LoadStatus; data?: readonly unknown[]}[], hasPlace: boolean) {
  if (parts.some(({status}) => status === 'loading')) return undefined;
  // Comes before the check for failures: if one list failed but another has 3 entries, the member
  // did find something.
  if (parts.some(({data}) => data?.length)) return 'projects_and_top_users';
  if (parts.some(({status}) => status === 'failed')) return undefined;
  return hasPlace ? 'empty_state_create_project' : 'empty_state_select_location';
}

/**
 * Needs both coordinates, and renames `lng` to the `long` that the directory takes.
 */
const ownSpot = () => {
  const {lat, lng} = UserController.getConnectedUser().getUserAddress()?.location ?? {};
  return lat && lng ? {lat, long: lng} : undefined;
};

export function useDiscover(componentId: string) {
  // Reads the address on mount only. Later changes come through the event listener below.
  const [spot, setSpot] = useState(ownSpot);
  // "other" counts as no type, so the strip of similar members isn't requested and the titles stay
  // general.
  const [vendorType] = useState(() => {
    const type = UserController.getConnectedUser().getVendorType(false);
    return type && type !== 'other' ? type : undefined;
  });

  const featured = useLoaded(directory.featured);
  const sameType = useLoaded(
    async () => (vendorType ? directory.ofType(vendorType, spot) : []),
    [spot],
    REPORTS.sameType,
  );
  const otherTypes = useLoaded(() => directory.ofOtherTypes(vendorType, spot), [spot], REPORTS.otherTypes);
  // The request doesn't take the spot, but a new spot still has to fetch the projects again.
  const projects = useLoaded(
    () => NetworkProjectController.getNetworkUserProjects(true, 100),
    [spot],
    REPORTS.projects,
  );
  // Without `featured`, so the carousel affects neither the first load, nor the outcome, nor
  // `hasFailed`.
  const parts = [sameType, otherTypes, projects];
  // Doesn't become true again, so a later reload doesn't bring the placeholders back.
  const [isFirstLoad, setFirstLoad] = useState(true);
  const isSettled = parts.every(({status}) => status !== 'loading');
  useEffect(() => {
    if (isSettled) setFirstLoad(false);
  }, [isSettled]);

  const outcome = outcomeOf(parts, !!spot);
  // During a reload the outcome can turn undefined and then return, which runs the effect again.
  // The ref keeps the event from being sent twice.
  const isOutcomeTold = useRef(false);
  useEffect(() => {
    if (!outcome || isOutcomeTold.current) return;
    isOutcomeTold.current = true;
    QNAnalyticsController.newTrackWithProperties('load', outcome, {page: _DISCOVERY_SCREEN});
  }, [outcome]);

  // `onDone` only reports the choice. The new spot itself arrives through the event.
  const choosePlace = () => {
    const onDone = () => trackTap('set_profile_location', {page: _SELECT_LOCATION_MODAL, app_path: _DISCOVERY_SCREEN});
    void OpportunitiesViewController.openSetUserLocationScreen(componentId, onDone, NavigationAdapter.ORDER._MODAL);
  };

  const close = () => NavigationAdapter.dismissModal(componentId, 'AA8');
  const analytics = {mainEvent: 'load', eventName: 'top_featured_users', pageName: _DISCOVERY_SCREEN};
  useNavigationScreen(componentId, analytics, close, buttonId => {
    if (buttonId === _CLOSE) close();
    if (buttonId !== _INFO) return;
    trackTap('featured_information');
    void OpportunitiesViewController.showInfoModal();
  });

  useOnMount(() => {
    void tryAndLog('The profiles looked at last', OpportunitiesUsersController.getSearchHistory);
    // Listens before the location screen opens below, so its change can't be missed. News without
    // a location keeps the old spot.
    const changed = AppEventBus.instance.addListener(EVENT.COMMUNITY._USER_LOCATION_HAS_BEEN_CHANGED, news => {
      if (news?.rawLocation) setSpot({lat: news.rawLocation.lat, long: news.rawLocation.long});
    });
    if (!spot) choosePlace();
    return () => changed.remove();
  });

  // `hasFailed` needs a failure without data in the three nearby loads, so one list with older
  // data is enough to keep the screen's content.
  return {
    vendorType,
    isFirstLoad,
    featured,
    sameType,
    otherTypes,
    projects,
    hasFailed: parts.every(({status, data}) => status === 'failed' && !data),
    reload: () => Promise.all([featured, ...parts].map(part => part.reload())),
    hasPlace: !!spot,
    onSetPlacePress() {
      trackTap('open_set_profile_location');
      choosePlace();
    },
  };
}
