/*
 * Runs the form for marking a payment as paid or refunded in a sheet of two pages. The form's
 * values live in the view controller hook, which both pages use through `form`. A press on the
 * date mounts the day page, which starts from the form's current day. Saving writes the new day
 * into the form and turns back, while going back leaves the day as it was.
 */
import {useState} from 'react';
import {EmarkAsType} from '@/constants/InvoiceEnums';
import {DateFormats} from '@/core/DateFormats';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {PagerCarousel} from '@/src/app/Components/pages/PagerCarousel';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {MarkAsPaidOrRefundedMainPage} from './MarkAsPaidOrRefundedMainPage';
import {TextsByMarkType} from './markAsTexts';
import {PaymentDay} from './PaymentDay';
import {type MarkAsData, useMarkAsPaidOrRefundedViewController} from './useMarkAsPaidOrRefundedViewController';

/** Records that a client has paid, or got money back, by other means than through the file. */
export function InvoicePaymentItemMarkAsPaidOrRefunded({componentId, data}: {componentId: string; data: MarkAsData}) {
  // Called here and not in the main page, so that the day page can read and change the same form.
  const form = useMarkAsPaidOrRefundedViewController(componentId, data);
  // The day page is mounted only while this is true, so each visit starts again from `madeOn`.
  const [isChoosingDay, setChoosingDay] = useState(false);
  const saveDay = (day: string) => {
    // The day page hands over text, while the form keeps a parsed date. If the text can't be
    // parsed into a date, the earlier day stays and the page still turns back.
    form.setMadeOn(parseDate(day) ?? form.madeOn);
    setChoosingDay(false);
  };

  return (
    <UltraActionSheet
      {...form.sheetProps}
      isUsingExternalList
      keyboardShouldPersistTaps="always"
      accessibilityLabel={TextsByMarkType[data.markAsType].headerText}
    >
      <PagerCarousel position={isChoosingDay ? 1 : 0}>
        <MarkAsPaidOrRefundedMainPage
          key="main"
          form={form}
          markAsType={data.markAsType}
          onPressDate={() => setChoosingDay(true)}
        />
        {isChoosingDay ? (
          <PaymentDay
            key="day"
            title={data.markAsType === EmarkAsType._PAID ? 'Payment made on...' : 'Refund made on...'}
            start={formatWithPattern(form.madeOn, DateFormats.DATE_FORMAT)}
            onBack={() => setChoosingDay(false)}
            onSave={saveDay}
          />
        ) : null}
      </PagerCarousel>
    </UltraActionSheet>
  );
}
