/*
 * Builds the table that tells how a company's fields are filled from a server record. Images,
 * assets, flows, files and the owner are handed to the managers of their own entities, while
 * settings, permissions and custom domains become plain objects. Managers are given as functions,
 * so naming one here doesn't read `instance` from a class that a circular import may not have
 * defined yet. Fields marked as derived carry only a type, with no path or converter.
 */
import {BankStatus, parseBankStatus} from '@/constants/BankStatus';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {always, derived, many, one, whenNotNull, whenPresent, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {NonRealmAsset} from './NonRealmAsset';
import {NonRealmAssetManager} from './NonRealmAssetManager';
import type {NonRealmCompanyVendorPackage} from './NonRealmCompanyVendorPackage';
import {NonRealmCompanyVendorPackageManager} from './NonRealmCompanyVendorPackageManager';
import type {NonRealmContactForm} from './NonRealmContactForm';
import {NonRealmContactFormManager} from './NonRealmContactFormManager';
import type {NonRealmCoverImage} from './NonRealmCoverImage';
import {NonRealmCoverImageManager} from './NonRealmCoverImageManager';
import type {NonRealmEmailTemplate} from './NonRealmEmailTemplate';
import type {NonRealmFlow} from './NonRealmFlow';
import {NonRealmFlowsManager} from './NonRealmFlowsManager';
import type {NonRealmLeadSource} from './NonRealmLeadSource';
import {NonRealmLeadSourceManager} from './NonRealmLeadSourceManager';
import type {NonRealmProjectType} from './NonRealmProjectType';
import {NonRealmProjectTypeManager} from './NonRealmProjectTypeManager';
import type {NonRealmTemplateFolder} from './NonRealmTemplateFolder';
import {NonRealmTemplateFolderManager} from './NonRealmTemplateFolderManager';
import type {NonRealmUser} from './NonRealmUser';
import {NonRealmUserManager} from './NonRealmUserManager';
import type {NonRealmWorkspaceFile} from './NonRealmWorkspaceFile';
import {NonRealmWorkspaceFileManager} from './NonRealmWorkspaceFileManager';

/**
 * An entry of `userPermissions` once `toCamelCaseKeys` has converted the list. It points to a user
 * by id and doesn't hold the user entity.
 */
export type CompanyPermission = {userId: string; companyPermission: string};
/**
 * An entry of `companyCustomDomains` after the same conversion. The status is typed as a plain
 * string, so the compiler doesn't catch a misspelled one in a comparison.
 */
export type CustomDomain = {fullHostName: string; validationStatus: string};

/**
 * Copies just two keys of the settings. Any other setting that the server sends is dropped here,
 * so it has to be added to this object before it can be read from `companySettings`.
 */
function settingsOf(settings: RawRecord) {
  // `readRaw` tries `_id` before `id`, and the id stays undefined if the record has neither. A
  // missing or null calendar flag becomes false, and a false that was sent stays false.
  return {
    id: readRaw<string>(settings, 'id'),
    shareTeamMembersCalendar: readRaw<boolean>(settings, 'shareTeamMembersCalendar') ?? false,
  };
}

/**
 * Must be a function declaration: entity files import each other in circles, so another file may call this function
 * before the rest of this file has run.
 */
export function companyFields() {
  // The key is the field's name in the app, and `from` gives the path in the record where the two
  // differ: `name` comes from `companyName`. `iconImage` is used twice, once as an image entity
  // and once for the `cloudinaryPublicId` inside it, so a change to that key has to reach both
  // fields.
  return {
    id: always<string>(),
    name: whenTruthy<string>({from: 'companyName'}),
    type: whenTruthy<string>({from: 'companyType'}),
    otherCompanyType: whenTruthy<string>(),
    companyTypeName: whenNotNull<string>(),
    /** Set by the record of a user. */
    companyVertical: derived<string>(),
    about: whenTruthy<string>(),
    email: whenNotNull<string>(),
    phoneNumber: whenNotNull<string>(),
    websiteUrl: whenNotNull<string>(),
    country: whenNotNull<string>(),
    currency: whenNotNull<string>(),
    defaultTimezone: whenNotNull<string>(),
    isActivated: whenNotNull<boolean>(),
    hasClientPortal: whenNotNull<boolean>(),
    clientPortalDomain: whenNotNull<string>(),
    companySettings: whenNotNull({as: settingsOf}),
    bankVerificationStatus: whenPresent({as: parseBankStatus, initially: BankStatus._UNDEFINED}),

    brandColor: whenTruthy<string>(),
    iconImage: one<NonRealmCoverImage>(() => NonRealmCoverImageManager.instance),
    cloudinaryIconImage: whenTruthy<string>({from: 'iconImage.cloudinaryPublicId'}),
    logoImage: one<NonRealmCoverImage>(() => NonRealmCoverImageManager.instance),
    coverImages: many<NonRealmCoverImage>(() => NonRealmCoverImageManager.instance),
    companyAssets: many<NonRealmAsset>(() => NonRealmAssetManager.instance),

    folders: many<NonRealmTemplateFolder>(() => NonRealmTemplateFolderManager.instance),
    flows: many<NonRealmFlow>(() => NonRealmFlowsManager.instance),
    vendorPackages: many<NonRealmCompanyVendorPackage>(() => NonRealmCompanyVendorPackageManager.instance),
    files: many<NonRealmWorkspaceFile>(() => NonRealmWorkspaceFileManager.instance),
    projectTypes: many<NonRealmProjectType>(() => NonRealmProjectTypeManager.instance),
    leadSources: many<NonRealmLeadSource>(() => NonRealmLeadSourceManager.instance),
    emailTemplates: derived<NonRealmEmailTemplate[]>(),

    contactForms: many<NonRealmContactForm>(() => NonRealmContactFormManager.instance),
    /** Whether a contact form is in use. */
    contactForm: derived<boolean>(),
    qnUrl: whenTruthy<string>(),
    companyUrlDomain: whenPresent<string | null>(),
    companyUrlPrefixes: whenPresent<string[]>(),
    companyCustomDomains: whenPresent({as: toCamelCaseKeys<CustomDomain[]>}),
    /** Whether new inquiries get an automatic thank-you email with a file. */
    automationOn: derived<boolean>(),

    owner: one<NonRealmUser>(() => NonRealmUserManager.instance),
    teamMembers: derived<NonRealmUser[]>(),
    userPermissions: whenTruthy({as: toCamelCaseKeys<CompanyPermission[]>}),
  };
}
