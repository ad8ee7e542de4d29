/*
 * Builds the layouts for entering a security code and then a phone number, and hands them to
 * `NavigationAdapter`. Both layouts come from `screen`, so they share their colours and top bar
 * and differ in route, left button and props. The code screen can start a modal of its own,
 * whereas the number screen needs the `componentId` of a stack that is already open.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {RouteName, ScreenProps} from '@/navigation/ScreenProps';
import {screenLayout} from '@/navigation/screenLayout';
import type {ButtonOptions} from '@/platform/navigation/types';
import {rootStore} from '@/stores/rootStore';

const {CODE_VERIFICATION, ADD_PHONE_NUMBER} = Screens.SETTINGS.SECURITY_NUMBER;
const {SECURITY_NUMBER: TEST_IDS} = TestIds.SETTINGS;
const {_BACK, _CLOSE} = ICON_IMAGE.NAV_BAR;

/**
 * `Name` ties `passProps` to the route, so props that belong to another screen don't compile. The
 * colour comes after the spread and therefore wins over a colour in `button`.
 */
const screen = <Name extends RouteName>(name: Name, button: ButtonOptions, passProps?: ScreenProps[Name]) => ({
  component: screenLayout(name, passProps, {
    layout: {componentBackgroundColor: Colors.WHITE._ONE},
    topBar: {visible: true, elevation: 0, leftButtons: [{...button, color: Colors.GREY._TWO}]},
  }),
});

const backButton = {
  id: CODE_VERIFICATION._BACK,
  testID: TEST_IDS._CODE_VERIFICATION_BACK_BUTTON,
  icon: _BACK,
};
const closeButton = {
  id: CODE_VERIFICATION._CLOSE,
  testID: TEST_IDS._CODE_VERIFICATION_CLOSE_BUTTON,
  icon: _CLOSE,
};

/** Opens the two screens for a security phone number: first the one for the code, then the one for the number. */
export const SecurityNumberScreens = {
  async openCodeVerificationScreen(componentId?: string) {
    const {isAddBankDetailsSession} = rootStore.settingsStore;
    // The session decides between the back and the close icon, independently of `componentId`,
    // which decides how the screen opens.
    const layout = screen(PrivateRoutes.CodeVerificationScreen, isAddBankDetailsSession ? backButton : closeButton);
    // Without a component to push onto, the modal gets its own stack. The stack carries the top
    // bar and lets the number screen be pushed later.
    if (componentId) await NavigationAdapter.push(componentId, layout);
    else await NavigationAdapter.showModal({stack: {children: [layout]}});
  },

  // `componentId` is taken out first, so the screen receives just `typedNumber` and
  // `setCodeInputError` as props.
  openAddPhoneNumberScreen({
    componentId,
    ...passProps
  }: {
    componentId: string;
    typedNumber: {current: string};
    setCodeInputError(error: string): void;
  }) {
    const button = {
      id: ADD_PHONE_NUMBER._BACK,
      testID: TEST_IDS._ADD_PHONE_NUMBER_BACK_BUTTON,
      icon: _BACK,
    };
    return NavigationAdapter.push(componentId, screen(PrivateRoutes.AddPhoneNumberScreen, button, passProps));
  },
};
