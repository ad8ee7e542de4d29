import {HTTPMethods} from '@/constants/HTTPMethods';
import {NetworkController} from '@/core/NetworkController';

const get = <Answer>(path: string) =>
  NetworkController.authenticatedRequest<Answer>(`/api/v2/${path}`, HTTPMethods._GET);
const post = (path: string) => NetworkController.authenticatedRequest(`/api/v2/${path}`, HTTPMethods._POST);

/** What the server does with a new inquiry on the member's behalf. */
export const InquiryService = {
  getAIComposerEnabled: () => get<{opt_in: boolean; auto_suggestion?: boolean}>('inquiry_auto_suggestion_enabled'),
  updateAIComposerData: (optIn: boolean) => post(`inquiry_auto_suggestion_opting/${optIn}`),
  getPriorityLeadsEnabled: () => get<{opt_in: boolean; hot_leads?: boolean}>('inquiry_get_hot_leads_state'),
  updatePriorityLeadsData: (optIn: boolean) => post(`update_hot_leads_opt_in/${optIn}`),
};
