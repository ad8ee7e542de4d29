/*
 * Draws the heading and rows for one kind of recap, or a hint if there is no entry for that kind.
 */
import {element} from './element';
import {row} from './row';

export type Recaps = Record<string, [name: string, value: string][] | undefined>;

/** The part of a contract that repeats the file's payments or services. */
export function recap(kind: string, recaps: Recaps) {
  const isPayments = kind === 'payments_recap';
  const nothing = isPayments ? 'Available once services are chosen' : 'No services chosen yet';
  // Only a missing entry leads to the hint. An empty list gives the heading without any rows.
  const rows = recaps[kind]?.map(([name, value]) => row(name, value));
  return element(
    'div',
    {className: 'recap'},
    element('h3', {}, isPayments ? 'Payments' : 'Services'),
    ...(rows ?? [element('p', {className: 'quiet'}, nothing)]),
  );
}
