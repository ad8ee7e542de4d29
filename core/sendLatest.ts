import {createSessionCheck} from './createSessionCheck';
import {LatestRequest} from './LatestRequest';

interface Switching<Name extends string> {
  /** Moves the switch. */
  show(name: Name, isOn: boolean): void;
  send(name: Name, isOn: boolean): Promise<unknown>;
  /** The switch is back where it stands at the server. Not called when a newer choice follows. */
  onFailure(name: Name, error: unknown): unknown;
}

interface Choice {
  isOn: boolean;
  isMemberHere(): boolean;
}

/**
 * A switch moves at once. Each has one call on its way at a time, and of the choices made meanwhile only the newest
 * follows. So an older one never reaches the server last.
 */
export function sendLatest<Name extends string>({show, send, onFailure}: Switching<Name>) {
  const waiting = new Map<Name, Choice>();
  const busy = new Set<Name>();
  const underway = new Set<Promise<unknown>>();
  const guard = new LatestRequest();

  /** Answers how the switch stands at the server then. */
  async function sendOne(name: Name, {isOn, isMemberHere}: Choice, isStoredOn: boolean) {
    show(name, isOn); // a failure before it may have moved the switch
    try {
      const sending = send(name, isOn);
      underway.add(sending);
      await sending.finally(() => underway.delete(sending));
      guard.renew();
      return isOn;
    } catch (error) {
      if (isMemberHere() && !waiting.has(name)) {
        show(name, isStoredOn);
        await onFailure(name, error);
      }
      return isStoredOn;
    }
  }

  async function choose(name: Name, isOn: boolean) {
    guard.renew();
    show(name, isOn);
    waiting.set(name, {isOn, isMemberHere: createSessionCheck()});
    if (busy.has(name)) return;
    busy.add(name);
    let isStoredOn = !isOn;
    try {
      for (let next = waiting.get(name); next; next = waiting.get(name)) {
        waiting.delete(name);
        if (next.isMemberHere()) isStoredOn = await sendOne(name, next, isStoredOn);
      }
    } finally {
      busy.delete(name);
    }
  }

  /** Asks how the switches stand, once no choice is on its way: an answer may be older than one that was made meanwhile. */
  async function load<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
    await Promise.allSettled(underway);
    const isCurrent = guard.ask();
    const answer = await ask();
    return isCurrent() && !underway.size ? answer : load(ask);
  }

  return Object.assign(choose, {load});
}
