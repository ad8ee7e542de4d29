import {BankStatus, parseBankStatus} from '@/constants/BankStatus';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {readRaw} from '@/model/entities/base/readRaw';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {rootStore} from '@/stores/rootStore';

const store = () => rootStore.companyStore;

/** What the screens know of the connected business beside its record: the library and the bank account. */
export const CompanyStoreController = {
  getImagesList: () => store().companyImages,
  getAttachmentsFilesList: () => store().companyAttachments,
  getCompanyLibraryLoadingStatus: () => store().loadingStatus,
  getBankVerificationStatus: () => store().bankVerificationStatus,
  isCompletedBankVerification: () => store().bankVerificationStatus === BankStatus._COMPLETED,
  getIsSuperAdmin: () => store().isSuperAdmin,

  /**
   * From the server's record or the app's own, as far as it has the lists: one that has not come is not empty. They hold
   * copies, because the library's screens change them.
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
