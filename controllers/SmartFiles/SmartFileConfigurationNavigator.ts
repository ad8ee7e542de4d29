/*
 * Opens the screens and sheets with which a member configures a file. The configuration itself is
 * a modal, and the expiration screen is pushed onto the stack of the component whose id is passed
 * in. The smaller steps appear as action sheets, which get their data and callbacks as props.
 * Nothing here changes a file: that is left to the callbacks and the opened screens.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {Screens} from '@/constants/Screens';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {DataOf} from '@/navigation/ScreenProps';
import {screenLayout} from '@/navigation/screenLayout';
import {IS_IPHONE} from '@/platform/device';

/**
 * Taken out of their object, so they are called without `this`.
 */
const {showActionSheetOverlay, showActionSheetModal} = ActionSheetPresenter;
/**
 * The ids of the top bar buttons. A screen recognizes a press by the id, so both sides have to use
 * the same constants.
 */
const {CONFIGURE} = Screens.NEW.FLOW;

interface ExpirationMessage {
  flowId: string;
  currentExpirationMessage?: string;
  /**
   * Gets the text from the sheet. The caller decides what happens to it.
   */
  updateExpirationMessage(message: string): void;
}

export const SmartFileConfigurationNavigator = {
  // On an iPhone `leftButtons` is set to an empty list. On other devices the key is absent,
  // because spreading `false` adds nothing.
  openSmartFileConfiguration: (flowId: string) =>
    openModal({
      name: PrivateRoutes.SmartFileConfigure,
      title: `Configure ${EntityUINames.FILE_SINGLE}`,
      passProps: {flowId},
      closeId: CONFIGURE._CLOSE,
      options: {
        modalPresentationStyle: 'pageSheet',
        layout: {componentBackgroundColor: Colors.WHITE._ONE},
        topBar: {elevation: 0, ...(IS_IPHONE && {leftButtons: []})},
      },
    }),

  // `componentId` must belong to a screen that is in a navigation stack, as the new screen goes on
  // top of it. The two buttons have ids but no handlers here.
  openSmartFileExpirationScreen: (componentId: string, flowId: string, isSettingsOpen?: boolean) =>
    NavigationAdapter.push(componentId, {
      component: screenLayout(
        PrivateRoutes.SmartFileExpirtion,
        {flowId, isSettingsOpen},
        {
          modalPresentationStyle: 'pageSheet',
          layout: {componentBackgroundColor: Colors.WHITE._ONE},
          topBar: {
            visible: true,
            elevation: 0,
            title: {text: `${EntityUINames.FILE_SINGLE_FIRST_CAPITAL} expiration`, ...DESIGN._TITLE},
            leftButtons: [
              {
                id: CONFIGURE.EXPIRATION._BACK,
                icon: ICON_IMAGE.NAV_BAR._BACK,
                color: Colors.GREY._TWO,
                testID: 'e2e_rules',
              },
            ],
            rightButtons: [
              {
                id: CONFIGURE.EXPIRATION._PREVIEW,
                text: 'PREVIEW',
                fontSize: 14,
                color: Colors.BLUE._THREE,
                testID: 'e2e_rules',
              },
            ],
          },
        },
      ),
    }),

  // Unlike the sheets below, this one is shown as a modal and not as an overlay. `onSubmit` may
  // return a promise, since its result has the type `unknown`.
  openSmartFileRenaming: (data: {id: string; title: string; onSubmit(changes: {title: string}): unknown}) =>
    showActionSheetModal({screen: PrivateRoutes.FlowActionRename}, data),
  openExpiredSmartFileActionSheet: (data: {flowId: string}) =>
    showActionSheetOverlay({screen: PrivateRoutes.SmartFileExpiredReactivateActionSheets}, data),
  // The sheet gets the way back as a callback, because it doesn't receive the `componentId` of the
  // screen below.
  openExpireNowSmartFileActionSheet: (data: {flowId: string; goBackToConfigureScreen(): void}) =>
    showActionSheetOverlay({screen: PrivateRoutes.ExpireNowSmartFileActionSheet}, data),
  openDisplayExpirationDateInfoActionSheet: () =>
    showActionSheetOverlay({screen: PrivateRoutes.DisplayExpirationDateInfoActionSheet}),
  openExpirationMessageSmartFileActionSheet: (data: ExpirationMessage) =>
    showActionSheetOverlay({screen: PrivateRoutes.ExpirationMessageSmartFileActionSheet}, data),
  // The type is derived from the route, so the compiler reports data that doesn't fit the picker's
  // props.
  openListPickerActionSheet: (data: DataOf<typeof PrivateRoutes.ListPickerUltraActionSheet>) =>
    showActionSheetOverlay({screen: PrivateRoutes.ListPickerUltraActionSheet}, data),
};
