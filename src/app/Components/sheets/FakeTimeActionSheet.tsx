/*
 * Asks for a time with the device's picker and lets the base class emit it as text.
 */
import {DateFormats} from '@/core/DateFormats';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {pickTime} from '@/platform/dateDialogs';
import {BaseFakeDateActionSheet} from '@/src/app/Components/sheets/BaseFakeDateActionSheet';

export class FakeTimeActionSheet extends BaseFakeDateActionSheet {
  pick() {
    const {value, title} = this.props.data;
    // The cast checks nothing: callers must pass a time string or leave `value` out.
    return pickTime(DateFormats.timeStringToDateObject(value as string | undefined), title);
  }

  _updateAction(choice: Date) {
    return formatWithPattern(choice, 'h:mma');
  }
}
