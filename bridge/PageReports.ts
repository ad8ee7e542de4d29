import type {DatePeriodRelationType, DatePeriodType, EAmountCalcType, EDateCalcType} from '@/constants/InvoiceEnums';

export interface ReportedPicture {
  readonly _id?: string;
  readonly url?: string;
  // biome-ignore lint/suspicious/noExplicitAny: the crop settings and the source of the image
  readonly [key: string]: any;
}

/** The app adds `block_name`. */
export interface ReportedBlock {
  readonly block_id: string;
  readonly type: string;
  readonly block_name?: string;
  readonly image?: ReportedPicture | null;
  readonly background_image?: ReportedPicture | null;
  // biome-ignore lint/suspicious/noExplicitAny: each kind of block has fields of its own
  readonly [key: string]: any;
}

/** The hosted page decides which actions the app offers for a payment. */
export interface InvoicePaymentRecord {
  readonly blockId: string;
  readonly paymentId?: string;
  readonly paymentIndex?: number;
  /** A value of `PaymentStatusType`, shown as it is. */
  readonly paymentStatus: string;
  readonly amount: number;
  /** The amount in the published invoice. Clients pay this amount, even if the draft has a different one. */
  readonly askedAmount?: number;
  readonly amountCalcType: EAmountCalcType;
  readonly percentage?: number;
  /** The highest amount that the member can enter for this payment. */
  readonly remainedMaxCustom?: number;
  readonly refundedAmount?: number;
  /** "YYYY-MM-DD" */
  readonly paidOn?: string | null;
  /** For example "Mar 05, 2027". While the date is unknown, the rule for it, such as "Project date (TBD)". */
  readonly dueDate?: string;
  readonly dateCalcType: EDateCalcType;
  readonly smartDatePeriod?: number;
  readonly smartDatePeriodType?: DatePeriodType;
  readonly smartDatePeriodRelation?: DatePeriodRelationType;
  readonly isEditable?: boolean;
  readonly isDeletable?: boolean;
  /** The other payments already add up to the total, so deleting this one changes none of them. */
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
  /** The page reports one currency for the whole schedule. The app copies it to each payment. */
  readonly currency?: string;
}

export interface ReportedPage {
  readonly page_id: string;
  readonly title: string;
  /** Pages are sorted by this number. It can be a fraction. */
  readonly order: number;
  readonly root_block_id: string;
  readonly background_image?: ReportedPicture | null;
  readonly isValid?: boolean;
  readonly isDeleteDisabled?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: the styles and the blocks of the page
  readonly [key: string]: any;
}
