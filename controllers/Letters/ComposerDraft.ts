import {COMPOSER_SOURCE} from '@/constants/AppConstants/COMPOSER_SOURCE';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {WorkspaceFilesController} from '@/controllers/ClassicFiles/WorkspaceFilesController';
import {isUnanswered} from '@/core/isUnanswered';
import {Log} from '@/core/Log';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowController} from '@/model/controllers/FlowController';
import type {Notice} from '@/model/controllers/workspace/messages/Message';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {storage} from '@/platform/storage';
import type {AttachmentsObject, LibraryAttachment} from './AttachmentsObject';
import type {ComposerData} from './ComposerData';
import {DRAFT} from './draftsAside';
import {forgetSentLetter, keepSentLetter, setOnItsWay, takeUnsentLetterBack} from './sentLetters';

const {_IMAGE, _FILE} = WORKSPACE_FILES;
const SHARED_SOURCES: (string | undefined)[] = [COMPOSER_SOURCE._FEED, COMPOSER_SOURCE._EVENT_DETAILS];

/** Each stands under the draft's key and its own suffix, the text under the key itself. */
const ENTRIES = [undefined, 'subject', 'QNFile', 'QNFlow', 'attachment', 'photos'] as const;
type Entry = NonNullable<(typeof ENTRIES)[number]>;

export interface WrittenLetter {
  html: string;
  subject: string;
}

/** Equal texts have the same short name, and others hardly ever. */
const shortNameOf = (text: string) =>
  Array.from(text).reduce((name, letter) => Math.imul(name ^ Number(letter.codePointAt(0)), 0x01000193), 0x811c9dc5);

/** The file that this letter is there to send, and its opening words: with other ones it is another letter. */
function fileOf({isOpeningStandaloneFile, qnFileWrapper, qnFlowWrapper, getEmailTemplate}: ComposerData) {
  const id = qnFileWrapper?.fileId ?? qnFlowWrapper?.flowId;
  if (!isOpeningStandaloneFile || !id) return undefined;
  const {subject = '', htmlBody = ''} = getEmailTemplate?.() ?? {};
  return `${id}_${shortNameOf(`${subject}${htmlBody}`)}`;
}

/** A letter of the feed and one of the project's details are the same; every thread and every file has its own. */
function draftKeyOf({source, workspaceId, replyToThread}: ComposerData, file?: string) {
  const place = file ?? (SHARED_SOURCES.includes(source) ? 'feed_message' : source);
  return `${DRAFT}${place}_${workspaceId}_${replyToThread?.fromReply ? replyToThread.feedItemId : 'default'}`;
}

/** Runs on when nothing can be stored: the letter itself is not harmed. */
function tried<Result>(step: () => Result) {
  try {
    return step();
  } catch (error) {
    Log.log('A letter could not be kept or read', error);
    return undefined;
  }
}

/** What is written and not yet sent, so that it outlives the composer and the app. */
export class ComposerDraft {
  /** The letter that was begun before, when this composer is to go on with it. */
  readonly begun?: Partial<WrittenLetter>;
  /** Another letter lies under the key: it is neither shown nor touched. */
  private readonly isForeign: boolean;
  readonly key: string;
  private isOver = false;
  /** Under which the letter is kept while it is on its way. */
  private sentName?: string;
  /** Entries that nobody could look up yet. They stay until their place is taken. */
  private readonly unknown = new Set<Entry>();

  constructor(
    data: ComposerData,
    private readonly attachments: AttachmentsObject,
    private readonly isHeldByServer: () => boolean,
  ) {
    const file = fileOf(data);
    this.key = draftKeyOf(data, file);
    const {qnFileWrapper, qnFlowWrapper, isOpeningStandaloneFile} = data;
    const mayShow = (file || !isOpeningStandaloneFile) && !isHeldByServer();
    if (mayShow && !ENTRIES.some(entry => this.read(entry))) tried(() => takeUnsentLetterBack(this.key));
    const html = this.read();
    const isSameFile =
      file ||
      ((!qnFileWrapper || qnFileWrapper.fileId === this.read('QNFile')) &&
        (!qnFlowWrapper || qnFlowWrapper.flowId === this.read('QNFlow')));
    const isShown = mayShow && isSameFile;

    this.isForeign = !isShown && !!html;
    if (isShown) {
      this.begun = {html, subject: this.read('subject')};
      for (const entry of ['QNFile', 'QNFlow', 'attachment', 'photos'] as const)
        if (this.read(entry)) this.unknown.add(entry);
    }
  }

  /** Attaches again what the letter had. What is no longer there stays away, and takes nothing else along. */
  async restoreAttachments() {
    if (!this.unknown.size) return;
    const {attachments} = this;
    const hasFile = () => attachments.isAttachedQNFile || attachments.isAttachedQNFlow;
    await Promise.all([
      this.restore('QNFile', async id => {
        const file =
          WorkspaceFilesController.getFileById(id) ?? (await WorkspaceFilesController.refreshWorkspaceFile(id));
        if (!hasFile()) attachments.setQNFile(file);
      }),
      this.restore('QNFlow', async id => {
        if (!FlowController.getExistingFlowWithId(id)) await FlowController.getFlow(id);
        if (!hasFile()) attachments.setQNFlow(FlowController.getExistingFlowWithId(id) ?? undefined);
      }),
      this.restore('attachment', async text => {
        const known = this.inLibrary(text).filter(({item, type}) => !attachments.inList(item.id, type));
        attachments.addToAttachmentList(known);
      }),
      this.restore('photos', async text => {
        const photos = (JSON.parse(text) as RawRecord[]).map(photo => new NonRealmCoverImage(photo));
        attachments.addToAttachmentList(photos.map(item => ({type: _IMAGE, item})));
      }),
    ]);
  }

  /**
   * What is empty, or no longer attached, leaves the storage, too. Photos of the device, which no library holds, stay
   * with a letter that was sent, also when it has come back.
   */
  save({html, subject}: WrittenLetter, isSent = false) {
    if (this.isOver || this.isForeign || this.isHeldByServer()) return;
    const {qnFile, qnFlow, images, files, imageAttachments} = this.attachments;
    const ids = (entries: LibraryAttachment[]) => entries.map(({item}) => item.id);
    const library = images.length + files.length ? JSON.stringify({images: ids(images), files: ids(files)}) : undefined;
    const photos = imageAttachments.filter((_, index) => !images[index].item.id);

    tried(() => {
      this.write(undefined, html);
      this.write('subject', subject);
      this.write('attachment', library);
      this.write('QNFile', qnFile?.id);
      this.write('QNFlow', qnFile ? undefined : qnFlow?.id);
      if (isSent || this.read('photos')) this.write('photos', photos.length ? JSON.stringify(photos) : undefined);
    });
  }

  /** The last words. While the composer still slides away, the next one may have begun to write here. */
  close(letter: WrittenLetter) {
    this.save(letter);
    this.isOver = true;
  }

  /** The letter is on its way: what the composer does from now on is no part of it, and another one can be begun. */
  end(letter: WrittenLetter) {
    this.save(letter, true);
    this.isOver = true;
    if (this.isForeign) return;
    const entries = ENTRIES.map(entry => this.keyOf(entry));
    this.sentName = tried(() => keepSentLetter(this.key, entries));
  }

  /** Whether it is on its way still, or again. One that is not comes back with the next composer. */
  setSending(isSending: boolean, failure?: Notice) {
    if (this.sentName) setOnItsWay(this.sentName, isSending, failure);
  }

  /** The letter has arrived. */
  clear() {
    const {sentName} = this;
    if (sentName) tried(() => forgetSentLetter(sentName));
  }

  private keyOf(entry?: Entry) {
    return entry ? `${this.key}_${entry}` : this.key;
  }

  private read(entry?: Entry) {
    return tried(() => storage.getItem(this.keyOf(entry)) || undefined);
  }

  private write(entry: Entry | undefined, text?: string) {
    if (text) storage.setItem(this.keyOf(entry), text);
    else if (!entry || !this.unknown.has(entry)) storage.removeItem(this.keyOf(entry));
  }

  private async restore(entry: Entry, attach: (stored: string) => Promise<void>) {
    const stored = this.read(entry);
    try {
      if (stored) await attach(stored);
    } catch (error) {
      Log.log('Error in _getComposerDraft: ', error);
      if (isUnanswered(error)) return;
    }
    this.unknown.delete(entry);
  }

  private inLibrary(text: string): LibraryAttachment[] {
    const {images = [], files = []} = (JSON.parse(text) ?? {}) as {images?: string[]; files?: string[]};
    const company = CompanyController.getConnectedCompany();
    const isFromCompanyLibrary = true;
    return [
      ...(company?.getAssetsById(files) ?? []).map(item => ({type: _FILE, item, isFromCompanyLibrary})),
      ...(company?.getImagesById(images) ?? []).map(item => ({type: _IMAGE, item, isFromCompanyLibrary})),
    ];
  }
}
