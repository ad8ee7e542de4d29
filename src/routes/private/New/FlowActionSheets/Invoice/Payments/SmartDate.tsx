import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {type DatePeriodRelationType, DatePeriodType, EDateCalcType} from '@/constants/InvoiceEnums';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {ClickableTextInput} from '@/src/app/Components/ClickableTextInput';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {type DueDateChange, relativeToOptions, smartDateOf, timeFrameOptions, withTimeFrame} from './dueDates';

export interface DatePageProps {
  payment: InvoicePaymentRecord;
  onBack(): void;
  onSave(change: DueDateChange): void;
}

const timeFrames = Object.values(DatePeriodType);
const relations = Object.keys(relativeToOptions) as DatePeriodRelationType[];
const frameLabel = (frame: DatePeriodType) => timeFrameOptions[frame].label;
const relationLabel = (relation: DatePeriodRelationType) => relativeToOptions[relation];

/** A due date that follows the project's or the invoice's. */
export function SmartDate({payment, onBack, onSave}: DatePageProps) {
  const [date, setDate] = useState(() => smartDateOf(payment));
  const {smartDatePeriod, smartDatePeriodType, smartDatePeriodRelation} = date;
  const counts = Array.from({length: timeFrameOptions[smartDatePeriodType].most}, (_, index) => index + 1);

  return (
    <View style={styles.page}>
      <FlowActionSheetHeader
        title="Select a date option"
        onBack={onBack}
        onSave={() => onSave({dateCalcType: EDateCalcType.SMART_DATE, ...date})}
      />
      <View style={styles.fields}>
        <Choice
          label="How many"
          values={counts}
          labelOf={String}
          value={smartDatePeriod}
          onChange={count => setDate({...date, smartDatePeriod: count})}
        />
        <Choice
          label="Time frame"
          values={timeFrames}
          labelOf={frameLabel}
          value={smartDatePeriodType}
          onChange={frame => setDate(withTimeFrame(date, frame))}
        />
        <Choice
          label="Relative to"
          values={relations}
          labelOf={relationLabel}
          value={smartDatePeriodRelation}
          onChange={relation => setDate({...date, smartDatePeriodRelation: relation})}
        />
      </View>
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

const styles = StyleSheet.create({
  page: {paddingBottom: 24},
  fields: {paddingHorizontal: 15, gap: 4},
});
