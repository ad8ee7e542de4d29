import {parseDate} from '@/core/date/parseDate';
import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** A note on a project that only the business reads. */
export class NonRealmNote extends entityWith({
  id: always<string>(),
  text: always<string>(),
  createdAt: always({as: (text?: string) => (text && parseDate(text)) || new Date()}),
}) {}
