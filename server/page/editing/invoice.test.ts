/*
 * Drives the invoice editor through a demo server, as a member's page would, and compares the
 * results with amounts worked out by hand. A test opens a seeded file by its title, sends it
 * events and then reads the view again, because a view that was read earlier doesn't change.
 * `send` gives the response with its status, while `ask` gives the answers keyed by name, such as
 * `block_updated` or `payment_action_error`. The helpers select a block first and then take its
 * report from the view, so they also change what is selected in that editor. Expected amounts
 * depend on the seeded files, above all on “Garden wedding” and its five payments.
 */
import {describe, expect, test, vi} from 'vitest';
import {itemsOf} from '../../records/invoices';
import {classicFileId} from '../../seed/classicFiles';
import {smartFileId} from '../../seed/smartFiles';
import {idOf} from '../../storage/ids';
import {demoEditor, editorOf} from '../testing';

const demo = demoEditor();
const {open} = demo;

type Editor = ReturnType<typeof open>;
/**
 * The index signature lets tests take further facts, such as `isEditable` or `remainedMaxCustom`,
 * without listing them here. They come out as `unknown`, so a test that calculates with one has to
 * narrow it first.
 */
type Payment = {blockId: string; amount: number; dueDate: string; paymentStatus: string; [fact: string]: unknown};

/**
 * Selects the first block of the type and returns its id, under which the view then has the
 * report. If the file has no such block, the id is an empty string, and the caller fails later,
 * when it reads a report that isn't there.
 */
async function selectType(file: Editor, type: string) {
  const block = (await file.view()).blocks.find(one => one.type === type);
  file.select(block?.block_id ?? '', type);
  return block?.block_id ?? '';
}

/**
 * Reads the schedule as it is now, so call it again after each change. `amounts` is added in the
 * order of the payments, so that a test can compare the whole split in one line.
 */
async function scheduleOf(file: Editor) {
  const id = await selectType(file, 'payment_schedule_block');
  const report = (await file.view()).reports[id] as {
    paymentBlocks: Payment[];
    grandTotal: number;
    errorMessage: string;
  };
  return {...report, amounts: report.paymentBlocks.map(({amount}) => amount)};
}

async function summaryOf(file: Editor) {
  const id = await selectType(file, 'invoice_container_block');
  const report = (await file.view()).reports[id] as {invoice_summary_block: {invoice_summary: object}};
  return report.invoice_summary_block;
}

describe('an invoice', () => {
  test('a new invoice has a payment and a page to pay on, and adding another one opens the first', async () => {
    const file = open('Untitled draft');
    const first = await file.ask('create_invoice_block', {siblingId: 'root-page-1'});
    expect(first.block_selected.block).toMatchObject({
      type: 'invoice_container_block',
      isBlockOverlayOn: true,
      invoice_summary_block: {invoice_summary: {grand_total: 0, tax_3: {tax_id: 'tax_3', active: false}}},
      chargeBlock: {payment_method_types: ['credit_card', 'bank_account'], allow_autopay: false},
    });
    // `toMatchObject` also compares the length of arrays, so this proves that there are exactly
    // two pages, and the next check that there is exactly one payment.
    expect((await file.view()).pages).toMatchObject([{isInvoiceContainerBlock: true}, {isPaymentPage: true}]);
    expect((await scheduleOf(file)).paymentBlocks).toMatchObject([{amount: 0, amountCalcType: 'divide_equally'}]);
    // The same request a second time must lead to the existing invoice. The equal block ids show
    // that no second one was made.
    const second = await file.ask('create_invoice_block', {siblingId: 'root-page-1'});
    expect(second.block_selected.block.block_id).toBe(first.block_selected.block.block_id);
  });

  test('the total follows the items, taxes and discounts that the member enters', async () => {
    const file = open('Untitled draft');
    const {block_selected} = await file.ask('create_invoice_block', {siblingId: 'root-page-1'});
    const services = (await file.view()).blocks.find(({type}) => type === 'services_block');
    // Reads the items anew on each call, since their order, prices and children change during the
    // test. A block without content counts as an empty list.
    const itemsIn = async () =>
      ((await file.view()).blocks.find(({type}) => type === 'services_block')?.content?.items ?? []) as {
        _id: string;
        name: string;
        price: number;
        order: number;
        children?: object[];
      }[];
    // Mirrors what `encodedText` undoes. URI encoding leaves only ASCII characters, so the curly
    // quotes survive a Base64 step that has one byte for each letter.
    const encoded = (text: string) => Buffer.from(encodeURIComponent(text)).toString('base64');

    // `btoa` makes one byte of “é”, so the name is only right if the server reads the bytes as
    // Latin-1. It would throw on the tulip in the next name, which is therefore sent as plain
    // text. The space and the emoji keep that one from being taken for Base64.
    await file.send('invoice_services_create_new', {name: btoa('Café'), blockId: services?.block_id});
    await file.send('invoice_services_create_new', {name: 'Flowers 🌷', blockId: services?.block_id});
    const saved = {
      name: encoded('“Album”'),
      description: encoded('Linen\\nand silk'),
      price_per_unit: 480,
      type: 'service',
    };
    await file.send('invoice_services_create_from_existing', {item: saved, blockId: services?.block_id});
    const [cafe, flowers, album] = await itemsIn();
    const begun = (await file.view()).reports[block_selected.block.block_id];
    expect(begun.isBlockOverlayOn).toBe(false);
    expect([cafe.name, flowers.name, album.name, album.price]).toEqual(['Café', 'Flowers 🌷', '“Album”', 480]);

    // The values are sent as the member types them, with a currency sign and a thousands
    // separator. They make 1200 × 2.5 = 3000, the largest part of the subtotal below.
    for (const [field, value] of [
      ['item_price', '$1,200'],
      ['item_quantity', '2.5'],
    ]) {
      await file.send('edit_text', {blockId: cafe._id, field, value});
    }
    // The id of an item instead of the services block makes the new entry a child of that item.
    // The price of the child, 20, then becomes the price of its parent.
    await file.send('invoice_services_create_new', {name: btoa('Ribbon'), blockId: flowers._id});
    const [ribbon] = ((await itemsIn())[1].children ?? []) as {_id: string}[];
    await file.send('edit_text', {blockId: ribbon._id, field: 'item_price', value: '20,00'});
    expect((await itemsIn())[1]).toMatchObject({price: 20, children: [{price: 20}]});
    file.select(block_selected.block.block_id, 'invoice_container_block');

    const {block_id, invoice_summary} = (await summaryOf(file)) as {
      block_id: string;
      invoice_summary: Record<string, object>;
    };
    expect(invoice_summary.tax_1).toMatchObject({active: false, taxedItems: 3}); // as soon as the tax is added
    const withSummary = (changes: object) => ({block: {block_id, invoice_summary: {...invoice_summary, ...changes}}});
    const tax = {label: 'Sales tax', type: 'relative', value: 10, active: true};
    await file.send(
      'update_invoice_appearance_summary_block',
      withSummary({tax_1: {...invoice_summary.tax_1, ...tax}}),
    );
    // Takes the first item out of the tax, so 20 + 480 = 500 is still taxed. The summary sent next
    // is based on the one read earlier, with a count of 3 taxed items, yet the answer must say 2.
    // So the count has to come from the items and not from what the page sends.
    await file.send('on_update_tax', {blockId: cafe._id, taxId: 'tax_1', value: false});
    const {block_updated} = await file.ask(
      'update_invoice_appearance_summary_block',
      withSummary({discount: 10, discount_type: 'relative', tax_1: {...invoice_summary.tax_1, ...tax}}),
    );
    // 3000 + 20 + 480, less 10%. The tax is 10% of 500, also less 10%.
    expect(block_updated.block.invoice_summary_block.invoice_summary).toMatchObject({
      sub_total: 3500,
      discount_absolute: 350,
      total_tax: 45,
      grand_total: 3195,
      tax_1: {taxedItems: 2},
    });
    // The only payment has the rule `divide_equally`, so it takes the whole new total without an
    // edit of its own.
    expect((await scheduleOf(file)).amounts).toEqual([3195]);

    // An order between whole numbers moves an item without new numbers for the others. Here 0.5
    // brings the album to the front, ahead of the café.
    await file.send('on_reorder_item', {blockId: album._id, order: 0.5});
    await file.send('on_unit_selection', {blockId: album._id, unit: {label: 'Hour', value: 'hour'}});
    await file.send('delete_block', {blockId: flowers._id});
    // Exactly two items may be left: deleting the flowers also removes the ribbon, which was their
    // child.
    expect(await itemsIn()).toMatchObject([{name: '“Album”', unit: 'hour'}, {name: 'Café'}]);
  });

  test("a colleague's changes stay when the member saves a summary that was opened before them", async () => {
    const file = open('Wedding offer');
    const colleague = editorOf(await demo.server.signIn('member'), smartFileId('Wedding offer'));
    type Summary = {[key: string]: unknown; tax_1: object; tax_2: object; tax_3: object};
    const read = async () => (await summaryOf(file)) as {block_id: string; invoice_summary: Summary};
    const {block_id, invoice_summary: opened} = await read();
    // Sends a whole summary, which may be out of date, together with the places that the member
    // really changed. Whatever differs outside of these places is old data and must not overwrite
    // what a colleague saved.
    const save = (member: Editor, invoice_summary: object, ...changed: string[]) =>
      member.send('update_invoice_appearance_summary_block', {
        block: {block_id, invoice_summary},
        places: changed.map(key => `invoice_summary.${key}`),
      });
    const salesTax = {label: 'Sales', type: 'relative', value: 8.5, active: true};
    const cityTax = {label: 'City', type: 'absolute', value: 20, active: true};
    const discount = {discount: 10, discount_type: 'relative'};

    // Only the value is named as changed, but the label, the type and the active state of the new
    // tax must arrive as well, as the check of `tax_1` below shows.
    await save(colleague, {...opened, tax_1: {...opened.tax_1, ...salesTax}}, 'tax_1.value');
    // The member makes the next changes before the first response arrives. The last change reverses the one before it.
    await save(file, {...opened, ...discount}, 'discount', 'discount_type');
    // This summary still has the first tax as it was before the colleague's change. As only
    // `tax_2.value` is named, the sales tax must stay. The value goes to 200 and then back to 20,
    // so the later save has to win.
    await save(file, {...opened, ...discount, tax_2: {...opened.tax_2, ...cityTax, value: 200}}, 'tax_2.value');
    await save(file, {...opened, ...discount, tax_2: {...opened.tax_2, ...cityTax}}, 'tax_2.value');
    await save(file, {...opened, ...discount, tax_3: {...opened.tax_3, ...cityTax}}, 'tax_3.active');
    await save(file, opened, 'tax_3.active');
    const {invoice_summary: changed} = await read();
    expect(changed).toMatchObject({...discount, tax_1: salesTax, tax_2: cityTax, tax_3: {active: false}});

    // Both members add a tax before their pages show the other one's.
    const levy = {label: 'Levy', type: 'relative', value: 2, active: true};
    // In the member's old summary the first place is free, but the colleague's sales tax is there
    // by now. The levy must not replace it. The city tax has the second place, so the levy ends up
    // in `tax_3`.
    await save(file, {...opened, tax_1: {...opened.tax_1, ...levy}}, 'tax_1.active', 'tax_1.value');
    expect((await read()).invoice_summary).toMatchObject({tax_1: salesTax, tax_2: cityTax, tax_3: levy});

    await save(colleague, {...changed, tax_2: {...changed.tax_2, active: false}}, 'tax_2.active');
    // This summary still shows the city tax as active, though the colleague has just switched it
    // off. Only the discount is named, so the tax must stay off. A discount of 0 is read back as
    // null.
    await save(file, {...changed, discount: 0, discount_type: null}, 'discount', 'discount_type');
    expect((await read()).invoice_summary).toMatchObject({
      discount: null,
      tax_1: salesTax,
      tax_2: {active: false},
    });
  });

  test('numbers are read as they are typed, and prices as they are pasted', async () => {
    const file = open('Wedding offer');
    const itemIn = async () => itemsOf((await file.view()).blocks.find(({type}) => type === 'services_block'))[0];
    const {_id: blockId} = await itemIn();
    // The samples show what a separator means. A comma before one digit is a decimal sign, so
    // “1,2” is 1.2, but in “€1,200” it separates thousands. Of two different separators the last
    // one is the decimal sign. Negative numbers and text without digits give 0, so “-5” must not
    // turn into 5.
    const typed = {'': 0, '.': 0, '12.': 12, '1,2': 1.2, '1,234,5': 1, '1.2.3': 1.2, '-5': 0, '2 h': 2, '1-2 days': 1};
    const pasted = {
      '€1,200': 1200,
      '1,200.00 USD': 1200,
      'Rs.1,200': 1200,
      '1.200,50 €': 1200.5,
      '1 200,50 kr': 1200.5,
      'CHF 1’200.–': 1200,
      '€.50': 0.5,
      '−€50.00': 0,
      free: 0,
    };
    const read: Record<string, number[]> = {};
    for (const value of Object.keys({...typed, ...pasted})) {
      // Each text goes into both fields, so a quantity and a price are held to the same rules. The
      // results are collected and compared at the end, and a failure then shows all the texts that
      // were read wrongly.
      for (const field of ['item_quantity', 'item_price']) await file.send('edit_text', {blockId, field, value});
      const {quantity, price_per_unit} = await itemIn();
      read[value] = [quantity, price_per_unit];
    }
    const both = Object.entries({...typed, ...pasted}).map(([value, number]) => [value, [number, number]]);
    expect(read).toEqual(Object.fromEntries(both));
  });

  test('a saved package costs its own price, to the cent', async () => {
    const file = open('Untitled draft');
    await file.ask('create_invoice_block', {siblingId: 'root-page-1'});
    const blockId = await selectType(file, 'services_block');
    // Half of 741.19 is 370.595, which is 370.60 to the cent. The package costs 555.89, so 185.29
    // is left for its own unit price. Rounding the exact difference of 185.295 instead would give
    // 185.30, and the package would cost 555.90, a cent too much.
    const halfDay = {name: 'Half a day', quantity: 0.5, price_per_unit: 741.19};
    const item = {name: btoa('Small wedding'), price_per_unit: 555.89, base_services: [halfDay]};
    await file.send('invoice_services_create_from_existing', {item, blockId});
    const services = (await file.view()).blocks.find(({block_id}) => block_id === blockId);
    expect(services?.content?.items).toMatchObject([{price: 555.89, price_per_unit: 185.29}]);
  });

  test('the list of saved invoices shows their amounts and percentages with two decimals', async () => {
    const _id = idOf('template Album invoice');
    const file = editorOf(demo.owner, _id);
    const {blocks} = await file.view();
    const [album] = itemsOf(blocks.find(({type}) => type === 'services_block'));
    await file.send('edit_text', {blockId: album._id, field: 'item_price', value: '52.5'});
    // Changes the first payment of the template and returns its entry in the list. The payment id
    // is read from the schedule first, because the list entry is looked up by the id of the
    // template and not of a payment.
    const listed = async (blockData: object) => {
      await file.send('update_payment_block', {blockId: (await scheduleOf(file)).paymentBlocks[0].blockId, blockData});
      const {body} = await demo.owner.get('flows/template/most_ranked', {filters: 'invoice', page_number: 1});
      return body.find((template: {_id: string}) => template._id === _id).action_block_data;
    };
    // Amounts of money are listed as text, so that 20.5 keeps its last zero as “20.50”. A
    // percentage stays a number and is only rounded, from 43.333… to 43.33.
    expect(await listed({amount_calc_type: 'fixed', fixed_amount: 20.5})).toMatchObject({
      total_price: '52.50',
      first_payment_content: {fixed_amount: '20.50'},
    });
    expect(await listed({amount_calc_type: 'percentage', percentage: 43.333333333333336})).toMatchObject({
      first_payment_content: {percentage: 43.33},
    });
  });

  test("an invoice from a template brings its payments, and a paid invoice can't be replaced", async () => {
    const {body} = await demo.owner.get('flows/template/most_ranked', {filters: 'invoice', page_number: 1});
    const template = body.find(({title}: {title: string}) => title === 'Album invoice');
    const {singular_block_id: blockId} = template.action_block_data;
    const file = open('Garden wedding');
    const target = await selectType(file, 'invoice_container_block');
    const apply = {template: {_id: template._id}, blockId, blockType: 'invoice_container_block'};
    const {block_updated} = await file.ask('apply_reusable_sf_template', apply);
    // The content comes from the template, but the block keeps the id it had in this file.
    // `source_flow_id` records which template it came from.
    expect(block_updated.block).toMatchObject({
      block_id: target,
      source_flow_id: template._id,
      isBlockOverlayOn: false,
    });
    expect(await scheduleOf(file)).toMatchObject({amounts: [240, 240], grandTotal: 480, errorMessage: ''});

    // The two refusals differ. A file in which payments have been made answers 409, and a source
    // that can't be used as a template answers 404.
    expect((await open('Garden wedding, booked').send('apply_reusable_sf_template', apply)).status).toBe(409);
    const foreign = {...apply, template: {_id: smartFileId('Invitation suite')}};
    expect((await file.send('apply_reusable_sf_template', foreign)).status).toBe(404);
  });
});

describe('a payment schedule', () => {
  test('amounts and dates follow the rule of each payment', async () => {
    const schedule = await scheduleOf(open('Garden wedding'));
    // 2760 + 480 + 600, less 10%, with taxes on 1080 of it
    expect(schedule.grandTotal).toBe(3550.77);
    // The first payment is fixed at 500, and the second is 20% of 3550.77, which is 710.15. That
    // leaves 2340.62 for the three equal ones. A third is 780.2066…, rounded down to 780.20, and
    // the last payment takes the remaining 780.22, so that the sum is exact.
    expect(schedule.amounts).toEqual([500, 710.15, 780.2, 780.2, 780.22]);
    expect(schedule.errorMessage).toBe('');
    expect(schedule.paymentBlocks.map(({dateCalcType}) => dateCalcType)).toEqual([
      'date_sent',
      'midway',
      'smart_date',
      'project_date',
      'milestone',
    ]);
    expect(schedule.paymentBlocks[4]).toMatchObject({isMilestone: true, dueDate: 'After “The album is ready” (TBD)'});
  });

  // Equal shares are rounded down and the last payment gets the leftover cents. With 50% for the
  // second payment, 3550.77 − 500 − 1775.39 leaves 1275.38. A third is 425.126…, so two payments
  // are 425.12 and the last is 425.14. In the third case four payments share 2840.62, which gives
  // 710.15 three times and then 710.17.
  test.each([
    {change: {amount_calc_type: 'fixed', fixed_amount: 1000}, at: 0, amounts: [1000, 710.15, 613.54, 613.54, 613.54]},
    {change: {amount_calc_type: 'percentage', percentage: 50}, at: 1, amounts: [500, 1775.39, 425.12, 425.12, 425.14]},
    {change: {amount_calc_type: 'divide_equally'}, at: 0, amounts: [710.15, 710.15, 710.15, 710.15, 710.17]},
  ])('the other payments share the rest after $change', async ({change, at, amounts}) => {
    const file = open('Garden wedding');
    const {paymentBlocks} = await scheduleOf(file);
    await file.send('update_payment_block', {blockId: paymentBlocks[at].blockId, blockData: change});
    expect((await scheduleOf(file)).amounts).toEqual(amounts);
  });

  test("a payment can't be so high that the others become too small to be charged", async () => {
    const file = open('Garden wedding');
    const [{blockId, remainedMaxCustom}] = (await scheduleOf(file)).paymentBlocks;
    const setAmount = (fixed_amount: number) =>
      file.ask('update_payment_block', {blockId, blockData: {amount_calc_type: 'fixed', fixed_amount}});
    expect(remainedMaxCustom).toBe(2839.12); // 3550.77 less 710.15 and three times 0.50
    const message = 'This payment can be $2,839.12 at most. The other payments cover the rest.';
    // One cent above the limit is refused, and the limit itself is accepted. That leaves 3550.77 −
    // 2839.12 − 710.15 = 1.50, exactly 0.50 for each of the three equal payments.
    expect(await setAmount(2839.13)).toMatchObject({payment_action_error: {message}});
    await setAmount(2839.12);
    expect(await scheduleOf(file)).toMatchObject({amounts: [2839.12, 710.15, 0.5, 0.5, 0.5], errorMessage: ''});
  });

  test('payments in percent add up to the total, to the cent', async () => {
    const file = open('Garden wedding');
    const [deposit, rest, ...others] = (await scheduleOf(file)).paymentBlocks.map(({blockId}) => blockId);
    for (const blockId of others) await file.send('delete_block', {blockId});
    for (const blockId of [deposit, rest]) {
      await file.send('update_payment_block', {blockId, blockData: {amount_calc_type: 'percentage', percentage: 50}});
    }
    // Half of 3550.77 is 1775.385. Rounded up twice, the payments would be a cent more than the
    // total, so the second one gets 1775.38.
    const halves = {amounts: [1775.39, 1775.38], errorMessage: ''};
    const {paymentBlocks, ...shared} = await scheduleOf(file);
    expect(shared).toMatchObject(halves);

    // The highest amount allowed for the deposit is what the other half leaves, so setting it as a
    // fixed amount must change nothing. Marking it as paid afterwards must not move the odd cent
    // either.
    const blockData = {amount_calc_type: 'fixed', fixed_amount: paymentBlocks[0].remainedMaxCustom};
    await file.send('update_payment_block', {blockId: deposit, blockData});
    expect(await scheduleOf(file)).toMatchObject(halves);

    const paymentData = {charge_date: 'Dec 7, 2025', charge_description: 'Cash'};
    await file.send('mark_as_paid', {paymentBlockId: deposit, paymentData, origin: 'edit'});
    expect(await scheduleOf(file)).toMatchObject(halves);
  });

  test('the amount of a deleted payment goes to the others', async () => {
    const file = open('Garden wedding');
    const {paymentBlocks} = await scheduleOf(file);
    const {block_updated} = await file.ask('create_payment_block');
    expect(block_updated.block.paymentBlocks).toHaveLength(6);
    await file.send('delete_block', {blockId: paymentBlocks[0].blockId});
    const left = await scheduleOf(file);
    expect([left.amounts.length, left.errorMessage]).toEqual([5, '']);
    // With one payment left there is nothing to share, so it covers the whole total, whatever its
    // own rule was. It can't be deleted itself, which the 409 below checks.
    for (const {blockId} of left.paymentBlocks.slice(1)) await file.send('delete_block', {blockId});
    expect((await scheduleOf(file)).amounts).toEqual([3550.77]);
    expect((await file.send('delete_block', {blockId: paymentBlocks[1].blockId})).status).toBe(409);
  });

  test('in a copy, no payment is made and no milestone is reached yet', async () => {
    const file = open('Garden wedding');
    const {paymentBlocks} = await scheduleOf(file);
    const paymentData = {charge_date: 'Dec 7, 2025', charge_description: 'Cash'};
    await file.send('mark_as_paid', {paymentBlockId: paymentBlocks[2].blockId, paymentData, origin: 'edit'});
    const blockData = {amount_calc_type: 'fixed', fixed_amount: 1000};
    await file.send('update_payment_block', {blockId: paymentBlocks[0].blockId, blockData});
    // The paid payment keeps its 780.20, although the deposit has grown to 1000. Only the last two
    // share what is left: 3550.77 − 1000 − 710.15 − 780.20 = 1060.42, or 530.21 each.
    expect((await scheduleOf(file)).amounts).toEqual([1000, 710.15, 780.2, 530.21, 530.21]);
    await file.send('complete_milestone', {paymentBlockId: paymentBlocks[4].blockId});

    const {navigate_to_edit} = await file.ask('edit_copy');
    const copy = await scheduleOf(editorOf(demo.owner, navigate_to_edit.newSmartFileId));
    // No payment is made in the copy, so the third one shares the rest again: 1840.62 divided by
    // three is 613.54. The edited deposit of 1000 is copied, since it belongs to the content and
    // not to what has happened.
    expect(copy).toMatchObject({amounts: [1000, 710.15, 613.54, 613.54, 613.54], errorMessage: ''});
    const milestone = {dueDate: 'After “The album is ready” (TBD)', milestoneDetails: {completedDate: null}};
    expect(copy.paymentBlocks[4]).toMatchObject(milestone);
  });

  test("a schedule that doesn't add up shows an error, and its page isn't valid", async () => {
    const file = open('Garden wedding');
    const {paymentBlocks} = await scheduleOf(file);
    // With five fixed amounts, no payment is left that could take up the difference. The schedule
    // keeps the amounts as entered and reports the error instead of adjusting them.
    for (const {blockId} of paymentBlocks) {
      await file.send('update_payment_block', {blockId, blockData: {amount_calc_type: 'fixed', fixed_amount: 100}});
    }
    expect((await scheduleOf(file)).errorMessage).toBe('Payments add up to $500.00, but the total is $3,550.77.');

    const {page_loaded, flow_validation_status} = await file.ask('validate_flow', {shouldPublish: true});
    expect(flow_validation_status.isValid).toBe(false);
    expect(page_loaded.selectedPage.title).toBe('Invoice'); // the page that opens for the member
  });

  test('a payment is due from the day on which clients can see it, however long ago it was added', async () => {
    const title = 'Garden wedding';
    // Only `Date` is faked, so timers that the server or the test may wait for go on running. The
    // real clock is back before the file is read again, which makes the edit ten days old.
    vi.useFakeTimers({toFake: ['Date'], now: Date.now() - 10 * 24 * 3600_000});
    await open(title).send('create_payment_block');
    vi.useRealTimers();
    expect((await scheduleOf(open(title))).paymentBlocks[0].paymentStatus).toBe('OVERDUE');

    const {publish_flow} = await open(title).ask('publish_flow');
    // The new payment had left an undo step. Publishing has to clear it, or an undo could lead
    // back to a draft from before the file went out.
    expect(publish_flow).toMatchObject({isDirty: false, actionsStack: {isUndoAvailable: false}});
    const {variables} = (await demo.owner.get(`m/flow/${smartFileId(title)}`, {active: true})).body;
    const payment = variables.find(({type}: {type: string}) => type === 'payment_variable');
    expect(payment.value.payment_status).toBe('DUE TODAY');
  });

  test('due dates follow the date of the project', async () => {
    const {workspace_id} = (await demo.owner.get(`m/flow/${smartFileId('Garden wedding')}`)).body;
    const {event} = (await demo.owner.get(`m/workspaces/${workspace_id}`)).body;
    const dates = async () => (await scheduleOf(open('Garden wedding'))).paymentBlocks.map(({dueDate}) => dueDate);
    await demo.owner.put(`events/${event._id}`, {event_date: '2040-03-15'});
    // Two weeks before Mar 15 is Mar 01. Without a project date, the texts below name the rule in
    // place of a day, and the midway payment loses its date as well.
    expect((await dates()).slice(2, 4)).toEqual(['Mar 01, 2040', 'Mar 15, 2040']);
    await demo.owner.put(`events/${event._id}`, {event_date: ''});
    expect((await dates()).slice(1, 4)).toEqual(['Midway (TBD)', '2 weeks before project (TBD)', 'Project date (TBD)']);
  });
});

describe('payments', () => {
  const byHand = {charge_date: 'Dec 7, 2025', charge_description: 'Check', charge_notes: 'No. 12'};

  // A payment counts as made at noon of its day. At 08:30 on that day, noon would still be to
  // come, so the current time is used instead. The times have no zone, so they are read in the
  // local zone of the test run.
  test.each([
    {now: '2025-12-07T08:30', paidAt: '2025-12-07T08:30'},
    {now: '2025-12-07T15:00', paidAt: '2025-12-07T12:00'},
    {now: '2025-12-06T21:00', paidAt: '2025-12-07T12:00'}, // in the member's time zone it is already the 7th
  ])('a payment that the member marks as paid at $now has the time $paidAt', async ({now, paidAt}) => {
    const file = open('Garden wedding, booked');
    const [{blockId}] = (await scheduleOf(file)).paymentBlocks.filter(({isEditable}) => isEditable);
    vi.useFakeTimers({toFake: ['Date'], now: new Date(now)});
    // `finally` restores the clock even if the request fails. Otherwise the fake date would carry
    // over into the tests that follow.
    await file.send('mark_as_paid', {paymentBlockId: blockId, paymentData: byHand}).finally(() => vi.useRealTimers());
    expect((await scheduleOf(file)).paymentBlocks.find(one => one.blockId === blockId)).toMatchObject({
      paidAt: new Date(paidAt).toISOString(),
    });
  });

  test('the member marks a payment as paid and undoes that, which clients see, too', async () => {
    const file = open('Garden wedding, booked');
    const {paymentBlocks} = await scheduleOf(file);
    const {blockId: paymentBlockId} = paymentBlocks[2];
    // Reads the file with `active`, as clients get it, and not the draft in the editor. Two
    // payments are already made in this file, so the count goes from 2 to 3 and back.
    const seen = async () =>
      (await demo.owner.get(`m/flow/${smartFileId('Garden wedding, booked')}`, {active: true})).body;
    const paidIn = ({actions}: {actions: {invoice?: {payments_paid: number}}[]}) =>
      actions.find(({invoice}) => invoice)?.invoice?.payments_paid;

    const marked = await file.ask('mark_as_paid', {paymentBlockId, paymentData: byHand, origin: 'edit'});
    expect(marked.block_updated.block.paymentBlocks[2]).toMatchObject({
      paymentStatus: 'PAID',
      isEditable: false,
      shouldShowUndoMarkAsPaid: true,
    });
    expect(paidIn(await seen())).toBe(3);
    const {payment_details_data} = await file.ask('view_payment_details', {paymentBlockId});
    expect(payment_details_data.data).toMatchObject({
      chargeDate: 'Dec 07, 2025',
      methodType: 'Check',
      chargeNotes: 'No. 12',
    });

    // Undo is for edits and must not take back a payment, so the count stays at 3. Only
    // `undo_mark_as_paid` does that. Its answer depends on the origin: from the responses it is
    // `update_in_responses_done` instead of an updated block.
    await file.send('edit_action', {action: 'undo'});
    expect(paidIn(await seen())).toBe(3);
    const undone = await file.ask('undo_mark_as_paid', {paymentBlockId, origin: 'responses'});
    expect(undone).toHaveProperty('update_in_responses_done');
    expect(paidIn(await seen())).toBe(2);
  });

  test('reports count a payment once, whether or not the file was sent', async () => {
    const {owner} = demo;
    const report = async (): Promise<Record<string, {payment_id: string}[]>> =>
      (await owner.get(`reporting/users/${owner.id}/reports/payments`)).body;
    const before = await report();
    const made = async () => {
      const {paid_payments, ...others} = await report();
      const known = before.paid_payments.map(({payment_id}) => payment_id);
      const isNew = paid_payments.filter(({payment_id}) => !known.includes(payment_id));
      // Gives the number of newly paid payments and the growth of all the other groups together.
      // The old total includes the payments that were paid before, so `known.length` is added back
      // to compare only the unpaid ones.
      return [isNew.length, Object.values(others).flat().length - Object.values(before).flat().length + known.length];
    };
    const markLast = async (title: string) => {
      const paymentBlockId = (await scheduleOf(open(title))).paymentBlocks.at(-1)?.blockId;
      await open(title).send('mark_as_paid', {paymentBlockId, paymentData: byHand, origin: 'edit'});
    };

    await markLast('Garden wedding');
    const classic = `workspace_files/${classicFileId('Engagement proposal')}/payments`;
    const [{_id}] = (await owner.post(classic)).body.payments_container.payments;
    await owner.put(`${classic}/${_id}`, {...byHand, is_paid: true});
    expect(await made()).toEqual([2, 0]);

    // A payment that exists only in the draft isn't in the report yet. Once marked as paid it
    // counts, even before it is published.
    await open('Garden wedding, booked').send('create_payment_block');
    expect(await made()).toEqual([2, 0]);
    await markLast('Garden wedding, booked');
    expect(await made()).toEqual([3, 0]);
    for (const title of ['Garden wedding', 'Garden wedding, booked']) await open(title).send('publish_flow');
    // Publishing adds the four unpaid payments of “Garden wedding”, five less the one marked as
    // paid. The paid ones stay at 3, so none is counted a second time when its file goes out.
    expect(await made()).toEqual([3, 4]);
  });

  test.each([
    {at: 0, how: 'by hand'},
    {at: 1, how: 'by card'},
  ])('a payment that was made $how can be refunded up to its amount', async ({at}) => {
    const file = open('Garden wedding, booked');
    const {blockId: paymentBlockId} = (await scheduleOf(file)).paymentBlocks[at];
    // `more` is spread first, so it can add `refunded_before` but can't replace the amount or the
    // other fixed facts.
    const refund = (refunded_amount: number, more: object = {}) =>
      file.ask('mark_as_refunded', {
        paymentBlockId,
        paymentData: {...more, refunded_amount, charge_description: 'Cash', expected_to_be_charged: false},
        origin: 'edit',
      });
    expect((await refund(300)).block_updated.block.paymentBlocks[at]).toMatchObject({
      paymentStatus: 'PARTIAL REFUND',
      refundedAmount: 300,
      shouldShowUndoMarkAsPaid: false,
      shouldShowMarkAsRefunded: true,
    });
    // The receipt below gives 800, and 300 of it is already refunded. That leaves 500, so 501 is
    // just too much.
    expect(await refund(501)).toHaveProperty('payment_action_error');
    // `refunded_before` is what the member's page believes was refunded so far. It says 0 while
    // 300 is recorded, so the request is refused, or the same refund could be recorded twice. With
    // the right 300 the next one goes through.
    const again = await refund(300, {refunded_before: 0}); // a colleague has already recorded the first refund
    const message = 'Part of this payment has already been refunded. Please check it again.';
    expect(again.payment_action_error).toMatchObject({message, isReason: true});
    await refund(200, {refunded_before: 300});
    const {workspace_id} = (await demo.owner.get(`m/flow/${smartFileId('Garden wedding, booked')}`)).body;
    const {feed} = (await demo.owner.get(`workspaces/${workspace_id}/feed`)).body;
    const told = feed.feed_items.map(({data}: {data: {payment?: object}}) => data.payment);
    // The feed has the newest entry first. The 200 directly before the 300 also shows that the two
    // refused refunds left no entry between them.
    expect(told.slice(0, 2)).toMatchObject([{refunded_amount: 200}, {refunded_amount: 300}]);
    const {payment_receipt_data} = await file.ask('view_payment_receipt', {paymentBlockId});
    expect(payment_receipt_data.data).toMatchObject({billTo: 'Petra Novak', invoiceAmount: 800, refundedAmount: 500});
  });

  test.each([
    ['a reminder before the file is published', 'Garden wedding', 0, 'send_payment_reminder', {}],
    ['paying what is paid', 'Garden wedding, booked', 0, 'mark_as_paid', {paymentData: byHand}],
    ['undoing a card payment', 'Garden wedding, booked', 1, 'undo_mark_as_paid', {}],
    [
      'changing what is paid',
      'Garden wedding, booked',
      0,
      'update_payment_block',
      {blockData: {amount_calc_type: 'divide_equally'}},
    ],
    [
      'more than the total',
      'Garden wedding',
      0,
      'update_payment_block',
      {blockData: {amount_calc_type: 'fixed', fixed_amount: 9999}},
    ],
    ['an unknown payment', 'Garden wedding', -1, 'view_payment_receipt', {}],
  ])('the server refuses %s, and changes nothing', async (_, title, at, eventName, data) => {
    const file = open(title);
    // An index of -1 finds no payment, so the last case sends an id that doesn't exist.
    const id = (await scheduleOf(file)).paymentBlocks[at]?.blockId ?? 'nothing';
    // `scheduleOf` changes the selection, so it has to run before this view is taken. Otherwise
    // the two views could differ for that reason alone.
    const before = await file.view();
    // Some events read the id as `blockId` and others as `paymentBlockId`, so both are sent. The
    // error must be the only key in the answer, which rules out an updated block beside it.
    const response = await file.ask(eventName, {paymentBlockId: id, blockId: id, origin: 'edit', ...data});
    expect(Object.keys(response)).toEqual(['payment_action_error']);
    expect(await file.view()).toEqual(before);
  });

  test('a client gets only one reminder a day', async () => {
    const file = open('Garden wedding, booked');
    const {blockId: paymentBlockId} = (await scheduleOf(file)).paymentBlocks[2];
    const remind = () => file.ask('send_payment_reminder', {paymentBlockId, origin: 'responses'});
    expect(await remind()).toHaveProperty('update_in_responses_done');
    expect(await remind()).toHaveProperty('payment_action_error');
    // The refusal alone wouldn't prove that nothing was sent, so the outbox is checked for exactly
    // one message.
    expect(await demo.server.outbox()).toHaveLength(1);
  });
});
