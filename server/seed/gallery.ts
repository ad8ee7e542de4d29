import {instant} from '../days';
import {newItem} from '../records/items';
import {newSmartFile} from '../records/newSmartFile';
import {newPayment} from '../records/payments';
import {contractPage, invoicePage, makeRevision} from '../records/smartFilePages';
import {smartFiles} from '../records/smartFiles';
import {GALLERY_COMPANY_ID} from '../records/starterFiles';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';

export const GALLERY_INVOICE = '6396060c49d9ab002fe2c877';

function invoice() {
  const sold = [
    newItem({name: 'First consultation', price_per_unit: 120, description: 'We talk about what you have in mind'}),
    newItem({name: 'Your service', price_per_unit: 680, description: 'What you do best'}),
  ];
  const payment = newPayment({_id: idOf('gallery payment'), amount: 800, due_date: null});
  return invoicePage(sold, [payment], [{amount_calc_type: 'divide_equally', date_calc_type: 'date_sent'}]);
}

const TERMS = [
  ['Services', 'The services are those of the invoice that comes with this contract. Changes are agreed in writing.'],
  ['Payment', 'Each payment is due on the day that the invoice names. The first one reserves your date.'],
  ['Changes and cancellation', 'Either of us may cancel in writing. Work that has been done until then is paid for.'],
  ['Liability', 'Neither of us is liable for what could not be foreseen or prevented.'],
]
  .map(([title, words]) => `<p><br></p><h3>${title}</h3><p>${words}</p>`)
  .join('');

const client = {signee_id: 'client', full_name: 'Client', is_client: true, signed_on: null};

const templates = () => [
  {_id: GALLERY_INVOICE, title: 'Invoice', pages: [invoice()]},
  {
    _id: '60eae1f7657fff00b7b2d63d',
    title: 'Contract',
    pages: [contractPage([client], 'This contract is made between the client and the business.', TERMS), invoice()],
  },
];

/** Creates the two templates of the gallery, which every business can copy. Their ids are also in the app's code. */
export function seedGallery(records: Records) {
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
