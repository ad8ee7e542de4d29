import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';
import {TwoFactorPurpose} from './TwoFactorPurpose';

/** Opens the screen that takes a code, for one purpose or another. */
export const TwoFactorScreens = {
  showLogin2FA: (componentId: string) =>
    NavigationAdapter.push(componentId, {
      component: {
        name: PublicRoutes.TwoFactorAuth,
        passProps: {data: {twoFactorPurpose: TwoFactorPurpose.LOGIN}, modalComponentId: componentId},
        options: {topBar: {visible: false}},
      },
    }),
};
