/*
 * Combines a stored user with the company they are working in into one response object. The user's
 * fields are spread first, so the computed fields after them replace stored ones of the same name.
 */
import type {Records} from '../storage/Records';
import {brandOf, type Company, companies} from './companies';
import {companyCore} from './companyResponse';
import {initialsOf, type User} from './users';

/** Enough digits for a member to recognize the phone number to which codes are sent. */
export const lastDigits = (phoneNumber?: string) => phoneNumber?.slice(-4);

/**
 * Without a company, company is null, company_id is undefined and is_company_owner is false. A
 * phone number "5550001234" becomes "1234".
 */
export function memberResponse(records: Records, user: User, company: Company | undefined) {
  return {
    ...user,
    phone_number_for_two_factor_auth: lastDigits(user.phone_number_for_two_factor_auth),
    initials: initialsOf(user),
    company_id: company?._id,
    company: company ? {...companyCore(records, company), account: user.account} : null,
    companies: user.company_ids.map(id => brandOf(records.get(companies, id) as Company)),
    is_company_owner: company?.owner_id === user._id,
    user_ui_persistences: user.user_ui_persistences ?? [],
    email_signatures: user.email_signatures ?? [],
  };
}
