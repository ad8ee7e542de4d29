import {BankStatus, parseBankStatus} from '@/constants/BankStatus';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {readRaw} from '@/model/entities/base/readRaw';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {rootStore} from '@/stores/rootStore';

const store = () => rootStore.companyStore;

/** The library and the bank status of the member's company, for the screens that show them. */
export const CompanyStoreController = {
  getImagesList: () => store().companyImages,
  getAttachmentsFilesList: () => store().companyAttachments,
  getCompanyLibraryLoadingStatus: () => store().loadingStatus,
  getBankVerificationStatus: () => store().bankVerificationStatus,
  isCompletedBankVerification: () => store().bankVerificationStatus === BankStatus._COMPLETED,
  getIsSuperAdmin: () => store().isSuperAdmin,

  /**
   * Updates the store from a server record or an entity. A list that is missing in `company` stays as it is in the
   * store. The store gets copies, because the screens of the library change them.
   */
  setCompanyStore(company: RawRecord | NonRealmCompany | undefined) {
    if (!company) return;
    const images = readRaw<RawRecord[]>(company, 'coverImages');
    const files = readRaw<RawRecord[]>(company, 'companyAssets');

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
    store().setBankVerificationStatus(parseBankStatus(readRaw<string>(company, 'bankVerificationStatus')));
  },
};
