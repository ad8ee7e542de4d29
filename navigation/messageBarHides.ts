import {AppEventBus} from '@/core/AppEventBus';

const counts = new Map<string, number>();

/** How often the bars that listen to this event were told to hide. A bar that opens too late to hear it can tell. */
export const hidesOf = (event: string) => counts.get(event) ?? 0;

export function hideMessageBars(event: string) {
  counts.set(event, hidesOf(event) + 1);
  void AppEventBus.asyncEmit(event);
}
