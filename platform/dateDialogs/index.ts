import {type AndroidNativeProps, DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {stepThrough} from './stepThrough';
import {MINUTE_INTERVAL, type PickDuration, type PickMoment} from './types';

/** The dialogs have no place for a title, so the button says which date is chosen: "Set start date". */
const buttonFor = (title: string) => ({
  label: title.startsWith('Select ') ? title : `Set ${title[0].toLowerCase()}${title.slice(1)}`,
});

const open = ({title, ...props}: Partial<AndroidNativeProps> & {value: Date}) =>
  new Promise<Date | undefined>((resolve, reject) =>
    DateTimePickerAndroid.open({
      ...props,
      positiveButton: title ? buttonFor(title) : undefined,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      onError: reject,
    } as AndroidNativeProps),
  );

export const pickDate: PickMoment = (value, title, limits) =>
  open({value, title, mode: 'date', minimumDate: limits?.from, testID: 'task.date.picker'});

export const pickTime: PickMoment = (value, title, {minuteStep = MINUTE_INTERVAL} = {}) =>
  open({
    value,
    title,
    mode: 'time',
    display: 'spinner',
    minuteInterval: stepThrough(value, minuteStep) as AndroidNativeProps['minuteInterval'],
    testID: 'task.time.picker',
  });

/**
 * The dialog can only pick a time of day. So the duration is counted from midnight, on a day without a clock change.
 */
export const pickDuration: PickDuration = async (minutes, title) => {
  const value = new Date(2001, 0, 1, 0, minutes);
  const time = await open({value, title, mode: 'time', display: 'spinner', is24Hour: true});
  return time && time.getHours() * 60 + time.getMinutes();
};
