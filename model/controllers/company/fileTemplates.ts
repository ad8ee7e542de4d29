import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {CompanyService} from '@/model/services/CompanyService';
import {connectedCompanyId} from './connectedCompany';

type Titled = {title?: string};
type Kind = keyof ReturnType<typeof listsOf>;

const listsOf = (company: RawRecord) => ({
  [WORKSPACE_FILES._INVOICE]: company.invoices as RawRecord[] | undefined,
  [WORKSPACE_FILES._PROPOSAL]: company.proposals as RawRecord[] | undefined,
  [WORKSPACE_FILES._BROCHURE]: company.brochure_templates as RawRecord[] | undefined,
  [WORKSPACE_FILES._QUESTIONNAIRE]: company.questionnaires as RawRecord[] | undefined,
  [WORKSPACE_FILES._AGREEMENT]: company.agreements as RawRecord[] | undefined,
});

/** The calls that answer with the whole templates of a kind, and the key under which they come. */
const calls = {
  [WORKSPACE_FILES._INVOICE]: [CompanyService.getInvoices, 'invoices'],
  [WORKSPACE_FILES._PROPOSAL]: [CompanyService.getProposals, 'proposals'],
  [WORKSPACE_FILES._QUESTIONNAIRE]: [CompanyService.getQuestionnaires, 'questionnaires'],
  [WORKSPACE_FILES._AGREEMENT]: [CompanyService.getAgreements, 'agreements'],
} as const;

let held: {companyId?: unknown; lists: Partial<ReturnType<typeof listsOf>>} = {lists: {}};

/** The summaries that the last refresh of a business brought. */
export const files = () => (held.companyId === connectedCompanyId() ? held.lists : {});

export function updateFiles(company: RawRecord) {
  held = {companyId: company._id, lists: listsOf(company)};
}

const byTitle = (a: Titled, b: Titled) => (a.title ?? '').localeCompare(b.title ?? '');

/** The business's own templates of a kind, sorted by title. */
export async function getTemplates(fileType: string) {
  if (fileType === WORKSPACE_FILES._FLOW) return getFlowTemplates();
  const summaries = files()[fileType as Kind];
  if (!summaries?.length) return [];
  if (fileType === WORKSPACE_FILES._BROCHURE) return toCamelCaseKeys<Titled[]>(summaries).sort(byTitle);

  const [request, fieldName] = calls[fileType as keyof typeof calls];
  const answer = await request(connectedCompanyId(), summaries[0]._id as string);
  return NonRealmWorkspaceFileManager.instance
    .updateEntities((answer[fieldName] ?? []) as RawRecord[], [])
    .sort(byTitle);
}

async function getFlowTemplates() {
  return toCamelCaseKeys<Titled[]>(await CompanyService.getFlowTemplates(connectedCompanyId())).sort(byTitle);
}
