import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Crashes} from '@/constants/Crashes';
import type {InitialEmail} from '@/controllers/Emails/ComposerData';
import {openTemplateListPicker} from '@/controllers/Emails/composerSheets';
import {EmailTemplateController} from '@/controllers/Emails/EmailTemplateController';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import type {NonRealmEmailTemplate} from '@/model/entities/NonRealmEmailTemplate';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {openComposers} from './openComposers';
import type {ComposedEmail} from './useComposedEmail';

interface TemplateOptions {
  componentId: string;
  decisionType: number;
  email: ComposedEmail;
  start: InitialEmail;
  addAttachments(template: NonRealmEmailTemplate): void;
  focusLater(): void;
}

/** `isOpen` becomes false when the member closes the picker. A template that is still loading is then not used. */
type Picker = {isOpen: boolean};

/** Lets the member replace the email with a template. Returns the function that opens the picker. */
export function useEmailTemplates(options: TemplateOptions) {
  const {componentId, decisionType, email, start, addAttachments, focusLater} = options;
  const {text, forDisplay, setSubject} = email;
  const [chosenTemplateId, setChosenTemplateId] = useState(start.id);

  /** Fills the email with a template. Without `picker`, it's the template with which the email opens. */
  const apply = async (id: string, picker?: Picker) => {
    const template = await EmailTemplateController.getEmail(id);
    if (!template?.htmlBody) throw new Error('The template has no text');
    const written = await email.read();
    // the member has closed the picker, or already written something
    if (picker ? !picker.isOpen : written.html) return;
    const fill = () => {
      text.forcedContentChange(forDisplay(template.htmlBody));
      if (template.subject && (picker || !written.subject)) setSubject(template.subject);
      addAttachments(template);
    };
    if (picker) fill();
    else email.draft.begin(fill);
    setChosenTemplateId(template.id);
  };

  const onChosen = async (picker: Picker, pickerId: string, id: string) => {
    Log.log(Crashes.JIRA_ISSUES._COMPOSER_ATTACHMENTS, id);
    try {
      await apply(id, picker);
      if (picker.isOpen) focusLater();
    } catch (error) {
      Log.log('Error in GetEmail: ', error);
      if (picker.isOpen) notices.error('An error occurred, please try again!');
    }
    if (picker.isOpen) NavigationAdapter.dismissModal(pickerId, 'email template');
  };

  const openPicker = useLatestCallback(() => {
    if (!openComposers.isLast(componentId)) return;
    if (text.isContentFocused) text.blurContentEditor();
    const picker = {isOpen: true};
    const cancel = () => {
      picker.isOpen = false;
    };
    void openTemplateListPicker({
      callback: (pickerId, id) => onChosen(picker, pickerId, id),
      chosenTemplateId,
      onBack: cancel,
      onClose() {
        cancel();
        focusLater();
      },
      decisionType,
      source: 'Email',
    });
  });

  useOnMount(() => {
    const presses = AppEventBus.instance.addListener(EVENT.COMPOSER.TEMPLATES._PRESSED, openPicker);
    // The list from which this template was chosen doesn't contain texts, so the text is loaded now.
    if (start.id && !start.htmlBody && !email.draft.begun?.html) {
      apply(start.id).catch(error => Log.log('The first template did not come', error));
    }
    return () => presses.remove();
  });

  return openPicker;
}
