/*
 * Hosts the web page with the opportunities feed and connects it to the app's events and
 * navigation buttons. What the page shows is steered by an action held in state: it is built on
 * the first render and again when an event calls for a refresh. If no particular posts were asked
 * for, the feed is also introduced shortly after it opens.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {WebAppNavigationCommands} from '@/bridge/WebAppNavigationCommands';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Screens} from '@/constants/Screens';
import {OpportunitiesViewController} from '@/controllers/Community/OpportunitiesViewController';
import {createOpportunity, openMyPosts} from '@/controllers/Community/postingScreens';
import {tryAndLog} from '@/core/tryAndLog';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PersistentWebViewWrapper} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewWrapper';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface OpportunitiesFeedProps {
  componentId: string;
  /** The IDs of the posts to show. Without them, the web page shows the posts near the member. */
  data: {oppIds?: string[]};
}

const {_CLOSE, _DOTS} = Screens.OPPORTUNITIES.FEED;
/**
 * Delay in milliseconds between mounting and the introduction.
 */
const MS_AT_REST = 300;

/**
 * Each entry carries its own function, so the menu handler runs whichever was picked without
 * knowing the entries.
 */
const MENU = [
  {title: 'Post opportunity', run: createOpportunity},
  {title: 'My Posts', run: openMyPosts},
  {title: 'Filter Feed', run: OpportunitiesViewController.showFilterFeedScreen},
  {title: 'Notification Settings', run: OpportunitiesViewController.openSettingsScreen},
];

export function OpportunitiesFeed({componentId, data: {oppIds = []}}: OpportunitiesFeedProps) {
  const showPosts = () => WebAppNavigationCommands.goToOpportunity({opportunities: oppIds});
  // Passing the function itself makes React call it for the first render only. Writing showPosts()
  // here would build an unused action on each render.
  const [action, setAction] = useState(showPosts);
  // Calls showPosts so that the state receives a newly built action, which is handed to the web
  // view.
  const refresh = () => setAction(showPosts());
  useAppEvent(EVENT.SETTINGS._USER_FEED_FILTER_REFRESH, refresh);
  useAppEvent(EVENT.COMMUNITY._ISO_HAS_BEEN_CREATED, refresh);
  // Only an explicit isRefresh of false prevents the refresh. An event without data, or without
  // that property, still causes one.
  useAppEvent(EVENT.COMMUNITY._USER_LOCATION_HAS_BEEN_CHANGED, news => news?.isRefresh !== false && refresh());
  useAppEvent(EVENT.COMMUNITY._TELEPORT, () =>
    OpportunitiesViewController.openSetUserLocationScreen(componentId, undefined, NavigationAdapter.ORDER._MODAL),
  );

  const close = () => NavigationAdapter.dismissModal(componentId, 'feed');
  useNavigationScreen(componentId, undefined, close, buttonId => {
    if (buttonId === _CLOSE) close();
    if (buttonId === _DOTS) {
      void ActionSheetPresenter.showActionSheetWithOptions(
        {title: 'Opportunities', options: MENU},
        ({run}) => void run(),
      );
    }
  });

  useOnMount(() => {
    // A feed opened for particular posts, such as one with a single ID, gets no introduction.
    if (oppIds.length) return;
    const introduce = () => OpportunitiesViewController.onOpportunityFeedWillAppear(componentId);
    const timer = setTimeout(() => void tryAndLog('Introducing the feed', introduce), MS_AT_REST);
    // Leaving within the first 300 ms cancels the introduction, so it does not start for a screen
    // that is gone.
    return () => clearTimeout(timer);
  });

  return (
    <PersistentWebViewWrapper name="opportunities" componentId={componentId} action={action} style={styles.page} />
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
