import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {NonRealmCoverImageManager} from '@/model/entities/NonRealmCoverImageManager';
import {CompanyService} from '@/model/services/CompanyService';
import {CompanyStoreController} from '../CompanyStoreController';
import {connectedCompanyId} from './connectedCompany';

type UploadedImage = {cloudinary_public_id?: string; url?: string};

/** Adds an uploaded picture to the library of the business and resolves with its record there. */
export async function saveImageToLibrary(image: UploadedImage) {
  const answer = await CompanyService.saveCompanyCoverImage(connectedCompanyId(), image);
  NonRealmCompanyManager.instance.createOrUpdateEntityNew(undefined, answer);

  const library = (answer.cover_images ?? []) as RawRecord[];
  const saved = library
    .filter(entry => isSame(entry, image))
    .map(entry => NonRealmCoverImageManager.instance.getById(entry._id as string))
    .find(Boolean);
  if (!saved) throw 'failed to get image from response';
  return saved;
}

const isSame = (entry: RawRecord, image: UploadedImage) =>
  (image.cloudinary_public_id && entry.cloudinary_public_id === image.cloudinary_public_id) ||
  (image.url && entry.original_url === image.url);

/** Reloads the library. Without an answer it stays as it is. Resolves with whether there was one. */
export async function updateCompanyAssets(companyId: string) {
  const answer = await CompanyService.saveCompanyAssets(companyId).catch(() => undefined);
  CompanyStoreController.setCompanyStore(answer);
  return !!answer;
}
