import {StyleSheet, View} from 'react-native';
import {type DatePeriodRelationType, DatePeriodType} from '@/constants/InvoiceEnums';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {ClickableTextInput} from '@/src/app/Components/ClickableTextInput';
import {relativeToOptions, type SmartDate, timeFrameOptions, withTimeFrame} from './dueDates';

const timeFrames = Object.values(DatePeriodType);
const relations = Object.keys(relativeToOptions) as DatePeriodRelationType[];
const frameLabel = (frame: DatePeriodType) => timeFrameOptions[frame].label;
const relationLabel = (relation: DatePeriodRelationType) => relativeToOptions[relation];

interface SmartTimePickerProps {
  date: SmartDate;
  onChange(date: SmartDate): void;
  /** How far the count goes, whatever it counts. */
  most?: number;
}

/** "2 weeks after the project date", in three choices. */
export function SmartTimePicker({date, onChange, most}: SmartTimePickerProps) {
  const {smartDatePeriod, smartDatePeriodType, smartDatePeriodRelation} = date;
  const length = most ?? timeFrameOptions[smartDatePeriodType].most;
  return (
    <View style={styles.fields}>
      <Choice
        label="How many"
        values={Array.from({length}, (_, index) => index + 1)}
        labelOf={String}
        value={smartDatePeriod}
        onChange={count => onChange({...date, smartDatePeriod: count})}
      />
      <Choice
        label="Time frame"
        values={timeFrames}
        labelOf={frameLabel}
        value={smartDatePeriodType}
        onChange={frame => onChange(withTimeFrame(date, frame))}
      />
      <Choice
        label="Relative to"
        values={relations}
        labelOf={relationLabel}
        value={smartDatePeriodRelation}
        onChange={relation => onChange({...date, smartDatePeriodRelation: relation})}
      />
    </View>
  );
}

interface ChoiceProps<Value> {
  label: string;
  values: readonly Value[];
  labelOf(value: Value): string;
  value: Value;
  onChange(value: Value): void;
}

function Choice<Value>({label, values, labelOf, value, onChange}: ChoiceProps<Value>) {
  const choose = () =>
    void ActionSheetPresenter.showListPicker({
      title: label,
      analytics: {eventName: 'smart_date', pageName: label},
      getData: () =>
        values.map(option => ({
          title: labelOf(option),
          isSelected: option === value,
          opensNothing: true,
          callBack: () => onChange(option),
        })),
    });
  return (
    <ClickableTextInput label={label} value={labelOf(value)} icon="chevron-down" disableErrorView onPress={choose} />
  );
}

const styles = StyleSheet.create({fields: {paddingHorizontal: 15, gap: 4}});
