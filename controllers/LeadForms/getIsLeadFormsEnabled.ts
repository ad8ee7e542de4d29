import {FeatureFlagController} from '@/core/FeatureFlagController';
import {StatsigController} from '@/core/StatsigController';

const {getABTestResultValue, getFeatureGate} = StatsigController;
const showsLeadForms = (experiment: string) => getABTestResultValue(experiment, 'showLeadForms', false);

/** Lead forms are released to more and more members: by a flag of the member, by experiments or by feature gates. */
export const getIsLeadFormsEnabled = () =>
  FeatureFlagController.instance.publicFlowsEnabled ||
  showsLeadForms('lead_forms_new_members') ||
  showsLeadForms('lead_forms_members') ||
  getFeatureGate('lead_forms_mobile') ||
  getFeatureGate('lead_forms_all_members');
