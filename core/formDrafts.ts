import {appState} from '@/platform/appState';
import {storage} from '@/platform/storage';
import {isRecord} from './isRecord';
import {Log} from './Log';
import {StoreAccess} from './StoreAccess';

/** The storage keys of all form drafts begin with this. */
export const FORM_DRAFT = '@formDraft:';

const PAUSE_MS = 500;

/** Drafts that aren't stored yet. Storing them at every keystroke would slow down the typing. */
const unsaved = new Map<string, object>();
let timer: ReturnType<typeof setTimeout> | undefined;
let isListening = false;

/** The key contains the company, so that a draft never appears in another company. */
const keyOf = (form: string) => `${FORM_DRAFT}${StoreAccess.member()?.companyId}:${form}`;

/** If the storage fails, the form goes on without a draft. */
function tried<Result>(step: () => Result) {
  try {
    return step();
  } catch (error) {
    Log.log('A form draft could not be saved or read', error);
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
  start: string;
  values: object;
}

/** Leaves out dates. A form whose initial values contain the current time must still find its draft an hour later. */
const startText = (start: object) =>
  JSON.stringify(start, function (this: Record<string, unknown>, name, value) {
    return this[name] instanceof Date ? undefined : value;
  });

/** Converts texts in the draft back to dates, because JSON has no dates. `start` shows which fields are dates. */
function withMoments(kept: unknown, start: unknown): unknown {
  if (start instanceof Date) return typeof kept === 'string' ? new Date(kept) : kept;
  if (!isRecord(kept) || !isRecord(start)) return kept;
  return Object.fromEntries(Object.entries(kept).map(([name, value]) => [name, withMoments(value, start[name])]));
}

/** Keeps what was entered in an open form if the system ends the app. A logout deletes all drafts. */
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
      /** A getter, so that the text is only created when the draft is stored, and not at every keystroke. */
      get start() {
        return startText(start);
      },
    };
    formDrafts.keep(form, entries);
  },

  /** The draft of a form that began with the same initial values. Without one, returns the initial values. */
  entriesOf<Values extends object>(form: string, start: Values) {
    const kept = formDrafts.read<Entries>(form);
    return kept?.start === startText(start) ? (withMoments(kept.values, start) as Values) : start;
  },

  forget(form: string) {
    unsaved.delete(keyOf(form));
    tried(() => storage.removeItem(keyOf(form)));
  },

  /** For code that reads the storage itself, or that must not lose a draft if the app ends now. */
  saveNow: save,

  /** For the logout. Otherwise, a draft of the last half second would be stored after the storage was cleared. */
  forgetUnsaved: () => unsaved.clear(),
};
