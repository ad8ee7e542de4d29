import {storage} from '@/platform/storage';
import {Log} from './Log';
import {StoreAccess} from './StoreAccess';

/** What is begun for one business must not turn up in another. */
const keyOf = (form: string) => `@formDraft:${StoreAccess.member()?.companyId}:${form}`;

/** Runs without the draft when the storage cannot be used: the form itself works on. */
function tried<Result>(step: () => Result) {
  try {
    return step();
  } catch (error) {
    Log.log('A form draft could not be kept or read', error);
    return undefined;
  }
}

/** What stands in an open form, so that it outlives the app's process. A logout wipes it with all the rest. */
export const formDrafts = {
  read: <Values>(form: string) =>
    tried((): Values | undefined => JSON.parse(storage.getItem(keyOf(form)) ?? 'null') ?? undefined),
  keep: (form: string, values: object) => tried(() => storage.setItem(keyOf(form), JSON.stringify(values))),
  forget: (form: string) => tried(() => storage.removeItem(keyOf(form))),
};
