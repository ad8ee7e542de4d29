import {parseDate} from '@/core/date/parseDate';
import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** A version of a file; a draft until it is sent. */
export class NonRealmFileVersion extends entityWith({
  fileVersion: always<number>(),
  isBooked: always<boolean>(),
  sentOn: always({as: (text?: string | null) => (text ? parseDate(text) : undefined)}),
}) {}
