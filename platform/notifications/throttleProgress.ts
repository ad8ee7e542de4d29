import type {Notifications, SystemNotification} from './types';

const BETWEEN_STEPS_MS = 1000;
/**
 * The first notifications are always shown. The upload of a small photo only sends about as many and then waits for the
 * response, so its last one must be shown.
 */
const FIRST_STEPS = 3;

/**
 * Leaves out most notifications about the progress of an upload, except for the first ones. Android ignores updates of
 * an app that sends too many of them, and the update at the end of the upload could be among these.
 */
export function throttleProgress(display: Notifications['display']): Notifications['display'] {
  const latest = new Map<string, {count: number; at: number; shown: Promise<void>}>();
  return (notification: SystemNotification) => {
    const {id, isOngoing} = notification;
    const step = latest.get(id);
    const count = step?.count ?? 0;
    if (isOngoing && step && count >= FIRST_STEPS && Date.now() - step.at < BETWEEN_STEPS_MS) return step.shown;
    const shown = display(notification);
    if (isOngoing) latest.set(id, {count: count + 1, at: Date.now(), shown});
    else latest.delete(id);
    return shown;
  };
}
