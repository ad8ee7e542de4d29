import {isSessionChanged} from '@/core/isSessionChanged';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {notices} from '@/navigation/notices';

/** If the member has signed out or switched the company, only hides the notice of the action. */
export function notifyFailure(failure: unknown, text: string, onRetry?: () => unknown) {
  if (!isSessionChanged(failure)) return notices.failure(text, onRetry);
  hideInAppNotification();
  return undefined;
}
