import {pickBy} from 'es-toolkit/object/pickBy';
import {isEqual} from 'es-toolkit/predicate/isEqual';

/**
 * What a form has to send: the rest, a colleague may have changed since the form was opened. `found` is what it began
 * with, and what earlier tries have sent: the server may hold that, though its answer got lost.
 */
export const changedFields = <Fields extends object>(now: Fields, found: readonly object[]) =>
  pickBy(now, (value, name) =>
    found.some(before => !isEqual(value, (before as Fields)[name as keyof Fields])),
  ) as Partial<Fields>;
