/*
 * Models a person and answers questions about their rights, features, company, picture and place.
 * The plain fields come from userFields, while relate links the account, company and location
 * entities, and derive works out values that depend on several parts of the raw record. Both
 * change a field just when the record holds the data for it, so partial records keep earlier
 * results. The query methods read these fields and cope with missing relations.
 */
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import type {PresetUser} from '@/controllers/Contacts/userSheets';
import {formatPhoneNumber} from '@/core/common/phoneNumber';
import {firstCharacters} from '@/core/common/text';
import type {EveryKey} from '@/core/EveryKey';
import {postPlace} from '@/core/places';
import {userIconUrl} from '@/core/userIconUrl';
import {entityWith} from './base/entityWith';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {NonRealmAccountManager} from './NonRealmAccountManager';
import {NonRealmLocationManager} from './NonRealmLocationManager';
import {userFields} from './userFields';

// Images that the server uses for people who haven't chosen one.
const SAMPLE_PICTURE = 'assets_users_demo/users/sample_user/profilepic180x180.png';
const EMPTY_PICTURE = 'assets_users_production/users/empty_default_image.png';

/**
 * Consecutive spaces produce empty words, which add nothing: "ann  lee" gives "AL".
 */
const initialsOf = (name: string) =>
  name
    .split(' ')
    .map(word => firstCharacters(word).toUpperCase())
    .join('');

/** A person: the member, a colleague, a client or another contact. */
export class NonRealmUser extends entityWith(userFields()) {
  static getIconImageUrlForUser = userIconUrl;

  protected relate(raw: RawRecord) {
    const company = readRaw<RawRecord>(raw, 'company');
    const account = readRaw<RawRecord>(company, 'account');
    // The account inside the company replaces the person's own, so the account flags read below
    // are those of the company they work in.
    if (account) this.account = NonRealmAccountManager.instance.createOrUpdateEntityNew(undefined, account);

    const vertical = readRaw<string>(company, 'companyVertical');
    // This writes to the linked company entity, so others who hold that company see the change
    // too.
    if (vertical && this.company) this.company.companyVertical = vertical;

    // The location is stored under the person's id and receives the whole record, not just its
    // network part.
    if (raw.network) this.location = NonRealmLocationManager.instance.createOrUpdateEntityNew(this.id, raw);
  }

  protected derive(raw: RawRecord) {
    // Without a full name, the parts are joined, and the space is added just when there is a last
    // name. With no parts the result is empty and the held name stays.
    const name = readRaw<string>(raw, 'fullName') || this.firstName + (this.lastName && ` ${this.lastName}`);
    if (name) this.name = name;
    if (name && !raw.initials) this.initials = initialsOf(name);

    const socialImageUrl = readRaw<string>(raw, 'socialImageUrl');
    // A social picture is ignored if the same record brings an uploaded one.
    if (socialImageUrl && !readRaw(raw, 'profileImage.cloudinaryPublicId')) this.socialImageUrl = socialImageUrl;

    const permissions = readRaw<RawRecord[]>(raw, 'company.userPermissions');
    if (permissions) {
      const own = permissions.find(permission => readRaw(permission, 'userId') === this.id);
      // If the list has no entry for this person, the right is withdrawn; without a list, the
      // earlier value stays.
      this.isSuperAdmin = readRaw(own, 'companyPermission') === 'super_admin';
    }

    const vendorType = readRaw<string>(raw, 'network.vendorType');
    if (vendorType) this.networkVendorType = vendorType;

    const chapter = readRaw<string>(raw, 'network.affiliationVdlChapter');
    // The chapter counts only together with its affiliation flag.
    if (chapter && readRaw(raw, 'network.affiliationVdl')) this.vdlChapterName = chapter;
  }

  get fullName() {
    return this.name;
  }

  get isMultiCompany() {
    return (this.companies?.length ?? 0) > 1;
  }

  get isExternal() {
    return this.systemUserType === 'external';
  }

  isFeatureFlagsSet() {
    return Boolean(this.featuresVariations);
  }

  isFlowsEnabled() {
    // Either the person's feature flag or the account's flag is enough.
    return Boolean(this.featuresVariations?.oneFlowTemplates || this.account?.enableFlowFlag);
  }

  isFoldersEnabled() {
    return Boolean(this.featuresVariations?.flowsFolders);
  }

  isFilesBlocked() {
    return Boolean(this.featuresVariations?.flowsBlockFiles || this.account?.blockFilesFlag);
  }

  isYearInReviewEnable() {
    return Boolean(this.featuresVariations?.yearInReview2022);
  }

  isPublicFlowsEnabled() {
    return Boolean(this.featuresVariations?.publicFlowsEnabled);
  }

  isFinanceAppEnabled() {
    return Boolean(this.featuresVariations?.financeAppEnabled);
  }

  getFlowsCohort() {
    // Flows without folders still mean no cohort. With both, blocked files decide between T1 and
    // beta.
    if (!this.isFlowsEnabled() || !this.isFoldersEnabled()) return UserFlowsCohorts._NONE;
    return this.isFilesBlocked() ? UserFlowsCohorts._T1 : UserFlowsCohorts._BETA;
  }

  hasSignature() {
    return Boolean(this.emailSignatures?.[0]?.htmlBody);
  }

  getUserFirstName() {
    return this.name?.split(' ')[0] ?? null;
  }

  getCompanyType() {
    return this.company?.type ?? null;
  }

  getVendorType(useCompanyType = false) {
    // The company's type is a fallback that the caller has to ask for.
    return this.networkVendorType || (useCompanyType ? this.company?.type : undefined);
  }

  hasNonDefaultProfileImage() {
    // The empty object lets people without an image pass through the same checks.
    const {originalUrl, url, cloudinaryPublicId} = this.profileImage ?? {};
    if (!originalUrl && !url && !cloudinaryPublicId) return false;
    // Each placeholder is looked for in its own field, and one match is enough to count as the
    // default. An image with just a cloudinaryPublicId counts as chosen.
    return !originalUrl?.endsWith(SAMPLE_PICTURE) && !url?.endsWith(EMPTY_PICTURE);
  }

  isClient() {
    return this.systemUserType === 'client';
  }

  isVendor() {
    return this.systemUserType === 'vendor';
  }

  isUserCompanyActivated() {
    // An activated person needs no company. Otherwise the company's flag decides, then the
    // person's own: false stays false, and unknown becomes null.
    return this.isActivated || (this.company?.isActivated ?? this.isActivated ?? null);
  }

  hasReferralPlan() {
    return Boolean(this.commissionAmount);
  }

  isOwnerOfCompany(companyId?: string) {
    if (!companyId) return false;
    // Checks membership in the current company or the list, not a role.
    return [this.companyId, this.company?.id, ...(this.companies ?? []).map(({id}) => id)].includes(companyId);
  }

  getPhoneNumber() {
    return formatPhoneNumber(this.phoneNumber);
  }

  getUserOccupation(isClient = this.isClient()) {
    // The result is a single space, not an empty text, when the type is unknown.
    if (!this.systemUserType) return ' ';
    if (isClient) return 'Client';
    // A colleague is recognised before the company type is used, so a florist's teammate shows as
    // "Team member".
    if (this.company?.teamMembers?.some(({id}) => id === this.id)) return 'Team member';
    return this.company?.companyTypeName || 'Vendor';
  }

  getRecentFiles(type: string) {
    return (this.recentFiles ?? []).filter(file => file.type === type);
  }

  getIconImageUrl(width: number) {
    return userIconUrl(this, width);
  }

  getUserAddress() {
    const {location} = this;
    return location?.city && location.lat && location.long ? postPlace(location) : null;
  }

  getLocationStr() {
    return this.location?.getLocationStr() ?? null;
  }

  toJsonForm() {
    const {id, address, fullName, name, email, phoneNumber, notes, isExternal, hasNetworkUser, websiteUrl, company} =
      this;
    return {
      id,
      address,
      fullName,
      name,
      email,
      phoneNumber,
      notes,
      isExternal,
      hasNetworkUser,
      websiteUrl,
      // The values around this are a snapshot, but these two functions still ask the live user.
      // The company part is left out if there is none.
      isClient: () => this.isClient(),
      getPhoneNumber: () => this.getPhoneNumber(),
      ...(company && {
        company: {
          companyType: company.type,
          companyName: company.name,
          companyTypeName: company.companyTypeName,
          websiteUrl: company.websiteUrl,
        },
      }),
    } satisfies EveryKey<Omit<PresetUser, 'company' | 'systemUserType'> & {websiteUrl?: string | null}>;
  }
}
