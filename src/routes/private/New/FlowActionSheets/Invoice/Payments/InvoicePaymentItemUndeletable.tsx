/*
 * Tells the member why a payment can't be deleted, in a sheet with the button "GOT IT". The caller
 * gives just the reason, and the text is looked up from it.
 */
import {EPaymentItemUndeleteReason} from '@/constants/InvoiceEnums';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';

/**
 * Typed as a record over the whole enum, so a reason added there without a text here fails to
 * compile.
 */
const texts: Readonly<Record<EPaymentItemUndeleteReason, string>> = {
  [EPaymentItemUndeleteReason.SINGLE_PAYMENT]:
    'An invoice must have at least 1 payment — as the only payment, it cannot be deleted.',
  [EPaymentItemUndeleteReason.COMPLETED_PAYMENT]: 'A completed payment cannot be deleted.',
};

interface UndeletableProps {
  componentId: string;
  data: {undeleteReason: EPaymentItemUndeleteReason};
}

/**
 * The empty object means that this sheet gives the hook no callbacks of its own.
 */
export const InvoicePaymentItemUndeletable = ({componentId, data}: UndeletableProps) => (
  <ConfirmDeclineActionSheet
    {...useConfirmSheet(componentId, {})}
    title="Payment cannot be deleted"
    text={texts[data.undeleteReason]}
    confirmButtonText="GOT IT"
  />
);
