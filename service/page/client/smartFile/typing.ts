import {inLine} from '../commandLine';
import {openFile} from './openFile';
import {sendCommand} from './sendCommand';

const PAUSE = 500;
/** Sums follow while their numbers are typed. */
const PAUSE_IN_NUMBERS = 150;
const NUMBERS = ['item_quantity', 'item_price'];
const BEFORE_NEXT_TRY = 3000;

type Typed = {blockId: string; field: string; value: string};

/** What was typed and is not saved yet, by file and field. */
const waiting = new Map<string, {file: string; typed: Typed}>();
let timer: ReturnType<typeof setTimeout> | undefined;

function saveAfter(pause: number) {
  clearTimeout(timer);
  timer = setTimeout(() => void inLine(saveTyped), pause);
}

/** Saves at once what was typed last. What does not get through is kept, and sent again. */
export async function saveTyped() {
  clearTimeout(timer);
  let hasLost = false;
  for (const [key, {file, typed}] of [...waiting]) {
    waiting.delete(key);
    if (file !== openFile()?.id) continue;
    const failure = await sendCommand('edit_text', typed);
    const isLost = failure && (failure.status === undefined || failure.status >= 500);
    if (!isLost) continue;
    hasLost = true;
    if (!waiting.has(key)) waiting.set(key, {file, typed});
  }
  if (hasLost) saveAfter(BEFORE_NEXT_TRY);
}

/** Typed text is saved when the member pauses or leaves the field, and before anything else happens. */
export function type(typed: Typed) {
  const file = openFile()?.id;
  if (!file) return;
  waiting.set(JSON.stringify([file, typed.blockId, typed.field]), {file, typed});
  saveAfter(NUMBERS.includes(typed.field) ? PAUSE_IN_NUMBERS : PAUSE);
}

for (const leaving of ['focusout', 'visibilitychange']) {
  document.addEventListener(leaving, () => waiting.size && void inLine(saveTyped));
}
