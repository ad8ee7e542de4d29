import {inLine} from '../commandLine';
import {sendCommand} from './sendCommand';

const PAUSE = 500;

type Typed = {blockId: string; field: string; value: string};

let waiting: Typed | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Saves at once what was typed last. */
export async function saveTyped() {
  clearTimeout(timer);
  const typed = waiting;
  waiting = undefined;
  if (typed) await sendCommand('edit_text', typed);
}

/** Typed text is saved when the member pauses, and before anything else happens. */
export function type(typed: Typed) {
  const isElsewhere = waiting && (waiting.blockId !== typed.blockId || waiting.field !== typed.field);
  if (isElsewhere) void inLine(saveTyped);
  waiting = typed;
  clearTimeout(timer);
  timer = setTimeout(() => void inLine(saveTyped), PAUSE);
}
