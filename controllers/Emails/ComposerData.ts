import type {FileType} from '@/controllers/ClassicFiles/fileKinds';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import type {Photo} from '@/platform/photos/types';
import type {LibraryAttachment} from './AttachmentsObject';

export interface InitialEmail {
  id?: string;
  subject?: string | null;
  htmlBody?: string | null;
  /** The text is an automatic draft, which already ends with the member's signature. */
  addSig?: boolean;
}

/** Photos of the device that are still uploading, or entries of the company's library. */
export type ChosenFiles =
  {type: 'device_photos'; item: Photo[]; uploadTaskID: string} | {type: 'file' | 'image'; item: LibraryAttachment[]};

export type EmailFile =
  | {type: 'flow'; data: {flowId: string}}
  | {type: 'fileOrPhotos'; data: ChosenFiles}
  | {type: FileType; data: {file?: NonRealmWorkspaceFile}};

export interface ComposerData {
  workspaceId: string;
  /** `IM_INTERESTED` for a normal email. Decides which templates are offered. */
  decisionType: number;
  source?: string;
  getEmailTemplate?(): InitialEmail | undefined;
  fromReply?: boolean;
  replyToThread?: {fromReply?: boolean; feedItemId: string; subject: string};
  /** Only used for the analytics. */
  type?: string;

  /** Set for a scheduled email: the time at which the server sends it. */
  scheduledToBeSent?: Date | null;
  /** The id of the scheduled email in the project's feed. Without it, the email can't be changed. */
  feedItemId?: string;
  flowId?: string;

  qnFlowWrapper?: {flowId: string; type: 'flow'};
  qnFileWrapper?: {fileId: string; type: string};
  fileWrapper?: ChosenFiles;
  /** The composer was opened to send a file or a prepared text. It only restores a draft for the same file. */
  isOpeningStandaloneFile?: boolean;

  postSendCallback?(): unknown;
  onSend?(): unknown;
  onCancelScheduleSend?(): unknown;
  /** `NavigationAdapter.ORDER._POP` if the composer was opened on top of another screen, not as a modal. */
  actionOnDismiss?: string;
}
