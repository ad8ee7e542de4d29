import {AppEventBus} from '@/core/AppEventBus';
import type {EventName, EventOf} from '@/core/AppEvents';

const counts = new Map<EventName, number>();

/** How often the bars that listen to this event were told to hide. A bar that opens too late to hear it can tell. */
export const hidesOf = (event: EventName) => counts.get(event) ?? 0;

export function hideMessageBars(event: EventOf<undefined>) {
  counts.set(event, hidesOf(event) + 1);
  void AppEventBus.asyncEmit(event);
}
