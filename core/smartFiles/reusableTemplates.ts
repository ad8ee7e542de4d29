/*
 * Summarizes a reusable contract, invoice or payment schedule on one line. The block type selects
 * the branch, and invoices and schedules share the payment text, which differs only in the total
 * put before it. The date part comes from the payment date module, while the amount and the
 * repetition are worded here.
 */
import {AmountCalcType, TBlockType} from '@/constants/BlockEnums';
import {capitalizeFirstLetter} from '../common/text';
import {getPaymentDateDisplayValue, type PaymentContent, type PaymentVariable} from './paymentDates';

interface FirstPayment extends PaymentContent {
  amount_calc_type?: string;
  fixed_amount?: number | string;
  percentage?: number | string;
}

interface ActionBlockData {
  count?: number;
  per_block_data?: readonly {first_line?: string}[];
  invoice_type?: string;
  total_price?: number | string;
  repetition_unit_type?: string;
  custom_unit_type?: string;
  first_payment_variable?: PaymentVariable | null;
  first_payment_content?: FirstPayment | null;
  rest_payment_count?: number;
}

export const CUSTOM_TIME_UNIT_TO_REPETITION_UNIT: Record<string, string> = {
  days: 'daily',
  weeks: 'weekly',
  months: 'monthly',
  years: 'yearly',
};

/** Describes a reusable block on one line: "$1500, $500, 5 January 2024 , +2". */
export function getReusableTemplateInfoText(template: {action_block_data?: ActionBlockData | null}, blockType: string) {
  const data = template.action_block_data;
  // A count of 0 is treated like missing data and gives an empty text.
  if (!data?.count) return '';
  if (blockType === TBlockType.ContractBlock) {
    return data.count === 1 ? (data.per_block_data?.[0]?.first_line ?? '') : `${data.count} Contract blocks`;
  }
  // The total is passed with its own comma and space, so paymentsText can put it in front
  // unchanged. A schedule passes an empty text instead.
  if (blockType === TBlockType.InvoiceBlock) return paymentsText(data, `$${data.total_price}, `);
  return blockType === TBlockType.PaymentSchedule ? paymentsText(data, '') : '';
}

function paymentsText(data: ActionBlockData, total: string) {
  // This check comes first because recurring payments are described without a first payment.
  if (data.invoice_type === 'recurring') return `${total}${repetition(data)} recurring payments`;
  if (!data.first_payment_variable) return '';

  const {first_payment_variable: paymentVariable, first_payment_content: paymentContent} = data;
  // isRecurring and isTemplate are not passed, so the plain "TBD" case can't occur here.
  const date = getPaymentDateDisplayValue({date: paymentVariable.due_date, paymentVariable, paymentContent}) ?? '';
  const rest = data.rest_payment_count ? `, +${data.rest_payment_count}` : '';
  // amountText brings its own comma. With a total of 1500, a fixed amount of 500 and two more
  // payments, the parts are "$1500, ", "$500,", the date and ", +2".
  return `${total}${amountText(paymentContent)} ${date} ${rest}`;
}

function repetition({repetition_unit_type: unit = '', custom_unit_type: customUnit = ''}: ActionBlockData) {
  // For "custom" with "months", the table gives "monthly", which is shown as "Monthly". Other
  // units are capitalized as they are.
  return capitalizeFirstLetter(unit === 'custom' ? CUSTOM_TIME_UNIT_TO_REPETITION_UNIT[customUnit] : unit);
}

function amountText(payment?: FirstPayment | null) {
  if (payment?.amount_calc_type === AmountCalcType.Fixed) return `$${payment.fixed_amount},`;
  if (payment?.amount_calc_type === AmountCalcType.Percentage) return `${payment.percentage}%,`;
  return payment?.amount_calc_type === AmountCalcType.DivideEqually ? 'Divide equally,' : '';
}
