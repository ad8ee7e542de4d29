import type {Dollars} from '@/core/common/money';

type Day = Date | string | null;

/** A payment of a smart file or a classic file, with the fields that the payment sheet shows. */
export interface PaymentRecord {
  id?: string;
  amount?: Dollars;
  tipPaid?: Dollars | null;
  tipAmount?: Dollars | string | null;
  paymentMethodType?: string | null;
  paymentMethod?: {paymentMethodType?: string | null} | null;
  dueDate?: Day;
  estimatedPayoutDate?: Day;
  isRecurringPayment?: boolean;
  paymentPayerName?: string | null;
  recurringPaymentNumber?: number;
  recurringSchedule?: RecurringSchedule;

  isPaidAndInstant?: boolean;
  allowChargedInstantPayout?: boolean;
  secondsLeftForInstantDepositing?: number;
  instantPayoutTheoreticalFee?: Dollars;
  qnVendorTransferAmount?: Dollars;
}

export interface RecurringSchedule {
  repetitionUnitType?: string;
  dayOfWeek?: string;
  dayOfMonth?: number;
  monthOfYear?: string;
  customUnitCount?: number;
  customUnitType?: string;
}

/** A payment with its position in the payment plan (starting at 1), its project and its payer. */
export interface ItemContainer {
  paymentContainer: {payment: PaymentRecord; paymentIndex?: number; totalPayments: number};
  eventName?: string | null;
  username?: string | null;
}

/** The file that was paid. Smart files call the ID of an invoice `invoiceId`, and classic files `invoice`. */
interface PayableFile {
  id: string;
  workspaceId?: string;
  getPayments(): {id?: unknown; invoiceId?: unknown; invoice?: unknown}[];
  getPaymentAndExtraDataById(invoice: string, methodType?: string): unknown;
}

export interface PaymentData {
  /** Needed to find the payment in the file. Links only contain `paymentId`. */
  paymentInvoice?: string;
  paymentId?: string;
  methodType?: string;
  workspaceId?: string;
  /** Called after the member has seen the payment and its sheet has closed. */
  onClosed?(): void;
  refreshPaymentData(): Promise<unknown>;
  getEnt(): PayableFile | undefined;
  claimInstantDeposit(deposit: {
    id: string;
    paymentId: string;
    paymentInvoiceId: string;
    claimInstantDeposit: boolean;
    source: string;
  }): Promise<unknown>;
}

function invoiceOf({paymentInvoice, paymentId}: PaymentData, file: PayableFile) {
  if (paymentInvoice) return paymentInvoice;
  const {invoiceId, invoice} = file.getPayments().find(({id}) => id === paymentId) ?? {};
  return (invoiceId ?? invoice) as string | undefined;
}

/** The payment as it is in the store, with the IDs that a request for an instant deposit needs. */
export interface FoundPayment {
  item: ItemContainer;
  file: PayableFile;
  invoice: string;
}

export function findPayment(data: PaymentData): FoundPayment | undefined {
  const file = data.getEnt();
  const invoice = file && invoiceOf(data, file);
  if (!file || !invoice) return undefined;
  const item = file.getPaymentAndExtraDataById(invoice, data.methodType) as Partial<ItemContainer> | undefined;
  return item?.paymentContainer?.payment ? {file, invoice, item: item as ItemContainer} : undefined;
}
