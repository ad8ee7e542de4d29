import type {Notifications, SystemNotification} from './types';

const BETWEEN_STEPS_MS = 1000;

/**
 * Leaves out steps of what still goes on, but for its first. Android drops the changes of an app that makes many of them,
 * and the end of an upload would be among these.
 */
export function spareSteps(display: Notifications['display']): Notifications['display'] {
  const latest = new Map<string, {at: number; shown: Promise<void>}>();
  return (notification: SystemNotification) => {
    const {id, isOngoing} = notification;
    const step = latest.get(id);
    if (isOngoing && step && Date.now() - step.at < BETWEEN_STEPS_MS) return step.shown;
    const shown = display(notification);
    if (isOngoing) latest.set(id, {at: Date.now(), shown});
    else latest.delete(id);
    return shown;
  };
}
