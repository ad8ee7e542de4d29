import {AppEventBus} from '@/core/AppEventBus';
import type {EventName, EventOf} from '@/core/AppEvents';

const counts = new Map<EventName, number>();

/**
 * How often this event was sent to hide a message bar. A bar may open after the event that should hide it; it notices
 * that by the higher number, and closes.
 */
export const hidesOf = (event: EventName) => counts.get(event) ?? 0;

export function hideMessageBars(event: EventOf<undefined>) {
  counts.set(event, hidesOf(event) + 1);
  void AppEventBus.asyncEmit(event);
}
