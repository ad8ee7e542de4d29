/*
 * Renders one version of a classic file as a complete HTML page with its styles inside, ready to
 * print. `printClassicFile` joins the header, the file's own text, the prices, the payments and
 * the signatures in this order, and leaves out tables without rows. The content comes from the
 * given version, while the names of the company, the client and the signers are looked up in the
 * records at the time of the call.
 */
import {capitalize} from 'es-toolkit';
import {formatDay} from '../days';
import {escapeHtml} from '../http/escapeHtml';
import {FONT_FACES} from '../http/fontFaces';
import type {Records} from '../storage/Records';
import {type ClassicFile, type ClassicSignature, isBookedClassic, type Version} from './classicFiles';
import {classicPriceRows, type PriceRow} from './classicPriceRows';
import {wasRemoved} from './clients';
import {companies} from './companies';
import {imageUrl} from './imageUrl';
import {money} from './money';
import {formatPaymentStatus, listedDay} from './payments';
import {users} from './users';

/**
 * Cells have to be plain text: they are escaped here, so markup in them would show up as visible
 * tags.
 */
const row = (...cells: string[]) => `<tr>${cells.map(cell => `<td>${escapeHtml(cell)}</td>`).join('')}</tr>`;

/**
 * Line breaks in `detail` stay visible because `small` is styled with `pre-line`.
 */
const priceRow = ({name, detail, value}: PriceRow) =>
  `<tr><td>${escapeHtml(name)}${detail ? `<small>${escapeHtml(detail)}</small>` : ''}</td><td>${value}</td></tr>`;

/** The class keeps this table's style away from tables in the text of a contract. */
const table = (title: string, rows: string[] = []) =>
  rows.length ? `<h2>${title}</h2><table class="list">${rows.join('')}</table>` : '';

/** The page may be read in any time zone, so the time is in UTC and says so. */
function signatureRows(records: Records, {signee_id, signed_on, value}: ClassicSignature) {
  // A signer whose user record isn't found still gets a row, under a general name.
  const name = records.get(users, signee_id)?.full_name ?? 'Client';
  if (!signed_on) return row(name, 'Not signed yet');
  // The day and the time are cut out of the ISO text: `2027-03-05T14:30:00.000Z` gives
  // `2027-03-05` and `14:30`. This relies on `signed_on` being stored in UTC.
  const day = formatDay(signed_on.slice(0, 10));
  // The signature fills a row of its own below the name. If no text was stored with it, the
  // signer's name is written instead.
  const written = `<tr><td class="signature" colspan="2">${escapeHtml(value || name)}</td></tr>`;
  return row(name, `Signed on ${day}, ${signed_on.slice(11, 16)} UTC`) + written;
}

/** A client who was removed from the project is only named if something was signed or paid. */
function header(records: Records, file: ClassicFile) {
  const {company_id, bill_to_id, couple_card_id: workspace_id} = file;
  // The empty object keeps the destructuring from throwing if the company isn't found.
  const {company_name = '', icon_image} = records.get(companies, company_id) ?? {};
  const icon = imageUrl(icon_image ?? undefined);
  const billed = records.get(users, bill_to_id ?? undefined);
  const isNamed = isBookedClassic(file) || !wasRemoved(records, {workspace_id}, billed);
  return [
    icon ? `<img src="${escapeHtml(icon)}" alt="">` : '',
    `<div><strong>${escapeHtml(company_name)}</strong>`,
    billed && isNamed ? `<small>For ${escapeHtml(billed.full_name)}</small>` : '',
    '</div>',
  ].join('');
}

/**
 * Rules for plain `td` and `tr` also reach tables in the contract's text, those with `.list` only
 * the tables built here. The last price row is set in bold below a line, so the order of
 * `classicPriceRows` matters. A field that was left empty prints as a line to write on.
 */
const STYLE = [
  FONT_FACES,
  'body{font:16px/24px Figtree,sans-serif;max-width:640px;margin:24px auto;padding:0 20px;color:#131416}',
  'body{overflow-wrap:break-word}',
  'header{display:flex;align-items:center;gap:12px;padding-bottom:16px;border-bottom:1px solid #d8dade}',
  'header img{height:40px;max-width:120px;object-fit:contain}',
  'h1{font-size:28px;line-height:34px;margin:24px 0 8px}',
  'h2{font-size:20px;line-height:26px;margin:32px 0 8px;break-after:avoid}',
  'td{padding:6px 24px 6px 0;vertical-align:top}',
  'tr{break-inside:avoid}',
  '.list{width:100%;border-collapse:collapse}',
  '.list td{padding:6px 0}',
  '.list td+td{padding-left:12px;text-align:right;text-wrap:balance;font-variant-numeric:tabular-nums}',
  '.prices tr:last-child td{border-top:1px solid #d8dade;font-weight:700}',
  '.list .signature{padding-top:0;font:32px/40px Allura,cursive}',
  'small{display:block;font-size:14px;line-height:20px;white-space:pre-line;overflow-wrap:anywhere;color:#525660}',
  '[data-field-key]{white-space:pre-line}',
  '[data-field-key]:empty::before{content:"________"}',
  '@page{margin:15mm}',
  '@media print{body{margin:0 auto;padding:0}}',
].join('');

export function printClassicFile(records: Records, file: ClassicFile, {content}: Version) {
  const {header_title, header_subtitle, html, vendor_proposal, payments_container, agreement} = content;
  // Without a payments container this is undefined, and `table` then falls back to no rows and
  // prints nothing.
  const payments = payments_container?.payments.map(payment => {
    // A paid or pending payment is listed under the day of its charge if that is known, any other
    // under its due date.
    const day = formatDay(listedDay(payment)) || 'Date TBD';
    // Non-breaking spaces keep the date on one line in a narrow column. `capitalize` also lowers
    // the remaining letters, so `PARTIAL REFUND $40.00` becomes `Partial refund $40.00`.
    return row(day.replaceAll(' ', '\u00A0'), money(payment.amount), capitalize(formatPaymentStatus(payment)));
  });
  // Without any rows this is an empty string, which counts as false below, so no empty table is
  // printed.
  const prices = vendor_proposal && classicPriceRows(vendor_proposal).map(priceRow).join('');
  return [
    `<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><title>${escapeHtml(file.file_title)}</title>`,
    `<meta name="viewport" content="width=device-width"><style>${STYLE}</style></head><body>`,
    `<header>${header(records, file)}</header>`,
    `<h1>${escapeHtml(header_title ?? file.file_title)}</h1>`,
    header_subtitle ? `<p>${escapeHtml(header_subtitle)}</p>` : '',
    html,
    prices ? `<table class="list prices">${prices}</table>` : '',
    table('Payments', payments),
    table(
      'Signatures',
      agreement?.contract_signatures.map(signature => signatureRows(records, signature)),
    ),
    '</body></html>',
  ].join('');
}
