/*
 * Checks who gets a payment reminder and when it is refused, for classic and smart files. Both
 * kinds are driven through `remind`, which hides their different requests and gives undefined on
 * success or the error text. The tests then look into the server's outbox to see which emails
 * really went out.
 */
import {expect, test} from 'vitest';
import {instant} from '../days';
import {dataOf, demoEditor} from '../page/testing';
import {classicFileId} from '../seed/classicFiles';
import {personId} from '../seed/contacts';
import {projectId} from '../seed/ids';
import {smartFileId} from '../seed/smartFiles';

const demo = demoEditor();

type Payment = {_id: string; blockId: string; allow_send_reminder: boolean; shouldShowSendReminder: boolean};

/** Sends a reminder for the first open payment. Returns the error message if that is refused. */
const remind: Record<'classic' | 'smart', (title: string) => Promise<string | undefined>> = {
  async classic(title) {
    const file = `workspace_files/${classicFileId(title)}`;
    const {payments} = (await demo.owner.get(file)).body.payments_container;
    // Throws if no payment allows a reminder, so a refusal returned by this function comes from
    // the server's answer to the POST.
    const {_id} = payments.find(({allow_send_reminder}: Payment) => allow_send_reminder);
    return (await demo.owner.post(`${file}/payments/${_id}/reminders`)).body.error_message;
  },
  async smart(title) {
    const file = demo.open(title);
    const {reports} = await file.view();
    // Reports of blocks without payments have no `paymentBlocks` and add nothing.
    const payments = Object.values(reports).flatMap(({paymentBlocks = []}) => paymentBlocks as Payment[]);
    const paymentBlockId = payments.find(({shouldShowSendReminder}) => shouldShowSendReminder)?.blockId;
    // A refusal arrives inside the normal response here, not as the `error_message` of a failed
    // request.
    const response = await file.ask('send_payment_reminder', {paymentBlockId, origin: 'responses'});
    return response.payment_action_error?.message;
  },
};

const remindedNow = async () => (await demo.server.outbox()).map(({to}) => to);

// While the payer is away, the other client of the couple gets the reminder: June for Hollis, Milo
// for Petra. Once added again, the payer gets it.
test.each([
  {kind: 'classic', isBack: false, reminded: 'june.abara'},
  {kind: 'classic', isBack: true, reminded: 'hollis.grant'},
  {kind: 'smart', isBack: false, reminded: 'milo.hart'},
  {kind: 'smart', isBack: true, reminded: 'petra.novak'},
] as const)(
  'the reminder for a $kind file whose payer was removed goes to $reminded; payer added again: $isBack',
  async row => {
    const {kind, isBack, reminded} = row;
    const [title, project, payer] = {
      classic: ['Wedding invoice', 'Hollis & June', 'Hollis Grant'],
      smart: ['Garden wedding, booked', 'Petra & Milo', 'Petra Novak'],
    }[kind];
    const members = `workspaces/${projectId(project)}/members`;
    await demo.owner.delete(`${members}/${personId(payer)}`);
    if (isBack) await demo.owner.post(members, {_id: personId(payer)});
    expect(await remind[kind](title)).toBeUndefined();
    // An exact match, so a second email to the other client would fail the test.
    expect(await remindedNow()).toEqual([`${reminded}@mail.example`]);
    const [{attached_file}] = await demo.server.outbox();
    expect(attached_file?.title).toBe(title);
    if (kind === 'classic') return;
    // A plain `fetch` without the owner's session opens the link as the client would.
    const opened = dataOf({body: await (await fetch(attached_file?.url ?? '')).text()});
    expect(opened.view.clients).not.toEqual([]); // otherwise it would be a preview, in which clients can't pay
  },
);

test("a member can't remind a client of a payment that can no longer be made, and reads why", async () => {
  const {server} = demo;
  // One day counted from three days ago has run out, so a file with this setting is expired unless
  // something stops the expiry.
  const auto_expiration = {state: 'active', started_on: instant(-3), unit_count: 1, unit_type: 'days'};
  // Both files get the same expiry, so their different results come from the signature alone.
  for (const title of ['Anniversary offer', 'Garden wedding, booked']) {
    await server.set('smart_file', smartFileId(title), {configuration: {auto_expiration}});
  }
  const why = 'Your client can no longer pay this: it has expired or was cancelled.';
  expect(await remind.smart('Anniversary offer')).toBe(why);
  // This test changes nothing in the classic file; its payment is already closed in the seed data.
  expect(await remind.classic('Elopement proposal')).toBe(why);
  // Must come before the last reminder, which succeeds and would fill the outbox.
  expect(await remindedNow()).toEqual([]);
  expect(await remind.smart('Garden wedding, booked')).toBeUndefined(); // it was signed, and no longer expires
});
