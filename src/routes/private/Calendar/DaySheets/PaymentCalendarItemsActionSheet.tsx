/*
 * Lists the payments of one calendar day in a `DaySheet`, with each title beside its amount in
 * dollars. The day in `props.data` selects the payments, and a tap hands the pressed one to
 * `openPayment`, which shows its flow or its file.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CalendarFilter} from '@/controllers/Calendar/CalendarFilter';
import type {CalendarPaymentEvent} from '@/controllers/Calendar/entries/CalendarPaymentEvent';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {formatPriceWithCurrency} from '@/core/common/money';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {DaySheet, type DaySheetProps} from './DaySheet';

function openPayment({flowId, workspaceId, fileId}: CalendarPaymentEvent) {
  // A flow needs both IDs. With a `flowId` but no `workspaceId`, the payment's file is shown
  // instead, and without a `fileId` too, a tap does nothing.
  if (flowId && workspaceId) void showFlow({flowId, workspaceId, isModal: true, isOpeningStandaloneFile: true});
  else if (fileId) void showFile(fileId);
}

export function PaymentCalendarItemsActionSheet(props: DaySheetProps) {
  // The initializer runs on the first render only, so the list stays as it was when the sheet
  // opened.
  const [payments] = useState(() => CalendarFilter.getDatePaymentsSorted(props.data.day));

  return (
    <DaySheet
      {...props}
      title="Payments"
      items={payments}
      onItemPress={openPayment}
      renderItem={({title, amount}) => (
        <View style={styles.row}>
          <PaperText numberOfLines={1} style={[Typography.body18, styles.title]}>
            {title}
          </PaperText>
          <PaperText style={Typography.emphasis18}>
            {formatPriceWithCurrency(amount, '$', {minimumFractionDigits: 2})}
          </PaperText>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16},
  title: {flex: 1},
});
