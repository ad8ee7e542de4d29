import {FeatureFlagController} from '@/core/FeatureFlagController';
import {StatsigController} from '@/core/StatsigController';

const {getABTestResultValue, getFeatureGate} = StatsigController;
const showsLeadForms = (experiment: string) => getABTestResultValue(experiment, 'showLeadForms', false);

/** By the member's own flag, or by one of the steps in which lead forms come to more members. */
export const getIsLeadFormsEnabled = () =>
  FeatureFlagController.instance.publicFlowsEnabled ||
  showsLeadForms('lead_forms_new_members') ||
  showsLeadForms('lead_forms_members') ||
  getFeatureGate('lead_forms_mobile') ||
  getFeatureGate('lead_forms_all_members');
