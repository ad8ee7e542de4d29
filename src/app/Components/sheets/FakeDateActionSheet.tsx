/*
 * Asks for a date with the device's picker, starting from `data.value`, and hands the choice to
 * the base class, which emits it.
 */
import {DateFormats} from '@/core/DateFormats';
import {pickDate} from '@/platform/dateDialogs';
import {startingDate} from '@/src/app/Components/fields/startingDate';
import {BaseFakeDateActionSheet} from '@/src/app/Components/sheets/BaseFakeDateActionSheet';

export class FakeDateActionSheet extends BaseFakeDateActionSheet {
  pick() {
    const {value, title} = this.props.data;
    return pickDate(startingDate(value), title);
  }

  _updateAction(choice: Date) {
    // Listeners get a `Date` if `returnDefaultDate` is set, otherwise a formatted string.
    return this.props.data.returnDefaultDate ? choice : DateFormats.formatDate2(choice);
  }
}
