import {EAmountCalcType} from '@/constants/InvoiceEnums';
import {filterAmountInput} from '../common/parseAmount';

/** Keeps "$" before an amount, and "%" after a percentage, while the member types. */
export function setPaymentScheduleEditAmountInputText(
  oldText: string,
  newText: string,
  calcType: string,
  isInitial = false,
) {
  const digits = filterAmountInput(newText);
  if (calcType === EAmountCalcType.FIXED) return digits && `$${digits}`;
  // A member who deletes the "%" wants to delete the digit before it.
  const isSignDeleted = !isInitial && oldText === `${newText}%`;
  const kept = isSignDeleted ? digits.slice(0, -1) : digits;
  return kept && `${kept}%`;
}
