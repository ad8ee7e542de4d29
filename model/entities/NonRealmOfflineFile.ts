import {entityWith} from './base/entityWith';
import {always, whenTruthy} from './base/fields';

/** The HTML of a classic file, so that the member can read and export it without a connection. */
export class NonRealmOfflineFile extends entityWith({
  id: always<string>(),
  htmlFull: whenTruthy<string>({from: 'offlineFile'}),
}) {}
