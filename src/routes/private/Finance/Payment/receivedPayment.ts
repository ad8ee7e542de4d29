import type {Dollars} from '@/core/common/money';

type Day = Date | string | null;

/** A payment of a smart or of a classic file, as far as its sheet tells about it. */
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

/** The payment with its place in the plan, from 1, and who paid for which project. */
export interface ItemContainer {
  paymentContainer: {payment: PaymentRecord; paymentIndex?: number; totalPayments: number};
  eventName?: string | null;
  username?: string | null;
}

/** The file that was paid. Smart files call an invoice by the first name, classic ones by the second. */
interface PayableFile {
  id: string;
  workspaceId?: string;
  getPayments(): {id?: unknown; invoiceId?: unknown; invoice?: unknown}[];
  getPaymentAndExtraDataById(invoice: string, methodType?: string): unknown;
}

export interface PaymentData {
  /** Its invoice, by which the file finds it. Links name only the payment itself. */
  paymentInvoice?: string;
  paymentId?: string;
  methodType?: string;
  workspaceId?: string;
  /** The member has seen the payment, and its sheet has gone. */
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

/** The payment as the app holds it now, and what a deposit of it has to name. */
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
