import {makeAutoObservable} from 'mobx';
import {userIconUrl} from '@/core/userIconUrl';
import type {NonRealmAccount} from '@/model/entities/NonRealmAccount';
import {type KeptFields, kept} from './kept';

const KEPT = [
  'isMigrated',
  'id',
  'companyId',
  'companyName',
  'isMultiCompany',
  'defaultTimezone',
  'name',
  'firstName',
  'email',
  'cloudinaryIconImage',
  'socialImageUrl',
  'isActivated',
  'giftCardFeatureAllowed',
  'vendorType',
  'networkVendorType',
  'lat',
  'long',
  'city',
  'state',
  'hasNetworkUser',
  'shareTeamMembersCalendar',
  'hasLoggedInViaDesktop',
  'statsigStableId',
] as const;

type Text = string | null;

/** What a member's record and this store have in common, as far as the store copies it. */
export interface ConnectedMember {
  id: Text;
  companyId?: Text;
  company?: {id?: Text; name?: Text; type?: Text; defaultTimezone?: Text} | null;
  companies?: readonly unknown[] | null;
  networkVendorType?: Text;
  phoneNumberForTwoFactorAuth?: Text;
  isFullstoryRecordEnabled?: boolean | null;
  account?: NonRealmAccount | null;
  statsigStableId?: Text;
  commissionAmount?: number | null;
  name?: Text;
  firstName?: Text;
  email?: Text;
  cloudinaryIconImage?: Text;
  socialImageUrl?: Text;
  giftCardFeatureAllowed?: boolean;
  hasNetworkUser?: boolean;
  isCompanyOwner?: boolean;
  location?: {lat?: number | null; long?: number | null; city?: Text; cityState?: Text} | null;
  isUserCompanyActivated(): boolean | null;
}

/** The signed-in member in short. Stands in for the member's record until that has arrived. */
export class UserStore {
  static readonly kept: KeptFields = Object.fromEntries(KEPT.map(name => [name, kept.plain]));

  isMigrated = false;
  id: Text = null;
  companyId: Text = null;
  companyName: Text = null;
  isMultiCompany = false;
  defaultTimezone: Text = null;
  name: Text = null;
  firstName: Text = null;
  email: Text = null;
  cloudinaryIconImage: Text = null;
  socialImageUrl: Text = null;
  isActivated: boolean | null = null;
  giftCardFeatureAllowed = false;
  vendorType: Text = null;
  networkVendorType: Text = null;
  lat: number | null = null;
  long: number | null = null;
  city: Text = null;
  state: Text = null;
  hasNetworkUser = false;
  shareTeamMembersCalendar: boolean | null = null;
  hasLoggedInViaDesktop: boolean | null = null;
  statsigStableId: Text = null;
  _phoneNumberForTwoFactorAuth: Text = '';
  isFullstoryRecordEnabled: boolean | null = null;
  abTests: Record<string, unknown> | null = null;
  account: NonRealmAccount | null = null;
  securityNumberOTP = '';
  securityNumberCodeKey = '';
  commissionAmount: number | null = null;
  isCompanyOwner: boolean | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {account: false, abTests: false}, {autoBind: true});
  }

  get company() {
    return {id: this.companyId};
  }

  get phoneNumberForTwoFactorAuth() {
    return this._phoneNumberForTwoFactorAuth;
  }

  get userCompanyName() {
    return this.companyName;
  }

  get securityPhoneNumberCode() {
    return this.securityNumberOTP;
  }

  get securityPhoneNumberCodeKey() {
    return this.securityNumberCodeKey;
  }

  setUser(user?: ConnectedMember | null) {
    if (!user) return;
    const {company, location} = user;

    this.id = user.id;
    this.companyId = user.companyId ?? null;
    this.companyName = company?.name || this.companyName;
    this.networkVendorType = user.networkVendorType || this.networkVendorType;
    this.isMultiCompany ||= (user.companies?.length ?? 0) > 1;
    this.vendorType = company?.type || this.vendorType;
    this.defaultTimezone = company?.defaultTimezone || this.defaultTimezone;

    this._phoneNumberForTwoFactorAuth = user.phoneNumberForTwoFactorAuth || this._phoneNumberForTwoFactorAuth;
    this.isFullstoryRecordEnabled = user.isFullstoryRecordEnabled || this.isFullstoryRecordEnabled;
    this.account = user.account || this.account;
    this.statsigStableId = user.statsigStableId || this.statsigStableId;
    this.commissionAmount = user.commissionAmount || this.commissionAmount;

    this.name = user.name ?? null;
    this.firstName = user.firstName ?? null;
    this.email = user.email ?? null;
    this.cloudinaryIconImage = user.cloudinaryIconImage ?? null;
    this.socialImageUrl = user.socialImageUrl ?? null;
    this.isActivated = user.isUserCompanyActivated();
    this.giftCardFeatureAllowed = user.giftCardFeatureAllowed ?? false;
    this.hasNetworkUser = user.hasNetworkUser ?? false;
    this.isCompanyOwner = user.isCompanyOwner ?? this.isCompanyOwner;

    if (location) {
      this.lat = location.lat ?? null;
      this.long = location.long ?? null;
      this.city = location.city ?? null;
      this.state = location.cityState ?? null;
    }
  }

  setUserId(id: Text) {
    this.id = id;
  }

  setCompanyId(companyId: Text) {
    this.companyId = companyId;
  }

  setMigrated(value: boolean) {
    this.isMigrated = value;
  }

  setShareTeamMembersCalendar(value: boolean) {
    this.shareTeamMembersCalendar = value;
  }

  setPhoneNumberForTwoFactorAuth(value: Text) {
    this._phoneNumberForTwoFactorAuth = value;
  }

  setSecurityPhoneNumberCode(code: string) {
    this.securityNumberOTP = code;
  }

  setSecurityPhoneNumberCodeKey(key: string) {
    this.securityNumberCodeKey = key;
  }

  getUserAddress() {
    if (!this.city || !this.lat || !this.long) return null;
    return {location: {lat: this.lat, lng: this.long}, name: this.city, state: {value: this.state}};
  }

  isUserCompanyActivated() {
    return this.isActivated;
  }

  getIconImageUrl(width: number) {
    return userIconUrl(this, width);
  }

  getVendorType(canBeCompanyType: boolean) {
    return this.networkVendorType || (canBeCompanyType ? this.vendorType : null);
  }

  hasReferralPlan() {
    return !!this.commissionAmount;
  }

  dispose() {
    this.isMigrated = false;
    this.id = null;
    this.companyId = null;
    this.companyName = null;
    this.isMultiCompany = false;
    this.defaultTimezone = null;
    this.name = null;
    this.firstName = null;
    this.email = null;
    this.cloudinaryIconImage = null;
    this.socialImageUrl = null;
    this.isActivated = null;
    this.vendorType = null;
    this.networkVendorType = null;
    this.lat = null;
    this.long = null;
    this.city = null;
    this.state = null;
    this.shareTeamMembersCalendar = null;
    this._phoneNumberForTwoFactorAuth = null;
    this.isFullstoryRecordEnabled = null;
    this.account = null;
    this.commissionAmount = null;
  }
}
