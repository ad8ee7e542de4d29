import {NavigationAdapter} from './NavigationAdapter';
import {PublicRoutes} from './RouteNames';

export interface AlertAction {
  label: string;
  theme?: string;
  onPress?(): unknown;
}

export interface AlertData {
  title?: string;
  subtitle?: string;
  /** At most two are shown. */
  actions: AlertAction[];
  /** Called after the alert has closed, whatever closed it. */
  close?(): unknown;
}

/** Asks or tells in the app's own words and look. Answers come through the actions. */
export async function showAlertViewSheet(data: AlertData) {
  await NavigationAdapter.showLightBox(
    {screen: PublicRoutes.NewAlert, passProps: {data}, style: {tapBackgroundToDismiss: true}},
    {animateIn: 'fadeInUp', animateOut: 'fadeOutDown'},
  );
}
