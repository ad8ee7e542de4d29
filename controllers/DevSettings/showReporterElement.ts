import {Colors} from '@/constants/Colors';
import {LocalConfigController} from '@/core/LocalConfigController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';

/** The floating button by which testers report. */
export async function showReporterElement() {
  if (!LocalConfigController.canShowReporterElement()) return;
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
