/*
 * Builds the gallery's invoice and contract templates as smart files and stores them under the
 * gallery's own company. Page builders turn items, a payment, contract text and fields into pages,
 * and makeRevision turns those pages into the parts that a file needs. The contract's text and its
 * field list are linked by field ids, so they have to change together.
 */
import {instant} from '../days';
import {newItem} from '../records/items';
import {newSmartFile} from '../records/newSmartFile';
import {newPayment} from '../records/payments';
import {contractPage, invoicePage, makeRevision} from '../records/smartFilePages';
import {smartFiles} from '../records/smartFiles';
import {GALLERY_COMPANY_ID} from '../records/starterFiles';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {smartField} from './smartField';

/**
 * Written out rather than derived with idOf, because it has to equal a value kept elsewhere.
 */
export const GALLERY_INVOICE = '6396060c49d9ab002fe2c877';

/**
 * Builds a new page on each call, so the invoice template and the contract's second page don't
 * share one object.
 */
function invoice() {
  const sold = [
    newItem({name: 'First consultation', price_per_unit: 120, description: 'We talk about what you have in mind'}),
    newItem({name: 'Your service', price_per_unit: 680, description: 'What you do best'}),
  ];
  // The amount is the sum of the items above, 120 + 680 = 800, and must be changed along with
  // them. There is no due date, as the schedule below goes by the date of sending.
  const payment = newPayment({_id: idOf('gallery payment'), amount: 800, due_date: null});
  return invoicePage(sold, [payment], [{amount_calc_type: 'divide_equally', date_calc_type: 'date_sent'}]);
}

/**
 * Each data-field value must match the id of a field in companyAndClient.
 */
const FIRST_LINE =
  'This contract is between <span data-field="field-company"></span> and <span data-field="field-client"></span>.';

const companyAndClient = [
  smartField('field-company', 'Company name', 'company', 'company_name', 'vendor_required'),
  // With "vendor_required", a new member's test file could not be published, because it has no client yet.
  smartField('field-client', 'Client name', 'client', 'full_name', 'client_required'),
];

/**
 * Pairs of heading and text, joined into one HTML string with an empty paragraph before each
 * heading. The words are inserted unescaped.
 */
const TERMS = [
  [
    'Services',
    'This contract covers the services listed on the attached invoice. Any changes must be agreed to in writing.',
  ],
  ['Payment', 'Payments are due on the dates shown on the invoice. The first payment reserves your date.'],
  [
    'Changes and cancellation',
    'Either party may cancel in writing. Work completed before the cancellation must still be paid for.',
  ],
  ['Liability', 'Neither party is liable for events that could not have been foreseen or prevented.'],
]
  .map(([title, words]) => `<p><br></p><h3>${title}</h3><p>${words}</p>`)
  .join('');

/**
 * Stands for whoever the client will be; signed_on is null because nobody has signed a template.
 */
const client = {signee_id: 'client', full_name: 'Client', is_client: true, signed_on: null};

/**
 * The contract includes an invoice page because its terms refer to the attached invoice.
 */
const templates = () => [
  {_id: GALLERY_INVOICE, title: 'Invoice', pages: [invoice()]},
  {
    _id: '60eae1f7657fff00b7b2d63d',
    title: 'Contract',
    pages: [contractPage([client], FIRST_LINE, TERMS, companyAndClient), invoice()],
  },
];

/** Creates the two templates of the gallery, which every business can copy. Their ids are also in the app's code. */
export function seedGallery(records: Records) {
  // Pages are split off because the file doesn't take them directly: they go through makeRevision,
  // while the id and title are passed on as they are.
  for (const {pages, ...template} of templates()) {
    const file = newSmartFile({
      ...template,
      company_id: GALLERY_COMPANY_ID,
      flow_type: 'flow_template',
      is_in_gallery: true,
      created_at: instant(-500),
      ...makeRevision(pages),
    });
    records.put(smartFiles, file);
  }
}
