import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ChosenLocation} from './chosenLocation';

export interface LocationChooser {
  placeholderText?: string;
  initialText?: string;
  emptyStateText?: string;
  fontSize?: number;
  lineHeight?: number;
  resultFontSize?: number;
  resultLineHeight?: number;
  /** A small text below the results. */
  smallNotifyText?: string;
  /** Shows the option "All Locations" above the results. */
  everywhereEnabled?: boolean;
  /** Shows a heading and a DONE button. Then `onLocationChosen` has to close the screen. */
  isConfirmed?: boolean;
  /** Called right before the screen closes. If it is set, the screen searches for addresses instead of cities. */
  onAddressChosen?(address: string): void;
  onLocationChosen?(location: ChosenLocation, componentId: string): void;
}

export const LocationViewController = {
  openLocationChooserScreen: (componentId: string, data: LocationChooser, title: string) =>
    NavigationAdapter.push(componentId, {
      component: {
        name: PrivateRoutes.SelectLocation,
        passProps: {data},
        options: {
          topBar: {
            visible: true,
            animate: true,
            drawBehind: false,
            title: {text: title, ...DESIGN._TITLE},
            leftButtons: [
              {
                id: Screens.GENERAL.SELECT_LOCATION._BACK,
                testID: 'e2e_rules',
                icon: ICON_IMAGE.NAV_BAR._BACK,
                color: Colors.GREY._TWO,
              },
            ],
          },
        },
      },
    }),
};
