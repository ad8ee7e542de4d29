/*
 * Gives a new business its first smart files: one live lead form and its own copy of each gallery
 * template, linked to the template by `source_flow_id` and themed with the business's color.
 */
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import type {Company} from './companies';
import {newLeadForm} from './newLeadForm';
import {blankCopy, newSmartFile} from './newSmartFile';
import {type SmartFile, smartFiles} from './smartFiles';

export const GALLERY_COMPANY_ID = idOf('Quillnest');

/**
 * The accent color for flows wins; the brand color is used if that one is null or undefined.
 */
export const themeOf = ({flow_accent_color, brand_color}: Company) => ({
  styles: {accent_color: flow_accent_color ?? brand_color},
});

/**
 * `blankCopy` is spread last, so a field that it returns replaces the one set above it.
 */
export const addTemplateCopy = (records: Records, company: Company, source: SmartFile) =>
  records.put(
    smartFiles,
    newSmartFile({
      title: source.title,
      company_id: company._id,
      flow_type: 'flow_template',
      source_flow_id: source._id,
      theme: themeOf(company),
      thumbnail_image: source.thumbnail_image,
      ...blankCopy(source),
    }),
  );

/** Without these files, a new business could neither get an inquiry nor send a contract: the app can't create them. */
export function addStarterFiles(records: Records, company: Company) {
  const form = newLeadForm({
    title: 'Project inquiry',
    company_id: company._id,
    public_flow_status: 'live',
    first_published_at: new Date().toISOString(),
  });
  records.put(smartFiles, form);
  const templates = records.all(smartFiles, {company_id: GALLERY_COMPANY_ID, is_in_gallery: true});
  for (const template of templates) addTemplateCopy(records, company, template);
}
