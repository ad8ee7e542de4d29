/*
 * Holds what the app knows about the member in flat fields, many of which are saved on the device.
 * `setUser` copies a loaded record into them, and what a missing value does there depends on the
 * field: some keep what they hold, others are cleared. Address, icon and vendor type are derived
 * from these fields on request. Tracking is shallow, so a nested value such as the account must be
 * replaced for observers to notice.
 */
import {makeAutoObservable} from 'mobx';
import {postPlace} from '@/core/places';
import {userIconUrl} from '@/core/userIconUrl';
import type {NonRealmAccount} from '@/model/entities/NonRealmAccount';
import type {Kept} from './persistence';
import {reset} from './reset';

type Text = string | null;

/**
 * The part of a member's record that `setUser` reads. Apart from the method, any value may be
 * missing or null.
 */
interface ConnectedMember {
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
  isUserCompanyActivated(): boolean | null | undefined;
}

/** Saved on the device, so the app has it before the member's record has loaded. */
export class UserStore {
  /**
   * The names are also the keys of the saved data, so renaming a field loses what a device has
   * saved under the old name. Fields left out, such as the account and the security codes, start
   * from their initial values after a restart.
   */
  static readonly kept: Kept<UserStore> = [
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
  ];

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
  phoneNumberForTwoFactorAuth: Text = '';
  isFullstoryRecordEnabled: boolean | null = null;
  abTests: Record<string, unknown> | null = null;
  account: NonRealmAccount | null = null;
  securityPhoneNumberCode = '';
  securityPhoneNumberCodeKey = '';
  commissionAmount: number | null = null;
  isCompanyOwner: boolean | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  get company() {
    // Has the nested shape of the member's record, although the store holds the id in a flat
    // field.
    return {id: this.companyId};
  }

  get userCompanyName() {
    return this.companyName;
  }

  setId(id: Text) {
    this.id = id;
  }

  /**
   * Runs as a MobX action, so observers react once to the whole record and don't see a mix of old
   * and new fields.
   */
  setUser(user?: ConnectedMember | null) {
    if (!user) return;
    const {company, location} = user;

    this.id = user.id;
    this.companyId = user.companyId ?? null;
    // Here `||` keeps the held value if the record has none. A record without a company, for
    // example, leaves the saved company name in place.
    this.companyName = company?.name || this.companyName;
    this.networkVendorType = user.networkVendorType || this.networkVendorType;
    // Two companies give 2 > 1, and a missing list counts as 0. Once true, the value stays true
    // when a later record lists fewer companies.
    this.isMultiCompany ||= (user.companies?.length ?? 0) > 1;
    this.vendorType = company?.type || this.vendorType;
    this.defaultTimezone = company?.defaultTimezone || this.defaultTimezone;

    this.phoneNumberForTwoFactorAuth = user.phoneNumberForTwoFactorAuth || this.phoneNumberForTwoFactorAuth;
    this.isFullstoryRecordEnabled = user.isFullstoryRecordEnabled || this.isFullstoryRecordEnabled;
    this.account = user.account || this.account;
    this.statsigStableId = user.statsigStableId || this.statsigStableId;
    this.commissionAmount = user.commissionAmount || this.commissionAmount;

    // For these fields a missing value clears what is held, so a name or picture that is gone from
    // the record also disappears here.
    this.name = user.name ?? null;
    this.firstName = user.firstName ?? null;
    this.email = user.email ?? null;
    this.cloudinaryIconImage = user.cloudinaryIconImage ?? null;
    this.socialImageUrl = user.socialImageUrl ?? null;
    // Stores the method's answer as a plain value, which can be saved and read again without the
    // record.
    this.isActivated = user.isUserCompanyActivated() ?? null;
    this.giftCardFeatureAllowed = user.giftCardFeatureAllowed ?? false;
    this.hasNetworkUser = user.hasNetworkUser ?? false;
    // A `false` from the record is taken over, and only a missing value keeps what is held.
    this.isCompanyOwner = user.isCompanyOwner ?? this.isCompanyOwner;

    // The four fields change together. Without a location the earlier place stays, while a
    // location without a city clears the city, so parts of two places don't mix.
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

  setShareTeamMembersCalendar(value: boolean | null) {
    this.shareTeamMembersCalendar = value;
  }

  setPhoneNumberForTwoFactorAuth(value: Text) {
    this.phoneNumberForTwoFactorAuth = value;
  }

  setSecurityPhoneNumberCode(code: string) {
    this.securityPhoneNumberCode = code;
  }

  setSecurityPhoneNumberCodeKey(key: string) {
    this.securityPhoneNumberCodeKey = key;
  }

  getUserAddress() {
    // The store itself is passed as the place, so renaming `lat`, `long`, `city` or `state`
    // changes what `postPlace` receives.
    return this.city && this.lat && this.long ? postPlace(this) : null;
  }

  isUserCompanyActivated() {
    return this.isActivated;
  }

  getIconImageUrl(width: number) {
    return userIconUrl(this, width);
  }

  getVendorType(canBeCompanyType: boolean) {
    // The network's type comes first. If it is null and the company's type is 'X', the result is
    // 'X' when the caller accepts a company type, and null otherwise.
    return this.networkVendorType || (canBeCompanyType ? this.vendorType : null);
  }

  hasReferralPlan() {
    // False for null as well as for an amount of 0.
    return !!this.commissionAmount;
  }

  dispose() {
    // A new field goes back to its initial value here unless it is added to this list.
    reset(this, {
      keep: [
        'giftCardFeatureAllowed',
        'hasNetworkUser',
        'hasLoggedInViaDesktop',
        'statsigStableId',
        'abTests',
        'securityPhoneNumberCode',
        'securityPhoneNumberCodeKey',
        'isCompanyOwner',
      ],
    });
    // Has to come after the reset, which would otherwise put the field's initial value back.
    this.phoneNumberForTwoFactorAuth = null;
  }
}
