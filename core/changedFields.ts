import {pickBy} from 'es-toolkit/object/pickBy';
import {isEqual} from 'es-toolkit/predicate/isEqual';

/**
 * Leaves out unchanged fields, because a colleague may have changed them. `found` has the values with which the form
 * was opened, and those of earlier attempts: the server may have saved these although their response was lost.
 */
export const changedFields = <Fields extends object>(now: Fields, found: readonly object[]) =>
  pickBy(now, (value, name) =>
    found.some(before => !isEqual(value, (before as Fields)[name as keyof Fields])),
  ) as Partial<Fields>;
