import {isSessionChanged} from '@/core/isSessionChanged';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {notices} from '@/navigation/notices';

/** Ends the notice of an action that failed: with words, and silently when the member has gone to another business. */
export function notifyFailure(failure: unknown, text: string, onRetry?: () => unknown) {
  if (!isSessionChanged(failure)) return notices.failure(text, onRetry);
  hideInAppNotification();
  return undefined;
}
