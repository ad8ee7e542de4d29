import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {wait} from '@/core/wait';
import {CompanyController} from '@/model/controllers/CompanyController';
import {refreshSomeWorkspace} from '@/model/controllers/workspace/focus';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {afterAnimations} from '@/platform/animation/afterAnimations';
import {IS_ANDROID} from '@/platform/device';
import {enterCompany} from './enterCompany';

/** How long the cover stays at least, from its start and after the work. */
const COVER_MS = 3000;
const COVER_AFTER_WORK_MS = 500;

let last: Promise<unknown> = Promise.resolve();

/** Takes the member over to another of their businesses. */
export const MultiBrandController = {
  /** A push message may ask for a switch while one is running: they run one after the other. */
  switchCompanyBrand(companyId: string) {
    const running = last.then(() => switchTo(companyId));
    last = running.catch(() => undefined);
    return running;
  },
};

async function switchTo(companyId: string) {
  Log.log('switchCompanyBrand start', companyId);
  const name = CompanyController.getCompanyById(companyId)?.name;
  const title = name ? {title: 'Switching to', titleSecondLine: name} : {title: 'Switching Company'};
  LoadingViewController.showLoading({
    layout: 'B',
    ...title,
    titleSecondLineStyle: {fontWeight: 'bold'},
  });
  const startedAt = Date.now();

  try {
    await enterCompany(companyId);
  } catch (error) {
    LoadingViewController.dismissLoading();
    throw error;
  }
  void AppEventBus.asyncEmit(EVENT.COMPANY._SWITCH, {companyId});
  if (IS_ANDROID) await NavigationAdapter.dismissAllModals(`MultibrandController${Date.now()}`, 'MultibrandController');
  else refreshSomeWorkspace(); // an iPhone leaves projects open

  await afterAnimations();
  await wait(Math.max(COVER_MS - (Date.now() - startedAt), COVER_AFTER_WORK_MS));
  LoadingViewController.dismissLoading();
}
