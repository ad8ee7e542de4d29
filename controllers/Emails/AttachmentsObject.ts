/*
 * Keeps what is attached to an email in three observable fields: one classic file, one smart file
 * and a list of images and other files. The getters derive the count, the combined array, the
 * analytics types and the data for sending from these fields, so no derived value has to be
 * updated by hand. If both single files are set, the smart file takes precedence in the combined
 * array and in the analytics. Changes to the list assign a new array, because observers are told
 * of nothing else.
 */
import {makeAutoObservable} from 'mobx';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import type {FlowView} from '@/model/controllers/flow/lookup';
import type {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

type AttachedFlow = FlowView | NonRealmFlow;

/** An attached image or file. The library marks those with `isFromCompanyLibrary` as selected. */
export type LibraryAttachment = {isFromCompanyLibrary?: boolean} & (
  | {type: typeof WORKSPACE_FILES._IMAGE; item: NonRealmCoverImage}
  | {type: typeof WORKSPACE_FILES._FILE; item: NonRealmAsset}
);

export type Attachment =
  | {type: typeof WORKSPACE_FILES._FLOW; value: AttachedFlow}
  | {type: typeof WORKSPACE_FILES._QN_FILE; value: NonRealmWorkspaceFile}
  | LibraryAttachment;

const {_IMAGE, _FILE, _FLOW, _QN_FILE} = WORKSPACE_FILES;

/** The attachments of an email: at most one smart file or classic file, and any number of images and other files. */
export class AttachmentsObject {
  qnFile?: NonRealmWorkspaceFile = undefined;
  qnFlow?: AttachedFlow = undefined;
  attachmentList: LibraryAttachment[] = [];

  constructor() {
    // With `deep: false`, MobX tracks assignments to the fields, not changes inside their values.
    // A `push` into `attachmentList` would therefore update no observer. The entries also stay the
    // same objects, which the comparisons by reference below rely on.
    makeAutoObservable(this, {}, {deep: false});
  }

  get QNFile() {
    return this.qnFile;
  }

  get QNFlow() {
    return this.qnFlow;
  }

  get isAttachedQNFile() {
    return !!this.qnFile;
  }

  get isAttachedQNFlow() {
    return !!this.qnFlow;
  }

  get images() {
    return this.getByType(_IMAGE);
  }

  get files() {
    return this.getByType(_FILE);
  }

  get imageAttachments() {
    return this.images.map(({item}) => ({url: item.url, cloudinary_public_id: item.cloudinaryPublicId}));
  }

  get fileAttachments() {
    return this.files.map(({item}) => ({name: item.assetName, type: item.fileType, url: item.url}));
  }

  get numberOfAttachments() {
    // A smart file and a classic file together count as 1, because `attachmentsArray` has only one
    // of them. A smart file and 3 images give 1 + 3 = 4.
    return Number(this.isAttachedQNFile || this.isAttachedQNFlow) + this.attachmentList.length;
  }

  get attachmentsArray(): Attachment[] {
    const {qnFlow, qnFile, attachmentList} = this;
    if (qnFlow) return [{type: _FLOW, value: qnFlow}, ...attachmentList];
    if (qnFile) return [{type: _QN_FILE, value: qnFile}, ...attachmentList];
    return [...attachmentList];
  }

  get getAttachmentList() {
    return this.attachmentList;
  }

  get analyticsQNFileType() {
    return this.qnFlow ? _FLOW : (this.qnFile?.type ?? 'none');
  }

  get analyticsNonQNFileType() {
    if (this.images.length && this.files.length) return 'combo';
    // The list has at most one type at this point, so its first entry speaks for all of them. An
    // empty list gives undefined.
    return this.attachmentList[0]?.type;
  }

  getByType<Type extends LibraryAttachment['type']>(type: Type) {
    return this.attachmentList.filter(
      (entry): entry is Extract<LibraryAttachment, {type: Type}> => entry.type === type,
    );
  }

  inList(id: string, type: string) {
    return this.attachmentList.some(entry => entry.type === type && entry.item.id === id);
  }

  setQNFile(file?: NonRealmWorkspaceFile) {
    this.qnFile = file;
  }

  setQNFlow(flow?: AttachedFlow) {
    this.qnFlow = flow;
  }

  clearQNFile() {
    this.qnFile = undefined;
  }

  clearQNFlow() {
    this.qnFlow = undefined;
  }

  /** Replaces the attachments by those chosen in the library. Photos that were added since it was opened stay. */
  takeFromLibrary(chosen: LibraryAttachment[]) {
    // Entries without the library mark stay unless `chosen` has the same object, which would list
    // them twice. If the list has a marked `a` and an unmarked `b`, choosing `c` gives `c, b`.
    const arrived = this.attachmentList.filter(entry => !entry.isFromCompanyLibrary && !chosen.includes(entry));
    this.attachmentList = [...chosen, ...arrived];
  }

  setAttachmentList(list: LibraryAttachment[]) {
    this.attachmentList = list;
  }

  addToAttachmentList(entries: LibraryAttachment | LibraryAttachment[]) {
    this.attachmentList = this.attachmentList.concat(entries);
  }

  /** Clears both the smart file and the classic file: if both are set, only one of them is visible. */
  remove(attachment: Attachment) {
    // Only smart and classic files have a `value`; images and other files have an `item`. Those
    // are removed by reference, so an equal copy of an entry would remove nothing.
    if ('value' in attachment) {
      this.clearQNFile();
      this.clearQNFlow();
    } else {
      this.attachmentList = this.attachmentList.filter(entry => entry !== attachment);
    }
  }

  isHaveAttached() {
    return this.numberOfAttachments > 0;
  }
}
