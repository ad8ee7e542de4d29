import {EVENT} from '@/constants/AppConstants/EVENT';
import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {dismissKeyboard} from '@/platform/keyboard';

type Timezone = (typeof TIMEZONES)[number];

/** The choice arrives on the event bus as "Tue, Mar 5, 2024", or as a date. */
export function showChooseDate(
  eventToEmit: EventOf<string> | EventOf<Date>,
  title: string,
  value: unknown,
  returnDefaultDate?: boolean,
) {
  dismissKeyboard();
  return ActionSheetPresenter.showDateFakeActionSheet(eventToEmit, title, value, returnDefaultDate);
}

/** The choice arrives on the event bus as "9:30am". */
export function showChooseTime(eventToEmit: EventOf<string>, title: string, value: unknown) {
  dismissKeyboard();
  return ActionSheetPresenter.showTimeFakeActionSheet(eventToEmit, title, value);
}

export const newShowChooseTimezone = (onChosen: (timezone: Timezone) => void, current?: {displayName: string}) =>
  ActionSheetPresenter.showActionSheetWithOptions(
    {
      title: 'Select timezone',
      options: TIMEZONES.map(({displayName: title}) => ({
        title,
        isSelected: title === current?.displayName,
        opensNothing: true,
      })),
    },
    (_name, index) => onChosen(TIMEZONES[index]),
  );

/** The same for the edit screen, which hears of the name on the event bus. */
export const showChooseTimezone = () =>
  newShowChooseTimezone(
    ({displayName}) => void AppEventBus.asyncEmit(EVENT.PROJECT.EDIT.FIELD._SELECT_TIMEZONE, displayName),
  );
