/*
 * Decides whether the email template that belongs to a file replaces what is in the composer. It
 * reads the current email and stops if that already matches the template. Otherwise an AI draft
 * leads to a sheet with two choices, an empty email gets the template without a question, and
 * other text is only replaced after an alert. The three ways share one function that writes the
 * template into the email.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EntityUINames} from '@/constants/EntityUINames';
import type {InitialEmail} from '@/controllers/Emails/ComposerData';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showAlert} from '@/platform/dialogs';
import type {ComposedEmail} from './useComposedEmail';

const FEATURE = EntityUINames.AI_COMPOSER_FEATURE_NAME;

const track = (kind: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(kind, 'ai_composer_attach_file_with_template', {...properties});

/** Returns the text without tags and spaces, because the editor returns other HTML than it was given. */
const wordsOf = (html?: string | null) => (html ?? '').replace(/<[^>]*>|&nbsp;|\s/g, '');

/** Text by the member is only replaced after they have agreed. */
export async function offerFileTemplate(template: InitialEmail, fileKind: string | undefined, email: ComposedEmail) {
  const {subject, html} = await email.read();
  // A missing template subject counts as an empty one. For the text, `<p>Hi&nbsp;Ann</p>` and
  // `<div>Hi Ann</div>` both become `HiAnn` and count as the same.
  const isSame = subject === (template.subject ?? '') && wordsOf(html) === wordsOf(template.htmlBody);
  if (isSame) return;

  const apply = () => {
    // From here on the text is no longer an AI draft, so the next file with a template leads to
    // the alert instead of the draft sheet.
    email.isAIResponse.current = false;
    email.text.forcedContentChange(email.forDisplay(template.htmlBody));
    email.setSubject(template.subject ?? '');
  };
  // Checked before the other cases, so that an AI draft gets its own question and not the general
  // warning about lost text.
  if (email.isAIResponse.current) return askAboutDraft(apply);
  if (!subject && !html) return email.draft.begin(apply);

  const kind = fileKind ?? EntityUINames.SMART_FILE_SINGLE;
  showAlert(
    `Want to use your default email template for your ${kind}?`,
    '\nSwitching to your template will mean that the existing subject and body will be lost.',
    [
      {text: `Use my ${kind} email template`, onPress: apply},
      {text: "Don't change my email", style: 'cancel'},
    ],
  );
}

function askAboutDraft(onTemplate: () => void) {
  track(ANALYTICS_EVENT_NAMES._LOAD);
  return ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.ConfirmDeclineScreen},
    {
      title: `Add file to ${FEATURE} draft or to email template?`,
      text: `You can add the file to the ${FEATURE} draft OR add it to the default email template used with this file.`,
      confirmButtonText: 'ADD FILE TO DRAFT',
      declineButtonText: 'ADD FILE TO EMAIL TEMPLATE',
      // Confirming keeps the draft as it is, so there's nothing to do but track the choice. Only
      // declining applies the template.
      onConfirm: () => track(ANALYTICS_EVENT_NAMES._ACTION, {type: 'ai_response'}),
      onDecline() {
        track(ANALYTICS_EVENT_NAMES._ACTION, {type: 'file_template'});
        onTemplate();
      },
    },
  );
}
