import {expect, test} from 'vitest';
import {demoEditor} from '../page/testing';
import {smartFileId} from '../seed/smartFiles';

const demo = demoEditor();

type Editor = ReturnType<typeof demo.open>;

const blockOf = async (file: Editor, wanted: string) =>
  (await file.view()).blocks.find(({type}) => type === wanted)?.block_id ?? '';

async function sell(file: Editor, name: string, price: string) {
  const blockId = await blockOf(file, 'services_block');
  await file.send('invoice_services_create_new', {name: btoa(name), blockId});
  const {blocks} = await file.view();
  const items = blocks.find(({block_id}) => block_id === blockId)?.content?.items as {_id: string}[];
  await file.send('edit_text', {blockId: items.at(-1)?._id, field: 'item_price', value: price});
}

const changes: Record<string, (file: Editor) => Promise<unknown>> = {
  async 'a price with a payment'(file) {
    await sell(file, 'Album', '480');
    await file.send('create_payment_block');
  },
  async 'a contract'(file) {
    await file.send('create_block', {type: 'contract_block', siblingId: await blockOf(file, 'contract_block')});
  },
  'a page to read': file => file.send('add_page', {pageTitle: 'Thank you'}),
  'nothing at all': async () => undefined,
};

test.each([
  {title: 'Wedding booking', change: 'a price with a payment', status: 'in_progress', done: [true, false]},
  {title: 'Contract', change: 'a contract', status: 'in_progress', done: [true, false]},
  {title: 'Wedding booking', change: 'a page to read', status: 'completed', done: [true, true, true]},
  ...['Wedding booking', 'Contract', 'First call', 'Last payment', 'Thank you'].map(title => {
    const done = title === 'Wedding booking' ? [true, true] : [true];
    return {title, change: 'nothing at all', status: 'completed', done};
  }),
  {title: 'Anniversary offer', change: 'a page to read', status: 'sent', done: [false, false, false]},
])('“$title” is $status once $change is published', async ({title, change, status, done}) => {
  const file = demo.open(title);
  await changes[change](file);
  await file.send('publish_after_share');
  const {body} = await demo.owner.get(`m/flow/${smartFileId(title)}`, {active: true});
  expect(body.status).toBe(status);
  expect(body.pages_info.map(({is_submitted}: {is_submitted: boolean}) => is_submitted)).toEqual(done);
});
