/*
 * Shows when the milestone of a payment was completed and which reminders were sent for it, as two
 * columns in an overlay sheet. The dates come with the payment record, and both columns use the
 * same list component, which formats each date or writes None. An unpaid payment whose milestone
 * is completed also gets a link that leads to the responses.
 */
import {StyleSheet, View} from 'react-native';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {Colors} from '@/constants/Colors';
import {PaymentStatusType} from '@/constants/InvoiceEnums';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useOverlaySheet} from '../../useOverlaySheet';

interface MilestonePaymentDetailsProps {
  componentId: string;
  data: {payment: InvoicePaymentRecord; goToResponses(): void};
}

export function MilestonePaymentDetails({componentId, data}: MilestonePaymentDetailsProps) {
  // A payment whose milestoneDetails is undefined falls back to an empty object, so completedDate
  // is undefined, remindersList is empty and both columns show None.
  const {paymentStatus, milestoneDetails: {completedDate, remindersList = []} = {}} = data.payment;
  const {sheetProps, answer} = useOverlaySheet(componentId);

  return (
    <UltraActionSheet {...sheetProps} accessibilityLabel="Milestone payment details">
      <View style={styles.body}>
        <Header>Milestone payment details</Header>
        {paymentStatus === PaymentStatusType.UNPAID && completedDate ? (
          <PaperText style={Typography.body16}>
            To send payment reminders and requests,{' '}
            <PaperText accessibilityRole="link" style={styles.link} onPress={answer(data.goToResponses)}>
              go to responses
            </PaperText>
          </PaperText>
        ) : null}
        <View style={styles.columns}>
          <MilestoneDateList title="MILESTONE COMPLETED" dates={completedDate ? [completedDate] : []} />
          <MilestoneDateList title="REMINDERS SENT" dates={remindersList} />
        </View>
      </View>
    </UltraActionSheet>
  );
}

/**
 * The brackets keep "at" as plain text, so 9:07 in the morning of March 5, 2027 reads "Mar 05,
 * 2027 at 09:07 AM". When parseDate gives no date, nothing is formatted.
 */
const dateText = (value: string) => {
  const date = parseDate(value);
  return date && formatWithPattern(date, 'MMM DD, YYYY [at] hh:mm A');
};

/**
 * The date string itself is the key of its row, so the strings within one list have to differ.
 */
const MilestoneDateList = ({title, dates}: {title: string; dates: readonly string[]}) => (
  <View style={styles.column}>
    <PaperText style={[Typography.emphasis12, styles.quiet]}>{title}</PaperText>
    {dates.map(date => (
      <PaperText key={date} style={Typography.body14}>
        {dateText(date)}
      </PaperText>
    ))}
    {dates.length ? null : <PaperText style={Typography.body14}>None</PaperText>}
  </View>
);

const styles = StyleSheet.create({
  body: {paddingHorizontal: 14, paddingBottom: 32, gap: 8},
  link: {fontWeight: '600', color: Colors.BLUE._THREE},
  columns: {flexDirection: 'row', gap: 14, marginTop: 8},
  column: {flex: 1, gap: 6},
  quiet: {color: Colors.GREY._TWO},
});
