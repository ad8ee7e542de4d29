/*
 * Opens the email composer and the screens on which the member chooses attachments. The composer
 * appears either as a full-screen modal or pushed onto an existing stack; both use the top bar
 * from `composerBar` and hand the same `ComposerData` to one route. `showAttachChoice` picks one
 * of three attachment screens, and each of them receives the caller's `AttachData`, including the
 * callback that takes the chosen files. Methods refer to `ComposerViewController` by name instead
 * of `this`, so they also work when passed on as plain functions.
 */
import {COMPOSER_SOURCE} from '@/constants/AppConstants/COMPOSER_SOURCE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {AppEventBus} from '@/core/AppEventBus';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {TopBarOptions} from '@/platform/navigation/types';
import type {Attachment, LibraryAttachment} from './AttachmentsObject';
import type {ComposerData} from './ComposerData';

export interface AttachData {
  workspaceId: string;
  /** No email is open: a new one starts with the chosen files. */
  isOpeningStandaloneFile: boolean;
  attachmentList?: Attachment[];
  componentId?: string;
  /**
   * Called with the chosen library files. The id of the attachment screen is optional.
   */
  companyLibrary: {onPressLibraryMainAction(files: LibraryAttachment[], attachScreenId?: string): unknown};
}

/**
 * `enabled` sets the colour as well as the state, so a caller that replaces the button can't leave
 * the two out of step.
 */
const getComposerRightButton = (text: string, enabled: boolean) => ({
  id: Screens.COMPOSER._SEND,
  testID: 'e2e_rules',
  text,
  enabled,
  color: enabled ? Colors.BLUE._THREE : Colors.GREY._THREE,
  fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
});

/**
 * An email with a send time shows "DONE", any other shows "SEND". The button starts disabled only
 * if there is a send time but no `feedItemId`; a scheduled email that is already in the feed can
 * be confirmed at once.
 */
const composerBar = ({scheduledToBeSent, feedItemId}: ComposerData): TopBarOptions => ({
  noBorder: true,
  elevation: 0,
  title: {component: {name: PublicRoutes.NavBarTemplates, alignment: 'center'}},
  rightButtons: [getComposerRightButton(scheduledToBeSent ? 'DONE' : 'SEND', !scheduledToBeSent || !!feedItemId)],
});

export const ComposerViewController = {
  getComposerRightButton,

  /** If nobody else belongs to the project, offers to add someone. */
  async showMessageComposer({id}: {id: string}) {
    // Waits for the project, because its members decide whether there is anybody to write to.
    const project = await WorkspaceController.getWorkspace(id);
    if (project.isWorkspaceEmpty()) {
      // Imported here, so the dialog's module is loaded only when a project turns out to be empty.
      const {showEmptyWSDialog} = await import('@/controllers/Projects/emptyProject');
      return showEmptyWSDialog(id);
    }
    return ComposerViewController.showMessageComposerModal({
      workspaceId: id,
      decisionType: IM_INTERESTED,
      source: COMPOSER_SOURCE._PIPELINE_WS_SWIPE,
      // Passed along in the composer's data, so that the feed is asked to refresh after sending.
      postSendCallback: () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FEED),
    });
  },

  // The whole `data` object becomes a prop of the composer, and the top bar is derived from the
  // same object. `isQuickMessageComposer` is false here and true for the pushed variant, which
  // brings its own back button instead of a `closeId`.
  showMessageComposerModal: (data: ComposerData) =>
    openModal({
      name: PrivateRoutes.NewComposer,
      passProps: {data, isQuickMessageComposer: false},
      closeId: Screens.COMPOSER.DEFAULT._CLOSE,
      options: {modalPresentationStyle: 'fullScreen', topBar: composerBar(data)},
    }),

  /** With `NavigationAdapter.ORDER._POP` as `actionOnDismiss`, the member returns to the screen below after sending. */
  pushMessageComposerScreen: (componentId: string, data: ComposerData, actionOnDismiss?: string) =>
    NavigationAdapter.push(componentId, {
      component: {
        name: PrivateRoutes.NewComposer,
        passProps: {data: {...data, actionOnDismiss}, isQuickMessageComposer: true},
        options: {
          topBar: {
            visible: true,
            ...composerBar(data),
            leftButtons: [
              {
                id: Screens.COMPOSER.QUICK._BACK,
                testID: 'e2e_rules',
                icon: ICON_IMAGE.NAV_BAR._BACK,
                color: Colors.GREY._TWO,
              },
            ],
          },
        },
      },
    }),

  /**
   * Lets the member choose what to attach. Members with smart files get a sheet, others get a screen with all types of
   * files. In another company's project, members can't create files, so they get a sheet without them.
   */
  showAttachChoice(data: AttachData) {
    // Checked before the feature flag, so view mode wins even for members with smart files. If the
    // project isn't found or has no event, the condition is undefined and the flag decides.
    if (WorkspaceController.getWorkspaceById(data.workspaceId)?.event?.isInViewMode) {
      return ComposerViewController.showAddAttachmentToEmailActionSheet(data);
    }
    return FeatureFlagController.instance.isInFlowsCohort
      ? ComposerViewController.showAttachActionSheet(data)
      : ComposerViewController.showAttachFileQNFileOrImageScreen(data);
  },

  showAttachActionSheet: (data: AttachData) =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.AttachActionSheet}, data),

  showAddAttachmentToEmailActionSheet: (data: AttachData) =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.AddAttachmentToEmailActionSheet}, data),

  // `attachmentList` starts as an empty list, which a list in `data` replaces because it is spread
  // afterwards.
  showAttachFileQNFileOrImageScreen: (data: AttachData) =>
    openModal({
      name: PrivateRoutes.AttachFiles,
      passProps: {data: {attachmentList: [], ...data}},
      title: 'Attach',
      closeId: Screens.COMPOSER.FILES._CLOSE,
      options: {modalPresentationStyle: 'fullScreen'},
    }),
};
