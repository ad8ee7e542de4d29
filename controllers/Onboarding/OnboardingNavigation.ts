import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';

/** Opens the screens of the sign-up. */
export const OnboardingNavigation = {
  async onAlternateRegisterClicked({componentId}: {componentId: string}) {
    await NavigationAdapter.push(componentId, {
      component: {
        name: PublicRoutes.RegistrationFlow,
        options: {
          layout: {componentBackgroundColor: Colors.WHITE._ONE},
          statusBar: DESIGN.STATUS_BAR._LIGHT,
          topBar: {
            visible: true,
            animate: true,
            elevation: 0,
            background: {color: Colors.WHITE._THREE},
            title: {component: {name: PublicRoutes.RegistrationFlowProgressBar}},
          },
        },
      },
    });
  },
};
