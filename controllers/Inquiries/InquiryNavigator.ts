import {Screens} from '@/constants/Screens';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {DraftEdit} from '@/stores/InquiryStore';

interface ShownInquiry {
  workspaceId: string;
  stageId?: string;
  /** Takes a drafted reply back to the composer that asked for it. */
  onUpdateComposer?(subject: string, html: string): void;
  source: string;
}

const {_CLOSE, MAGIC_DRAFT} = Screens.TABS.NOTIFICATION.INQUIRY;

/** Opens what belongs to an inquiry and the reply that the service has drafted for it. */
export const InquiryNavigator = {
  showInquiry: (inquiry: ShownInquiry) =>
    openModal({name: PrivateRoutes.Inquiry, passProps: inquiry, title: 'Inquiry', closeId: _CLOSE, testID: _CLOSE}),

  showThumbsDownActionSheet: (suggestionId: string) =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.ThumbsDownActionSheet}, {suggestionId}),

  showAboutMagicDraft: () =>
    openModal({
      name: PrivateRoutes.AboutMagicDraftView,
      closeId: MAGIC_DRAFT._CLOSE_ABOUT_MAGIC_DRAFT,
      options: {
        modalPresentationStyle: 'pageSheet',
        topBar: {title: {component: {name: PrivateRoutes.AboutMagicDraftTitle, alignment: 'center'}}},
      },
    }),

  showAutoSuggestionEditOptions: (edit: DraftEdit, onPress: (editId: string, optionId: string) => void) =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.MagicDraftEditOptions}, {edit, onPress}),
};
