/*
 * Reads the inquiry of a workspace, records how the member reacts to its suggested answer, and
 * reads and sets two opt-in switches. Each switch has a getter and an updater with separate paths.
 */
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';

export interface InquiryResponse {
  inquiry_id: string;
  /** The contact form with the lead's answers. */
  questions?: {question: string; answer: string}[];
  submission_date?: string;
  /**
   * Can be null or absent, so check it before use.
   */
  auto_suggestion?: RawRecord | null;
  error_message?: string;
}

export const InquiryService = {
  getInquiryDataById: async (workspaceId: string) =>
    api.get<InquiryResponse>(`fetch_inquiry_by_workspace/${pathSegment(workspaceId)}`),

  // Sends the reaction alone. Its reason is a separate request,
  // `saveAutoSuggestionReactionReason`, tied to it by the suggestion's id.
  updateReactionToAIResponse: async (suggestionId: string, reaction: 'like' | 'dislike') =>
    api.post(`inquiry_auto_suggestion_reaction/${pathSegment(suggestionId)}/${reaction}`),
  saveAutoSuggestionReactionReason: (suggestion_id: string, reaction_text: string) =>
    api.post('inquiry_auto_suggestion_reaction_text', {suggestion_id, reaction_text}),

  getAIComposerEnabled: () => api.get<{opt_in: boolean; auto_suggestion?: boolean}>('inquiry_auto_suggestion_enabled'),
  // The boolean becomes the last part of the path, as the word true or false.
  updateAIComposerData: (optIn: boolean) => api.post(`inquiry_auto_suggestion_opting/${optIn}`),
  getPriorityLeadsEnabled: () => api.get<{opt_in: boolean; hot_leads?: boolean}>('inquiry_get_hot_leads_state'),
  updatePriorityLeadsData: (optIn: boolean) => api.post(`update_hot_leads_opt_in/${optIn}`),
};
