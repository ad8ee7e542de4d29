import {InAppNotification} from './InAppNotification';

const SECONDS = 3.5;

/** Each message replaces the previous one. */
export const notices = {
  /** Stays until the next message or until it's hidden. `hide` waits until `minSeconds` have passed. */
  ongoing: (text: string, minSeconds = 0) => new InAppNotification().text(text).minimalDuration(minSeconds).show(),

  success: (text: string, seconds = SECONDS) =>
    new InAppNotification().text(text).success().thickBarIOS().duration(seconds).show(),

  /** For a failure after which the member can do nothing. */
  error: (text: string, seconds = SECONDS) =>
    new InAppNotification().text(text).error().thickBarIOS().duration(seconds).show(),

  /** For failures that the app can't explain. */
  somethingWrong: () => notices.error('Something went wrong, please try again', 3),

  /** Without `onRetry` the message has no button on Android that would close it, so it closes after six seconds. */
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
