/*
 * Renders the number, time frame and relation of a relative date as three choice fields. It keeps
 * no state: every choice is reported through onChange as a complete new date, which the parent has
 * to pass back in.
 */
import {StyleSheet, View} from 'react-native';
import {type DatePeriodRelationType, DatePeriodType} from '@/constants/InvoiceEnums';
import {ChoiceField} from '@/src/app/Components/fields/ChoiceField';
import {relativeToOptions, type SmartDate, timeFrameOptions, withTimeFrame} from './dueDates';

/**
 * Each time frame needs an entry in timeFrameOptions, which supplies its label and its highest
 * number.
 */
const timeFrames = Object.values(DatePeriodType);
/**
 * The cast is needed because Object.keys returns plain strings.
 */
const relations = Object.keys(relativeToOptions) as DatePeriodRelationType[];
const frameLabel = (frame: DatePeriodType) => timeFrameOptions[frame].label;
const relationLabel = (relation: DatePeriodRelationType) => relativeToOptions[relation];

interface SmartTimePickerProps {
  date: SmartDate;
  onChange(date: SmartDate): void;
  /** The highest number that can be chosen. By default, it depends on the time frame. */
  most?: number;
}

/** Three fields for a relative date, such as "2 weeks after the project date". */
export function SmartTimePicker({date, onChange, most}: SmartTimePickerProps) {
  const {smartDatePeriod, smartDatePeriodType, smartDatePeriodRelation} = date;
  // A given limit wins over that of the time frame. The choices start with 1, so a length of 3
  // offers 1, 2 and 3. A new time frame can change this range, and is applied through
  // withTimeFrame instead of a plain spread.
  const length = most ?? timeFrameOptions[smartDatePeriodType].most;
  return (
    <View style={styles.fields}>
      <ChoiceField
        page="smart_date"
        label="How many"
        values={Array.from({length}, (_, index) => index + 1)}
        labelOf={String}
        value={smartDatePeriod}
        onChange={count => onChange({...date, smartDatePeriod: count})}
      />
      <ChoiceField
        page="smart_date"
        label="Time frame"
        values={timeFrames}
        labelOf={frameLabel}
        value={smartDatePeriodType}
        onChange={frame => onChange(withTimeFrame(date, frame))}
      />
      <ChoiceField
        page="smart_date"
        label="Relative to"
        values={relations}
        labelOf={relationLabel}
        value={smartDatePeriodRelation}
        onChange={relation => onChange({...date, smartDatePeriodRelation: relation})}
      />
    </View>
  );
}

const styles = StyleSheet.create({fields: {paddingHorizontal: 15, gap: 4}});
