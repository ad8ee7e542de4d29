/*
 * Gives read access to the company store and fills it from a company, which can be a raw record or
 * an entity. readRaw gets the fields from either form, and the records then become new entities
 * before the store receives them.
 */
import {BankStatus, parseBankStatus} from '@/constants/BankStatus';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {readRaw} from '@/model/entities/base/readRaw';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {rootStore} from '@/stores/rootStore';

/**
 * A function, so that the store is looked up at each call and not while the modules are still
 * loading.
 */
const store = () => rootStore.companyStore;

export const CompanyStoreController = {
  getImagesList: () => store().companyImages,
  getAttachmentsFilesList: () => store().companyAttachments,
  getCompanyLibraryLoadingStatus: () => store().loadingStatus,
  getBankVerificationStatus: () => store().bankVerificationStatus,
  isCompletedBankVerification: () => store().bankVerificationStatus === BankStatus._COMPLETED,
  getIsSuperAdmin: () => store().isSuperAdmin,

  /** A list that is missing in `company` stays as it is. The store gets copies, because screens change them. */
  setCompanyStore(company: RawRecord | NonRealmCompany | undefined) {
    if (!company) return;
    const images = readRaw<RawRecord[]>(company, 'coverImages');
    const files = readRaw<RawRecord[]>(company, 'companyAssets');

    // An empty list counts as present, so it clears the stored images; only a missing one skips
    // this step.
    if (images) {
      store().setImagesList(
        images.filter(NonRealmCoverImage.accepts).map(image => new NonRealmCoverImage().specialUpdate(image)),
      );
    }
    if (files) {
      store().setAttachmentsFilesList(
        files.filter(NonRealmAsset.accepts).map(file => new NonRealmAsset().specialUpdate(file)),
      );
    }
    // Unlike the lists, the status is written even if the field is missing, with whatever
    // parseBankStatus returns then.
    store().setBankVerificationStatus(parseBankStatus(readRaw<string>(company, 'bankVerificationStatus')));
  },
};
