import {entityWith} from './base/entityWith';
import {always, whenTruthy} from './base/fields';

/** The printed pages of a file, to be read without a connection. */
export class NonRealmOfflineFile extends entityWith({
  id: always<string>(),
  htmlFull: whenTruthy<string>({from: 'offlineFile'}),
}) {}
