import {beforeEach, expect, test} from 'vitest';
import type {NonRealmPackageService} from '@/model/entities/NonRealmPackageService';
import {serviceWithMember, watchNotices} from '@/model/testing';
import {classicFileId} from '@/service/seed/classicFiles';
import {PayableController} from './PayableController';
import {linePrice} from './pricingEdits';
import {EditedRows} from './RowEdits';
import {refreshWorkspaceFile} from './storedFiles';

const service = serviceWithMember();
const notices = watchNotices();
const FILE_ID = classicFileId('Engagement proposal');

let item: NonRealmPackageService;
let rows: EditedRows;
const rowOf = (entity = item) =>
  rows.of(entity, (edited, row) =>
    PayableController.updateService({fileId: FILE_ID, entity, edited, price: linePrice(row, 'price')}),
  );
const path = () => `workspace_files/${FILE_ID}/proposal/services/${item.id}`;

beforeEach(async () => {
  const file = await refreshWorkspaceFile(FILE_ID);
  item = file.getItemAtPosition(0) as NonRealmPackageService;
  rows = new EditedRows();
  notices.clear();
});

test.each([
  {field: 'pricePerUnit', typed: '1,500', shown: '1500', price: 1500},
  {field: 'pricePerUnit', typed: '12,50', shown: '12.5', price: 12.5},
  {field: 'pricePerUnit', typed: '-10', shown: '450', price: 450},
  {field: 'pricePerUnit', typed: '1.2.3', shown: '450', price: 450},
  {field: 'pricePerUnit', typed: '', shown: '', price: 0},
  {field: 'quantity', typed: '0', shown: '0', price: 0},
  {field: 'quantity', typed: '', shown: '1', price: 450},
  {field: 'name', typed: ' Portraits ', shown: 'Portraits', price: 450},
])(
  '$typed as $field: the card shows $shown, and the server asks for the same $price',
  async ({field, typed, shown, price}) => {
    const row = rowOf();
    row.type(field, typed);
    row.keep();
    expect(linePrice(row, 'price')).toBe(price);
    expect(await rows.save()).toBe(true);
    expect([row.textOf(field), linePrice(row, 'price'), item.price]).toEqual([shown, price, price]);
  },
);

test('what is typed while a save is on its way is saved after it', async () => {
  const row = rowOf();
  await service.delayNext(path(), 200);
  row.type('pricePerUnit', '500');
  const first = row.save();
  row.type('pricePerUnit', '600');
  row.type('name', 'Long session');
  expect(await Promise.all([first, row.save()])).toEqual([true, true]);
  expect(item).toMatchObject({name: 'Long session', price: 600});
  expect(row.changed.size).toBe(0);
});

test('a change that was not saved stays on its card, and closing the list sends it again', async () => {
  const row = rowOf();
  await service.failNext(path());
  row.type('pricePerUnit', '700');
  expect(await row.save()).toBe(false);
  expect(notices.texts()).toEqual(['Oops... failed to save the latest change']);
  expect(row.textOf('pricePerUnit')).toBe('700');
  expect(item.pricePerUnit).toBe(450);

  notices.clear();
  rows.isClosing = true;
  await service.failNext(path());
  expect(await rows.save()).toBe(false);
  expect(notices.texts()).toEqual([]);
  expect(await rows.save()).toBe(true);
  expect(item.pricePerUnit).toBe(700);
});
