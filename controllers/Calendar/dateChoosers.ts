import {EVENT} from '@/constants/AppConstants/EVENT';
import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {dismissKeyboard} from '@/platform/keyboard';

type Timezone = (typeof TIMEZONES)[number];

/** Emits the chosen day on the event bus, as "Tue, Mar 5, 2024" or, with `returnDefaultDate`, as a `Date`. */
export function showChooseDate(
  eventToEmit: EventOf<string> | EventOf<Date>,
  title: string,
  value: unknown,
  returnDefaultDate?: boolean,
) {
  dismissKeyboard();
  return ActionSheetPresenter.showDateFakeActionSheet(eventToEmit, title, value, returnDefaultDate);
}

/** Emits the chosen time on the event bus, as "9:30am". */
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

/** Emits the name of the chosen time zone on the event bus, for the screen that edits a project. */
export const showChooseTimezone = () =>
  newShowChooseTimezone(
    ({displayName}) => void AppEventBus.asyncEmit(EVENT.PROJECT.EDIT.FIELD._SELECT_TIMEZONE, displayName),
  );
