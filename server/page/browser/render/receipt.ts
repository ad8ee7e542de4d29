/*
 * Shows one payment that was made or is on its way, with its sum, method, day and tip.
 */
import {formatDay} from '../../../days';
import {money} from '../../../records/money';
import {element} from './element';
import {icon} from './icons';
import type {Payment} from './payments';

export function receipt({paymentStatus, amount, gratuity, methodType, paidOn}: Payment, currency: string) {
  // The tip is included: an amount of 200 with a gratuity of 30 is shown as 230, and the tip is
  // named again below.
  const sum = money(amount + gratuity, currency);
  const isPaid = paymentStatus === 'PAID';
  return element(
    'div',
    {className: 'receipt', role: 'status'},
    icon(isPaid ? 'check' : 'bank'),
    element('p', {className: 'sum'}, isPaid ? `Paid ${sum}` : `${sum} is on its way`),
    element('p', {className: 'quiet'}, [methodType, formatDay(paidOn)].filter(Boolean).join(', ')),
    gratuity > 0 && element('p', {className: 'quiet'}, `Includes a tip of ${money(gratuity, currency)}. Thank you!`),
  );
}
