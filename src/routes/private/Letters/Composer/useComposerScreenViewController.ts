import {reaction} from 'mobx';
import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Screens} from '@/constants/Screens';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {AttachmentsObject} from '@/controllers/Composer/AttachmentsObject';
import {ComposerController} from '@/controllers/Composer/ComposerController';
import type {ComposerData, LetterStart} from '@/controllers/Composer/ComposerData';
import {ComposerDraft} from '@/controllers/Composer/ComposerDraft';
import {openTemplateListPicker, showEmailOptions, showLinkModal} from '@/controllers/Composer/composerSheets';
import {EmailTemplateController} from '@/controllers/Composer/EmailTemplateController';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {sendTestFlow} from '@/controllers/SmartFiles/sendTestFlow';
import {AppEventBus} from '@/core/AppEventBus';
import {attempt} from '@/core/attempt';
import {Log} from '@/core/Log';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {useLatestCallback} from '@/src/app/Components/useLatestCallback';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {offerFileTemplate} from './offerFileTemplate';
import {openComposers} from './openComposers';
import {useComposerFileChosen} from './useComposerFileChosen';
import {useComposerSend} from './useComposerSend';
import {useLetterText} from './useLetterText';
import {useSendTime} from './useSendTime';

export interface ComposerProps {
  componentId: string;
  data: ComposerData;
  /** Pushed over the screen whose files it sends. */
  isQuickMessageComposer: boolean;
}

const MS_UNTIL_CLOSED = 300;

export function useComposerScreenViewController({componentId, data, isQuickMessageComposer}: ComposerProps) {
  const {workspaceId, decisionType} = data;
  const [attachments] = useState(() => new AttachmentsObject());
  const [start] = useState((): LetterStart => data.getEmailTemplate?.() ?? {});
  const [templateId, setTemplateId] = useState(start.id);
  const isAIResponseUsed = useRef(!!start.addSig);
  const subjectField = useRef<TextInput>(null);

  const time = useSendTime(componentId, data);
  const isHeldByServer = useLatestCallback(() => time.isHeldByServer);
  const [draft] = useState(() => new ComposerDraft(data, attachments, isHeldByServer));
  const client = () => WorkspaceController.getPrimaryClient(workspaceId);
  const forDisplay = (html?: string | null) => ComposerController.getBodyForDisplay(html ?? '', client());

  const subject = useRef(draft.begun?.subject ?? (data.replyToThread?.subject || start.subject || ''));
  const [shownSubject, showSubject] = useState(subject.current);
  const save = useLatestCallback(() => draft.save({html: text.body.current, subject: subject.current}));
  const text = useLetterText(() => forDisplay(draft.begun?.html ?? start.htmlBody), save);
  const setSubject = (typed: string) => {
    subject.current = typed;
    showSubject(typed);
    save();
  };
  const read = async () => ({html: await text.readBody(), subject: subject.current});
  const focusLater = () => setTimeout(text.focusContent, MS_UNTIL_CLOSED);

  const files = useComposerFileChosen({
    componentId,
    data,
    attachments,
    isBegun: !!(start.subject || start.htmlBody || draft.begun?.html),
    onFlowScheduled: time.setDateAndTime,
    offerTemplate: (template, kind) =>
      offerFileTemplate(template, kind, {
        read,
        isAIResponse: () => isAIResponseUsed.current,
        apply({subject: title, htmlBody}) {
          isAIResponseUsed.current = false;
          text.setContentHTML(forDisplay(htmlBody));
          setSubject(title ?? '');
        },
      }),
  });

  const applyTemplate = async (id: string) => {
    const template = await EmailTemplateController.getEmail(id);
    if (!template?.htmlBody) throw new Error('The template has no text');
    text.forcedContentChange(forDisplay(template.htmlBody));
    if (template.subject) setSubject(template.subject);
    files.handleEmailAttachments(template);
    setTemplateId(template.id);
  };

  const onEmailTemplateChosen = async (chooserId: string, id: string) => {
    try {
      await applyTemplate(id);
      focusLater();
    } catch (error) {
      Log.log('Error in GetEmail: ', error);
      notices.error('An error occurred, please try again!');
    }
    NavigationAdapter.dismissModal(chooserId, 'email template');
  };

  const openEmailTemplatePicker = useLatestCallback(() => {
    if (!openComposers.isLast(componentId)) return;
    if (text.isContentFocused) text.blurContentEditor();
    void openTemplateListPicker({
      callback: onEmailTemplateChosen,
      chosenTemplateId: templateId,
      onClose: focusLater,
      decisionType,
      source: 'Email',
    });
  });

  const addUser = () => void ProjectViewController.showAttachUserTo({workspaceId, text: 'Add participant'});
  const focusSubject = () => subjectField.current?.focus();

  const {onSendPress, onClosePress} = useComposerSend({
    componentId,
    data,
    isQuickMessageComposer,
    attachments,
    draft,
    scheduledToBeSent: time.scheduledToBeSent,
    uploadTaskID: files.tempUploading?.uploadTaskID,
    read,
    addUser,
    focusSubject,
  });

  const close = useLatestCallback(() => void onClosePress());
  useNavigationScreen(componentId, {pageName: 'Message Composer'}, close, buttonId => {
    const {_SEND, DEFAULT, QUICK} = Screens.COMPOSER;
    if (buttonId === _SEND && time.canSend) void onSendPress();
    if (buttonId === DEFAULT._CLOSE || buttonId === QUICK._BACK) close();
  });

  useOnMount(() => {
    const leaveRow = openComposers.add(componentId);
    const templates = AppEventBus.instance.addListener(EVENT.COMPOSER.TEMPLATES._PRESSED, openEmailTemplatePicker);
    const forgetFiles = reaction(() => attachments.attachmentsArray, save);
    void draft.restoreAttachments();
    void attempt('The project of a letter', () => WorkspaceController.getWorkspaceWrapper(workspaceId));
    // Lists of templates come without their texts.
    if (start.id && !start.htmlBody && !draft.begun?.html) {
      applyTemplate(start.id).catch(error => Log.log('The first template did not come', error));
    }
    return () => {
      leaveRow();
      templates.remove();
      forgetFiles();
      save();
    };
  });

  /** Puts a link where the caret is, under a name that the member gives it. */
  const onPressLink = async (url = '') => {
    const words = (await text.getSelectedText()) ?? '';
    text.prepareInsert();
    void showLinkModal(words, url, text.insertLink);
  };

  const applyMagicDraft = (title: string, html: string) => {
    isAIResponseUsed.current = true;
    text.forcedContentChange(html);
    setSubject(title);
  };

  const flowId = attachments.QNFlow?.id;
  return {
    attachments,
    text,
    time,
    files,
    addUser,
    subject: shownSubject,
    setSubject,
    subjectField,
    placeholder: data.isOpeningStandaloneFile ? 'Write something here...' : 'Write your message here...',
    recipients: ComposerController.getRecipientString(WorkspaceController.getWorkspaceById(workspaceId)?.members),
    onPressLink: () => void onPressLink(),
    showOptions: () =>
      void showEmailOptions({
        onTemplatePress: openEmailTemplatePicker,
        onSessionPress() {
          void CalendarViewController.showSessionPicker(
            {onSelect: url => void onPressLink(url)},
            isQuickMessageComposer ? 'quick_composer' : 'composer',
          );
        },
        onTestPress: flowId ? () => void sendTestFlow(flowId) : undefined,
        onSchedulePress: time.openScheduleEmail,
      }),
    onMagicDraftButtonPressed: () =>
      void InquiryNavigator.showInquiry({
        workspaceId,
        source: 'composer_button',
        onUpdateComposer(title, html) {
          if (!text.body.current) return applyMagicDraft(title, html);
          void ActionSheetPresenter.showActionSheetOverlay(
            {screen: PrivateRoutes.UseMagicDraftOverride},
            {updateComposer: () => applyMagicDraft(title, html)},
          );
        },
      }),
  };
}
