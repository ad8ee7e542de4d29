/*
 * Builds the table that tells how a user's fields are filled from a server record. Many values are
 * taken over as they are, while the date of birth, the feature variations and several nested
 * objects pass through converters. Images, accounts, companies, email signatures and recent files
 * are handed to the managers of their own entities. Other fields are flattened out of nested
 * objects, as `about` is from `network.about`. Managers are given as functions, so naming one here
 * doesn't read its `instance` at once, which matters while circular imports are still loading.
 * Fields marked as derived have only a type here.
 */
import {parseDate} from '@/core/date/parseDate';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {always, alwaysOr, derived, many, one, whenBoolean, whenNotNull, whenPresent, whenTruthy} from './base/fields';
import {featuresVariationsOf} from './featuresVariationsOf';
import type {NonRealmAccount} from './NonRealmAccount';
import {NonRealmAccountManager} from './NonRealmAccountManager';
import type {NonRealmCompany} from './NonRealmCompany';
import {NonRealmCompanyManager} from './NonRealmCompanyManager';
import type {NonRealmCoverImage} from './NonRealmCoverImage';
import {NonRealmCoverImageManager} from './NonRealmCoverImageManager';
import type {NonRealmEmailSignature} from './NonRealmEmailSignature';
import {NonRealmEmailSignatureManager} from './NonRealmEmailSignatureManager';
import type {NonRealmLocation} from './NonRealmLocation';
import type {NonRealmWorkspaceFile} from './NonRealmWorkspaceFile';
import {NonRealmWorkspaceFileManager} from './NonRealmWorkspaceFileManager';

/** Must be a function declaration: entity files import each other in circles, so another one may call this early. */
export function userFields() {
  // `profileImage`, `account` and `company` each serve more than one field: the object becomes an
  // entity, and single values inside it get fields of their own. If the server renames `company`,
  // the paths `company.id` and `company.defaultTimezone` have to change along with the `company`
  // field. The path `qnUserType.0` takes the first entry of a list, so ['vendor', 'client'] gives
  // 'vendor' and the rest is ignored. `giftCardFeatureAllowed` goes through `Boolean`, so a null
  // that reaches it becomes false. `featuresVariations` keeps only the flags that
  // `featuresVariationsOf` names, so a new flag has to be added there first.
  return {
    id: always<string>(),
    firstName: alwaysOr(''),
    lastName: alwaysOr(''),
    email: alwaysOr(''),
    name: derived<string>(),
    initials: whenTruthy<string>(),
    jobTitle: whenTruthy<string>(),
    phoneNumber: whenPresent<string | null>(),
    address: whenPresent<string | null>(),
    notes: whenPresent<string | null>(),
    dateOfBirth: whenTruthy({as: parseDate}),
    contactId: whenTruthy<string>(),

    profileImage: one<NonRealmCoverImage>(() => NonRealmCoverImageManager.instance),
    cloudinaryIconImage: whenTruthy<string>({from: 'profileImage.cloudinaryPublicId'}),
    socialImageUrl: derived<string>(),

    userTypeName: whenTruthy<string>(),
    systemUserType: whenTruthy<'client' | 'vendor' | 'both' | 'other' | 'zizidi' | 'admin' | 'external'>(),
    qnUserType: whenTruthy<string>({from: 'qnUserType.0'}),
    userIntent: whenTruthy<string>(),
    permission: whenTruthy<string>(),
    isActivated: whenBoolean(),
    isActive: whenTruthy<boolean>(),
    isPro: whenTruthy<boolean>(),
    isCompanyOwner: whenBoolean(),
    isAccountOwner: whenBoolean(),
    isSuperAdmin: derived<boolean>(),

    account: one<NonRealmAccount>(() => NonRealmAccountManager.instance),
    otamGroup: whenTruthy<string>({from: 'account.otamGroup'}),
    company: one<NonRealmCompany>(() => NonRealmCompanyManager.instance),
    companyId: whenTruthy<string>({from: 'company.id'}),
    defaultTimezone: whenTruthy<string>({from: 'company.defaultTimezone'}),
    defaultCompanyId: whenTruthy<string>(),
    companies: many<NonRealmCompany>(() => NonRealmCompanyManager.instance),
    emailSignatures: many<NonRealmEmailSignature>(() => NonRealmEmailSignatureManager.instance),

    recentFiles: many<NonRealmWorkspaceFile>(() => NonRealmWorkspaceFileManager.instance),

    shareLink: whenTruthy<string>(),
    commissionAmount: whenTruthy<number>(),
    discountText: whenTruthy<string>(),
    instantPayoutSetup: whenNotNull<boolean>({initially: false}),
    giftCardFeatureAllowed: whenPresent({as: Boolean}),
    phoneNumberForTwoFactorAuth: whenTruthy<string>(),
    lastLoginTime: whenTruthy<string>(),
    hasLoggedInViaDesktop: whenTruthy<boolean>(),
    featuresVariations: whenNotNull({as: featuresVariationsOf}),
    userUiPersistences: whenTruthy({as: toCamelCaseKeys<{key: string; value: unknown}[]>}),
    abTests: whenTruthy({as: toCamelCaseKeys<Record<string, unknown>>}),
    statsigStableId: whenTruthy<string>(),
    onboardingContainer: whenTruthy({as: toCamelCaseKeys<Record<string, unknown>>}),
    verticalizationBucket: whenTruthy<string>(),
    verticalizationGroupNumber: whenTruthy<number>(),

    hasNetworkUser: whenPresent<boolean>(),
    networkVendorType: whenTruthy<string>(),
    location: derived<NonRealmLocation>(),
    about: whenPresent<string | null>({from: 'network.about'}),
    networkCompanyName: whenTruthy<string>({from: 'network.companyName'}),
    facebookUrl: whenTruthy<string>({from: 'network.facebookUrl'}),
    instagramUrl: whenTruthy<string>({from: 'network.instagramUrl'}),
    pinterestUrl: whenTruthy<string>({from: 'network.pinterestUrl'}),
    websiteUrl: whenPresent<string | null>({from: 'network.websiteUrl'}),
    vdlChapterName: derived<string>(),
  };
}
