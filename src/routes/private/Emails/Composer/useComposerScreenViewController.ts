/*
 * Connects the parts of the composer screen: the send time, the email with its draft, the files,
 * the templates and the sending. Each part is a hook, and this one passes them what they need from
 * each other, such as the schedule for a chosen flow or the ID of a running upload for sending.
 * They share one attachments object, which lives as long as the screen. Mounting registers the
 * composer and opens the draft, and unmounting undoes this and closes the draft. The returned
 * object is what the view renders from.
 */
import {reaction} from 'mobx';
import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {Screens} from '@/constants/Screens';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {AttachmentsObject} from '@/controllers/Emails/AttachmentsObject';
import {ComposerController} from '@/controllers/Emails/ComposerController';
import type {ComposerData, InitialEmail} from '@/controllers/Emails/ComposerData';
import {showEmailOptions, showLinkModal} from '@/controllers/Emails/composerSheets';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {sendTestFlow} from '@/controllers/SmartFiles/sendTestFlow';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {offerFileTemplate} from './offerFileTemplate';
import {openComposers} from './openComposers';
import {openMagicDraft} from './openMagicDraft';
import {useComposedEmail} from './useComposedEmail';
import {useComposerFileChosen} from './useComposerFileChosen';
import {useComposerSend} from './useComposerSend';
import {useEmailTemplates} from './useEmailTemplates';
import {useSendTime} from './useSendTime';

export interface ComposerProps {
  componentId: string;
  data: ComposerData;
  /** True if the composer was pushed onto the stack of the screen whose file it sends. */
  isQuickMessageComposer: boolean;
}

/**
 * How long to wait for the template picker to close before the text gets the focus.
 */
const MS_UNTIL_CLOSED = 300;

export function useComposerScreenViewController({componentId, data, isQuickMessageComposer}: ComposerProps) {
  const {workspaceId, decisionType} = data;
  const [attachments] = useState(() => new AttachmentsObject());
  // The template is requested once per mount, so later renders keep the same start. If the data
  // offers none, the email starts from an empty object.
  const [start] = useState((): InitialEmail => data.getEmailTemplate?.() ?? {});
  const subjectField = useRef<TextInput>(null);

  // `save` is only declared further down, so it's wrapped in a function. `useSendTime` must not
  // call it during the render, because reading it before its declaration throws.
  const time = useSendTime(componentId, data, () => save());
  // The draft is created once and keeps the function it got then. This callback lets it see the
  // current value, where a plain closure would still return the one from the first render.
  const isHeldByServer = useLatestCallback(() => time.isHeldByServer);
  const email = useComposedEmail({data, attachments, start, isHeldByServer});
  const {text, draft, save, leave} = email;

  const files = useComposerFileChosen({
    componentId,
    data,
    attachments,
    isBegun: !!(start.subject || start.htmlBody || draft.begun?.html || data.feedItemId),
    onFlowScheduled: time.setDateAndTime,
    offerTemplate: (template, kind) => offerFileTemplate(template, kind, email),
  });

  const openEmailTemplatePicker = useEmailTemplates({
    componentId,
    decisionType,
    email,
    start,
    addAttachments: files.handleEmailAttachments,
    focusLater: () => setTimeout(text.focusContent, MS_UNTIL_CLOSED),
  });

  const addUser = () => void ProjectViewController.showAttachUserTo({workspaceId, text: 'Add participant'});

  const {onSendPress, onClosePress} = useComposerSend({
    componentId,
    data,
    isQuickMessageComposer,
    attachments,
    email,
    time,
    uploadTaskID: files.tempUploading?.uploadTaskID,
    addUser,
    // The ref is read when this is called, because it's still `null` during the first render.
    focusSubject: () => subjectField.current?.focus(),
  });

  useNavigationScreen(componentId, {pageName: 'Message Composer'}, onClosePress, buttonId => {
    const {_SEND, DEFAULT, QUICK} = Screens.COMPOSER;
    // The button's ID alone isn't enough: a press is ignored while the email can't be sent.
    if (buttonId === _SEND && time.canSend) void onSendPress();
    if (buttonId === DEFAULT._CLOSE || buttonId === QUICK._BACK) void onClosePress();
  });

  useOnMount(() => {
    const leaveRow = openComposers.add(componentId);
    draft.open();
    // MobX doesn't run `save` for the attachments present at this moment, only for later changes.
    const forgetFiles = reaction(() => attachments.attachmentsArray, save);
    void draft.restoreAttachments();
    const hasWorkspace = !!WorkspaceController.getWorkspaceById(workspaceId);
    Log.log('useComposerScreenViewController workspace', {workspaceId, hasWorkspace});
    void tryAndLog('The project of an email', () => WorkspaceController.getWorkspaceWrapper(workspaceId));
    // The reaction is stopped before `leave` closes the draft, so a change of the attachments
    // can't save it again afterwards.
    return () => {
      leaveRow();
      forgetFiles();
      leave();
    };
  });

  const addLink = async (url = '') => {
    // The selected words are passed to the link sheet. Without an answer from the editor they're
    // empty, and the sheet still opens.
    const words = (await text.getSelectedText()) ?? '';
    // Must come before the sheet opens, since the link is inserted later, when the sheet calls
    // `text.insertLink`.
    text.prepareInsert();
    void showLinkModal(words, url, text.insertLink);
  };

  const addSessionLink = () => {
    const source = isQuickMessageComposer ? 'quick_composer' : 'composer';
    // The address of the chosen session goes through the same link sheet as a typed one, but is
    // already filled in.
    void CalendarViewController.showSessionPicker({onSelect: url => void addLink(url)}, source);
  };

  // Without a flow, the options get no handler for sending a test.
  const flowId = attachments.QNFlow?.id;
  return {
    attachments,
    text,
    time,
    files,
    addUser,
    subject: email.subject,
    setSubject: email.setSubject,
    subjectField,
    placeholder: data.isOpeningStandaloneFile ? 'Write something here...' : 'Write your message here...',
    recipients: ComposerController.getRecipientString(WorkspaceController.getWorkspaceById(workspaceId)?.members),
    // Wrapped so that the press event isn't passed on as the `url`.
    onPressLink: () => void addLink(),
    showOptions: () =>
      void showEmailOptions({
        onTemplatePress: openEmailTemplatePicker,
        onSessionPress: addSessionLink,
        onTestPress: flowId ? () => void sendTestFlow(flowId) : undefined,
        onSchedulePress: time.openScheduleEmail,
      }),
    onMagicDraftButtonPressed: () => void openMagicDraft(workspaceId, email),
  };
}
