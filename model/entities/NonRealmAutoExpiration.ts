/*
 * Keeps when a file expires by itself: the chosen period, its start and end, and its state.
 */
import {FILE_EXPIRATION_OPTIONS_BY_VALUE} from '@/constants/DomainConstants/FILE_EXPIRATION_OPTIONS_BY_VALUE';
import {CommonUtils} from '@/core/CommonUtils';
import {parseDate} from '@/core/date/parseDate';
import {entityWith} from './base/entityWith';
import {ownId, whenNotNull, whenPresent} from './base/fields';

/**
 * Null and empty text give undefined instead of reaching the parser.
 */
const moment = () => whenPresent({as: (text: string | null) => (text ? parseDate(text) : undefined)});

export class NonRealmAutoExpiration extends entityWith({
  id: ownId(),
  period: whenNotNull<string>(),
  startedOn: moment(),
  endsOn: moment(),
  autoExpirationState: whenNotNull<string>(),
}) {
  getPeriod() {
    // A period that the options don't list is shown in title case.
    return FILE_EXPIRATION_OPTIONS_BY_VALUE[this.period ?? '']?.displayText ?? CommonUtils.titleCase(this.period);
  }

  getPeriodEnum() {
    return this.period;
  }
}
