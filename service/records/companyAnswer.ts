/*
 * Turns a stored business into what is sent out, in a short form and a whole one that builds on
 * it. People are looked up by their ids, and templates, packages, folders and flows by the id of
 * the business; nothing is written.
 */
import type {Records} from '../storage/Records';
import type {Company} from './companies';
import {allClassicTemplatesOf} from './companyTemplates';
import {emailTemplates} from './emailTemplates';
import {folders} from './folders';
import {packages} from './packages';
import {pictureAddress} from './pictureAddress';
import {smartFileAnswer} from './smartFileAnswer';
import {smartFiles} from './smartFiles';
import {personWithId} from './users';

/** A business with its team, without its library and templates. */
export function companyCore(records: Records, company: Company) {
  // What is named here stays out of the core, and every other field passes through, so a new field
  // of a business shows up in both answers unless it is added here.
  const {cover_images, company_assets, owner_id, ...core} = company;
  return {
    ...core,
    owner: personWithId(records, owner_id, company._id),
    team_members: company.user_permissions.map(({user_id}) => personWithId(records, user_id, company._id)),
  };
}

/** The whole business, as its members see it. */
export function companyAnswer(records: Records, company: Company) {
  // Puts back the pictures and assets that the core leaves out. A picture's own url wins over the
  // derived address.
  return {
    ...companyCore(records, company),
    cover_images: company.cover_images.map(image => ({...image, url: image.url ?? pictureAddress(image)})),
    company_assets: company.company_assets,
    vendor_emails: records.all(emailTemplates, {company_id: company._id}),
    ...allClassicTemplatesOf(records, company._id),
    vendor_packages: records.all(packages, {company_id: company._id}),
    folders: records.all(folders, {company_id: company._id}, {sortBy: 'order'}),
    flows: records
      .all(smartFiles, {company_id: company._id, flow_type: 'flow_template'})
      .map(file => smartFileAnswer(records, file)),
  };
}
