import {api} from '@/core/api';

/** What the server does with a new inquiry on the member's behalf. */
export const InquiryService = {
  getAIComposerEnabled: () => api.get<{opt_in: boolean; auto_suggestion?: boolean}>('inquiry_auto_suggestion_enabled'),
  updateAIComposerData: (optIn: boolean) => api.post(`inquiry_auto_suggestion_opting/${optIn}`),
  getPriorityLeadsEnabled: () => api.get<{opt_in: boolean; hot_leads?: boolean}>('inquiry_get_hot_leads_state'),
  updatePriorityLeadsData: (optIn: boolean) => api.post(`update_hot_leads_opt_in/${optIn}`),
};
