import {EAmountCalcType} from '@/constants/InvoiceEnums';

/** What an amount field shows next, so that "$" stays before an amount and "%" behind a percentage while it is typed. */
export function setPaymentScheduleEditAmountInputText(
  oldText: string,
  newText: string,
  calcType: string,
  isInitial = false,
) {
  if (calcType === EAmountCalcType.FIXED) {
    if (newText === '$') return '';
    return newText && (isInitial || newText.length === 1) ? `$${newText}` : newText;
  }
  const digits = newText.replace('%', '');
  // Whoever deletes the sign means the digit before it.
  const isSignDeleted = !isInitial && oldText === `${newText}%`;
  const kept = isSignDeleted ? digits.slice(0, -1) : digits;
  return kept && `${kept}%`;
}
