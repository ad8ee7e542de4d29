import {CompanyController} from '@/model/controllers/CompanyController';

const ECHO_WITHIN_MS = 20_000;

/** When the member has last changed a project here. */
const changes = new Map<string, number>();

export const resetLocalCache = () => changes.clear();

/** The server tells all of the member's phones, this one too. */
export const ignorePushesForWorkspace = (workspaceId: string) => void changes.set(workspaceId, Date.now());

/** Not for the first message after an own change, nor for one of another business, where `companyId` is given. */
export function isCanHandlePush(workspaceId: string, companyId?: string) {
  if (companyId && companyId !== CompanyController.getConnectedCompanyId()) return false;
  const changedAt = changes.get(workspaceId);
  changes.delete(workspaceId);
  return changedAt === undefined || Date.now() - changedAt > ECHO_WITHIN_MS;
}
