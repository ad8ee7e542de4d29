import {COMPANY_TYPES} from '@/constants/DomainConstants/COMPANY_TYPES';
import type {ContactFields} from '@/controllers/Contacts/contactForm';
import type {PresetUser} from '@/controllers/Contacts/userSheets';
import type {EveryKey} from '@/core/EveryKey';
import type {ContactDetails} from '@/stores/ClientWorkspaceStore';

export const nameOf = ({firstName, lastName}: ContactDetails = {}) => [firstName, lastName].filter(Boolean).join(' ');

export function personOf(contact: ContactDetails): ContactFields {
  const {clientId: id, email, phoneNumber, address, notes, systemUserType} = contact;
  const {companyName, companyType, websiteUrl} = contact;
  const companyTypeName = COMPANY_TYPES.find(({type}) => type === companyType)?.displayName ?? companyType;
  const company = companyName ? {companyName, companyType, companyTypeName, websiteUrl} : {};
  const fullName = nameOf(contact);
  const person = {id, fullName, email, phoneNumber, address, notes, company} satisfies EveryKey<
    Omit<ContactFields, 'systemUserType' | 'isClient'>
  >;
  return {...person, ...(systemUserType && {systemUserType})};
}

/**
 * Returns a person with the latest details of their contact. If the contact has no company, a collaborator keeps the
 * company that they have in their own Quillnest account.
 */
export function withDetails(user: PresetUser, contact: ContactDetails): PresetUser {
  const person = personOf(contact);
  const hasOwnCompany = !contact.companyName && !user.isClient();
  return {...user, ...person, name: person.fullName, company: hasOwnCompany ? user.company : person.company};
}
