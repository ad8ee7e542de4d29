import {EAmountCalcType} from '@/constants/InvoiceEnums';
import {filterAmountInput} from '../common/parseAmount';

/** What an amount field shows next, so that "$" stays before an amount and "%" behind a percentage while it is typed. */
export function setPaymentScheduleEditAmountInputText(
  oldText: string,
  newText: string,
  calcType: string,
  isInitial = false,
) {
  const digits = filterAmountInput(newText);
  if (calcType === EAmountCalcType.FIXED) return digits && `$${digits}`;
  // Whoever deletes the sign means the digit before it.
  const isSignDeleted = !isInitial && oldText === `${newText}%`;
  const kept = isSignDeleted ? digits.slice(0, -1) : digits;
  return kept && `${kept}%`;
}
