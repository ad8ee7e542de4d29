import {enqueueCommand} from './commandQueue';
import {keptPlace} from './place';
import {reopen} from './smartFile/goToFlow';

/** After its first response, the app sends the commands that have been waiting. They may open something else. */
const PATIENCE = 100;

let hasOpened = false;

/** The page shows what the app opens, and no longer reopens the last file. */
export function opensSomething() {
  hasOpened = true;
}

/** After a reload, opens the file that the member was in, unless the app opens something first. */
export function reopenLastFile() {
  if (hasOpened) return;
  setTimeout(() => {
    const place = keptPlace();
    if (hasOpened || !place) return;
    opensSomething();
    void enqueueCommand(() => reopen(place));
  }, PATIENCE);
}
