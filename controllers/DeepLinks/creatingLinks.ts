import {EVENT} from '@/constants/AppConstants/EVENT';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {AlternateOnboardingController} from '@/controllers/Onboarding/AlternateOnboardingController';
import {createBasicTemplateById} from '@/controllers/SmartFiles/createBasicTemplateById';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {generateAndStoreFlowEnt} from '@/model/controllers/flow/lookup';
import {UserController} from '@/model/controllers/UserController';
import {FlowService} from '@/model/services/FlowService';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {rootStore} from '@/stores/rootStore';
import type {IncomingLink} from './LinkHandler';

/** For members who have signed up outside the app: opens the sign-up's test file, with services for their industry. */
export async function startBranding() {
  try {
    await AlternateOnboardingController.getCompanyServiceList();
    const {type, companyTypeName, brandColor} = UserController.getConnectedCompany() ?? {};
    if (!type) throw new Error('no business');
    rootStore.alternateOnboardingStore.setAlternateOnboardingData({
      industry: {type, displayName: companyTypeName ?? ''},
      ...(brandColor && {brandColor}),
      // The last step uploads `brandLogo`. One from an earlier attempt would replace the company's newer logo.
      sendTestFlowStep: 1,
      brandLogo: undefined,
      onboardingTemplate: undefined,
      onboardingSmartFile: undefined,
    });
    AlternateOnboardingController.setCompanyServicesByIndustry();
    await LoginNavigation.openSendTestFlowScreen();
    return true;
  } catch (error) {
    Log.log('BrandingHandler error', error);
    return false;
  }
}

export async function createFromTemplate({DLSubValue}: IncomingLink) {
  try {
    return await createBasicTemplateById({sourceFlowId: DLSubValue ?? buildConfiguration.basicTemplateId});
  } catch (error) {
    Log.log('CreateBasicTemplateHandler error', error);
    return false;
  }
}

/** Creates a project with a smart file for a member who has opened the link of a marketing campaign. */
export async function createFromMarketing({DLSubValue = ''}: IncomingLink) {
  // This value becomes part of the URL of a request with the member's credentials.
  if (!/^[\w.-]+$/.test(DLSubValue)) return false;
  LoadingViewController.showLoading();
  try {
    const {id, workspaceId} = generateAndStoreFlowEnt(await FlowService.createProjectAndSmartFile(DLSubValue));
    await showFlow({
      flowId: id,
      workspaceId: workspaceId as string,
      isOpeningStandaloneFile: true,
      isModal: true,
      hideAttachButton: false,
    });
    void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
    return true;
  } catch (error) {
    Log.log('createProjectAndSmartFile error: ', error);
    return false;
  } finally {
    LoadingViewController.dismissLoading();
  }
}
