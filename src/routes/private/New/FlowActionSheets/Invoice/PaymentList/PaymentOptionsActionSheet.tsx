/*
 * Lists what can be done with one payment. `optionsFor` builds the rows from the payment's status,
 * and just those flagged with `opensReceipt` can be pressed. That press goes through
 * `useSinglePress` with the sheet's `close`, then a timer calls the opener that the payment itself
 * carries.
 */
import {Colors} from '@/constants/Colors';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {ListedPayment} from './ListedPayment';
import {PaymentFact} from './PaymentFact';
import {optionsFor} from './paymentOptions';
import {type PageSheetData, usePageSheet} from './usePageSheet';

export interface PaymentSheetProps {
  componentId: string;
  /**
   * The payment brings its own `openPaymentReceipt`, so this sheet needs no route to the receipt.
   */
  data: PageSheetData & {payment: ListedPayment};
}

export const PaymentId = ({id}: {id: string}) => (
  <PaperText style={[Typography.body14, {paddingHorizontal: 14, color: Colors.GREY._TWO}]}>{id}</PaperText>
);

/** The receipt opens after this time, when this sheet has closed. */
const RECEIPT_AFTER_MS = 300;

export function PaymentOptionsActionSheet({componentId, data}: PaymentSheetProps) {
  const {title, payment} = data;
  const {sheetProps, close} = usePageSheet(componentId, data);
  // The timer isn't tied to this component, so it still fires after the sheet has unmounted.
  const openReceipt = useSinglePress(close)(() => setTimeout(payment.openPaymentReceipt, RECEIPT_AFTER_MS));
  return (
    <PagesActionSheet {...sheetProps} title={title}>
      <PaymentId id={payment.id} />
      {optionsFor(payment).map(option =>
        option.opensReceipt ? (
          <SheetRow key={option.title} item={option} onPress={openReceipt} />
        ) : (
          <PaymentFact key={option.title} {...option} />
        ),
      )}
    </PagesActionSheet>
  );
}
