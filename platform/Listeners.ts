/** A function may unsubscribe while it is being called. */
export class Listeners<Value> {
  private readonly listeners = new Set<(value: Value) => void>();

  readonly subscribe = (listener: (value: Value) => void) => {
    const own = (value: Value) => listener(value);
    this.listeners.add(own);
    return () => void this.listeners.delete(own);
  };

  emit(value: Value) {
    for (const listener of [...this.listeners]) listener(value);
  }
}
