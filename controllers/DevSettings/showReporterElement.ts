/*
 * Shows an overlay above the current screen if the local configuration allows it, and otherwise
 * does nothing.
 */
import {Colors} from '@/constants/Colors';
import {LocalConfigController} from '@/core/LocalConfigController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';

/** Shows the floating button with which testers report problems. */
export async function showReporterElement() {
  if (!LocalConfigController.canShowReporterElement()) return;
  // With `interceptTouchOutside` off, touches beside the button still reach the screen below.
  await NavigationAdapter.showOverlay({
    component: {
      name: PublicRoutes.Reporter,
      options: {
        layout: {componentBackgroundColor: Colors._TRANSPARENT},
        overlay: {interceptTouchOutside: false, handleKeyboardEvents: true},
      },
    },
  });
}
