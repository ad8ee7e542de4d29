/*
 * Opens the screens and action sheets around an inquiry and its drafted reply. Full screens go
 * through `openModal`, short choices through the action sheet overlay. Nothing is loaded or stored
 * here: the callers pass ids, data and callbacks, which travel on as props.
 */
import {Screens} from '@/constants/Screens';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {DraftEdit} from '@/stores/InquiryStore';

interface ShownInquiry {
  workspaceId: string;
  stageId?: string;
  /** Puts the drafted reply into the composer from which the member has opened the inquiry. */
  onUpdateComposer?(subject: string, html: string): void;
  source: string;
}

const {_CLOSE, MAGIC_DRAFT} = Screens.TABS.NOTIFICATION.INQUIRY;

export const InquiryNavigator = {
  // The whole object becomes the screen's props, so a field added to `ShownInquiry` reaches the
  // screen without a change here.
  showInquiry: (inquiry: ShownInquiry) =>
    openModal({name: PrivateRoutes.Inquiry, passProps: inquiry, title: 'Inquiry', closeId: _CLOSE, testID: _CLOSE}),

  showThumbsDownActionSheet: (suggestionId: string) =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.ThumbsDownActionSheet}, {suggestionId}),

  // The title is a component of its own instead of a text, which is why no `title` is passed.
  showAboutMagicDraft: () =>
    openModal({
      name: PrivateRoutes.AboutMagicDraftView,
      closeId: MAGIC_DRAFT._CLOSE_ABOUT_MAGIC_DRAFT,
      options: {
        modalPresentationStyle: 'pageSheet',
        topBar: {title: {component: {name: PrivateRoutes.AboutMagicDraftTitle, alignment: 'center'}}},
      },
    }),

  // `onPress` receives an edit and one of its options, the pair of ids that
  // `regenerateNewResponse` takes.
  showAutoSuggestionEditOptions: (edit: DraftEdit, onPress: (editId: string, optionId: string) => void) =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.MagicDraftEditOptions}, {edit, onPress}),
};
