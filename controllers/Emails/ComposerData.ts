import type {FileType} from '@/controllers/ClassicFiles/fileKinds';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import type {Photo} from '@/platform/photos/types';
import type {LibraryAttachment} from './AttachmentsObject';

/** What a letter starts with. */
export interface InitialEmail {
  id?: string;
  subject?: string | null;
  htmlBody?: string | null;
  /** The text ends with the member's signature: it was drafted for them. */
  addSig?: boolean;
}

/** Photos of the device that are still on their way, or what was chosen in the library of the business. */
export type ChosenFiles =
  {type: 'device_photos'; item: Photo[]; uploadTaskID: string} | {type: 'file' | 'image'; item: LibraryAttachment[]};

/** What the open letter gets: a smart file, what lies in the library or on the device, or a classic file. */
export type EmailFile =
  | {type: 'flow'; data: {flowId: string}}
  | {type: 'fileOrPhotos'; data: ChosenFiles}
  | {type: FileType; data: {file?: NonRealmWorkspaceFile}};

export interface ComposerData {
  workspaceId: string;
  /** `IM_INTERESTED` for an ordinary letter. */
  decisionType: number;
  source?: string;
  getEmailTemplate?(): InitialEmail | undefined;
  fromReply?: boolean;
  /** The letter that it answers. */
  replyToThread?: {fromReply?: boolean; feedItemId: string; subject: string};
  /** Only reported. */
  type?: string;

  /** The server holds the letter and sends it then. */
  scheduledToBeSent?: Date | null;
  /** Under which it waits in the feed, from where it can be changed. */
  feedItemId?: string;
  /** Of the smart file that it brings. */
  flowId?: string;

  qnFlowWrapper?: {flowId: string; type: 'flow'};
  qnFileWrapper?: {fileId: string; type: string};
  fileWrapper?: ChosenFiles;
  /** Opened for a file or with a drafted text: of the letters begun before, only that of the same file shows here. */
  isOpeningStandaloneFile?: boolean;

  /** The letter is out. */
  postSendCallback?(): unknown;
  /** It is on its way. */
  onSend?(): unknown;
  onCancelScheduleSend?(): unknown;
  /** `NavigationAdapter.ORDER._POP` where it stands in no modal of its own. */
  actionOnDismiss?: string;
}
