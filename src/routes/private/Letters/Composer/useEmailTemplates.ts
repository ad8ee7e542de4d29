/*
 * Replaces the letter with an e-mail template, either one picked by the member or the one the
 * composer was opened with. Both ways fetch the full template by id and go through the same steps:
 * body, subject, attachments, then the remembered id. A picked template overwrites what is there,
 * while the first one gives way to anything the member has already written.
 */
import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import type {LetterStart} from '@/controllers/Letters/ComposerData';
import {openTemplateListPicker} from '@/controllers/Letters/composerSheets';
import {EmailTemplateController} from '@/controllers/Letters/EmailTemplateController';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import type {NonRealmEmailTemplate} from '@/model/entities/NonRealmEmailTemplate';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {openComposers} from './openComposers';
import type {Letter} from './useLetter';

interface TemplateOptions {
  componentId: string;
  decisionType: number;
  letter: Letter;
  start: LetterStart;
  addAttachments(template: NonRealmEmailTemplate): void;
  /** Once the picker is gone. */
  focusLater(): void;
}

/** Lets the member put an e-mail template in the letter's place. Returns what opens the picker. */
export function useEmailTemplates(options: TemplateOptions) {
  const {componentId, decisionType, letter, start, addAttachments, focusLater} = options;
  const {text, forDisplay, setSubject} = letter;
  // Starts with the template the composer was opened with, and tells the picker which one is in
  // use.
  const [chosenTemplateId, setChosenTemplateId] = useState(start.id);

  const apply = async (id: string, isFirst = false) => {
    const template = await EmailTemplateController.getEmail(id);
    if (!template?.htmlBody) throw new Error('The template has no text');
    // Read after the fetch, so that words typed during the wait count. For a first template, a
    // written body stops everything. If just the subject "Hello" is there, the body is filled in
    // and "Hello" stays.
    const written = await letter.read();
    if (isFirst && written.html) return; // the member was quicker
    text.forcedContentChange(forDisplay(template.htmlBody));
    if (template.subject && (!isFirst || !written.subject)) setSubject(template.subject);
    addAttachments(template);
    setChosenTemplateId(template.id);
  };

  const onChosen = async (pickerId: string, id: string) => {
    try {
      await apply(id);
      focusLater();
    } catch (error) {
      Log.log('Error in GetEmail: ', error);
      notices.error('An error occurred, please try again!');
    }
    // Reached after success and failure alike, so the picker does not stay open after an error.
    NavigationAdapter.dismissModal(pickerId, 'email template');
  };

  const openPicker = useLatestCallback(() => {
    // The event bus is shared, so several mounted composers can hear one press. This check lets
    // just the last one open a picker.
    if (!openComposers.isLast(componentId)) return;
    if (text.isContentFocused) text.blurContentEditor();
    void openTemplateListPicker({
      callback: onChosen,
      chosenTemplateId,
      onClose: focusLater,
      decisionType,
      source: 'Email',
    });
  });

  useOnMount(() => {
    const presses = AppEventBus.instance.addListener(EVENT.COMPOSER.TEMPLATES._PRESSED, openPicker);
    // Lists of templates come without their texts.
    if (start.id && !start.htmlBody && !letter.draft.begun?.html) {
      apply(start.id, true).catch(error => Log.log('The first template did not come', error));
    }
    return () => presses.remove();
  });

  return openPicker;
}
