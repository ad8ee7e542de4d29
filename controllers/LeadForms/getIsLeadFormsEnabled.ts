import {FeatureFlagController} from '@/core/FeatureFlagController';
import {StatsigController} from '@/core/StatsigController';

/** By the member's own flag, or by the gate that opens lead forms to more members step by step. */
export const getIsLeadFormsEnabled = () =>
  FeatureFlagController.instance.publicFlowsEnabled || StatsigController.getFeatureGate('lead_forms_mobile');
