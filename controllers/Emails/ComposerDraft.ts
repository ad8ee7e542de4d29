import {COMPOSER_SOURCE} from '@/constants/AppConstants/COMPOSER_SOURCE';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {WorkspaceFilesController} from '@/controllers/ClassicFiles/WorkspaceFilesController';
import {Log} from '@/core/Log';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {CompanyController} from '@/model/controllers/CompanyController';
import {FlowController} from '@/model/controllers/FlowController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {feedNow, isInFeed} from '@/model/controllers/workspace/messages/lookOutFor';
import type {FeedBefore, Notice} from '@/model/controllers/workspace/messages/Message';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {NonRealmEmailTemplate} from '@/model/entities/NonRealmEmailTemplate';
import {storage} from '@/platform/storage';
import {AttachmentsObject, type LibraryAttachment} from './AttachmentsObject';
import type {ComposerData} from './ComposerData';
import {forgetSentEmail, keepSentEmail, placeBeside, setOnItsWay, takeUnsentEmailBack} from './sentEmails';
import {DRAFT, type TextPlace} from './stashedDrafts';

const {_IMAGE, _FILE} = WORKSPACE_FILES;
const SHARED_SOURCES: (string | undefined)[] = [
  COMPOSER_SOURCE._FEED,
  COMPOSER_SOURCE._EVENT_DETAILS,
  COMPOSER_SOURCE._FEED_EDIT_SCHEDULED_EMAIL,
];

/**
 * Each stands under the draft's key and its own suffix, the text under the key itself. `sent` is there when the letter
 * has come back.
 */
const ENTRIES = [undefined, 'subject', 'QNFile', 'QNFlow', 'attachment', 'photos', 'sent'] as const;
type Entry = NonNullable<(typeof ENTRIES)[number]>;

/** What the feed held before a letter went out, and the short name of its words. */
type Sent = FeedBefore & {words?: number};

export interface WrittenEmail {
  html: string;
  subject: string;
}

/** Equal texts have the same short name, and others hardly ever. */
const hashOf = (text: string) =>
  Array.from(text).reduce(
    (name, character) => Math.imul(name ^ Number(character.codePointAt(0)), 0x01000193),
    0x811c9dc5,
  );

/** The file that this letter is there to send, and its opening words: with other ones it is another letter. */
function fileOf({isOpeningStandaloneFile, qnFileWrapper, qnFlowWrapper, getEmailTemplate}: ComposerData) {
  const id = qnFileWrapper?.fileId ?? qnFlowWrapper?.flowId;
  if (!isOpeningStandaloneFile || !id) return undefined;
  const start = getEmailTemplate?.() ?? {};
  const {subject = '', htmlBody = ''} = start;
  // The text of a template comes after its name.
  const name = start instanceof NonRealmEmailTemplate && start.id;
  return `${id}_${hashOf(name || `${subject}${htmlBody}`)}`;
}

/**
 * A letter of the feed, one that waited there, one of the project's details and one that was begun with photos or files
 * are the same; every thread and every file of the member's has its own.
 */
function draftKeyOf({source, workspaceId, replyToThread, fileWrapper}: ComposerData, file?: string) {
  const isShared = fileWrapper || SHARED_SOURCES.includes(source);
  const place = file ?? (isShared ? COMPOSER_SOURCE._FEED_MESSAGE : source);
  return `${DRAFT}${place}_${workspaceId}_${replyToThread?.fromReply ? replyToThread.feedItemId : 'default'}`;
}

type LibraryIds = {images: string[]; files: string[]};

/** Photos of the device, and what a letter of the feed brings: no library holds them. */
const looseIn = (text: string) =>
  (JSON.parse(text) as RawRecord[]).map(
    ({name, type, ...place}): LibraryAttachment =>
      name === undefined
        ? {type: _IMAGE, item: new NonRealmCoverImage(place)}
        : {type: _FILE, item: new NonRealmAsset({...place, asset_name: name, file_type: type})},
  );

function inLibrary({images, files}: LibraryIds): LibraryAttachment[] {
  const company = CompanyController.getConnectedCompany();
  const isFromCompanyLibrary = true;
  return [
    ...(company?.getAssetsById(files) ?? []).map(item => ({type: _FILE, item, isFromCompanyLibrary})),
    ...(company?.getImagesById(images) ?? []).map(item => ({type: _IMAGE, item, isFromCompanyLibrary})),
  ];
}

/** Nothing when something is missing. */
function allInLibrary(ids: LibraryIds) {
  const held = inLibrary(ids);
  return held.length === ids.images.length + ids.files.length ? held : undefined;
}

/** What is missing may not have been loaded yet. */
async function findInLibrary(text: string) {
  const ids = JSON.parse(text) as LibraryIds;
  const held = allInLibrary(ids);
  if (held) return held;
  await CompanyController.updateCurrentCompany();
  return inLibrary(ids);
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

/** Pictures that were pasted lie in the text itself. */
const withoutPictures = (html: string) => html.replace(/<img\b[^>]*?\ssrc=["']?data:[^>]*>/gi, '');

/**
 * Texts that had no room in the storage with their pictures, by the letters' keys. They last as long as the app runs.
 */
const textsWithImages = new Map<string, {kept: string; html: string}>();

/** The letters of open composers, by their keys: a second composer must not write over them, nor send them as well. */
const openEmails = new Set<string>();

/** What is written and not yet sent, so that it outlives the composer and the app. */
export class ComposerDraft {
  /** The letter that was begun before, when this composer is to go on with it. */
  readonly begun?: Partial<WrittenEmail>;
  readonly key: string;
  /** Closed, or sent. */
  isOver = false;
  private readonly workspaceId: string;
  /** Another letter may lie under the key, neither shown nor touched: then this one has a place of its own. */
  private readonly place: TextPlace = storage;
  /** Under which the letter is kept while it is on its way, or beside another one. */
  private separateName?: string;
  /** The member has changed something. */
  isChanged = false;
  /** The server was asked to give the letter back, and may have done so. */
  isTakenBack = false;
  private isBeginning = false;
  /** When the server gives the letter back, nobody else has it. */
  private readonly wasHeldByServer: boolean;
  /** Entries that nobody could look up yet. They stay until their place is taken. */
  private readonly notRestored = new Set<Entry>();

  constructor(
    data: ComposerData,
    private readonly attachments: AttachmentsObject,
    private readonly isHeldByServer: () => boolean,
  ) {
    const file = fileOf(data);
    this.key = draftKeyOf(data, file);
    this.workspaceId = data.workspaceId;
    const {qnFileWrapper, qnFlowWrapper, isOpeningStandaloneFile} = data;
    const isOpen = openEmails.has(this.key);
    const mayShow = (file || !isOpeningStandaloneFile) && !isHeldByServer() && !isOpen;
    if (mayShow) tried(() => this.findUnsent());
    const isSameFile =
      file ||
      ((!qnFileWrapper || qnFileWrapper.fileId === this.read('QNFile')) &&
        (!qnFlowWrapper || qnFlowWrapper.flowId === this.read('QNFlow')));

    if (mayShow && isSameFile) {
      this.begun = {html: this.read(), subject: this.read('subject')};
      for (const entry of ['QNFile', 'QNFlow', 'attachment', 'photos'] as const)
        if (this.read(entry)) this.notRestored.add(entry);
    } else if (isOpen || this.isKept()) {
      const {name, place} = placeBeside(this.key);
      this.separateName = name;
      this.place = place;
    }
    this.wasHeldByServer = isHeldByServer();
  }

  /** The composer shows, until the letter is closed or sent. */
  open() {
    if (this.place === storage) openEmails.add(this.key);
  }

  /** Something that the letter had could not be looked up, and nothing else has taken its place. */
  get isIncomplete() {
    const {isAttachedQNFile, isAttachedQNFlow} = this.attachments;
    const hasFile = isAttachedQNFile || isAttachedQNFlow;
    return [...this.notRestored].some(entry => !hasFile || !['QNFile', 'QNFlow'].includes(entry));
  }

  /** Attaches again what the letter had. What is no longer there stays away, and takes nothing else along. */
  async restoreAttachments() {
    if (!this.notRestored.size) return;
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
        const chosen = await findInLibrary(text);
        attachments.addToAttachmentList(chosen.filter(({item, type}) => !attachments.inList(item.id, type)));
      }),
      this.restore('photos', async text => attachments.addToAttachmentList(looseIn(text))),
    ]);
  }

  /** The server has the letter, and what was changed in it is kept nowhere. */
  get isUnkept() {
    return this.isHeldByServer() && !this.isTakenBack;
  }

  /** Before the server gives the letter back: the app may end at any moment. */
  takeBack(email: WrittenEmail) {
    this.isTakenBack = true;
    this.save(email, true);
  }

  /** The server has it still. */
  leaveToServer() {
    this.isTakenBack = false;
    tried(() => this.empty());
  }

  /** What the letter begins with may come late. It is no change of the member's, and not kept before there is one. */
  begin(fill: () => void) {
    this.isBeginning = true;
    fill();
    this.isBeginning = false;
  }

  /**
   * After a change. What is empty, or no longer attached, leaves the storage, too. Photos of the device, which no
   * library holds, stay with a letter that was sent, also when it has come back, and with one that the server held.
   */
  save({html, subject}: WrittenEmail, isSent = false) {
    if (this.isOver) return;
    this.isChanged ||= !this.isBeginning && !isSent;
    if (this.isUnkept || !(isSent || this.isWorthKeeping)) return;
    const {qnFile, qnFlow, images, files, imageAttachments, fileAttachments} = this.attachments;
    const ids = (entries: LibraryAttachment[]) => entries.map(({item}) => item.id).filter(Boolean);
    const library: LibraryIds = {images: ids(images), files: ids(files)};
    const loose = [
      ...imageAttachments.filter((_, index) => !images[index].item.id),
      ...fileAttachments.filter((_, index) => !files[index].item.id),
    ];
    const areKept = isSent || this.wasHeldByServer || this.read('photos');

    tried(() => {
      this.writeText(html);
      this.write('subject', subject);
      this.write('attachment', library.images.length + library.files.length ? JSON.stringify(library) : undefined);
      this.write('QNFile', qnFile?.id);
      this.write('QNFlow', qnFile ? undefined : qnFlow?.id);
      if (areKept) this.write('photos', loose.length ? JSON.stringify(loose) : undefined);
      const isEmpty = ENTRIES.every(entry => entry === 'sent' || !this.read(entry));
      if (isEmpty) this.write('sent'); // what follows is another letter
    });
  }

  /**
   * The last words of a letter in which something was changed. While the composer still slides away, the next one may
   * have begun to write here.
   */
  close(email: WrittenEmail) {
    if (this.isOver) return;
    if (this.isWorthKeeping) this.save(email);
    this.finish();
    this.setSending(false);
  }

  /**
   * The letter is on its way: what the composer does from now on is no part of it, and another one can be begun. Tells
   * what the feed held when it was sent before.
   */
  end(email: WrittenEmail & {scheduledToBeSent?: Date | null}) {
    this.save(email, true);
    this.finish();
    const sentBefore = this.readSent();
    const {workspace, words} = this;
    const before = sentBefore ?? (workspace && {...feedNow(workspace), times: []});
    const times = before?.times && [...before.times, email.scheduledToBeSent?.getTime() ?? 0];
    const sent = before && {...before, times, words};
    tried(() => this.write('sent', sent && JSON.stringify(sent satisfies Sent)));
    const entries = ENTRIES.map(entry => this.keyOf(entry));
    this.separateName ??= tried(() => keepSentEmail(this.key, entries));
    return sentBefore;
  }

  /** Whether it is on its way still, or again. One that is not comes back with the next composer. */
  setSending(isSending: boolean, failure?: Notice) {
    if (this.separateName) setOnItsWay(this.separateName, isSending, failure);
  }

  /** The letter has arrived. */
  clear() {
    const {separateName} = this;
    if (separateName) tried(() => forgetSentEmail(separateName));
  }

  private get workspace() {
    return WorkspaceController.getWorkspaceById(this.workspaceId);
  }

  /** The letter under the key, or the first that did not go out. What the feed shows has only lost its answer. */
  private findUnsent() {
    if (!this.isKept()) takeUnsentEmailBack(this.key);
    if (!this.hasArrived()) return;
    this.empty();
    this.findUnsent();
  }

  private empty() {
    for (const entry of ENTRIES) this.write(entry);
  }

  private get isWorthKeeping() {
    return this.isChanged || this.wasHeldByServer;
  }

  private isKept() {
    return ENTRIES.some(entry => this.read(entry));
  }

  private hasArrived() {
    const {workspace} = this;
    const sent = this.readSent();
    if (!workspace || !sent) return false;
    const library = allInLibrary(JSON.parse(this.read('attachment') ?? '{"images": [], "files": []}'));
    if (!library) return false;
    const attached = new AttachmentsObject();
    attached.addToAttachmentList([...library, ...looseIn(this.read('photos') ?? '[]')]);
    const email = {
      html: this.read() ?? '',
      subject: this.read('subject') ?? '',
      file: {id: this.read('QNFile') ?? this.read('QNFlow')},
      uploadImages: attached.imageAttachments,
      uploadFiles: attached.fileAttachments,
      scheduledSendDate: sent.times?.at(-1),
    };
    return isInFeed(email, sent, workspace);
  }

  /** With its files, which the feed does not tell from others. */
  private get words() {
    const {files = []} = JSON.parse(this.read('attachment') ?? '{}') as Partial<LibraryIds>;
    return hashOf([this.read('subject'), this.read(), ...files.sort()].join('\n'));
  }

  /** Nothing once the letter has got other words: then it is another one. */
  private readSent() {
    const text = this.read('sent');
    const sent = text ? (JSON.parse(text) as Sent) : undefined;
    return sent && [undefined, this.words].includes(sent.words) ? sent : undefined;
  }

  private finish() {
    this.isOver = true;
    if (this.place === storage) openEmails.delete(this.key);
  }

  private keyOf(entry?: Entry) {
    return entry ? `${this.key}_${entry}` : this.key;
  }

  private read(entry?: Entry) {
    const text = tried(() => this.place.getItem(this.keyOf(entry)) || undefined);
    const held = textsWithImages.get(this.key);
    return !entry && held && held.kept === text ? held.html : text;
  }

  private write(entry: Entry | undefined, text?: string) {
    if (text) this.place.setItem(this.keyOf(entry), text);
    else if (!entry || !this.notRestored.has(entry)) this.place.removeItem(this.keyOf(entry));
  }

  /** A browser has little room: the words stay at least. */
  private writeText(html: string) {
    textsWithImages.delete(this.key);
    try {
      this.write(undefined, html);
    } catch {
      const kept = withoutPictures(html);
      this.write(undefined, kept);
      textsWithImages.set(this.key, {kept, html});
    }
  }

  private async restore(entry: Entry, attach: (stored: string) => Promise<void>) {
    const stored = this.notRestored.has(entry) && this.read(entry);
    try {
      if (stored) await attach(stored);
    } catch (error) {
      Log.log('Error in _getComposerDraft: ', error);
      if (mayHaveSucceeded(error)) return;
    }
    this.notRestored.delete(entry);
  }
}
