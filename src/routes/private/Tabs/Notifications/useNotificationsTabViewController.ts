/*
 * Connects the notifications tab to its store and to the native navigation events. Data flows from
 * the store through the hook's result into the list, while the number of new notifications
 * controls the "mark as read" button and the tab's badge. The component that calls the hook must
 * be an observer, or changes in the store won't reach the screen.
 */
import {useEffect} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {NotificationsController} from '@/controllers/Notifications/NotificationsController';
import {tryAndLog} from '@/core/tryAndLog';
import {Navigation} from '@/navigation/Navigation';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {usePageAnalytics} from '@/src/app/Components/screens/usePageAnalytics';
import {rootStore} from '@/stores/rootStore';

/**
 * These functions are called without their object from here on, so they must not rely on "this".
 */
const {getNewNotifications, loadMoreNotifications, markAllNotificationsAsSeen, showBadge, toggleMarkAsReadButton} =
  NotificationsController;

export function useNotificationsTabViewController(componentId: string) {
  const {notificationsStore} = rootStore;
  const {listViewData, status, moreStatus} = notificationsStore.notificationsTabData;
  const count = notificationsStore.notificationsCount;

  usePageAnalytics({
    mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
    eventName: 'notifications_tab',
    pageName: 'notification_center',
  });

  const hasUnread = count > 0;
  // Depends on the flag and not on the number: going from 3 to 2 does nothing, going from 1 to 0
  // updates the button.
  useEffect(() => void toggleMarkAsReadButton(hasUnread), [hasUnread]);

  // The listeners are set up once, at mount, so they read the store when an event comes. The count
  // from the first render would be out of date by the time the tab is left.
  useOnMount(() => {
    const events = Navigation.events();
    // Events of other screens arrive here too, so each listener compares the component id first.
    const isHere = (screen: {componentId: string}) => screen.componentId === componentId;
    const stopFollowing = [
      // The tab's badge with the number of new notifications is hidden while the member looks at the list.
      events.subscribe('appeared', screen => isHere(screen) && showBadge(0)),
      events.subscribe('disappeared', screen => isHere(screen) && showBadge(notificationsStore.notificationsCount)),
      events.subscribe('buttonPressed', button => {
        const isMarkAll = button.buttonId === Screens.TABS.NOTIFICATION._MARK_ALL_AS_READ;
        if (isHere(button) && isMarkAll) void markAllNotificationsAsSeen();
      }),
    ];
    // Without this, listeners of a closed tab would go on changing the badge.
    return () => {
      for (const stop of stopFollowing) stop();
    };
  });

  return {
    data: listViewData,
    status,
    moreStatus,
    reload: () => tryAndLog('The notifications', () => getNewNotifications(true)),
    loadMore: loadMoreNotifications,
  };
}
