import {Log} from '@/core/Log';
import {Uuid} from '@/core/Uuid';
import {type InAppNotificationLayout, NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';

/** Lays a bar over whatever is showing; touches beside it reach the screen below. */
export function showMessageBar(
  screen: string,
  dismissWithSwipe: boolean,
  passProps: InAppNotificationLayout['passProps'],
) {
  NavigationAdapter.showInappNotification({screen, dismissWithSwipe, passProps}).catch(error =>
    Log.error(`The message bar ${screen} did not open`, error),
  );
}

export function showNavBarMessage(params: object): string {
  const uuid = Uuid.generateJobId();
  showMessageBar(PublicRoutes.NavigationBarMessage, false, {...params, uuid});
  return uuid;
}
