/*
 * Holds a company's images, attachments, bank verification status and super admin flag as
 * observable state. The setters take complete values, and `dispose` returns the store to its start
 * except for the flag. Because `deep` is off, MobX only notices assignments to a field, so a list
 * must be replaced, not changed in place.
 */
import {makeAutoObservable} from 'mobx';
import {BankStatus} from '@/constants/BankStatus';
import {LoadingStatus} from '@/constants/LoadingStatus';
import type {ValueOf} from '@/constants/ValueOf';
import type {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {Kept} from './persistence';
import {reset} from './reset';

export class CompanyStore {
  static readonly kept: Kept<CompanyStore> = ['_isSuperAdmin'];

  _isSuperAdmin = false;
  companyImages: readonly NonRealmCoverImage[] = [];
  companyAttachments: readonly NonRealmAsset[] = [];
  bankVerificationStatus: BankStatus = BankStatus._UNDEFINED;
  /** Whether `companyImages` has loaded. */
  loadingStatus: ValueOf<typeof LoadingStatus> = LoadingStatus._LOADING;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  /** As at the last start. Only used until the company has loaded. */
  get isSuperAdmin() {
    return this._isSuperAdmin;
  }

  setImagesList(images: readonly NonRealmCoverImage[]) {
    this.companyImages = images;
    // An empty list also ends loading. The attachments and the bank status have no part in this
    // status.
    this.loadingStatus = LoadingStatus._IDLE;
  }

  setAttachmentsFilesList(files: readonly NonRealmAsset[]) {
    this.companyAttachments = files;
  }

  setBankVerificationStatus(status: BankStatus) {
    this.bankVerificationStatus = status;
  }

  setIsSuperAdmin(isSuperAdmin: boolean) {
    this._isSuperAdmin = isSuperAdmin;
  }

  dispose() {
    reset(this, {keep: ['_isSuperAdmin']});
  }
}
