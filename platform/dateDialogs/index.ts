import {type AndroidNativeProps, DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {MINUTE_INTERVAL, type PickMoment} from './types';

const open = (props: Partial<AndroidNativeProps> & {value: Date}) =>
  new Promise<Date | undefined>(resolve =>
    DateTimePickerAndroid.open({
      ...props,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
    } as AndroidNativeProps),
  );

export const pickDate: PickMoment = (value, title) => open({value, title, mode: 'date'});

export const pickTime: PickMoment = (value, title) =>
  open({value, title, mode: 'time', display: 'spinner', minuteInterval: MINUTE_INTERVAL});
