import type {EVENT} from '@/constants/AppConstants/EVENT';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

type Types = typeof EVENT.HANDLE_WORKSPACE_EVENTS;

type Images = {cloudinary_public_id?: string | null}[];
type Files = object[];

/** With `onRetry`, the notice has a RETRY button. */
export type Notice = {show(): unknown; hide(): unknown; props: {onRetry?(): void}};

/**
 * The messages in the project's feed before an email was sent: `known` has the ids of those since `earliest`. `times`
 * exists if the email has failed before and came back to the composer. It has the times for which the email was
 * scheduled, or 0 if it was to be sent at once.
 */
export type FeedBefore = {earliest: number; known: string[]; times?: number[]};

type EmailFields = {
  html: string;
  subject: string;
  feedToReplyToId?: string | null;
  recipientsArr?: Pick<NonRealmUser, 'id'>[];
  /** The time of a scheduled email, as ISO text and in milliseconds. */
  scheduledAt?: string;
  scheduledSendDate?: number;
  isSendToSelf?: boolean;
  /** Set if the email has failed before and came back to the composer. It may have arrived nevertheless. */
  firstSentAfter?: FeedBefore;
  callback?(): unknown;
  /** Called with true before each attempt, and with false after a failure, together with the notice about it. */
  onSending?(isSending: boolean, failure?: Notice): unknown;
};

export type MessagePayload = {
  type: Types['_SEND_MESSAGE'] | Types['_SEND_MESSAGE_AND_ARCHIVE'];
  data: EmailFields & {
    workspace?: NonRealmWorkspace;
    attachmentObj?: {
      isHaveAttached(): boolean;
      fileAttachments?: Files;
      imageAttachments?: Images;
      isAttachedQNFile?: boolean;
      QNFile?: NonRealmWorkspaceFile;
      isAttachedQNFlow?: boolean;
      QNFlow?: Pick<NonRealmFlow, 'id' | 'companyId'>;
    };
    indArchive?: boolean;
    /** Why the project is archived after the message. */
    reason?: string;
  };
};

export type SentEmail = Pick<EmailFields, 'html' | 'subject' | 'scheduledSendDate'> & {
  uploadFiles?: Files;
  uploadImages?: Images;
  file?: {id?: string};
  flow?: {id?: string};
};

export type SendRecord = EmailFields & {
  workspace: NonRealmWorkspace;
  uploadFiles?: Files;
  uploadImages?: Images;
  file?: NonRealmWorkspaceFile;
  flow?: Pick<NonRealmFlow, 'id' | 'companyId'>;
  isInquiryStage?: boolean;
};
