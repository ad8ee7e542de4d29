import {BankStatus, parseBankStatus} from '@/constants/BankStatus';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {readRaw} from '@/model/entities/base/readRaw';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {rootStore} from '@/stores/rootStore';

type CompanyData = {newCompanyData?: RawRecord; isRawData: true} | {newCompanyData?: NonRealmCompany; isRawData: false};

const store = () => rootStore.companyStore;

/** What the screens know of the connected business beside its record: the library and the bank account. */
export const CompanyStoreController = {
  getImagesList: () => store().companyImages,
  getAttachmentsFilesList: () => store().companyAttachments,
  getCompanyLibraryLoadingStatus: () => store().loadingStatus,
  getBankVerificationStatus: () => store().bankVerificationStatus,
  isCompletedBankVerification: () => store().bankVerificationStatus === BankStatus._COMPLETED,
  getIsSuperAdmin: () => store().isSuperAdmin,

  resetBankVerificationStatus() {
    store().setBankVerificationStatus(BankStatus._UNDEFINED);
  },

  /** The lists hold copies, because the library's screens change them. */
  setCompanyStore({newCompanyData, isRawData}: CompanyData) {
    if (!newCompanyData) return;
    const read = <T>(name: string) =>
      isRawData ? readRaw<T>(newCompanyData, name) : Reflect.get(newCompanyData, name);
    const images = read<RawRecord[]>('coverImages') ?? [];
    const files = read<RawRecord[]>('companyAssets') ?? [];

    store().setImagesList(images.filter(NonRealmCoverImage.accepts).map(image => new NonRealmCoverImage(image)));
    store().setAttachmentsFilesList(files.filter(NonRealmAsset.accepts).map(file => new NonRealmAsset(file)));
    store().setBankVerificationStatus(parseBankStatus(read<string>('bankVerificationStatus')));
  },
};
