/*
 * Turns a server record of a file into an entity and links it to the entities it contains.
 * `relate` hands the nested records for versions, payments, expiration, printed page and images to
 * their own managers, and `derive` settles the title and the type, which can each come under two
 * keys. In these two methods, whatever a record leaves out stays as it was.
 */
import {entityWith} from './base/entityWith';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {FilePayments} from './FilePayments';
import {NonRealmAutoExpirationManager} from './NonRealmAutoExpirationManager';
import {NonRealmCoverImageManager} from './NonRealmCoverImageManager';
import {NonRealmFileVersionContainerManager} from './NonRealmFileVersionContainerManager';
import {NonRealmOfflineFileManager} from './NonRealmOfflineFileManager';
import {NonRealmPaymentsContainerManager} from './NonRealmPaymentsContainerManager';
import {workspaceFileFields} from './workspaceFileFields';

/**
 * `as const` keeps the literal names, so that `this[name]` is checked against the fields of the
 * entity.
 */
const PRINTED = [
  'id',
  'title',
  'status',
  'statusCd',
  'isCanceled',
  'ownerId',
  'hasMilestonePayment',
  'type',
  'paymentType',
  'createdAt',
  'hasPendingPayment',
  'enableClientNotes',
  'isNewBrochure',
  'workspaceId',
  'headerTitle',
  'headerSubtitle',
  'billTo',
  'sentOn',
  'allowGratuity',
  'acceptedPaymentMethod',
  'fileVersion',
  'activeFileVersion',
  'autoExpiration',
  'isBookedVersion',
  'isFileAccepted',
] as const;

export class NonRealmWorkspaceFile extends entityWith(workspaceFileFields(), FilePayments) {
  protected relate(raw: RawRecord) {
    this.relateImages(raw);

    const versions = readRaw<RawRecord>(raw, 'fileVersionContainer');
    if (versions) {
      const containers = NonRealmFileVersionContainerManager.instance;
      // The held container is passed along so that a record without an id updates it instead of
      // creating another.
      this.fileVersionContainer = containers.createOrUpdateEntityWithNoId(versions, this.fileVersionContainer);
    }
    // Must come after `fileVersionContainer`. Both contain the same payments, and the values in this plan are the newer
    // ones.
    const plan = readRaw<RawRecord>(raw, 'paymentsContainer');
    // A plan without an id goes to the plan that this file already holds.
    if (plan) {
      this.paymentsContainer = NonRealmPaymentsContainerManager.instance.createOrUpdateHeld(
        this.paymentsContainer,
        plan,
      );
    }
    const expiration = readRaw<RawRecord | null>(raw, 'autoExpiration');
    // Null removes the expiration, while a missing key keeps it.
    if (expiration !== undefined) {
      const expirations = NonRealmAutoExpirationManager.instance;
      this.autoExpiration = expiration && expirations.createOrUpdateEntityWithNoId(expiration, this.autoExpiration);
    }
    const printed = readRaw<string>(raw, 'offlineFile');
    // The id of the page is made from the id of this file, so `id` must be set by now.
    if (printed) this.offlineFile = NonRealmOfflineFileManager.instance.createEntityFromWorkspaceFile(this, printed);
  }

  private relateImages(raw: RawRecord) {
    const images = NonRealmCoverImageManager.instance;
    const cover = readRaw<RawRecord>(raw, 'workspaceFileImage') || readRaw<RawRecord>(raw, 'image');
    if (cover) this.coverImage = images.createOrUpdateEntityNew(undefined, cover);

    // Null clears the icon, unlike the cover above, which only a new image replaces.
    const icon = readRaw<RawRecord | null>(raw, 'workspaceFileHeaderIcon');
    if (icon !== undefined) this.headerIconImage = icon && images.createOrUpdateEntityNew(undefined, icon);
  }

  protected derive(raw: RawRecord) {
    const titles = [readRaw<string>(raw, 'fileTitle'), readRaw<string>(raw, 'title')];
    // With an empty `fileTitle` and the title `Offer`, the result is `Offer`. If both are sent
    // empty, it is an empty text.
    if (titles.some(title => title !== undefined)) this.title = titles.find(Boolean) ?? '';

    const type = readRaw<string>(raw, 'fileType') ?? readRaw<string>(raw, 'type');
    if (type) this.type = type;
  }

  printToObj() {
    return Object.fromEntries(PRINTED.map(name => [name, this[name]]));
  }

  coverImageCloudinary() {
    return this.coverImage?.croppedCloudinaryImage() ?? null;
  }

  headerIconImageUrl(size: number) {
    if (!this.headerIconImage) return null;
    const sized = this.headerIconImage.croppedCloudinaryImage().chain().fill().width(size).height(size);
    return sized.chain().autoFormat().highDpr().PNG();
  }

  hasOfflineFile() {
    return Boolean(this.offlineFile?.htmlFull);
  }
}
