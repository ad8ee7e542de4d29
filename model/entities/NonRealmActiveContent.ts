/*
 * Keeps the status code, sending date and payments of the version that the client sees. The
 * payments are held in a separate container with its own manager.
 */
import {parseDate} from '@/core/date/parseDate';
import {entityWith} from './base/entityWith';
import {always, derived, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {NonRealmPaymentsContainer} from './NonRealmPaymentsContainer';
import {NonRealmPaymentsContainerManager} from './NonRealmPaymentsContainerManager';

/** The version of a file that the client sees while the member edits the next one. */
export class NonRealmActiveContent extends entityWith({
  statusCd: always<number>(),
  sentOn: whenTruthy({as: parseDate}),
  paymentsContainer: derived<NonRealmPaymentsContainer | null>(),
}) {
  protected relate(raw: RawRecord) {
    const sent = readRaw<RawRecord>(raw, 'paymentsContainer');
    if (sent) {
      // The held container is handed over so that the new data can update it. A record without
      // payments leaves it in place.
      this.paymentsContainer = NonRealmPaymentsContainerManager.instance.createOrUpdateHeld(
        this.paymentsContainer,
        sent,
      );
    }
  }
}
