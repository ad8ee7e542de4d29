import {pickBy} from 'es-toolkit/object/pickBy';
import {isEqual} from 'es-toolkit/predicate/isEqual';

/** What a form has to send: the rest, a colleague may have changed since the form was opened. */
export const changedFields = <Fields extends object>(now: Fields, before: object) =>
  pickBy(now, (value, name) => !isEqual(value, (before as Fields)[name as keyof Fields])) as Partial<Fields>;
