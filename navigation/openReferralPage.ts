/*
 * Opens the referral screen in a modal with a stack of its own, and hands it `source` as a prop.
 * The title and the close button don't depend on the source, so one options object is built when
 * the module loads and serves each call.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {ShowReferralSource} from '@/constants/ShowReferralSource';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

const options = {
  topBar: {
    title: {text: 'Refer & earn', ...DESIGN._TITLE},
    leftButtons: [
      {
        id: Screens.TABS.ME.REFERRAL._CLOSE,
        testID: 'e2e_rules',
        icon: ICON_IMAGE.NAV_BAR._CLOSE,
        color: Colors.BLACK._TWO,
      },
    ],
  },
};

export const openReferralPage = (source: ShowReferralSource) =>
  NavigationAdapter.showModal({
    stack: {children: [{component: {name: PrivateRoutes.Referral, passProps: {source}, options}}]},
  });
