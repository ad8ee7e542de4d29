/*
 * Builds the web addresses that a company gives to its clients. Contact forms use the app's
 * general address with the company's `qnUrl` in the path, while gift cards use the company's own
 * website.
 */
import {NetworkController} from '@/core/NetworkController';
import {pathSegment} from '@/core/pathSegment';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';

export interface LinkedForm {
  id: string;
  title?: string | null;
}

export const contactFormLink = ({qnUrl = ''}: NonRealmCompany, {id}: LinkedForm) =>
  `${NetworkController.getQNUrl()}/widget/${pathSegment(qnUrl)}/cf_id/${pathSegment(id)}`;

export const giftCardLink = (company: NonRealmCompany, {id}: LinkedForm) =>
  `${clientAddress(company)}/giftcard/${pathSegment(id)}`;

/** The company's website: its own domain, or else its subdomain or the app's general address. */
function clientAddress({companyCustomDomains, companyUrlPrefixes, companyUrlDomain}: NonRealmCompany) {
  const ownHost = CompanyController.getActiveCustomDomain(companyCustomDomains)?.fullHostName;
  const prefix = companyUrlPrefixes?.at(-1);
  if (ownHost) return `https://${ownHost}`;
  return prefix && companyUrlDomain ? `https://${prefix}.${companyUrlDomain}` : NetworkController.getQNUrl();
}
