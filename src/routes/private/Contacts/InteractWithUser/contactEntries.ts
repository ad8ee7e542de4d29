/*
 * Translates between a contact and the flat entries of its form, and checks those entries.
 * `entriesOf` fills the form, `validate` reports what is wrong with it and `contactOf` merges it
 * back into the contact. The merge calls `entriesOf` again to find out what was changed, so both
 * directions must treat missing values alike.
 */
import type {ContactFields, ContactFormData} from '@/controllers/Contacts/contactForm';
import {emailError} from '@/controllers/Login/emailError';
import type {FormErrors} from '@/src/app/Components/fields/useFormState';

export interface ContactEntries {
  fullName: string;
  email: string;
  phoneNumber: string;
  address: string;
  notes: string;
  companyName: string;
  companyType: string;
  companyTypeName: string;
  websiteUrl: string;
}

/**
 * Missing values become '', so that a field left blank later compares as unchanged.
 */
export const entriesOf = ({company, ...contact}: ContactFields): ContactEntries => ({
  fullName: contact.fullName ?? '',
  email: contact.email ?? '',
  phoneNumber: contact.phoneNumber ?? '',
  address: contact.address ?? '',
  notes: contact.notes ?? '',
  companyName: company?.companyName ?? '',
  companyType: company?.companyType ?? '',
  companyTypeName: company?.companyTypeName ?? '',
  websiteUrl: company?.websiteUrl ?? '',
});

/**
 * These entries are flat in the form but belong under `company` in the contact. A company field
 * missing from this list would be saved beside it instead.
 */
const OF_COMPANY: (keyof ContactEntries)[] = ['companyName', 'companyType', 'companyTypeName', 'websiteUrl'];

/**
 * A stored role wins over `isClient`. With neither, the contact counts as a client.
 */
const kindOf = ({systemUserType, isClient}: ContactFields) =>
  systemUserType ?? (isClient && !isClient() ? 'vendor' : 'client');

/** Leaves out fields that the app hasn't loaded and the member hasn't changed, so that the server keeps them. */
export function contactOf(entries: ContactEntries, contact: ContactFields, type: ContactFormData['type']) {
  const before = entriesOf(contact);
  // A missing phone number left blank is '' on both sides and is dropped. Clearing "555" is a
  // change, so '' is saved.
  const names = (Object.keys(entries) as (keyof ContactEntries)[]).filter(name => entries[name] !== before[name]);
  const pick = (isOfCompany: boolean) =>
    Object.fromEntries(
      names.filter(name => OF_COMPANY.includes(name) === isOfCompany).map(name => [name, entries[name]]),
    );
  // The changed entries are spread last so that they win over the old values. A type chosen in the
  // form also wins over the contact's present role.
  return {
    ...contact,
    ...pick(false),
    company: {...contact.company, ...pick(true)},
    systemUserType: type ? (type === 'Collaborator' ? 'vendor' : 'client') : kindOf(contact),
  };
}

interface Rules {
  /** A member cannot be their own contact. */
  ownEmail?: string | null;
  /**
   * When false, a company is still checked as soon as its name, type name or website is filled in.
   */
  isCompanyNeeded: boolean;
}

export function validate(entries: ContactEntries, {ownEmail, isCompanyNeeded}: Rules) {
  const {fullName, email, companyName, companyTypeName, websiteUrl} = entries;
  const errors: FormErrors<ContactEntries> = {};

  // One message per field: the length is checked only if there is a name. "Al" fails, "Ada"
  // passes.
  if (!fullName) errors.fullName = 'Please enter a title';
  else if (fullName.length < 3) errors.fullName = 'Minimum length of 3';

  if (!email) errors.email = 'Please enter an email';
  else if (email === ownEmail) errors.email = 'Cannot use your own email';
  else if (emailError(email)) errors.email = emailError(email);

  // A company needs both a name and a type. Without any company field, neither is needed.
  if (isCompanyNeeded || companyName || companyTypeName || websiteUrl) {
    if (!companyName) errors.companyName = 'Company name missing';
    if (!companyTypeName) errors.companyTypeName = 'Company type missing';
  }
  // An empty object means that the entries are valid.
  return errors;
}
