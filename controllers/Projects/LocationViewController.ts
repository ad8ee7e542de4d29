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
  /** Of the field. */
  fontSize?: number;
  lineHeight?: number;
  resultFontSize?: number;
  resultLineHeight?: number;
  /** Below the results. */
  smallNotifyText?: string;
  /** Offers "All Locations" above the results. */
  everywhereEnabled?: boolean;
  /** With a heading and a DONE button. Such a screen is closed by whoever asked. */
  isConfirmed?: boolean;
  /** The screen has gone back by the time the member sees what this did. */
  onAddressChosen?(address: string): void;
  onLocationChosen?(location: ChosenLocation, componentId: string): void;
}

export const LocationViewController = {
  /** Looks an address up while the member types. */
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
