import {Log} from '@/core/Log';
import {wait} from '@/core/wait';
import {AlertHeightCache} from '@/navigation/AlertHeightCache';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';

export interface AlertAction {
  label: string;
  /** A button theme. Default: primary. */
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

const RETRY_MS = 250;
let lastKey: string | undefined;

/** Less than a second after another alert, an equal one is ignored as a double tap, and a different one waits. */
export async function showAlertViewSheet(data: AlertData): Promise<void> {
  const height = await heightOf(data);
  const key = AlertHeightCache._generateKey(data);
  while (NavigationAdapter._isRepeated(PublicRoutes.NewAlert)) {
    if (key === lastKey) return;
    await wait(RETRY_MS);
  }
  lastKey = key;
  await NavigationAdapter.showLightBox(
    {screen: PublicRoutes.NewAlert, passProps: {data, height}, style: {tapBackgroundToDismiss: true}},
    {animateIn: 'fadeInUp', animateOut: 'fadeOutDown'},
  );
}

async function heightOf(data: AlertData) {
  try {
    return Number.parseInt((await AlertHeightCache.getHeightByKey(data)) ?? '0', 10) || 0;
  } catch (error) {
    Log.log('The height of an alert could not be read', error);
    return 0;
  }
}
