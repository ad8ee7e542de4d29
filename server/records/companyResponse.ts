/*
 * Assembles what the app receives about a business. companyCore joins the record with its team,
 * and companyResponse adds the images, assets, email templates, packages, folders and file
 * templates, each fetched by the company's id.
 */
import {ownTimezone} from '@/core/date/ownTimezone';
import type {Records} from '../storage/Records';
import type {Company} from './companies';
import {allClassicTemplatesOf} from './companyTemplates';
import {acquaintanceOf} from './contacts';
import {emailTemplates} from './emailTemplates';
import {folders} from './folders';
import {imageUrl} from './imageUrl';
import {packages} from './packages';
import {smartFileResponse} from './smartFileResponse';
import {smartFiles} from './smartFiles';
import {users} from './users';

/** The company with its team members, but without its library and templates. */
export function companyCore(records: Records, company: Company) {
  // These three are taken out because they don't go out as stored: the owner's id becomes a whole
  // person, and companyResponse puts the images and assets back.
  const {cover_images, company_assets, owner_id, ...core} = company;
  const teamIds = company.user_permissions.map(({user_id}) => user_id);
  // Each person is seen through this company's own contact data. The owner is then searched in
  // this list, so an owner without an entry in user_permissions would come out as undefined.
  const team_members = records.several(users, teamIds).map(user => acquaintanceOf(records, user, company._id));
  return {
    ...core,
    default_timezone: ownTimezone(new Date()) ?? core.default_timezone,
    owner: team_members.find(({_id}) => _id === owner_id),
    team_members,
  };
}

/**
 * A cover image keeps a URL that is stored with it and gets a calculated one only if there is
 * none.
 */
export function companyResponse(records: Records, company: Company) {
  return {
    ...companyCore(records, company),
    cover_images: company.cover_images.map(image => ({...image, url: image.url ?? imageUrl(image)})),
    company_assets: company.company_assets,
    vendor_emails: records.all(emailTemplates, {company_id: company._id}),
    ...allClassicTemplatesOf(records, company._id),
    vendor_packages: records.all(packages, {company_id: company._id}),
    folders: records.all(folders, {company_id: company._id}, {sortBy: 'order'}),
    flows: records
      .all(smartFiles, {company_id: company._id, flow_type: 'flow_template'})
      .map(file => smartFileResponse(records, file)),
  };
}
