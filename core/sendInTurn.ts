import {rememberMember} from './rememberMember';

interface Switching<Name extends string, Value> {
  /** Moves the switch at once. */
  show(name: Name, value: Value): void;
  send(name: Name, value: Value): Promise<unknown>;
  /** Puts the switch where it stands at the server. Not called when a newer choice follows. */
  onFailure(name: Name, value: Value, error: unknown): unknown;
}

interface Choice<Value> {
  value: Value;
  isMemberHere(): boolean;
}

/**
 * Each switch has one call on its way at a time, and of the choices made meanwhile only the newest follows. So an older
 * one never reaches the server last.
 */
export function sendInTurn<Name extends string, Value>({show, send, onFailure}: Switching<Name, Value>) {
  const waiting = new Map<Name, Choice<Value>>();
  const busy = new Set<Name>();

  async function sendOne(name: Name, {value, isMemberHere}: Choice<Value>) {
    show(name, value); // a failure before it may have moved the switch
    try {
      await send(name, value);
    } catch (error) {
      if (isMemberHere() && !waiting.has(name)) await onFailure(name, value, error);
    }
  }

  return async (name: Name, value: Value) => {
    show(name, value);
    waiting.set(name, {value, isMemberHere: rememberMember()});
    if (busy.has(name)) return;
    busy.add(name);
    try {
      for (let next = waiting.get(name); next; next = waiting.get(name)) {
        waiting.delete(name);
        if (next.isMemberHere()) await sendOne(name, next);
      }
    } finally {
      busy.delete(name);
    }
  };
}
