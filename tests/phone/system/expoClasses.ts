/**
 * Keeps listeners per event name and calls them when the event is emitted; the module and shared
 * object classes inherit this. Each event has a set, so adding the same function twice calls it
 * once. Emitting goes through a copy of the set, so listeners may add or remove others meanwhile
 * without changing the current round.
 */
type Listener = (...given: unknown[]) => void;

/** The native base classes that the Expo packages extend. */
export class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const all = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, all.add(listener));
    return {remove: () => void all.delete(listener)};
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...given: unknown[]) {
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener(...given);
  }
  listenerCount(event: string) {
    return this.listeners.get(event)?.size ?? 0;
  }
}

export class NativeModule extends EventEmitter {}

export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {
  nativeRefType = 'unknown';
}
