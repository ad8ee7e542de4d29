/*
 * Changes the due date of one payment in a sheet with two pages. The first lists the options, and
 * an option that needs more input opens the second, while any other is saved at once. Both ways
 * end in save, which drops a choice that changes nothing and otherwise passes it to the schedule
 * controller.
 */
import {useState} from 'react';
import {EDateCalcType} from '@/constants/InvoiceEnums';
import {InvoicePaymentsScheduleController} from '@/controllers/SmartFileBuilder/InvoicePaymentsScheduleController';
import {PagerCarousel} from '@/src/app/Components/pages/PagerCarousel';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {trackAction} from '../../track';
import {useOverlaySheet} from '../../useOverlaySheet';
import {CustomDate} from './CustomDate';
import {DueDateOptionsList} from './DueDateOptionsList';
import {DUE_DATE_OPTIONS, type DueDateChange, isDueDateChanged} from './dueDates';
import type {EditedPayment} from './PaymentScheduleEditAmount';
import {SmartDate} from './SmartDate';
import {trackError} from './trackError';

/**
 * An option listed here opens its page; an option missing here is saved with its type alone.
 */
const pages: Partial<Record<EDateCalcType, typeof SmartDate | typeof CustomDate>> = {
  [EDateCalcType.SMART_DATE]: SmartDate,
  [EDateCalcType.CUSTOM_DATE]: CustomDate,
};

export function PaymentScheduleEditDueDate({componentId, data}: {componentId: string; data: EditedPayment}) {
  const {payment} = data;
  const {sheetProps, answer} = useOverlaySheet(componentId);
  const [opened, setOpened] = useState<EDateCalcType>();
  // Undefined while the options are shown. Going back clears opened, which also unmounts the date
  // page and discards its edits.
  const Page = opened && pages[opened];

  const save = (change: DueDateChange) =>
    answer(() => {
      // An unchanged date is tracked as an error and never reaches the controller.
      if (!isDueDateChanged(payment, change)) {
        trackError('edit_date', {type: 'no change'});
        return;
      }
      // Analytics gets the option's title, not the enum value.
      const type = DUE_DATE_OPTIONS.find(option => option.type === change.dateCalcType)?.title;
      trackAction('edit_date', {type});
      InvoicePaymentsScheduleController.updateInvoicePaymentDueDate(payment.blockId, change);
    })();

  return (
    <UltraActionSheet {...sheetProps} isUsingExternalList accessibilityLabel="Change due date">
      <PagerCarousel position={Page ? 1 : 0}>
        <DueDateOptionsList
          key="options"
          {...data}
          onDueDateSelected={type => (pages[type] ? setOpened(type) : save({dateCalcType: type}))}
        />
        {Page ? <Page key="date" payment={payment} onBack={() => setOpened(undefined)} onSave={save} /> : null}
      </PagerCarousel>
    </UltraActionSheet>
  );
}
