import type {Notifications, SystemNotification} from './types';

const BETWEEN_STEPS_MS = 1000;
/** A small photo is on the line after so many, and then waits for the answer: the last of them has to stay. */
const FIRST_STEPS = 3;

/**
 * Leaves out steps of what still goes on, but for its first ones. Android drops the changes of an app that makes many of
 * them, and the end of an upload would be among these.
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
