/*
 * Builds one HTML page, as a single string, from one version of a classic file: heading, text,
 * prices, payments and signatures in that order. The small helpers each give a table row or a
 * whole table, and parts that the version lacks become empty strings, so the page closes up around
 * them. The records are read only for the names of those who sign.
 */
import {dayInWords} from '../days';
import {escapeHtml} from '../http/escapeHtml';
import type {Records} from '../storage/Records';
import type {ClassicFile, ClassicSignature, Version} from './classicFiles';
import {classicPriceRows, type PriceRow} from './classicPriceRows';
import {money} from './money';
import {listedDay, statusInWords} from './payments';
import {users} from './users';

const row = (...cells: string[]) => `<tr>${cells.map(cell => `<td>${escapeHtml(cell)}</td>`).join('')}</tr>`;

const priceRow = ({name, detail, value}: PriceRow) =>
  `<tr><td>${escapeHtml(name)}${detail ? `<small>${escapeHtml(detail)}</small>` : ''}</td><td>${value}</td></tr>`;

/**
 * Without rows the heading goes too. A version that has no payment plan or agreement passes
 * undefined, which the default turns into an empty list.
 */
const table = (title: string, rows: string[] = []) =>
  rows.length ? `<h2>${title}</h2><table>${rows.join('')}</table>` : '';

/** Nobody knows where the page is read, so the time names its zone. */
function signatureRow(records: Records, {signee_id, signed_on, value}: ClassicSignature) {
  const name = records.get(users, signee_id)?.full_name ?? 'Client';
  if (!signed_on) return row(name, 'Not signed yet');
  // What was typed as a signature is shown only where it differs from the name on record.
  const as = value && value !== name ? ` as “${value}”` : '';
  // Cuts an ISO time by position: “2100-01-01T10:00:00.000Z” gives the day “2100-01-01” and the
  // time “10:00”. The zone in the text holds because such times end in Z.
  return row(name, `Signed${as} on ${dayInWords(signed_on.slice(0, 10))}, ${signed_on.slice(11, 16)} UTC`);
}

/**
 * The last rule draws a line to write on where a field of the text was left empty.
 */
const STYLE = [
  'body{font:16px/1.5 sans-serif;margin:24px;color:#131416}',
  'td{padding:6px 24px 6px 0;vertical-align:top}',
  'small{display:block;white-space:pre-line;overflow-wrap:anywhere;color:#525660}',
  '[data-field-key]{white-space:pre-line}',
  '[data-field-key]:empty::before{content:"________"}',
].join('');

/** A version of a file as a page for the printer. */
export function printClassicFile(records: Records, {file_title}: ClassicFile, {content}: Version) {
  const {header_title, header_subtitle, html, vendor_proposal, payments_container, agreement} = content;
  const payments = payments_container?.payments.map(payment => {
    // With || an empty text also gives way to “To be decided”, not just a missing one.
    const day = dayInWords(listedDay(payment)) || 'To be decided';
    // Non-breaking spaces keep a date on one line in its narrow cell.
    return row(day.replaceAll(' ', '\u00A0'), money(payment.amount), statusInWords(payment));
  });
  return [
    `<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><title>${escapeHtml(file_title)}</title>`,
    `<meta name="viewport" content="width=device-width"><style>${STYLE}</style></head><body>`,
    `<h1>${escapeHtml(header_title ?? file_title)}</h1><p>${escapeHtml(header_subtitle ?? '')}</p>${html}`,
    vendor_proposal ? `<table>${classicPriceRows(vendor_proposal).map(priceRow).join('')}</table>` : '',
    table('Payments', payments),
    table(
      'Signatures',
      agreement?.contract_signatures.map(signature => signatureRow(records, signature)),
    ),
    '</body></html>',
  ].join('');
}
