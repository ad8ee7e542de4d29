import {isOutdated} from '@/core/isOutdated';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {notices} from '@/navigation/notices';

/** Ends the notice of an action that failed: with words, and silently when the member has gone to another business. */
export function tellFailure(failure: unknown, text: string, onRetry?: () => unknown) {
  if (!isOutdated(failure)) return notices.failure(text, onRetry);
  hideInAppNotification();
  return undefined;
}
