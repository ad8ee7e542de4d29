import {CloudinaryImage} from '@/core/CloudinaryImage';
import {rootStore} from '@/stores/rootStore';
import {entityWith} from './base/entityWith';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {eventFields} from './eventFields';
import {NonRealmNotesManager} from './NonRealmNotesManager';

export class NonRealmEvent extends entityWith(eventFields) {
  protected relate(raw: RawRecord) {
    const notes = readRaw<RawRecord[]>(raw, 'privateNotes') ?? readRaw<RawRecord[]>(raw, 'companyNotes');
    if (notes) this.companyNotes = NonRealmNotesManager.instance.createOrUpdateEntitiesNew(notes);
  }

  protected derive(raw: RawRecord) {
    const isWithoutEnd = readRaw(raw, 'eventTimeStart') !== undefined && !readRaw(raw, 'eventTimeEnd');
    if (isWithoutEnd && this.eventEndTime) this.eventEndTime = null;

    const companyId = readRaw<string>(raw, 'creator.company.id') || readRaw<string>(raw, 'creator.companyId');
    if (companyId) this.companyId = companyId;
  }

  /** Unless `full` is set, it has the crop that the member has chosen. */
  cloudinaryImage(full = false) {
    const {coverImage, cloudinaryPublicId} = this;
    if (coverImage) return full ? coverImage.toCloudinaryImage() : coverImage.croppedCloudinaryImage();
    return cloudinaryPublicId ? new CloudinaryImage(cloudinaryPublicId) : undefined;
  }

  canEdit() {
    return Boolean(this.companyId) && this.companyId === rootStore.userStore.companyId && !this.isInViewMode;
  }

  /** Returns the newest note first. This also sorts the stored list. */
  getNotes() {
    return this.companyNotes?.sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime());
  }

  getLatestNote() {
    return this.getNotes()?.[0];
  }

  getLatestNoteWithText() {
    return this.getNotes()?.find(({text}) => text);
  }

  getRelatedWorkspaces() {
    return this.relatedWorkspaces ?? [];
  }
}
