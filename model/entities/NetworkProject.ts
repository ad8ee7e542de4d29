/*
 * Keeps a portfolio project together with its pictures and its creator. The pictures and the
 * creator go to managers of their own, and the project holds the asset list and the creator's id.
 * The image getters choose a picture from these, with the cover first unless the caller declines
 * it.
 */
import {parseDate} from '@/core/date/parseDate';
import {entityWith} from './base/entityWith';
import {always, derived, whenPresent} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {communityMembers} from './CommunityMember';
import type {NonRealmAsset} from './NonRealmAsset';
import {NonRealmAssetManager} from './NonRealmAssetManager';

/**
 * Null and empty text give undefined instead of reaching the parser.
 */
const optionalDate = (text?: string | null) => (text ? parseDate(text) : undefined);

/** A project in the portfolio of a community member. */
export class NetworkProject extends entityWith({
  id: always<string>(),
  creatorId: whenPresent<string>(),
  createdAt: whenPresent({as: optionalDate}),
  updatedAt: whenPresent({as: optionalDate}),
  projectName: whenPresent<string | null>(),
  projectDate: whenPresent({as: optionalDate}),
  projectType: whenPresent<string | null>(),
  description: whenPresent<string | null>(),
  location: whenPresent<string | null>(),
  // The server gives the longitude first.
  long: whenPresent<number>({from: 'coordinates.0'}),
  lat: whenPresent<number>({from: 'coordinates.1'}),
  defaultCoverImageId: whenPresent<string | null>(),
  assets: derived<NonRealmAsset[]>({initially: []}),
}) {
  protected relate(raw: RawRecord) {
    const gallery = readRaw<RawRecord[]>(raw, 'galleryAssets');
    // A record without a gallery leaves the held pictures as they are.
    if (gallery) this.assets = NonRealmAssetManager.instance.updateEntities(gallery, this.assets);
    const creator = readRaw<RawRecord>(raw, 'creator');
    if (creator) communityMembers.save(creator, 'insert');
  }

  protected derive(raw: RawRecord) {
    // Keeps the known id if the record has no creator, so that getCreator() can still find the
    // member.
    this.creatorId = readRaw(raw, 'creator.id') ?? this.creatorId;
  }

  getCreator() {
    return communityMembers.get(this.creatorId);
  }

  getCoverImage() {
    return this.defaultCoverImageId ? NonRealmAssetManager.instance.getById(this.defaultCoverImageId) : null;
  }

  getCoverCloudinaryImage() {
    return this.getCoverImage()?.toCloudinaryImage() ?? null;
  }

  getRandomProjectImage(preferCover = true) {
    const cover = preferCover ? this.getCoverImage() : null;
    if (cover) return cover;
    const pictures = this.assets.filter(asset => asset.isImage());
    // With three pictures, a random 0.7 gives index 2, the last one. An empty list gives index 0,
    // where nothing is found, and so null.
    return pictures[Math.floor(Math.random() * pictures.length)] ?? null;
  }

  getRandomCloudinaryImage(preferCover = true) {
    return this.getRandomProjectImage(preferCover)?.toCloudinaryImage() ?? null;
  }
}
