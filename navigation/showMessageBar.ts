/*
 * Opens a message bar over the screen and tells it how many hide events of its kind were sent
 * before. Callers don't wait for the opening, and a failure is only logged.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import type {EventOf} from '@/core/AppEvents';
import {Log} from '@/core/Log';
import {Uuid} from '@/core/Uuid';
import {hidesOf} from '@/navigation/messageBarHides';
import {type InAppNotificationLayout, NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';

const hideEvents: Record<string, EventOf<undefined>> = {
  [PublicRoutes.MessageBar]: EVENT.MESSAGE_BAR._HIDE,
  [PublicRoutes.StatusBarNotification]: EVENT.IN_APP_NOTIFICATION._STATUS_BAR,
  [PublicRoutes.NavigationBarMessage]: EVENT.NAVIGATION_BAR_MESSAGE._HIDE,
};

/** Touches outside the bar reach the screen. */
export function showMessageBar(
  screen: string,
  dismissWithSwipe: boolean,
  passProps: InAppNotificationLayout['passProps'],
) {
  // If the count is 2 here and a hide follows before the bar listens, the count is 3 by then, and
  // the bar can tell that it is late.
  const props = {...passProps, hidesBefore: hidesOf(hideEvents[screen])};
  NavigationAdapter.showInappNotification({screen, dismissWithSwipe, passProps: props}).catch(error =>
    Log.error(`The message bar ${screen} did not open`, error),
  );
}

export function showNavBarMessage(params: object): string {
  const uuid = Uuid.generateJobId();
  // `uuid` comes last, so the bar gets the returned id even if `params` has one.
  showMessageBar(PublicRoutes.NavigationBarMessage, false, {...params, uuid});
  return uuid;
}
