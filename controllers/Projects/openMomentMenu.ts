/*
 * Lets the member set, change or clear a date or time. An empty field goes straight to the picker,
 * while a filled one first shows a menu with edit and clear. The chosen value isn't returned: the
 * picker gets an event to emit, and the caller has to listen for it.
 */
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import type {EventOf} from '@/core/AppEvents';
import {parseDate} from '@/core/date/parseDate';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';

interface MomentField {
  kind: 'date' | 'time';
  /** "Start date" */
  label: string;
  /** "Tue, Mar 5, 2024" or "9:30am", or nothing. */
  text?: string;
  eventToEmit: EventOf<string>;
  onClear(): void;
  /** Called right before the dialog opens. */
  onChoose?(): void;
  /** The dialog's title, if it differs from the label. */
  dialogTitle?: string;
  testIDs?: {edit: string; clear: string};
}

export function openMomentMenu({kind, label, text, eventToEmit, onClear, onChoose, dialogTitle, testIDs}: MomentField) {
  const choose = (title: string) => {
    onChoose?.();
    // A date is parsed from its shown text, while a time is handed over as text.
    return kind === 'date'
      ? CalendarViewController.showChooseDate(eventToEmit, title, text && parseDate(text))
      : CalendarViewController.showChooseTime(eventToEmit, title, text);
  };

  // For the label "Start date" the title becomes "Select start date", unless `dialogTitle` is
  // given.
  if (!text) return choose(dialogTitle ?? `Select ${label.toLowerCase()}`);
  // The callback goes by position, so edit must stay the first option: any other index clears the
  // field.
  return ActionSheetPresenter.showActionSheetWithOptions(
    {
      title: label,
      options: [
        {title: `Edit ${kind}`, icon: 'edit', testID: testIDs?.edit},
        {title: `Clear ${kind}`, icon: 'close', opensNothing: true, testID: testIDs?.clear},
      ],
    },
    (_option, index) => void (index === 0 ? choose(dialogTitle ?? label) : onClear()),
  );
}
