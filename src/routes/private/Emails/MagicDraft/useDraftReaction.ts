/*
 * Keeps the rating that is shown separate from the rating that was last saved, and returns the
 * handlers for both thumbs. A tap is tracked and shown first, then sent, and the follow-up runs
 * only after the request succeeds.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {InquiryService} from '@/model/services/InquiryService';
import {notices} from '@/navigation/notices';
import type {AutoSuggestion} from '@/stores/InquiryStore';
import {trackDraft} from './trackDraft';

/** The member's rating of a draft. It's shown at once. If it can't be saved, the previous rating is shown again. */
export function useDraftReaction({id = '', reaction: known = 'initial'}: AutoSuggestion) {
  const [reaction, setReaction] = useState(known);
  // The value to return to after a failure. It's a ref because a change to it needs no render.
  const saved = useRef(known);

  const react = async (value: 'like' | 'dislike', name: string, onSaved: () => unknown) => {
    trackDraft(ANALYTICS_EVENT_NAMES._ACTION, name);
    setReaction(value);
    try {
      await InquiryService.updateReactionToAIResponse(id, value);
      // Moves only after the server has accepted the rating. If a like was saved and a later
      // dislike fails, the member sees the like again.
      saved.current = value;
      onSaved();
    } catch {
      setReaction(saved.current);
      notices.error('An error occurred, please try again!', 4);
    }
  };

  return {
    reaction,
    onPressThumbsUp: () =>
      void react('like', 'ai_composer_thumbs_up', () =>
        notices.success('Thanks for your feedback!\nSo thrilled you liked the results, thanks!', 4),
      ),
    // A saved dislike opens a further sheet instead of a thank-you notice.
    onPressThumbsDown: () =>
      void react('dislike', 'ai_composer_thumbs_down', () => InquiryNavigator.showThumbsDownActionSheet(id)),
  };
}
