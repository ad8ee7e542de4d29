import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';

/** Lets a developer choose the server. */
export const onChooseEnvClicked = (onChosen: (label: string) => void) =>
  NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: {
            name: PublicRoutes.ChooseEnv,
            passProps: {onSelectEnv: onChosen},
            options: {
              modalPresentationStyle: 'pageSheet',
              layout: {componentBackgroundColor: Colors.WHITE._ONE},
              topBar: {
                visible: true,
                animate: true,
                noBorder: true,
                elevation: 0,
                leftButtons: [
                  {
                    id: Screens.ONBOARDING.CHOOSE_ENV._CLOSE,
                    testID: 'closeScreen',
                    icon: ICON_IMAGE.NAV_BAR._CLOSE,
                    color: Colors.GREY._TWO,
                  },
                ],
              },
            },
          },
        },
      ],
    },
  });
