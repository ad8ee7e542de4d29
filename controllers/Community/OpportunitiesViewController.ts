import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {RouteName, ScreenProps} from '@/navigation/ScreenProps';
import {screenLayout} from '@/navigation/screenLayout';
import type {BarComponent, ButtonOptions, Options} from '@/platform/navigation/types';
import {rootStore} from '@/stores/rootStore';

const whiteButton = (id: string, icon: string): ButtonOptions => ({
  id,
  icon,
  testID: 'e2e_rules',
  color: Colors.WHITE._ONE,
});

interface OverPicture {
  title: BarComponent;
  close: string;
  right: ButtonOptions;
}

/** The top bar lies over the picture at the head of the page. */
const overPicture = ({title, close, right}: OverPicture): Options => ({
  modalPresentationStyle: 'fullScreen',
  layout: {backgroundColor: Colors.WHITE._ONE},
  statusBar: DESIGN.STATUS_BAR._DARK,
  topBar: {
    visible: true,
    drawBehind: true,
    noBorder: true,
    elevation: 0,
    background: {color: Colors._TRANSPARENT},
    title: {component: {...title, alignment: 'center'}},
    leftButtons: [whiteButton(close, ICON_IMAGE.NAV_BAR._CLOSE)],
    rightButtons: [right],
  },
});

const show = <Name extends RouteName>(name: Name, options: Options, passProps?: ScreenProps[Name]) =>
  NavigationAdapter.showModal({stack: {children: [{component: screenLayout(name, passProps, options)}]}});

/** Opens the screens of the community. */
export const OpportunitiesViewController = {
  /** The posts around the place chosen last, else around the member. */
  showOpportunities() {
    const address =
      rootStore.preferencesStore.getLastSetLocation('feed') ??
      UserController.instance.getConnectedUser().getUserAddress();
    const {_CLOSE, _DOTS} = Screens.OPPORTUNITIES.FEED;
    const options = overPicture({
      title: {name: PublicRoutes.NavBarLocation, passProps: {data: {address}}},
      close: _CLOSE,
      right: whiteButton(_DOTS, ICON_IMAGE.NAV_BAR._THREE_DOTS),
    });
    return show(PrivateRoutes.OpportunitiesFeed, options, {data: {address}});
  },

  showDiscoverScreen: () =>
    show(
      PrivateRoutes.Discover,
      overPicture({
        title: {name: PublicRoutes.NavBarDiscover},
        close: Screens.DISCOVER._CLOSE,
        right: whiteButton(Screens.DISCOVER._INFO, ICON_IMAGE.NAV_BAR._QUESTION_MARK),
      }),
    ),

  showDiscoverSearchModal: () =>
    show(PrivateRoutes.DiscoverSearch, {modalPresentationStyle: 'pageSheet', topBar: {visible: false}}),
};
