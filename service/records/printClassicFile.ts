import {escapeHtml} from '../http/escapeHtml';
import type {ClassicFile, Version} from './classicFiles';
import {money} from './money';
import {paymentStatus} from './payments';

const row = (...cells: string[]) => `<tr>${cells.map(cell => `<td>${escapeHtml(cell)}</td>`).join('')}</tr>`;

/** A version of a file as a page for the printer. */
export function printClassicFile({file_title}: ClassicFile, {content}: Version) {
  const {header_title, header_subtitle, html, vendor_proposal: sheet, payments_container} = content;
  const lines = sheet && [
    ...sheet.vendor_packages.map(({title, total_price}) => row(title, money(total_price))),
    ...sheet.package_services.map(({name, price}) => row(name, money(price))),
    ...(sheet.discount_absolute ? [row('Discount', money(-sheet.discount_absolute))] : []),
    ...(sheet.total_tax ? [row('Tax', money(sheet.total_tax))] : []),
    row('Total', money(sheet.total_price)),
  ];
  const payments = payments_container?.payments.map(payment =>
    row(payment.due_date ?? 'To be decided', money(payment.amount), paymentStatus(payment)),
  );
  return [
    `<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><title>${escapeHtml(file_title)}</title>`,
    '<meta name="viewport" content="width=device-width">',
    '<style>body{font:16px/1.5 sans-serif;margin:24px;color:#131416}td{padding:6px 24px 6px 0}[data-field-key]{white-space:pre-line}</style></head><body>',
    `<h1>${escapeHtml(header_title ?? file_title)}</h1><p>${escapeHtml(header_subtitle ?? '')}</p>${html}`,
    lines ? `<table>${lines.join('')}</table>` : '',
    payments?.length ? `<h2>Payments</h2><table>${payments.join('')}</table>` : '',
    '</body></html>',
  ].join('');
}
