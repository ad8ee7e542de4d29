/*
 * Checks how payments and refunds are counted in the money tools: in which month, for which
 * client, and whether they stay listed once a project has ended. Each test starts from a freshly
 * reset demo company, acts through the page's commands or overwrites a record directly, and then
 * reads the views again. Sums are mostly compared with an earlier reading, so a test needn't know
 * what else the company was paid.
 */
import {describe, expect, test} from 'vitest';
import {day, formatDay, instant} from '../../days';
import {stageId} from '../../records/stages';
import {classicFileId} from '../../seed/classicFiles';
import {personId} from '../../seed/contacts';
import {ids, projectId} from '../../seed/ids';
import {smartFileId} from '../../seed/smartFiles';
import type {Section} from '../protocol';
import {demoEditor, editorOf} from '../testing';

const demo = demoEditor();

/**
 * Reads a tool as a map from the name of a row to its number, so “$3,600.00” becomes 3600. A row
 * without a value counts as 0, and if two rows share a name, the later one wins.
 */
async function rowsOf(tool: string) {
  const {sections}: {sections: Section[]} = (await demo.owner.get(`/app/api/tool/${tool}`)).body;
  return new Map(
    sections.flatMap(({rows}) => rows).map(({name, value = ''}) => [name, Number(value.replace(/[$,]/g, ''))]),
  );
}

/**
 * Takes the first payment in the file's reports. A file without payments makes this throw, so it
 * only suits titles that have some.
 */
async function firstPayment(title: string) {
  const {reports} = await demo.open(title).view();
  const [payment] = Object.values(reports).flatMap(({paymentBlocks = []}) => paymentBlocks as {blockId: string}[]);
  return payment.blockId;
}

const markAsPaid = async (title: string) =>
  demo.open(title).send('mark_as_paid', {
    paymentBlockId: await firstPayment(title),
    paymentData: {charge_date: 'Dec 7, 2025', charge_description: 'Cash'},
  });

describe('a refund', () => {
  /** The client has paid $3,600 by card, 80 days ago. */
  const TITLE = 'Wedding booking';
  // Has to give the same text as the rows of the profit and loss view: “Dec 7, 2025” becomes “Dec
  // 2025”.
  const monthOf = (days: number) => formatDay(day(days)).replace(/ \d+,/, '');
  const refund = async (paymentData: object) =>
    demo.open(TITLE).ask('mark_as_refunded', {
      paymentBlockId: await firstPayment(TITLE),
      paymentData: {refunded_amount: 700, expected_to_be_charged: false, ...paymentData},
    });

  // Returns by how much an action changes three sums: the month of the payment, the current month
  // and the current year. They are rounded to whole dollars, which hides the tiny errors of
  // subtracting fractions.
  async function changes(act: () => Promise<unknown>) {
    const read = async () => {
      const [months, year] = [await rowsOf('profit-and-loss'), await rowsOf('year-in-review')];
      // A month without entries has no row, hence the 0.
      return [months.get(monthOf(-80)) ?? 0, months.get(monthOf(0)) ?? 0, year.get('Paid to you') ?? 0];
    };
    const before = await read();
    await act();
    return (await read()).map((sum, index) => Math.round(sum - before[index]));
  }

  test('counts on its own day, and no longer once the client is charged again', async () => {
    expect(await changes(() => refund({}))).toEqual([0, -700, -700]);
    // This second refund adds to the first. The change of the year is left open, because 80 days
    // ago can lie in the previous year.
    expect(await changes(() => refund({refund_date: formatDay(day(-80))}))).toEqual([-700, 0, expect.any(Number)]);
    // Charging again takes the payment out of the books together with both refunds. Its month
    // loses the remaining 3,600 - 700 = 2,900, and the current month gets back the 700 of the
    // first refund.
    const [paid, now] = await changes(() => refund({expected_to_be_charged: true}));
    expect([paid, now]).toEqual([-2900, 700]);
  });

  test('counts on the day of its payment if its own day is unknown', async () => {
    const {variables} = (await demo.owner.get(`m/flow/${smartFileId(TITLE)}`)).body;
    // Written directly into the record, because this refund must have an amount but no list of
    // dated refunds.
    variables[0].value.refund_data = {is_refunded: true, is_pending: false, refunded_amount: 700};
    const [paid, now] = await changes(() => demo.server.set('smart_file', smartFileId(TITLE), {variables}));
    expect([paid, now]).toEqual([-700, 0]);
  });

  test('reduces what the calendar shows as received', async () => {
    const received = async () => {
      const {paid_payments} = (await demo.owner.get(`reporting/users/${demo.owner.id}/reports/payments`)).body;
      const found = paid_payments.find(({flow_id}: {flow_id?: string}) => flow_id === smartFileId(TITLE));
      return [found.payment_amount, found.payment_qn_transfer_to_vendor];
    };
    // The transfer is read beforehand, as only its change is known here: it has to fall by the
    // same 700 as the amount.
    const [, transfer] = await received();
    await refund({});
    expect(await received()).toEqual([2900, transfer - 700]);
    // Together with the earlier 700, this returns the full 3,600, so nothing may be left.
    await refund({refunded_amount: 2900});
    expect(await received()).toEqual([0, 0]);
  });
});

describe('an open payment of an ended project', () => {
  // Looks for the file in every section but the paid one. The comma after the title keeps a longer
  // title with the same beginning from matching.
  async function owedIn(title: string) {
    const {sections}: {sections: Section[]} = (await demo.owner.get('/app/api/tool/payments')).body;
    return sections
      .filter(section => section.title !== 'Paid')
      .flatMap(({rows}) => rows)
      .some(({detail}) => detail?.startsWith(`${title}, `));
  }
  const end = {
    archive: {active_state: false},
    completion: {stage_id: stageId(ids.studio, '_CLOSED_')},
  };

  test.each([
    // The client hasn't chosen anything yet.
    {title: 'Anniversary offer', project: 'Okafor Anniversary Dinner', by: 'archive', isOwed: false},
    {title: 'Anniversary offer', project: 'Okafor Anniversary Dinner', by: 'completion', isOwed: false},
    {title: 'Wedding offer', project: 'Petra & Milo', by: 'archive', isOwed: true}, // the contract is signed
    {title: 'Spring prints', project: 'Brandt Family Spring Session', by: 'completion', isOwed: true},
    {title: 'Retainer invoice', project: 'Hale Wedding', by: 'archive', isOwed: true},
  ] as const)('is still listed for “$title” after the $by: $isOwed', async ({title, project, by, isOwed}) => {
    // The payment must be listed at first, or a later false would prove nothing about the end of
    // the project.
    expect(await owedIn(title)).toBe(true);
    await demo.server.set('project', projectId(project), end[by]);
    expect(await owedIn(title)).toBe(isOwed);
  });

  // Once the project is archived, a chosen offer is still owed unless it waits for a first
  // signature. One that was signed before a change keeps its payment listed.
  test.each([
    {case: 'is chosen, and nothing has to be signed', signatures: [], isOwed: true},
    {case: 'is chosen, and waits for a signature', signatures: [{is_client: true, signed_on: null}], isOwed: false},
    {
      case: 'was signed, and changed since',
      signatures: [{is_client: true, signed_on: null, was_signed: true}],
      isOwed: true,
    },
  ])('is still listed if the offer $case: $isOwed', async ({signatures, isOwed}) => {
    const title = 'Anniversary offer';
    const {blocks} = await demo.open(title).view();
    blocks[0].chosen_on = instant(-1);
    // Each case gives only the fields that matter to it, and the rest of the signature is filled
    // in here.
    blocks[0].signatures = signatures.map(one => ({signee_id: 'client', full_name: 'Client', ...one}));
    await demo.server.set('smart_file', smartFileId(title), {blocks});
    await demo.server.set('project', projectId('Okafor Anniversary Dinner'), end.archive);
    expect(await owedIn(title)).toBe(isOwed);
  });
});

describe('the client that an invoice bills', () => {
  const TITLE = 'Wedding offer';
  const PROJECT = 'Petra & Milo';
  const leave = (name: string) => demo.owner.delete(`workspaces/${projectId(PROJECT)}/members/${personId(name)}`);
  // Takes the first report that names a client, since reports of other blocks have no billToName.
  const billedIn = async (editor: ReturnType<typeof demo.open>) =>
    Object.values((await editor.view()).reports).find(({billToName}) => billToName)?.billToName;

  // A copy has a new id and can't be opened by its title, so its editor is made from the id in the
  // message.
  const copyOf = async (title: string) => {
    const {navigate_to_edit} = await demo.open(title).ask('edit_copy');
    return editorOf(demo.owner, navigate_to_edit.newSmartFileId);
  };

  test('stays the same after the first payment, and in a copy unless they have left', async () => {
    const lessons = smartFileId('Weekly sessions');
    // Keeps only the future payments, so that the one marked as paid below is among those left.
    const {body} = await demo.owner.get(`flow/${lessons}/recurring_payments`, {past: false, future: true});
    // Earlier payments don't say who was billed.
    await demo.server.set('smart_file', lessons, {recurring_payments: body});
    for (const title of [TITLE, 'Weekly sessions']) await markAsPaid(title);
    const before = await rowsOf('reports');
    // This copy is made while she is still in the project. The one at the end is made after she
    // has left, and so bills the other client.
    expect(await billedIn(await copyOf(TITLE))).toBe('Petra Novak');
    await leave('Petra Novak');
    expect(await billedIn(demo.open(TITLE))).toBe('Petra Novak');
    expect(await rowsOf('reports')).toEqual(before);
    expect(await billedIn(await copyOf(TITLE))).toBe('Milo Hart');
  });

  test('follows the project again when nothing is paid any more', async () => {
    const {blocks} = await demo.open(TITLE).view();
    // Signatures are cleared as well, so that the undone payment is the only thing that could
    // still tie the invoice to her.
    for (const block of blocks) if (block.signatures) block.signatures = [];
    await demo.server.set('smart_file', smartFileId(TITLE), {blocks});
    await markAsPaid(TITLE);
    await demo.open(TITLE).send('undo_mark_as_paid', {paymentBlockId: await firstPayment(TITLE)});
    await leave('Petra Novak');
    expect(await billedIn(demo.open(TITLE))).toBe('Milo Hart');
  });

  test('is the person that the member has chosen, also in a copy', async () => {
    const file = demo.open(TITLE);
    // Here the choice is made before the payment, and the copy has to take it over.
    await file.send('update_contact', {userId: personId('Milo Hart')});
    await markAsPaid(TITLE);
    expect([await billedIn(file), await billedIn(await copyOf(TITLE))]).toEqual(['Milo Hart', 'Milo Hart']);
  });

  test('is also named in reports for classic files', async () => {
    const {payments} = (await demo.owner.get(`workspace_files/${classicFileId('Wedding invoice')}`)).body
      .payments_container;
    // Makes sure that the invoice has a paid payment, without which a new client would change
    // nothing in the reports.
    expect(payments.some(({is_paid}: {is_paid: boolean}) => is_paid)).toBe(true);
    const before = await rowsOf('reports');
    await demo.server.set('classic_file', classicFileId('Wedding invoice'), {bill_to_id: personId('June Abara')});
    expect((await rowsOf('reports')).get('June Abara')).toBeGreaterThan(before.get('June Abara') ?? 0);
  });
});
