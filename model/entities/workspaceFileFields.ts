/*
 * Builds the table that tells how the fields of a classic file, such as an invoice or a contract,
 * are filled from a server record. Users, the last email, the proposal and the agreement go to
 * their own managers, while dates and a few other values are converted on the spot. Fields such as
 * `type`, `title` and `paymentsContainer` are only declared here with their type, without a path
 * or converter.
 */
import {parseDate} from '@/core/date/parseDate';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {always, derived, many, one, ownId, whenBoolean, whenNotNull, whenPresent, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {NonRealmAgreement} from './NonRealmAgreement';
import {NonRealmAgreementManager} from './NonRealmAgreementManager';
import type {NonRealmAutoExpiration} from './NonRealmAutoExpiration';
import type {NonRealmCoverImage} from './NonRealmCoverImage';
import type {NonRealmEmailTemplate} from './NonRealmEmailTemplate';
import {NonRealmEmailTemplateManager} from './NonRealmEmailTemplateManager';
import type {NonRealmFileVersionContainer} from './NonRealmFileVersionContainer';
import type {NonRealmOfflineFile} from './NonRealmOfflineFile';
import type {NonRealmPaymentsContainer} from './NonRealmPaymentsContainer';
import type {NonRealmUser} from './NonRealmUser';
import {NonRealmUserManager} from './NonRealmUserManager';
import type {NonRealmVendorProposal} from './NonRealmVendorProposal';
import {NonRealmVendorProposalManager} from './NonRealmVendorProposalManager';

/**
 * Has to stay a function declaration as well. `workspaceFileFields` calls it and may itself be
 * called before this module has run, when a `const` with an arrow function would still throw a
 * ReferenceError.
 */
function date() {
  return whenTruthy({as: parseDate});
}

/** Must be a function declaration: entity files import each other in circles, so another one may call this early. */
export function workspaceFileFields() {
  // `billTo` arrives as a person, but only the id is kept, and null stays null. The two converters
  // near the end treat a missing value in opposite ways: `enableClientNotes` becomes false, while
  // `isNewBrochure` becomes true and is false only if the record says so. `status` is read from
  // `statusType` and accepts nothing but a string, and `workspaceId` comes from `coupleCardId`.
  return {
    id: ownId(),
    title: derived<string>(),
    /** "proposal", "invoice", "agreement" (a contract), "questionnaire", "brochure" or "timeline". */
    type: derived<string>(),
    headerTitle: whenNotNull<string>(),
    headerSubtitle: whenNotNull<string>(),
    status: whenPresent<string>({from: 'statusType', only: value => typeof value === 'string'}),
    statusCd: whenPresent<number | null>(),
    /** Whether the file has expired. */
    isCanceled: whenBoolean(),
    createdAt: date(),
    sentOn: date(),
    bookedOn: date(),

    workspaceId: whenPresent<string>({from: 'coupleCardId'}),
    event: whenPresent({as: toCamelCaseKeys<{eventName?: string} | null>}),
    owner: one<NonRealmUser>(() => NonRealmUserManager.instance),
    users: many<NonRealmUser>(() => NonRealmUserManager.instance),
    /** The id of the client who pays. */
    billTo: whenPresent({as: (person: RawRecord | null) => person && readRaw<string>(person, 'id')}),

    coverImage: derived<NonRealmCoverImage>(),
    headerIconImage: derived<NonRealmCoverImage | null>(),
    lastSentEmail: one<NonRealmEmailTemplate>(() => NonRealmEmailTemplateManager.instance),
    offlineFile: derived<NonRealmOfflineFile>(),

    vendorProposal: one<NonRealmVendorProposal>(() => NonRealmVendorProposalManager.instance),
    paymentsContainer: derived<NonRealmPaymentsContainer | null>(),
    /** "recurring" for a recurring invoice. */
    paymentType: whenNotNull<string>(),
    hasMilestonePayment: always<boolean | undefined>(),
    hasPendingPayment: whenBoolean(),
    allowGratuity: whenPresent<boolean>(),
    acceptedPaymentMethod: whenPresent<unknown>(),

    /** The version that this record shows. */
    fileVersion: whenTruthy<number>(),
    /** The version that the client sees. */
    activeFileVersion: whenPresent<number | null>(),
    fileVersionContainer: derived<NonRealmFileVersionContainer | null>(),
    isBookedVersion: whenNotNull<boolean>(),
    autoExpiration: derived<NonRealmAutoExpiration | null>(),
    agreement: one<NonRealmAgreement>(() => NonRealmAgreementManager.instance),
    isFileAccepted: whenNotNull<boolean>(),
    enableClientNotes: always({as: Boolean}),
    isNewBrochure: always({as: (value: boolean | undefined) => value ?? true}),
  };
}
