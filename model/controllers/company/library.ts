import {createOnce} from '@/core/createOnce';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {NonRealmCoverImageManager} from '@/model/entities/NonRealmCoverImageManager';
import {CompanyService} from '@/model/services/CompanyService';
import {CompanyStoreController} from '../CompanyStoreController';
import {connectedCompanyId} from './connectedCompany';

type UploadedImage = {cloudinary_public_id?: string; url?: string};

/** Stores the library from a response, and returns the image from it. */
function findIn(response: RawRecord, image: UploadedImage) {
  NonRealmCompanyManager.instance.createOrUpdateEntityNew(undefined, response);
  const library = (response.cover_images ?? []) as RawRecord[];
  return library
    .filter(entry => isSame(entry, image))
    .map(entry => NonRealmCoverImageManager.instance.getById(entry._id as string))
    .find(Boolean);
}

/** Adds the image only once, even if the response is lost and the member tries again. */
export async function saveImageToLibrary(image: UploadedImage) {
  const companyId = connectedCompanyId();
  return createOnce({
    name: `library picture ${image.cloudinary_public_id ?? image.url}`,
    async create() {
      const saved = findIn(await CompanyService.saveCompanyCoverImage(companyId, image), image);
      if (!saved) throw 'failed to get image from response';
      return saved;
    },
    knownIds: () => [], // the image host gives each upload a unique name
    idsOf: ({id}) => [id],
    find: async () => findIn(await CompanyService.saveCompanyAssets(companyId), image),
  });
}

const isSame = (entry: RawRecord, image: UploadedImage) =>
  (image.cloudinary_public_id && entry.cloudinary_public_id === image.cloudinary_public_id) ||
  (image.url && entry.original_url === image.url);

/** Reloads the library, and resolves with whether that has worked. After a failure, the library stays as it is. */
export async function updateCompanyAssets(companyId: string) {
  const response = await CompanyService.saveCompanyAssets(companyId).catch(() => undefined);
  CompanyStoreController.setCompanyStore(response);
  return !!response;
}
