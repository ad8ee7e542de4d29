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
 * The parts of a draft in the storage. Their keys are the draft's key and one of these suffixes; the text has no
 * suffix. `sent` only exists if the app has tried to send the email before.
 */
const ENTRIES = [undefined, 'subject', 'QNFile', 'QNFlow', 'attachment', 'photos', 'sent'] as const;
type Entry = NonNullable<(typeof ENTRIES)[number]>;

/** The state of the feed before the email was sent, and a hash of its text. Shows later whether it has arrived. */
type Sent = FeedBefore & {words?: number};

export interface WrittenEmail {
  html: string;
  subject: string;
}

const hashOf = (text: string) =>
  Array.from(text).reduce(
    (name, character) => Math.imul(name ^ Number(character.codePointAt(0)), 0x01000193),
    0x811c9dc5,
  );

/** Identifies an email that sends a file, by the file and the prepared text. Each combination has its own draft. */
function fileOf({isOpeningStandaloneFile, qnFileWrapper, qnFlowWrapper, getEmailTemplate}: ComposerData) {
  const id = qnFileWrapper?.fileId ?? qnFlowWrapper?.flowId;
  if (!isOpeningStandaloneFile || !id) return undefined;
  const start = getEmailTemplate?.() ?? {};
  const {subject = '', htmlBody = ''} = start;
  // A template's text may load later, so the template is identified by its id.
  const name = start instanceof NonRealmEmailTemplate && start.id;
  return `${id}_${hashOf(name || `${subject}${htmlBody}`)}`;
}

/**
 * A project has one draft for all emails that are started in its feed or its details, that were scheduled, or that
 * start with photos or library files. Each reply and each email that sends a smart file or a classic file has its own
 * draft.
 */
function draftKeyOf({source, workspaceId, replyToThread, fileWrapper}: ComposerData, file?: string) {
  const isShared = fileWrapper || SHARED_SOURCES.includes(source);
  const place = file ?? (isShared ? COMPOSER_SOURCE._FEED_MESSAGE : source);
  return `${DRAFT}${place}_${workspaceId}_${replyToThread?.fromReply ? replyToThread.feedItemId : 'default'}`;
}

type LibraryIds = {images: string[]; files: string[]};

/** Reads attachments that are not in the company's library: photos of the device and files of a scheduled email. */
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

/** Returns `undefined` if one of the files is missing. */
function allInLibrary(ids: LibraryIds) {
  const held = inLibrary(ids);
  return held.length === ids.images.length + ids.files.length ? held : undefined;
}

/** If a file is missing, loads the company again, because the library in the app may be outdated. */
async function findInLibrary(text: string) {
  const ids = JSON.parse(text) as LibraryIds;
  const held = allInLibrary(ids);
  if (held) return held;
  await CompanyController.updateCurrentCompany();
  return inLibrary(ids);
}

/** Logs errors of the storage. The member can still write and send the email if it can't be stored. */
function tried<Result>(step: () => Result) {
  try {
    return step();
  } catch (error) {
    Log.log('An email draft could not be saved or read', error);
    return undefined;
  }
}

/** Removes pasted images, which are part of the HTML as `data:` URLs. */
const withoutPictures = (html: string) => html.replace(/<img\b[^>]*?\ssrc=["']?data:[^>]*>/gi, '');

/** The texts that were too large for the storage with their images, by draft key. They are lost when the app closes. */
const textsWithImages = new Map<string, {kept: string; html: string}>();

/** The keys of drafts that are open in a composer. A second composer must not overwrite them or send them again. */
const openEmails = new Set<string>();

/** Stores an unsent email on the device, so that it is not lost when the composer or the app closes. */
export class ComposerDraft {
  /** The stored draft with which this composer continues, if there is one. */
  readonly begun?: Partial<WrittenEmail>;
  readonly key: string;
  isOver = false;
  private readonly workspaceId: string;
  /** If another email that must not change is stored under `key`, this one is stored in a separate place. */
  private readonly place: TextPlace = storage;
  /** The storage key of the email while it is being sent, or while another email is stored under `key`. */
  private separateName?: string;
  isChanged = false;
  /** The app has asked the server to cancel this scheduled email, which may have worked even if the request failed. */
  isTakenBack = false;
  private isBeginning = false;
  /** The email was scheduled on the server. After it's cancelled there, this draft is the only copy. */
  private readonly wasHeldByServer: boolean;
  /** Stored attachments that are not loaded yet. They stay in the storage until they are loaded or replaced. */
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

  /** Call this when the composer opens. Until the email is closed or sent, no other composer uses the draft. */
  open() {
    if (this.place === storage) openEmails.add(this.key);
  }

  /** True if a stored attachment could not be loaded and was not replaced by another one. */
  get isIncomplete() {
    const {isAttachedQNFile, isAttachedQNFlow} = this.attachments;
    const hasFile = isAttachedQNFile || isAttachedQNFlow;
    return [...this.notRestored].some(entry => !hasFile || !['QNFile', 'QNFlow'].includes(entry));
  }

  /** Loads the stored attachments and adds them to the email. If a file no longer exists, adds only the others. */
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

  /** True while the email is scheduled on the server. Changes are not stored on the device then. */
  get isUnkept() {
    return this.isHeldByServer() && !this.isTakenBack;
  }

  /** Stores the email. Call this before the server cancels the scheduled one, as the app may close in between. */
  takeBack(email: WrittenEmail) {
    this.isTakenBack = true;
    this.save(email, true);
  }

  /** Deletes the draft again. Call this if the email is still scheduled on the server. */
  leaveToServer() {
    this.isTakenBack = false;
    tried(() => this.empty());
  }

  /** `fill` inserts the prepared text, which may load late. This is no change by the member, so it isn't stored. */
  begin(fill: () => void) {
    this.isBeginning = true;
    fill();
    this.isBeginning = false;
  }

  /**
   * Stores the email after a change, and deletes parts that are now empty. Attachments that are not in the company's
   * library, such as photos of the device, are only stored if the email is being sent, was sent before or was
   * scheduled.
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
      if (isEmpty) this.write('sent'); // the next text is a new email
    });
  }

  /** Later calls of `save` do nothing, as the next composer may already use the same draft. */
  close(email: WrittenEmail) {
    if (this.isOver) return;
    if (this.isWorthKeeping) this.save(email);
    this.finish();
    this.setSending(false);
  }

  /**
   * Call this when the email is being sent. It is moved to a separate key, so that the next email can start with an
   * empty draft. If the app has tried to send the email before, returns the state of the feed before the first attempt.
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

  /** Whether the email is being sent, also by a retry. If not, the next composer starts with it. */
  setSending(isSending: boolean, failure?: Notice) {
    if (this.separateName) setOnItsWay(this.separateName, isSending, failure);
  }

  clear() {
    const {separateName} = this;
    if (separateName) tried(() => forgetSentEmail(separateName));
  }

  private get workspace() {
    return WorkspaceController.getWorkspaceById(this.workspaceId);
  }

  /**
   * Without a stored draft, restores the first email that failed to send. Deletes emails that are in the feed: they
   * were sent, and only the response got lost.
   */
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

  /** A hash of the text and the files. It includes the files because the feed's entries don't identify them. */
  private get words() {
    const {files = []} = JSON.parse(this.read('attachment') ?? '{}') as Partial<LibraryIds>;
    return hashOf([this.read('subject'), this.read(), ...files.sort()].join('\n'));
  }

  /** Returns `undefined` if the email has changed since it was sent: then it counts as a new one. */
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

  /** A browser's storage is small. If the text doesn't fit, stores it without its images. */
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
