import type {AppEvents, EventName} from './AppEvents';

type Listener = (payload: never) => unknown;

type Sent<Name extends EventName> = undefined extends AppEvents[Name]
  ? [payload?: AppEvents[Name]]
  : [payload: AppEvents[Name]];

const listenersOf = new Map<string, Set<Listener>>();

/** Its failure is its own: the announcer goes on, and the other listeners still hear. */
async function call(listener: Listener, event: string, payload: unknown) {
  try {
    await listener(payload as never);
  } catch (error) {
    AppEventBus.onListenerFailure(event, error);
  }
}

/** The one channel on which controllers, services and screens announce changes to each other. */
export const AppEventBus = {
  instance: {
    addListener<Name extends EventName>(event: Name, listener: (payload: AppEvents[Name]) => unknown) {
      // A function of its own, so that each subscription ends alone.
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

  /** Calls the listeners once the current step has finished, and settles when all have been called. */
  async asyncEmit<Name extends EventName>(event: Name, ...payload: Sent<Name>) {
    await Promise.resolve();
    AppEventBus.syncEmit(event, ...payload);
  },

  /** The log speaks on this bus itself, so start-up hands it over. */
  onListenerFailure(event: string, error: unknown) {
    console.error(`A listener of "${event}" failed`, error);
  },
};
