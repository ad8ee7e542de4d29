import {appState} from '@/platform/appState';
import {storage} from '@/platform/storage';
import {isRecord} from './isRecord';
import {Log} from './Log';
import {StoreAccess} from './StoreAccess';

/** Begins the names of all that open forms leave in the storage. */
export const FORM_DRAFT = '@formDraft:';

const PAUSE_MS = 500;

/** By key. Typing must not wait for the storage, so they are written now and then, and when the member leaves the app. */
const unsaved = new Map<string, object>();
let timer: ReturnType<typeof setTimeout> | undefined;
let isListening = false;

/** What is begun for one business must not turn up in another. */
const keyOf = (form: string) => `${FORM_DRAFT}${StoreAccess.member()?.companyId}:${form}`;

/** Runs without the draft when the storage cannot be used: the form itself works on. */
function tried<Result>(step: () => Result) {
  try {
    return step();
  } catch (error) {
    Log.log('A form draft could not be kept or read', error);
    return undefined;
  }
}

function save() {
  clearTimeout(timer);
  timer = undefined;
  for (const [key, values] of unsaved) tried(() => storage.setItem(key, JSON.stringify(values)));
  unsaved.clear();
}

interface Entries {
  /** What the form began with, as text. */
  start: string;
  values: object;
}

/** Moments are left out: a form that begins with the time of day begins the same an hour later. */
const startText = (start: object) =>
  JSON.stringify(start, function (this: Record<string, unknown>, name, value) {
    return this[name] instanceof Date ? undefined : value;
  });

/** JSON knows moments only as text. */
function withMoments(kept: unknown, start: unknown): unknown {
  if (start instanceof Date) return typeof kept === 'string' ? new Date(kept) : kept;
  if (!isRecord(kept) || !isRecord(start)) return kept;
  return Object.fromEntries(Object.entries(kept).map(([name, value]) => [name, withMoments(value, start[name])]));
}

/** What stands in an open form, so that it outlives the app's process. A logout wipes it with all the rest. */
export const formDrafts = {
  read<Values>(form: string) {
    const key = keyOf(form);
    return tried(
      () => (unsaved.get(key) ?? JSON.parse(storage.getItem(key) ?? 'null') ?? undefined) as Values | undefined,
    );
  },

  keep(form: string, values: object) {
    if (!isListening) appState.subscribe(save);
    isListening = true;
    unsaved.set(keyOf(form), values);
    timer ??= setTimeout(save, PAUSE_MS);
  },

  keepEntries(form: string, start: object, values: object) {
    const entries: Entries = {
      values,
      /** Spelt out when it is written, not at every letter. */
      get start() {
        return startText(start);
      },
    };
    formDrafts.keep(form, entries);
  },

  /** Those of a form that begins with the same values, else its start. */
  entriesOf<Values extends object>(form: string, start: Values) {
    const kept = formDrafts.read<Entries>(form);
    return kept?.start === startText(start) ? (withMoments(kept.values, start) as Values) : start;
  },

  forget(form: string) {
    unsaved.delete(keyOf(form));
    tried(() => storage.removeItem(keyOf(form)));
  },

  /** Who reads the storage itself must not miss the last words. */
  saveNow: save,

  /** For the wipe at a logout: what was typed a moment ago must not come after it. */
  forgetUnsaved: () => unsaved.clear(),
};
