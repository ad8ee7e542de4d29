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

/** The shortest time for which the loading overlay is shown, in total and after the company has loaded. */
const COVER_MS = 3000;
const COVER_AFTER_WORK_MS = 500;

let last: Promise<unknown> = Promise.resolve();

export const MultiBrandController = {
  /** A push message may start a switch while another one is running. They run one after the other. */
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
  else refreshSomeWorkspace(); // on an iPhone, open projects stay open

  await afterAnimations();
  await wait(Math.max(COVER_MS - (Date.now() - startedAt), COVER_AFTER_WORK_MS));
  LoadingViewController.dismissLoading();
}
