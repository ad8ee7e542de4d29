/*
 * Keeps the template summaries of one company and loads its templates by file type, sorted by
 * title. updateFiles has to run with the company's record first, because getTemplates starts from
 * those summaries. Flow templates are requested directly and don't depend on them.
 */
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {CompanyService} from '@/model/services/CompanyService';
import {connectedCompanyId} from './connectedCompany';

type Titled = {title?: string; fileTitle?: string};
type Summaries = readonly RawRecord[];

/** `list` is the key of the templates in the company's record, and in the response to `request`. */
const kinds: Record<string, {list: string; request?: (companyId: string, templateId: string) => Promise<RawRecord>}> = {
  [WORKSPACE_FILES._INVOICE]: {list: 'invoices', request: CompanyService.getInvoices},
  [WORKSPACE_FILES._PROPOSAL]: {list: 'proposals', request: CompanyService.getProposals},
  [WORKSPACE_FILES._BROCHURE]: {list: 'brochure_templates'},
  [WORKSPACE_FILES._QUESTIONNAIRE]: {list: 'questionnaires', request: CompanyService.getQuestionnaires},
  [WORKSPACE_FILES._AGREEMENT]: {list: 'agreements', request: CompanyService.getAgreements},
};

/**
 * Holds one company at a time. The id is kept with the lists so that, after a switch, the old
 * company's summaries aren't returned for the new one.
 */
let held: {companyId?: unknown; lists: Record<string, Summaries | undefined>} = {lists: {}};

/** The summaries of the company's templates by file type, as they were when the company was last loaded. */
export const files = () => (held.companyId === connectedCompanyId() ? held.lists : {});

export function updateFiles(company: RawRecord) {
  const lists = Object.entries(kinds).map(([kind, {list}]) => [kind, company[list]]);
  held = {companyId: company._id, lists: Object.fromEntries(lists)};
}

/**
 * An empty title also falls back to the file title.
 */
const titleOf = ({title, fileTitle}: Titled) => title || fileTitle || '';
const byTitle = (a: Titled, b: Titled) => titleOf(a).localeCompare(titleOf(b));

export async function getTemplates(fileType: string): Promise<Titled[]> {
  if (fileType === WORKSPACE_FILES._FLOW) return getFlowTemplates();
  const summaries = files()[fileType];
  // This also covers a type without an entry in `kinds`, before it is looked up below.
  if (!summaries?.length) return [];
  const {list, request} = kinds[fileType];
  // Brochures have no request, so their summaries are the result.
  if (!request) return toCamelCaseKeys<Titled[]>(summaries).sort(byTitle);

  // The request needs a template id, and the first summary supplies it. The result is the list in
  // the response, or nothing if that key is missing.
  const response = await request(connectedCompanyId(), String(summaries[0]._id));
  const templates = (response[list] ?? []) as Summaries;
  return NonRealmWorkspaceFileManager.instance.updateEntities(templates, []).sort(byTitle);
}

async function getFlowTemplates() {
  return toCamelCaseKeys<Titled[]>(await CompanyService.getFlowTemplates(connectedCompanyId())).sort(byTitle);
}
