/*
 * Opens the celebration screen as a light box; tapping the background closes it.
 */
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export const showBirthdayOverlay = () =>
  NavigationAdapter.showLightBox({screen: PrivateRoutes.Celebration, style: {tapBackgroundToDismiss: true}});
