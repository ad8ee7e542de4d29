import {AppEventBus} from '@/core/AppEventBus';
import type {EventName, EventOf} from '@/core/AppEvents';

const counts = new Map<EventName, number>();

/** A bar may open after the event that should hide it. It notices that by the higher number, and closes. */
export const hidesOf = (event: EventName) => counts.get(event) ?? 0;

export function hideMessageBars(event: EventOf<undefined>) {
  counts.set(event, hidesOf(event) + 1);
  void AppEventBus.asyncEmit(event);
}
