import {useRef, useState} from 'react';
import type {AttachmentsObject} from '@/controllers/Emails/AttachmentsObject';
import {ComposerController} from '@/controllers/Emails/ComposerController';
import type {ComposerData, InitialEmail} from '@/controllers/Emails/ComposerData';
import {ComposerDraft} from '@/controllers/Emails/ComposerDraft';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useEmailText} from './useEmailText';

interface EmailOptions {
  data: ComposerData;
  attachments: AttachmentsObject;
  start: InitialEmail;
  isHeldByServer(): boolean;
}

export type ComposedEmail = ReturnType<typeof useComposedEmail>;

/** The subject and the text of an email. Changes are saved as a draft while the member writes. */
export function useComposedEmail({data, attachments, start, isHeldByServer}: EmailOptions) {
  const [draft] = useState(() => new ComposerDraft(data, attachments, isHeldByServer));
  const subject = useRef(draft.begun?.subject ?? (data.replyToThread?.subject || start.subject || ''));
  const [shownSubject, showSubject] = useState(subject.current);

  const forDisplay = (html?: string | null) =>
    ComposerController.getBodyForDisplay(html ?? '', WorkspaceController.getPrimaryClient(data.workspaceId));
  const written = () => ({html: text.body.current, subject: subject.current});
  const save = useLatestCallback(() => draft.save(written()));
  const text = useEmailText(() => forDisplay(draft.begun?.html ?? start.htmlBody), save);

  return {
    draft,
    save,
    /** Saves the draft when the composer unmounts, no matter how it was closed. */
    leave: useLatestCallback(() => draft.close(written())),
    text,
    /** Returns the text of a template as the client will see it. */
    forDisplay,
    subject: shownSubject,
    setSubject(typed: string) {
      subject.current = typed;
      showSubject(typed);
      save();
    },
    isAIResponse: useRef(!!start.addSig),
    read: async () => ({html: await text.readBody(), subject: subject.current}),
  };
}
