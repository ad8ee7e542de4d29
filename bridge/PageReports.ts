import type {DatePeriodRelationType, DatePeriodType, EAmountCalcType, EDateCalcType} from '@/constants/InvoiceEnums';

/** A picture as the hosted page reports it. */
export interface ReportedPicture {
  readonly _id?: string;
  readonly url?: string;
  // biome-ignore lint/suspicious/noExplicitAny: how it is cropped, and where it came from
  readonly [key: string]: any;
}

/** A block as the hosted page reports it. The app adds its name. */
export interface ReportedBlock {
  readonly block_id: string;
  readonly type: string;
  readonly block_name?: string;
  readonly image?: ReportedPicture | null;
  readonly background_image?: ReportedPicture | null;
  // biome-ignore lint/suspicious/noExplicitAny: each kind of block has fields of its own
  readonly [key: string]: any;
}

/** A payment of an invoice's schedule. The page says what can be done with it. */
export interface InvoicePaymentRecord {
  readonly blockId: string;
  readonly paymentId?: string;
  readonly paymentIndex?: number;
  /** A value of `PaymentStatusType`, shown as it is. */
  readonly paymentStatus: string;
  readonly amount: number;
  /** What clients have been asked for, whatever the draft says: that is paid. */
  readonly askedAmount?: number;
  readonly amountCalcType: EAmountCalcType;
  readonly percentage?: number;
  /** The most that it can take as an amount of its own. */
  readonly remainedMaxCustom?: number;
  readonly refundedAmount?: number;
  /** "YYYY-MM-DD" */
  readonly paidOn?: string | null;
  /** "Mar 05, 2027", or why there is none yet. */
  readonly dueDate?: string;
  readonly dateCalcType: EDateCalcType;
  readonly smartDatePeriod?: number;
  readonly smartDatePeriodType?: DatePeriodType;
  readonly smartDatePeriodRelation?: DatePeriodRelationType;
  readonly isEditable?: boolean;
  readonly isDeletable?: boolean;
  /** The others come to the total without it. */
  readonly isExtra?: boolean;
  readonly isMilestone?: boolean;
  readonly milestoneDetails?: {readonly completedDate?: string | null; readonly remindersList?: readonly string[]};
  readonly isAutoPay?: boolean;
  readonly autoPay?: {readonly title?: string; readonly description?: string};
  readonly bottomText?: string;
  readonly shouldShowMarkAsPaid?: boolean;
  readonly shouldShowViewReceipt?: boolean;
  readonly shouldShowUndoMarkAsPaid?: boolean;
  readonly shouldShowMarkAsRefunded?: boolean;
  readonly shouldShowSendReminder?: boolean;
  /** Told of the whole schedule, and added here. */
  readonly currency?: string;
}

/** A page of a smart file as the hosted page reports it. */
export interface ReportedPage {
  readonly page_id: string;
  readonly title: string;
  /** Pages sort by it; fractions happen. */
  readonly order: number;
  readonly root_block_id: string;
  readonly background_image?: ReportedPicture | null;
  readonly isValid?: boolean;
  readonly isDeleteDisabled?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: its look, and what it holds
  readonly [key: string]: any;
}
