import {InAppNotification} from './InAppNotification';

const SECONDS = 3.5;

/** Tells the member how an action goes. Each notice takes the place of the one before. */
export const notices = {
  /** Stays until the next one, or until it's hidden, but at least `minSeconds`. */
  ongoing: (text: string, minSeconds = 0) => new InAppNotification().text(text).minimalDuration(minSeconds).show(),

  success: (text: string, seconds = SECONDS) =>
    new InAppNotification().text(text).success().thickBarIOS().duration(seconds).show(),

  /** For a failure that the member can do nothing about. */
  error: (text: string, seconds = SECONDS) =>
    new InAppNotification().text(text).error().thickBarIOS().duration(seconds).show(),

  /** Where more words would help nobody. */
  somethingWrong: () => notices.error('Something went wrong, please try again', 3),

  /** Can be answered. Without a retry nobody could send it away on Android, so it goes by itself. */
  failure(text: string, onRetry?: () => unknown) {
    const notice = new InAppNotification()
      .text(text)
      .constantError()
      .onCancel(() => {});
    if (onRetry) notice.onRetry(() => void onRetry());
    else notice.duration(6);
    return notice.show();
  },
};
