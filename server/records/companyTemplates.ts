/*
 * Finds a company's classic templates and groups them by type, under the keys that the company's
 * response uses. A type that isn't in TEMPLATE_LISTS gets no list.
 */
import type {Records} from '../storage/Records';
import {classicFileResponse} from './classicFileResponse';
import {type ClassicFileType, classicFiles} from './classicFiles';

/** The key under which a company's response lists the templates of each type. */
export const TEMPLATE_LISTS: Partial<Record<ClassicFileType, string>> = {
  invoice: 'invoices',
  proposal: 'proposals',
  agreement: 'agreements',
  questionnaire: 'questionnaires',
  brochure: 'brochure_templates',
};

/**
 * A null couple_card_id is what separates templates from the other classic files of the company.
 */
export const classicTemplatesOf = (records: Records, company_id: string, file_type: string) =>
  records
    .all(classicFiles, {company_id, couple_card_id: null, file_type})
    .map(file => classicFileResponse(records, file));

/**
 * Gives an object such as {invoices: [...], proposals: [...]}, to be spread into a response. A
 * type without templates still has its key, with an empty list.
 */
export const allClassicTemplatesOf = (records: Records, company_id: string) =>
  Object.fromEntries(
    Object.entries(TEMPLATE_LISTS).map(([type, list]) => [list, classicTemplatesOf(records, company_id, type)]),
  );
