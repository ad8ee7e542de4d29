/*
 * Opens a member's profile as a page sheet with a transparent top bar. One comparison with the
 * connected user's id decides both the route and the buttons, so the own profile can be edited and
 * another member's can only be shared or closed.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

const {NAV_BAR} = ICON_IMAGE;
/**
 * All the bar buttons get the same `testID`, so a test can't tell them apart by it.
 */
const button = (id: string, icon: string) => ({id, icon, color: Colors.WHITE._ONE, testID: 'e2e_rules'});

export function openProfile(userId: string) {
  const isOwn = userId === UserController.getConnectedUserID();
  const {PROFILE} = Screens.DISCOVER;
  const share = button(PROFILE._SHARE, NAV_BAR._SHARE);

  // The screen gets only the id, nested in `data`. `drawBehind` lets its content reach up under
  // the transparent bar.
  return NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: {
            name: isOwn ? PrivateRoutes.MeProfile : PrivateRoutes.NetworkProfile,
            passProps: {data: {userId}},
            options: {
              modalPresentationStyle: 'pageSheet',
              statusBar: DESIGN.STATUS_BAR._DARK,
              topBar: {
                background: {color: 'transparent'},
                noBorder: true,
                elevation: 0,
                drawBehind: true,
                animate: true,
                leftButtons: [button(PROFILE._CLOSE, NAV_BAR._CLOSE)],
                rightButtons: isOwn ? [button(PROFILE.ME._EDIT, NAV_BAR._PENCIL), share] : [share],
              },
            },
          },
        },
      ],
    },
  });
}
