import {createSessionCheck} from './createSessionCheck';
import {LatestRequest} from './LatestRequest';

interface Switching<Name extends string> {
  show(name: Name, isOn: boolean): void;
  send(name: Name, isOn: boolean): Promise<unknown>;
  /** Called when the switch shows the server's value again. Not called if the member has tapped it in the meantime. */
  onFailure(name: Name, error: unknown): unknown;
}

interface Choice {
  isOn: boolean;
  isMemberHere(): boolean;
}

/**
 * For switches that change on the screen before the server has responded. Each switch sends only one request at a time.
 * If the member taps it again in the meantime, only the last choice is sent afterwards, so the server always ends up
 * with that one.
 */
export function sendLatest<Name extends string>({show, send, onFailure}: Switching<Name>) {
  const waiting = new Map<Name, Choice>();
  const busy = new Set<Name>();
  const underway = new Set<Promise<unknown>>();
  const guard = new LatestRequest();

  /** Resolves with the switch's value on the server after this request. */
  async function sendOne(name: Name, {isOn, isMemberHere}: Choice, isStoredOn: boolean) {
    show(name, isOn); // an earlier request may have failed, which has moved the switch back
    try {
      const sending = send(name, isOn);
      underway.add(sending);
      await sending.finally(() => underway.delete(sending));
      guard.invalidate();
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
    guard.invalidate();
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

  /** If a switch changes during the load, the response may be outdated, so the values are loaded again. */
  async function load<Result>(ask: () => Promise<Result>): Promise<Result> {
    await Promise.allSettled(underway);
    const isCurrent = guard.start();
    const response = await ask();
    return isCurrent() && !underway.size ? response : load(ask);
  }

  return Object.assign(choose, {load});
}
