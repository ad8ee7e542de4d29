/*
 * Tests the text that a member types on the cards of a price list, from the field to the server
 * and to the drafts on the device. `type` enters text, `keep` settles it without a request, and
 * `save` sends it. `openList` loads the file again and creates new rows, so the tests also use it
 * to play a restart of the app. `item`, `rows` and the storage are shared and are set up anew
 * before each test.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {formDrafts} from '@/core/formDrafts';
import {PersistenceController} from '@/core/PersistenceController';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmPackageService} from '@/model/entities/NonRealmPackageService';
import {serverWithMember, watchNotices} from '@/model/testing';
import {storage} from '@/platform/storage';
import {classicFileId} from '@/server/seed/classicFiles';
import {rootStore} from '@/stores/rootStore';
import {createDraft, discardDraft} from './fileDetails';
import {PayableController} from './PayableController';
import {type EditedPackage, linePrice, priceFieldOf} from './pricingEdits';
import {EditedRows} from './RowEdits';
import {refreshWorkspaceFile} from './storedFiles';

const server = serverWithMember();
const notices = watchNotices();
const FILE_ID = classicFileId('Engagement proposal');

/**
 * `openList` replaces both variables, so a row that a test fetched earlier still belongs to the
 * old list.
 */
let item: NonRealmPackageService;
let rows: EditedRows;
/**
 * The defaults are read at each call, so this finds the row of the current item. The price is
 * calculated from the row, including its unsaved text, so the server gets the price that the card
 * shows.
 */
const rowOf = (entity = item, canEdit = true) =>
  rows.of(
    entity,
    (edited, row) => PayableController.updateService({fileId: FILE_ID, entity, edited, price: linePrice(row, 'price')}),
    canEdit,
  );
const path = () => `workspace_files/${FILE_ID}/proposal/services/${item.id}`;

async function openList() {
  const file = await refreshWorkspaceFile(FILE_ID);
  item = file.getItemAtPosition(0) as NonRealmPackageService;
  rows = new EditedRows(FILE_ID);
}

beforeEach(async () => {
  // The storage must be empty before the list opens, or drafts of the previous test could be
  // restored into it.
  storage.clear();
  await openList();
  notices.clear();
});

// The item starts with a price of 450 and a quantity of 1. Text that is no valid price, such as
// '-10' or '1.2.3', gives way to the held 450. An emptied price counts as 0 but an emptied
// quantity as 1, and a typed quantity of 0 stays, which makes the price 0.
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
  '$typed as $field: the card shows $shown, and the server saves the same price $price',
  async ({field, typed, shown, price}) => {
    const row = rowOf();
    row.type(field, typed);
    row.keep();
    // The price is checked before the request as well as after it, so the card may not jump when
    // the answer arrives.
    expect(linePrice(row, 'price')).toBe(price);
    expect(await rows.save()).toBe(true);
    expect([row.textOf(field), linePrice(row, 'price'), item.price]).toEqual([shown, price, price]);
  },
);

/** The member clears the price and types a new one, digit by digit. The card may save its changes in between. */
test.each([
  {held: {pricePerUnit: 100, quantity: 3}, total: 1500},
  {held: {pricePerUnit: 0, quantity: 3}, total: 1500},
  {held: {pricePerUnit: 300, quantity: 1}, isOlder: true, total: 500},
])(
  'a package of $held, older: $isOlder, costs $total after its price was changed to 500',
  async ({held, isOlder, total}) => {
    await CompanyController.updateCurrentCompany();
    const [saved] = CompanyController.getConnectedCompany()?.vendorPackages ?? [];
    // Both rounds start with a new package: in one the empty price just stays on the card, in the
    // other it is saved before the digits follow.
    for (const isSavedBetween of [false, true]) {
      const file = await PayableController.createNewPackage(FILE_ID, saved.id);
      const entity = file.vendorProposal?.vendorPackages.at(-1);
      if (!entity) throw new Error('no package');
      const save = (edited: EditedPackage) => PayableController.updatePackage({fileId: FILE_ID, entity, edited});
      await save(held);
      // Removes the unit price, so that the package has nothing but a total, as older ones do.
      if (isOlder) Object.assign(entity, {pricePerUnit: undefined});
      const row = rows.of(entity, save);
      // The field for the price is asked for again at each keystroke. If clearing or saving the
      // price changed how the digits are counted, the total would no longer be 3 × 500 = 1500.
      const type = (text: string) => row.type(priceFieldOf(row, true), text);
      type('');
      if (isSavedBetween) await row.save();
      else row.keep();
      for (const text of ['5', '50', '500']) type(text);
      row.keep();
      expect(linePrice(row, 'basePrice')).toBe(total);
      expect(await row.save()).toBe(true);
      expect([entity.totalPrice, linePrice(row, 'basePrice')]).toEqual([total, total]);

      type('600');
      expect(await row.save()).toBe(true);
      // The price rises from 500 to 600, a factor of 1.2, so a total of 1500 becomes 1800.
      expect(entity.totalPrice).toBe(total * 1.2);
    }
  },
);

test('text that is typed during a request is saved after it', async () => {
  const row = rowOf();
  await server.delayNext(path(), 200);
  row.type('pricePerUnit', '500');
  // Not awaited, so the next two texts are typed while the request with 500 is running.
  const first = row.save();
  row.type('pricePerUnit', '600');
  row.type('name', 'Long session');
  expect(await Promise.all([first, row.save()])).toEqual([true, true]);
  expect(item).toMatchObject({name: 'Long session', price: 600});
  // The answer to the first request must not clear the newer 600 from the changes. The set is
  // empty once the second save is done.
  expect(row.changed.size).toBe(0);
});

test('an unsaved change stays on its card, and is sent again when the list closes', async () => {
  const row = rowOf();
  await server.failNext(path());
  row.type('pricePerUnit', '700');
  expect(await row.save()).toBe(false);
  expect(notices.texts()).toEqual(['Oops... failed to save the latest change']);
  // The card keeps the typed 700 while the item still holds 450, so the change can be sent again.
  expect(row.textOf('pricePerUnit')).toBe('700');
  expect(item.pricePerUnit).toBe(450);

  notices.clear();
  // While the list closes, a failed save gives `false` but raises no notice.
  rows.isClosing = true;
  await server.failNext(path());
  expect(await rows.save()).toBe(false);
  expect(notices.texts()).toEqual([]);
  // `failNext` affected one request, so this repeated save gets through.
  expect(await rows.save()).toBe(true);
  expect(item.pricePerUnit).toBe(700);
});

// The first failure ends the round after one card. With a 404 in its details, the failure concerns
// that card alone, and the other two are still sent.
test.each([
  {failure: {error: 1001}, tries: 1},
  {failure: {error: 1001, details: {code: 404}}, tries: 3},
])('if saving a card fails after a minute with $failure, $tries of three cards are sent', async ({failure, tries}) => {
  vi.useFakeTimers();
  const send = vi.fn(() => new Promise((_, reject) => setTimeout(reject, 60_000, failure)));
  for (const id of ['1', '2', '3']) rows.of({id}, send).type('name', 'Long session');
  rows.isClosing = true;
  const saving = rows.save();
  // The cards are sent one after another, so three failures of a minute take exactly these 180
  // seconds.
  await vi.advanceTimersByTimeAsync(180_000);
  expect([await saving, send.mock.calls.length]).toEqual([false, tries]);
  vi.useRealTimers();

  send.mockResolvedValue(undefined);
  // All three cards kept their changes, sent or not, so the next save adds three calls: 1 + 3 = 4
  // or 3 + 3 = 6.
  expect([await rows.save(), send.mock.calls.length]).toEqual([true, tries + 3]);
});

test('a payment is marked as paid with the amount on its card, also while other cards are being saved', async () => {
  const file = await refreshWorkspaceFile(FILE_ID);
  const payments = file.getPayments();
  for (const payment of payments) {
    const send = (edited: object) => PayableController.updatePayment({fileId: FILE_ID, entity: payment, edited});
    rows.of(payment, send).type('grandTotal', '120');
  }
  const saving = rows.save();
  // The last card waits longest for its save, so it shows best whether `markAsPaid` waits for the
  // amount on the card.
  const last = payments[payments.length - 1];
  await PayableController.markAsPaid(file, last, {chargeDate: '2030-01-05', chargeDescription: 'cash', index: 1});
  expect([await saving, last.isStatusPaid(), last.amount]).toEqual([true, true, 120]);
});

/** Android may end the app without notice. After the next start, only the drafts on the device are left. */
async function endApp() {
  // Writes the drafts at once. The new rows do not know the old ones, so typed text can come back
  // through the drafts alone.
  formDrafts.saveNow();
  await openList();
}
/**
 * Counts the saving requests, to show that restoring a draft sends nothing by itself.
 */
const saves = async () => (await server.requests()).filter(({method}) => method === 'PUT').length;
const shown = (row = rowOf()) => [row.textOf('name'), row.textOf('pricePerUnit')];

test('unsaved changes are in their fields again after the app was closed, and are sent with the next save', async () => {
  const [name] = shown();
  await server.failNext(path());
  const row = rowOf();
  row.type('pricePerUnit', '700');
  expect(await row.save()).toBe(false);
  row.type('name', 'Long session'); // the member is still in the field
  const before = await saves();
  await endApp();
  // The fields show the restored text while the item still has the server's values. The failed
  // price and the name still being typed both come back.
  expect([shown(), item.name, item.pricePerUnit]).toEqual([['Long session', '700'], name, 450]);
  expect(await saves()).toBe(before);

  expect(await rows.save()).toBe(true);
  expect(item).toMatchObject({name: 'Long session', price: 700});
  // A second restart proves that the save also removed the draft, on the card and on the device.
  await endApp();
  expect(rowOf().changed.size).toBe(0);
  expect(storage.getAllKeys()).toEqual([]);
});

test('an unsaved change is not restored if a colleague has changed the field meanwhile', async () => {
  const colleague = await server.signIn('member');
  rowOf().type('pricePerUnit', '700');
  rowOf().type('name', 'Long session');
  // The colleague changes the price but not the name, so the draft of the name is still restored.
  await colleague.put(path(), {price_per_unit: 500});
  await endApp();
  expect(shown()).toEqual(['Long session', '500']);
  // The price is back at the value that the draft started from. The draft was given up at the
  // previous start, so 700 must not return.
  await colleague.put(path(), {price_per_unit: 450});
  await endApp();
  expect(shown()).toEqual(['Long session', '450']);

  // The server saves the name but its answer is lost. At the next start the name differs from the
  // one the member began with, yet through the member's own change, so the newer text must still
  // be restored.
  await server.dropNext(path(), {drop: 'afterwards'});
  expect(await rowOf().save()).toBe(false);
  rowOf().type('name', 'Longer session');
  await endApp();
  expect([item.name, ...shown()]).toEqual(['Long session', 'Longer session', '450']);
});

test('no part of an unsaved price is restored if a colleague has changed the price meanwhile', async () => {
  const colleague = await server.signIn('member');
  // Quantity and unit price belong together. Restoring just the quantity of 10 beside the
  // colleague's 500 would give 5000, so both are dropped, while the name, which is no part of the
  // price, returns.
  rowOf().type('quantity', '10');
  rowOf().type('pricePerUnit', '45');
  rowOf().type('name', 'Ten hours');
  await colleague.put(path(), {price_per_unit: 500});
  await endApp();
  expect([linePrice(rowOf(), 'price'), ...shown()]).toEqual([500, 'Ten hours', '500']);
});

test.each([
  {fate: 'discarded', end: () => rows.giveUp()},
  {fate: 'deleted together with its row', end: () => rows.drop([item.id])},
  {
    fate: 'discarded together with its version',
    // Answers the discard with status 200 and the file's id, so `discardDraft` sees a success
    // while the test server's file stays as it is.
    async end() {
      await server.failNext(`workspace_files/${FILE_ID}/draft`, 200, {body: {_id: FILE_ID}});
      await discardDraft(FILE_ID);
    },
  },
  {fate: 'changed back', end: () => rowOf().type('pricePerUnit', '450')},
  {
    fate: 'missing in the sent version',
    // The file is sent without the unsaved 700, and a new draft is made from it. Text typed in the
    // version before must not reappear there.
    async end() {
      const recipients_ids = (await refreshWorkspaceFile(FILE_ID)).users?.map(({id}) => id);
      const member = await server.signIn();
      await member.runTask('send_file', {file_id: FILE_ID, recipients_ids, email: {subject: 'Prices', html_body: ''}});
      await createDraft(FILE_ID);
    },
  },
])('an unsaved change that was $fate is not restored', async ({end}) => {
  rowOf().type('pricePerUnit', '700');
  // The draft is on the device before the change ends, so `end` has to remove it there too and not
  // just from memory.
  formDrafts.saveNow();
  await end();
  await endApp();
  expect(rowOf().textOf('pricePerUnit')).toBe('450');
});

test('unsaved changes are only restored in an editable version, for the same member and company', async () => {
  rowOf().type('pricePerUnit', '700');
  await endApp();
  // A version that cannot be edited shows the held price. The draft itself is kept, as the 700
  // below shows.
  expect(rowOf(item, false).textOf('pricePerUnit')).toBe('450');

  const {companyId} = rootStore.userStore;
  await endApp();
  const row = rowOf();
  expect(row.textOf('pricePerUnit')).toBe('700');
  // New rows under another company id must not find this draft. The old id is set again afterwards
  // for the logout that follows.
  rootStore.userStore.setCompanyId('another');
  rows = new EditedRows(FILE_ID);
  expect(rowOf().textOf('pricePerUnit')).toBe('450');
  rootStore.userStore.setCompanyId(companyId);

  await PersistenceController.deleteAll();
  await rootStore.logout();
  // This row was fetched before the logout and still accepts text, but nothing of it may reach the
  // emptied storage.
  row.type('pricePerUnit', '800');
  formDrafts.saveNow();
  expect(storage.getAllKeys()).toEqual([]);
});
