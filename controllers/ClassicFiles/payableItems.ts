/*
 * Adds, edits and deletes the items and packages of a file's price list. A change runs as a task
 * queued under the file's id, which sends the request and stores the result, and is tracked once
 * that has succeeded; a failure goes to the caller. Edits store the answer directly, while
 * additions and deletions also pass a function that finds the new entry or tells that the old one
 * is gone. `getFileItems` only reads, and prepares the rows for display.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FILE} from '@/constants/AppConstants/FILE';
import {enqueue} from '@/core/enqueue';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmVendorPackage} from '@/model/entities/NonRealmVendorPackage';
import {NonRealmVendorPackageManager} from '@/model/entities/NonRealmVendorPackageManager';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {type EditedItem, type EditedPackage, editedFields, packagePrice} from './pricingEdits';
import {storeAddition, storeChange, storeFile} from './storedFiles';
import {type ItemPlace, type PackagePlace, WorkspaceFileService} from './WorkspaceFileService';

/** A row of the price list that the member is editing. `edited` has only the changed fields. */
interface RowEdit<Edited> {
  fileId: string;
  entity: {id: string};
  edited: Edited;
}
/** `packageId` is the package of the item. `price` is the total on its card: quantity times price per unit. */
type ItemEdit = RowEdit<EditedItem> & {packageId?: string; price: number};
type PackageEdit = RowEdit<EditedPackage>;

/**
 * `type` only selects the tracked event. Whether an item or a package is deleted depends on the
 * presence of `serviceId`.
 */
type Deletion = ({type: typeof FILE._ITEM | 'single.item'} & ItemPlace) | ({type: typeof FILE._PACKAGE} & PackagePlace);

const track = (type: string) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'as_item_package_changes', {
    type,
    page: 'packages_and_items',
  });

/** With `addPlaceholder`, the last row is empty, for an item that is being added. */
export function getFileItems(file: NonRealmWorkspaceFile, addPlaceholder = false) {
  const items = file.getItems();
  if (!items || !addPlaceholder) return items;
  // Copies the three structures, so the placeholder doesn't get into the result of `getItems`. The
  // row has to be in each of them: under `TEMP` in the first two, but under the bare key "temp"
  // among the single items.
  const {keyObj, arrayObj, hierarchyObj} = items;
  return {
    keyObj: {...keyObj, [TEMP]: {type: FILE._ITEM, val: {}}},
    arrayObj: [...arrayObj, TEMP],
    hierarchyObj: {...hierarchyObj, singleItems: {...hierarchyObj.singleItems, temp: true}},
  };
}
/**
 * Can stand below the function that uses it, because it is read when the function is called, after
 * the module has loaded.
 */
const TEMP = `${FILE._ITEM}.temp`;

export const createNewCustomItem = (fileId: string) =>
  enqueue(fileId, async () => {
    const file = await storeAddition({
      fileId,
      name: 'item',
      add: () => WorkspaceFileService.createPackageService(fileId),
      // Finds the rows that are still blank. An empty name with the price 0 counts, an empty name
      // with the price 50 doesn't. Without a proposal the list is empty.
      allIn: ({vendorProposal}) => vendorProposal?.packageServices.filter(({name, price}) => !name && !price) ?? [],
    });
    track('new service');
    return file;
  });

export const createNewPackage = (fileId: string, packageId: string) =>
  enqueue(fileId, async () => {
    // `packageId` is the id in the company's own list. The package in the file is looked up by the
    // title, so the saved one is needed for comparison.
    const saved = CompanyController.getConnectedCompany()?.vendorPackages?.find(({id}) => id === packageId);
    const file = await storeAddition({
      fileId,
      name: packageId,
      add: () => WorkspaceFileService.createPackage({fileId, packageId}),
      allIn: ({vendorProposal}) => vendorProposal?.vendorPackages.filter(({title}) => title === saved?.title) ?? [],
    });
    track('new package');
    return file;
  });

/** Resolves to false without a request if nothing was edited. */
export async function updateService({fileId, packageId, entity, edited, price}: ItemEdit) {
  const fields = editedFields(edited);
  if (!fields) return false;
  const place = {fileId, packageId, serviceId: entity.id};
  // A new price per unit also changes the total, so both are sent together: with 3 units at 50,
  // `price` is 150. An edit of the name alone goes without the total.
  const changes = 'price_per_unit' in fields ? {...fields, price} : fields;
  await enqueue(fileId, async () => storeFile(await WorkspaceFileService.updatePackageService(place, changes)));
  Object.keys(edited).forEach(track);
  return true;
}

export async function updatePackage({fileId, entity, edited}: PackageEdit) {
  const fields = editedFields(edited);
  if (!fields) return false;
  await enqueue(fileId, async () => {
    // Read inside the task and not before it, so that the price is worked out from the package as
    // it is when the task runs. A package that isn't held counts as having no fields.
    const stored: Partial<NonRealmVendorPackage> = NonRealmVendorPackageManager.instance.getById(entity.id) ?? {};
    // The computed price fields come last and replace edited fields of the same name.
    const changes = {...fields, ...packagePrice(edited, stored)};
    storeFile(await WorkspaceFileService.updatePackage({fileId, packageId: entity.id}, changes));
  });
  Object.keys(edited).forEach(track);
  return true;
}

export const deleteItem = ({type, ...place}: Deletion) =>
  enqueue(place.fileId, async () => {
    // `serviceId` is checked first, because the place of an item can name its package as well;
    // checking `packageId` would then delete the whole package.
    const [id, remove] =
      'serviceId' in place
        ? [place.serviceId, () => WorkspaceFileService.deleteService(place)]
        : [place.packageId, () => WorkspaceFileService.deletePackage(place)];
    // Looks through the items and packages together, as `keyObj` holds both. A file without items
    // counts as "gone" too.
    const isGone = (file: NonRealmWorkspaceFile) =>
      !Object.values(file.getItems()?.keyObj ?? {}).some(({val}) => val.id === id);
    const file = await storeChange(place.fileId, remove, isGone);
    track(type === FILE._PACKAGE ? 'delete package' : 'delete service');
    return file;
  });
