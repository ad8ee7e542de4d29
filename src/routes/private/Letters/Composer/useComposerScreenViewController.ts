/*
 * Joins the parts of the composer into one object for the screen. The attachments and the starting
 * template are made once and shared by the hooks for the letter, the files and the sending. The
 * letter hook owns text, subject and draft; the send time hook decides whether sending is
 * possible. On mount the draft is opened and its attachments restored, on unmount the letter is
 * left. Presses on the top bar buttons arrive through the navigation hook and end in the send
 * hook's handlers.
 */
import {reaction} from 'mobx';
import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {Screens} from '@/constants/Screens';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {AttachmentsObject} from '@/controllers/Letters/AttachmentsObject';
import {ComposerController} from '@/controllers/Letters/ComposerController';
import type {ComposerData, LetterStart} from '@/controllers/Letters/ComposerData';
import {showEmailOptions, showLinkModal} from '@/controllers/Letters/composerSheets';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {sendTestFlow} from '@/controllers/SmartFiles/sendTestFlow';
import {attempt} from '@/core/attempt';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {offerFileTemplate} from './offerFileTemplate';
import {openComposers} from './openComposers';
import {openMagicDraft} from './openMagicDraft';
import {useComposerFileChosen} from './useComposerFileChosen';
import {useComposerSend} from './useComposerSend';
import {useEmailTemplates} from './useEmailTemplates';
import {useLetter} from './useLetter';
import {useSendTime} from './useSendTime';

export interface ComposerProps {
  componentId: string;
  data: ComposerData;
  /** Pushed over the screen whose files it sends. */
  isQuickMessageComposer: boolean;
}

/**
 * Time given to a closing picker before the text takes the focus.
 */
const MS_UNTIL_CLOSED = 300;

export function useComposerScreenViewController({componentId, data, isQuickMessageComposer}: ComposerProps) {
  const {workspaceId, decisionType} = data;
  const [attachments] = useState(() => new AttachmentsObject());
  // The initializer runs once on mount, so later renders do not ask for the template again.
  // Without one, the empty object leaves id, subject and body undefined.
  const [start] = useState((): LetterStart => data.getEmailTemplate?.() ?? {});
  const subjectField = useRef<TextInput>(null);

  const time = useSendTime(componentId, data, () => save());
  // Handed to the letter as a function, so that it can ask for the present state at any later time
  // instead of keeping the value of one render.
  const isHeldByServer = useLatestCallback(() => time.isHeldByServer);
  const letter = useLetter({data, attachments, start, isHeldByServer});
  const {text, draft, save, leave} = letter;

  const files = useComposerFileChosen({
    componentId,
    data,
    attachments,
    isBegun: !!(start.subject || start.htmlBody || draft.begun?.html || data.feedItemId),
    onFlowScheduled: time.setDateAndTime,
    offerTemplate: (template, kind) => offerFileTemplate(template, kind, letter),
  });

  const openEmailTemplatePicker = useEmailTemplates({
    componentId,
    decisionType,
    letter,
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
    letter,
    time,
    uploadTaskID: files.tempUploading?.uploadTaskID,
    addUser,
    focusSubject: () => subjectField.current?.focus(),
  });

  useNavigationScreen(componentId, {pageName: 'Message Composer'}, onClosePress, buttonId => {
    const {_SEND, DEFAULT, QUICK} = Screens.COMPOSER;
    // Checked here as well as in the button's look: while the server holds the letter, canSend is
    // false and a press does nothing.
    if (buttonId === _SEND && time.canSend) void onSendPress();
    if (buttonId === DEFAULT._CLOSE || buttonId === QUICK._BACK) void onClosePress();
  });

  useOnMount(() => {
    const leaveRow = openComposers.add(componentId);
    draft.open();
    // A MobX reaction does not run its effect when it is created, so mounting alone saves nothing.
    // It is set up before the attachments are restored, and a new array that comes from there is
    // saved too.
    const forgetFiles = reaction(() => attachments.attachmentsArray, save);
    void draft.restoreAttachments();
    void attempt('The project of a letter', () => WorkspaceController.getWorkspaceWrapper(workspaceId));
    // The reaction is stopped before leave(), so changes made while leaving no longer trigger a
    // save through it.
    return () => {
      leaveRow();
      forgetFiles();
      leave();
    };
  });

  /** Puts a link where the caret is, under a name that the member gives it. */
  const addLink = async (url = '') => {
    // The selection is read before the caret is kept and the modal opens. With no answer, the
    // modal starts with empty words.
    const words = (await text.getSelectedText()) ?? '';
    text.prepareInsert();
    void showLinkModal(words, url, text.insertLink);
  };

  const addSessionLink = () => {
    // Names the kind of composer for the session picker. The chosen session's address then takes
    // the same way as a typed link, but is already filled in.
    const source = isQuickMessageComposer ? 'quick_composer' : 'composer';
    void CalendarViewController.showSessionPicker({onSelect: url => void addLink(url)}, source);
  };

  // Without a smart file this is undefined, and the options get no handler for a test.
  const flowId = attachments.QNFlow?.id;
  return {
    attachments,
    text,
    time,
    files,
    addUser,
    subject: letter.subject,
    setSubject: letter.setSubject,
    subjectField,
    placeholder: data.isOpeningStandaloneFile ? 'Write something here...' : 'Write your message here...',
    recipients: ComposerController.getRecipientString(WorkspaceController.getWorkspaceById(workspaceId)?.members),
    // The wrapper drops the press event, which addLink would otherwise take for its url.
    onPressLink: () => void addLink(),
    showOptions: () =>
      void showEmailOptions({
        onTemplatePress: openEmailTemplatePicker,
        onSessionPress: addSessionLink,
        onTestPress: flowId ? () => void sendTestFlow(flowId) : undefined,
        onSchedulePress: time.openScheduleEmail,
      }),
    onMagicDraftButtonPressed: () => void openMagicDraft(workspaceId, letter),
  };
}
