/*
 * Hands each emitted event to the listeners of its name, synchronously and in the order in which
 * they subscribed. `bindComponent` builds on `subscribe` and passes a screen only the events with
 * its own id.
 */
import type {BoundScreen, EventRegistry as Contract, NavigationEvents} from '@/platform/navigation/types';

type Listener<Name extends keyof NavigationEvents> = (payload: NavigationEvents[Name]) => void;

export class EventRegistry implements Contract {
  private readonly listeners = new Map<keyof NavigationEvents, Set<Listener<never>>>();
  private hasLaunched = false;

  subscribe<Name extends keyof NavigationEvents>(event: Name, listener: Listener<Name>) {
    const listeners = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, listeners.add(listener));
    // "launched" is remembered, so a listener that subscribes too late for it is called at once.
    if (event === 'launched' && this.hasLaunched) listener(undefined as NavigationEvents[Name]);
    return () => void listeners.delete(listener);
  }

  bindComponent(screen: BoundScreen) {
    const isMine = ({componentId}: {componentId: string}) => componentId === screen.props.componentId;
    const subscriptions = [
      this.subscribe('appeared', event => isMine(event) && screen.componentDidAppear?.()),
      this.subscribe('disappeared', event => isMine(event) && screen.componentDidDisappear?.()),
      this.subscribe('buttonPressed', event => isMine(event) && screen.navigationButtonPressed?.(event)),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }

  emit<Name extends keyof NavigationEvents>(event: Name, payload: NavigationEvents[Name]) {
    if (event === 'launched') this.hasLaunched = true;
    // The copy fixes who is called: a listener added during the round waits for the next event,
    // and one removed during it still gets this one.
    for (const listener of [...(this.listeners.get(event) ?? [])]) (listener as Listener<Name>)(payload);
  }
}
