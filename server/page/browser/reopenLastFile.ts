import {enqueueCommand} from './commandQueue';
import {keptPlace} from './place';
import {reopen} from './smartFile/goToFlow';

/** The app sends what has waited right after its first answer. */
const PATIENCE = 100;

let hasOpened = false;

/** From now on the page shows what the app asks for. */
export function opensSomething() {
  hasOpened = true;
}

/** A page that was loaded anew opens the file that the member was in, unless the app opens something first. */
export function reopenLastFile() {
  if (hasOpened) return;
  setTimeout(() => {
    const place = keptPlace();
    if (hasOpened || !place) return;
    opensSomething();
    void enqueueCommand(() => reopen(place));
  }, PATIENCE);
}
