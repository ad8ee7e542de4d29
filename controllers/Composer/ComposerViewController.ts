import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {Attachment} from '@/controllers/Library/attachments';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** What a letter starts with. */
export interface ComposerData {
  workspaceId: string;
  /** `IM_INTERESTED` for an ordinary letter. */
  decisionType: number;
  source?: string;
  getEmailTemplate?(): object | undefined;
  postSendCallback?(): unknown;
  fromReply?: boolean;
  /** The letter that it answers. */
  replyToThread?: {fromReply?: boolean; feedItemId: string; subject: string};
  [more: string]: unknown;
}

export interface AttachData {
  workspaceId: string;
  /** No letter is open: one is written for what the member picks. */
  isOpeningStandaloneFile: boolean;
  attachmentList?: Attachment[];
  componentId?: string;
  companyLibrary: {onPressLibraryMainAction(files: Attachment[], attachScreenId?: string): unknown};
}

/** Opens the message composer and the screens from which files are attached. */
export const ComposerViewController = {
  showMessageComposerModal: (data: ComposerData) =>
    openModal({
      name: PrivateRoutes.NewComposer,
      passProps: {data, isQuickMessageComposer: false},
      closeId: Screens.COMPOSER.DEFAULT._CLOSE,
      options: {modalPresentationStyle: 'fullScreen'},
    }),

  /** `actionOnDismiss` tells the composer how to close: it pops itself with `NavigationAdapter.ORDER._POP`. */
  pushMessageComposerScreen: (componentId: string, data: ComposerData, actionOnDismiss?: string) =>
    NavigationAdapter.push(componentId, {
      component: {
        name: PrivateRoutes.NewComposer,
        passProps: {data: {...data, actionOnDismiss}, isQuickMessageComposer: true},
        options: {
          topBar: {
            leftButtons: [{id: Screens.COMPOSER.QUICK._BACK, icon: ICON_IMAGE.NAV_BAR._BACK, color: Colors.GREY._TWO}],
          },
        },
      },
    }),

  showAddAttachmentToEmailActionSheet: (data: AttachData) =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.AddAttachmentToEmailActionSheet}, data),

  showAttachFileQNFileOrImageScreen: (data: AttachData) =>
    openModal({
      name: PrivateRoutes.AttachFiles,
      passProps: {data: {attachmentList: [], ...data}},
      title: 'Attach',
      closeId: Screens.COMPOSER.FILES._CLOSE,
      options: {modalPresentationStyle: 'fullScreen'},
    }),
};
