/*
 * Lists the payments of a file below a heading with an edit or view link. The heading, the "Add
 * payment" row and each payment all call the same `open` function, and differ only in the options
 * that they pass. Amounts, due dates and status texts are worked out for each row through
 * `PaymentController`.
 */
import {observer} from 'mobx-react-lite';
import {useMemo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Colors} from '@/constants/Colors';
import {PaymentController, type ProjectDates} from '@/controllers/ClassicFiles/PaymentController';
import {formatPriceWithCurrency} from '@/core/common/money';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/texts/Typography';
import {RecapRow} from './RecapRow';
import type {PayableRecap} from './usePayableInteract';

interface PaymentPlanViewProps {
  file: NonRealmWorkspaceFile;
  workspace?: NonRealmWorkspace;
  /**
   * Taken from the hook's return type, so a change to the options of `openPlan` is checked here as
   * well.
   */
  open: PayableRecap['openPlan'];
}

interface PaymentRowProps {
  payment: NonRealmPayment;
  file: NonRealmWorkspaceFile;
  /**
   * Missing until the workspace is known. The row then shows the amount with nothing after "due".
   */
  projectDates?: ProjectDates;
  onPress(): void;
}

/** Prevents a line break in the middle of the date. */
const holdDay = (due: string) => due.replace(/\(.+\)/, day => day.replaceAll(' ', '\u00A0'));

/**
 * Being an observer of its own, a row can render again for a change in its payment without the
 * whole list doing so.
 */
const PaymentRow = observer(function PaymentRow({payment, file, projectDates, onPress}: PaymentRowProps) {
  const {paymentStatusLabel} = PaymentController.getStatus(payment, file);
  const due = projectDates ? PaymentController.getDueDateObject(payment, projectDates).string : '';
  return (
    <RecapRow
      label={`${formatPriceWithCurrency(payment.grandTotal)} due ${holdDay(due)}`}
      value={PaymentController.getStatusText(paymentStatusLabel)}
      valueStyle={[Typography.emphasis12, PaymentController.getStatusStyle(paymentStatusLabel)]}
      onPress={onPress}
    />
  );
});

export const PaymentPlanView = observer(function PaymentPlanView({file, workspace, open}: PaymentPlanViewProps) {
  const start = workspace?.getEventDate();
  // `start` is in the dependency list because the workspace can remain the same object while its
  // date changes. Without it, the due dates would still be calculated from the old day.
  const projectDates = useMemo(() => workspace && {start, mid: workspace.getMidwayEventDate()}, [workspace, start]);
  const payments = file.getPayments();
  // Both conditions must hold: the plan is empty and the file is in the `_NEW` state. With one
  // payment present, the row is gone, and further changes go through the link in the heading.
  const canAdd = !payments.length && file.getBL() === WORKSPACE_FILES.INTERACTION._NEW;

  // The link calls `open()` inside an arrow function, since passing `open` directly would hand it
  // the press event as its options. A payment passes its index in this same list, so pressing the
  // third one opens the plan with `initialScrollIndex` 2.
  return (
    <>
      <View style={styles.head}>
        <SettingsGroupTitle text="PAYMENT PLAN" />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${file.canEdit() ? 'Edit' : 'View'} payment plan`}
          onPress={() => open()}
          style={({pressed}) => [styles.link, pressed && styles.pressed]}
        >
          <PaperText style={[Typography.title14, styles.action]}>{file.canEdit() ? 'EDIT' : 'VIEW'}</PaperText>
        </Pressable>
      </View>
      {canAdd ? (
        <RecapRow label="Add payment" labelStyle={styles.action} onPress={() => open({addItemOnOpen: true})} />
      ) : null}
      {payments.map((payment, index) => (
        <PaymentRow
          key={payment.id}
          payment={payment}
          file={file}
          projectDates={projectDates}
          onPress={() => open({initialScrollIndex: index})}
        />
      ))}
    </>
  );
});

/**
 * The link measures at least 44 by 44, so the short word is easy to hit.
 */
const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between'},
  link: {minWidth: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 15},
  pressed: {opacity: 0.6},
  action: {color: Colors.BLUE._THREE},
});
