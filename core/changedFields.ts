import {pickBy} from 'es-toolkit/object/pickBy';
import {isEqual} from 'es-toolkit/predicate/isEqual';

/**
 * The fields that a form has to send. It must not send the others, because a colleague may have changed them since the
 * form was opened. `found` has the values with which the form was opened, and those of earlier attempts: the server may
 * have saved these although their response was lost.
 */
export const changedFields = <Fields extends object>(now: Fields, found: readonly object[]) =>
  pickBy(now, (value, name) =>
    found.some(before => !isEqual(value, (before as Fields)[name as keyof Fields])),
  ) as Partial<Fields>;
