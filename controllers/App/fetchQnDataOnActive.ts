import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import type {RawRecord} from '@/model/entities/base/RawRecord';

let isProjectRefreshSkipped = false;

/** A tap on a notice opens a project by itself: the next rebuild leaves the open one alone. */
export function setIsIgnoreAppStateChange(isIgnored: boolean) {
  isProjectRefreshSkipped = isIgnored;
}

async function refreshOpenProject() {
  if (!isProjectRefreshSkipped) void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
  isProjectRefreshSkipped = false;
}

async function refreshSignatures() {
  const signatures = (await UserController.instance.getAllEmailSignatures())?.email_signatures as
    | RawRecord[]
    | undefined;
  if (signatures?.length) UserController.instance.setEmailSignatures(signatures);
}

/** Fetches the member's data again when their record is gone, as after a change of company. */
export async function fetchQnDataOnActive(fullUserFirst = false, rethrow = false, forceCompany = false) {
  if (UserController.instance.getConnectedUser(true)) return;

  const user = UserController.instance;
  const steps: [string, () => unknown][] = [
    ['company', () => CompanyController.onActive(forceCompany)],
    ['open project', refreshOpenProject],
    ['e-mail signatures', refreshSignatures],
  ];
  if (fullUserFirst) steps.unshift(['full user', () => user.refreshConnectedUser(true)]);
  else steps.push(['user', () => user.refreshConnectedUser()]);

  for (const [name, step] of steps) {
    try {
      await step();
    } catch (error) {
      Log.error(`fetchQnDataOnActive ${name}`, error);
      if (rethrow) throw error;
    }
  }
}
