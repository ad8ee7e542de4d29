/*
 * Opens the screens that explain how to add a bank account. The value proposition, the FAQ and the
 * example form are modals of their own, while the list of things to prepare is pushed on the stack
 * of the given component, so it needs a screen that is already open. The functions share no state;
 * a caller decides the order of the steps.
 */
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

/**
 * These ids tell the navigation's buttons apart, while the ones below let tests find the same
 * buttons. A screen that gets a button needs one of each.
 */
const {VALUE_PROPOSITION, PREPARE_FEW_THINGS, FAQ} = Screens.SETTINGS.BANK_ACCOUNT;
const ids = TestIds.SETTINGS.BANK_ACCOUNT;

/**
 * Used for both the screen and its top bar, so that with no border or elevation the two look like
 * one surface.
 */
const GREY = Colors.WHITE._THREE;

/** Opens the first step of adding a bank account, as a modal. The next steps open on top of it. */
export const showValueProposition = () =>
  openModal({
    name: PrivateRoutes.BankAccountValuePropositionScreen,
    closeId: VALUE_PROPOSITION._BACK,
    testID: ids.VALUE_PROPOSITION._BACK_BUTTON,
    options: {
      modalPresentationStyle: 'fullScreen',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {elevation: 0, noBorder: true},
    },
  });

/** After the member has added a security phone number, "back" closes the whole modal instead of returning there. */
export const showPrepareFewThings = (componentId: string, isFromAddSecurityNumber = false) =>
  NavigationAdapter.push(componentId, {
    component: {
      name: PrivateRoutes.BankAccountPrepareFewThingsScreen,
      passProps: {isFromAddSecurityNumber},
      options: {
        layout: {componentBackgroundColor: GREY},
        topBar: {
          visible: true,
          elevation: 0,
          noBorder: true,
          background: {color: GREY},
          leftButtons: [{...leaveButton(true, PREPARE_FEW_THINGS), testID: ids.PREPARE_FEW_THINGS._BACK_BUTTON}],
        },
      },
    },
  });

/**
 * As a page sheet, it leaves the screen below partly visible on iOS, and the member returns there
 * after closing it. It needs no component id, so it can be opened from anywhere.
 */
export const showPaymentsFAQ = () =>
  openModal({
    name: PrivateRoutes.PaymentsFAQ,
    title: 'FAQ',
    closeId: FAQ._CLOSE,
    testID: ids.FAQ._CLOSE_BUTTON,
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {elevation: 0, noBorder: true},
    },
  });

/**
 * Its ids are nested under those of the "prepare" step. Unlike the FAQ, it sets no background
 * color of its own.
 */
export const showExampleSS4Form = () =>
  openModal({
    name: PrivateRoutes.ExampleSS4FormScreen,
    title: 'SS-4 form info you’ll need',
    closeId: PREPARE_FEW_THINGS.EXAMPLE_SS4_FORM._CLOSE,
    testID: ids.PREPARE_FEW_THINGS.EXAMPLE_SS4_FORM._CLOSE_BUTTON,
    options: {modalPresentationStyle: 'pageSheet', topBar: {elevation: 0, noBorder: true}},
  });

/**
 * An overlay, not a modal: it gets no title, close button or component id here.
 */
export const openIdentifyBusinessTypeActionSheet = () =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.IdentifyBusinessTypeActionSheet}, {});
