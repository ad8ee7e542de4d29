import type {EVENT} from '@/constants/AppConstants/EVENT';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

type Types = typeof EVENT.HANDLE_WORKSPACE_EVENTS;

type Images = {cloudinary_public_id?: string | null}[];
type Files = object[];

export type Notice = {hide(): unknown};

/**
 * What the project's feed held when a letter was sent: messages after a moment, by their ids. Of one that came back also
 * the times for which it was sent until now, 0 for at once.
 */
export type FeedBefore = {earliest: number; known: string[]; times?: number[]};

type EmailFields = {
  html: string;
  subject: string;
  /** The message that it answers. */
  feedToReplyToId?: string | null;
  recipientsArr?: Pick<NonRealmUser, 'id'>[];
  /** Of a letter that goes out later, as ISO text and in milliseconds. */
  scheduledAt?: string;
  scheduledSendDate?: number;
  /** The member alone gets it. */
  isSendToSelf?: boolean;
  /** Of a letter that was sent before, and may have arrived although it came back. */
  firstSentAfter?: FeedBefore;
  /** Runs once the letter is out. */
  callback?(): unknown;
  /** Told when the letter sets out, also for another try, and when that has failed, with the notice that says so. */
  onSending?(isSending: boolean, failure?: Notice): unknown;
};

/** What the composer announces on "handleWorkspace". */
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
    /** Why the project is archived after it. */
    reason?: string;
  };
};

/** What tells a letter from others in the feed. */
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
