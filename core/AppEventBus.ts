import type {AppEvents, EventName} from './AppEvents';

type Listener = (payload: never) => unknown;

type Sent<Name extends EventName> = undefined extends AppEvents[Name]
  ? [payload?: AppEvents[Name]]
  : [payload: AppEvents[Name]];

const listenersOf = new Map<string, Set<Listener>>();

/** An error of one listener must not stop the others, nor the code that emits the event. */
async function call(listener: Listener, event: string, payload: unknown) {
  try {
    await listener(payload as never);
  } catch (error) {
    AppEventBus.onListenerFailure(event, error);
  }
}

export const AppEventBus = {
  instance: {
    addListener<Name extends EventName>(event: Name, listener: (payload: AppEvents[Name]) => unknown) {
      // Creates a new function for each subscription. Otherwise, two subscriptions of the same listener would be one
      // entry in the set, and removing one would end both.
      const subscriber = (payload: AppEvents[Name]) => listener(payload);
      const listeners = listenersOf.get(event) ?? new Set();
      listenersOf.set(event, listeners.add(subscriber));

      return {remove: () => void listeners.delete(subscriber)};
    },
  },

  /** Calls every listener before it returns. */
  syncEmit<Name extends EventName>(event: Name, ...[payload]: Sent<Name>) {
    const listeners = listenersOf.get(event) ?? new Set();
    for (const listener of [...listeners]) {
      if (listeners.has(listener)) void call(listener, event, payload);
    }
  },

  /** Calls the listeners after the current synchronous code. Resolves when all have been called. */
  async asyncEmit<Name extends EventName>(event: Name, ...payload: Sent<Name>) {
    await Promise.resolve();
    AppEventBus.syncEmit(event, ...payload);
  },

  /** Start-up lets `Log` report the error. This file can't import `Log`, which emits events itself. */
  onListenerFailure(event: string, error: unknown) {
    console.error(`A listener of "${event}" failed`, error);
  },
};
