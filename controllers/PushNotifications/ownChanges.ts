import {CompanyController} from '@/model/controllers/CompanyController';

const ECHO_WITHIN_MS = 20_000;

/** When the member has last changed each project on this device. */
const changes = new Map<string, number>();

export const resetLocalCache = () => changes.clear();

/** The server also sends a message about the member's own change to this device, which has to ignore it. */
export const ignorePushesForWorkspace = (workspaceId: string) => void changes.set(workspaceId, Date.now());

/** False right after the member's own change, and for a message of another company if `companyId` is set. */
export function isCanHandlePush(workspaceId: string, companyId?: string) {
  if (companyId && companyId !== CompanyController.getConnectedCompanyId()) return false;
  const changedAt = changes.get(workspaceId);
  changes.delete(workspaceId);
  return changedAt === undefined || Date.now() - changedAt > ECHO_WITHIN_MS;
}
