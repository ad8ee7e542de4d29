/*
 * Opens the inquiry from the composer and puts the draft that comes back into the email, at once
 * or after a confirmation.
 */
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ComposedEmail} from './useComposedEmail';

/** If the member has already written something, they are asked before it's replaced. */
export function openMagicDraft(workspaceId: string, {text, setSubject, isAIResponse}: ComposedEmail) {
  const apply = (subject: string, html: string) => {
    // This flag makes `offerFileTemplate` ask whether a file goes with the draft or with its
    // template.
    isAIResponse.current = true;
    text.forcedContentChange(html);
    setSubject(subject);
  };

  return InquiryNavigator.showInquiry({
    workspaceId,
    source: 'composer_button',
    onUpdateComposer(subject, html) {
      // Read when the draft arrives, not when the inquiry opens, so it reflects the text at that
      // moment.
      if (!text.body.current) return apply(subject, html);
      void ActionSheetPresenter.showActionSheetOverlay(
        {screen: PrivateRoutes.UseMagicDraftOverride},
        {updateComposer: () => apply(subject, html)},
      );
    },
  });
}
