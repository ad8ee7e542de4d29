/*
 * Plays clients who open a published file by its link, choose services, answer questions, sign,
 * book and pay, often with several people on one device. Each test publishes a file first, either
 * as it is or through `publishWedding`, which edits the draft beforehand. The link can name the
 * client with `to`; without it, the page asks for a name when the client acts. Other tabs, direct
 * requests and lost responses then put the page out of step with the server. The tests check that
 * nothing is signed or paid twice, and that typed text survives.
 */
import type {Locator, Page, Route} from '@playwright/test';
import type {Block} from '@/server/records/smartFiles';
import {personId} from '@/server/seed/contacts';
import {eventId, ids} from '@/server/seed/ids';
import {smartFileId} from '@/server/seed/smartFiles';
import {button, expect, field, picture, signIn, type TestServer, tabTo, test} from './support/app';

/** Taps twice without a pause. Playwright's own taps can be far apart on a busy machine. */
async function tapTwice(target: Locator) {
  // `evaluate` doesn't wait until a button can be tapped, as `click` does, so that wait has to
  // come first.
  await expect(target).toBeEnabled();
  await target.evaluate(element => {
    // `detail` counts the clicks, as in a browser: 1 for the first and 2 for the second. Both are
    // sent within one script, so no timer and no response can come between them.
    for (const detail of [1, 2]) element.dispatchEvent(new MouseEvent('click', {detail, bubbles: true}));
  });
}

/**
 * The file that `publishWedding` changes unless a test passes another id.
 */
const WEDDING = smartFileId('Garden wedding');

type Draft = {pages: {page_id: string}[]; blocks: Block[]};

/**
 * A change edits the draft in place and returns nothing. The blocks that `find` returns belong to
 * the draft, so assigning to them is enough.
 */
type Change = (draft: Draft, find: (type: string) => Block) => void;

/** Changes a draft, and publishes it. `find` returns its first block of a type. */
async function publishWedding(server: TestServer, change: Change, flow_id = WEDDING) {
  const owner = await server.signIn();
  const {pages, blocks} = (await owner.get(`m/flow/${flow_id}`)).body;
  // The draft shares its `blocks` array with `find`. A change may replace `draft.blocks` with a
  // filtered copy: the copy is saved, while `find` goes on searching the full list.
  const draft: Draft = {pages, blocks};
  change(draft, wanted => blocks.find(({type}: Block) => type === wanted));
  await server.set('smart_file', flow_id, draft);
  await owner.runTask('publish_flow', {flow_id});
  return owner;
}

/** Lets Milo sign the contract, too. */
const addMilo: Change = ({blocks}, find) => {
  const {signatures = [], children} = find('contract_block');
  // `signed_on` and `value` are cleared on purpose, because the new signature starts as a copy of
  // the first one, which may already be signed.
  const milo = {signee_id: personId('Milo Hart'), full_name: 'Milo Hart', signed_on: null, value: undefined};
  // Inserts the copy at index 1, right after the first signature. Tests rely on that place when
  // they make it optional or compare the first two signatures.
  signatures.splice(1, 0, {...signatures[0], ...milo});
  // The new block has to be listed twice: by its id among the contract's children, and as a block
  // of the file. It copies the first signature block, so it lands on the same page.
  children.push('milo');
  blocks.push({...find('signature_block'), block_id: 'milo', content: {signee_id: milo.signee_id}});
};

test('a client chooses, signs and pays on a phone, and the member sees the payment in the project', async ({
  page,
  server,
}) => {
  const flow_id = smartFileId('Choose your day');
  await (await server.signIn()).runTask('publish_flow', {flow_id});

  await page.goto(`/flow/${flow_id}`);
  await page.setViewportSize({width: 195, height: 422}); // like a zoom of 200 %
  // The text must keep more than 80 of the 195 pixels, or its words would break into tiny pieces.
  expect((await page.getByText('Half a day').boundingBox())?.width).toBeGreaterThan(80);
  await page.setViewportSize({width: 390, height: 844});
  await expect(page.getByText('Choose one or more.')).toBeVisible();
  await button(page, 'Confirm services').click();
  await expect(page.getByRole('alert')).toHaveText('Please choose at least one service.');
  await page.getByRole('button', {name: /^Half a day/}).click();
  await button(page, 'Confirm services').click();
  // The focus moves to the heading of the new question, so a client with a keyboard or a screen
  // reader continues there.
  await expect(page.getByRole('heading', {name: 'Select your name'})).toBeFocused();

  // The link is for two people. The client first chooses the wrong name.
  await button(page, 'Milo Hart').click();
  await picture(page, 'client-question');
  // The request is sent on only after the check has passed, so the button is looked at while the
  // response can't have arrived yet. `times: 1` leaves later requests alone.
  const waitForResponse = async (route: Route) => {
    await expect(button(page, 'Not you?')).toBeDisabled(); // until the response has arrived
    await route.continue();
  };
  await page.route('**/acts', waitForResponse, {times: 1});
  // The second tap must not count as an answer to whatever the page shows next.
  await tapTwice(button(page, 'Confirm services'));
  await expect(page.getByText('Continuing as Milo Hart')).toBeVisible();
  await button(page, 'Not you?').click();
  await button(page, 'Petra Novak').click();
  await button(page, 'Continue').click();
  await button(page, 'Sign contract').click();
  await expect(page.getByRole('alert')).toHaveText('Type your name to sign.');
  // The empty field gets the focus along with the error. The typing below relies on this, as it
  // goes wherever the focus is.
  await expect(field(page, 'Your signature')).toBeFocused();
  await page.keyboard.type('Petra Novak');
  await picture(page, 'client-contract');
  await button(page, 'Sign contract').click();
  await expect(page.getByRole('status')).toHaveText('Signed. Thank you!');
  await tapTwice(button(page, 'Continue')); // on the next page, the same button pays
  // The title and the position are separate elements, and their texts are joined without a space:
  // "Payment" and "4 of 4".
  await expect(page.getByText('Payment4 of 4')).toBeFocused();
  await expect(button(page, 'Pay $1,200.00')).toBeEnabled();

  await page.getByRole('button', {name: /^Declined card/}).click();
  await button(page, 'Pay $1,200.00').click();
  await expect(page.getByRole('alert')).toContainText('declined');
  await page.getByRole('button', {name: /^Card/}).click();
  await picture(page, 'client-pay');
  // Adds 10% of $1,200.00 as a gratuity, which is $120.00, so the button has to ask for $1,320.00.
  await button(page, '10%').click();
  await expect(page.getByRole('button', {name: '10%', pressed: true})).toBeVisible();
  await button(page, 'Pay $1,320.00').click();
  await expect(page.getByRole('status')).toContainText('Paid $1,320.00');
  await expect(page.getByText('Pay with')).toHaveCount(0);
  await picture(page, 'client-paid');
  // After the reload, the receipt can only come from what the server has stored.
  await page.reload();
  await expect(page.getByRole('status')).toContainText('Paid $1,320.00');

  await button(page, 'Pay now').click();
  await page.getByRole('button', {name: /^Bank transfer/}).click();
  // The next payment is $1,200.00 again. The gratuity of the first payment isn't carried over to
  // it.
  await button(page, 'Pay $1,200.00').click();
  await expect(page.getByRole('status')).toContainText('$1,200.00 is on its way');
  // A bank transfer is still on its way, so the file must not claim that everything is paid.
  await expect(page.getByText('You’re all paid up')).toHaveCount(0);
  await picture(page, 'client-bank-transfer');

  await signIn(page);
  await page.getByText('Petra & Milo').click();
  // The member sees the payment and the gratuity as two amounts, $1200 and $120, where the client
  // saw one sum.
  await expect(page.getByText('Petra Novak paid $1200 via credit card and added $120 gratuity')).toBeVisible();
});

test('a client who comes back when the next payment is due starts at that payment, and can return to it', async ({
  page,
  server,
}) => {
  const flow_id = smartFileId('Garden wedding, booked');
  // Adds a second signer at index 1 and makes that signature optional. A missing optional
  // signature must not keep the file from starting at the payment.
  const addOptionalSignature: Change = (draft, find) => {
    addMilo(draft, find);
    Object.assign(find('contract_block').signatures?.[1] ?? {}, {required: false});
  };
  const owner = await publishWedding(server, addOptionalSignature, flow_id);
  // A date in the past makes the remaining payment due, which is why the file opens on page 5.
  await owner.put(`events/${eventId('Petra & Milo')}`, {event_date: '2020-01-01'});
  await page.goto(`/flow/${flow_id}`);
  const place = page.getByRole('banner');
  const pay = button(page, 'Pay $800.00');
  await expect(place).toContainText('Payment5 of 5');
  // The link names nobody, so the first tap on Pay only asks for a name. The browser's Back has to
  // return from that question to the payment.
  await pay.click();
  await button(page, 'Milo Hart').click();
  await page.goBack();
  await expect(pay).toBeVisible();
  await button(page, 'Back to Pick a time').click();
  await expect(place).toContainText('4 of 5');
  // The button in the page added a step to the history, so the browser's Back leads forward again,
  // from page 4 to the payment.
  await page.goBack();
  await pay.click();
  await button(page, 'Milo Hart').click();
  // The name is known now, so this second tap really pays.
  await pay.click();
  await expect(page.getByRole('status')).toContainText('Paid $800.00');
});

test('with large text, the first tap on "Pay" only shows that there are several payment methods', async ({
  page,
  server,
}) => {
  await (await server.signIn()).put(`events/${eventId('Petra & Milo')}`, {event_date: '2020-01-01'});
  await page.setViewportSize({width: 195, height: 422}); // like a zoom of 200 %
  // The link names the client, so no question about the name comes between the tap and the
  // payment.
  await page.goto(`/flow/${smartFileId('Garden wedding, booked')}?to=${personId('Milo Hart')}`);
  const pay = button(page, 'Pay $800.00');
  const transfer = page.getByRole('button', {name: /^Bank transfer/});
  await expect(transfer).not.toBeInViewport();
  // The other method lies below the visible part of the page. Both quick taps together may only
  // scroll to it; a separate tap afterwards pays.
  await tapTwice(pay);
  await expect(transfer).toBeInViewport({ratio: 1});
  await picture(page, 'client-methods');
  await pay.click();
  await expect(page.getByRole('status')).toContainText('Paid $800.00');
});

test('a client keeps their typed answers after going back a page and after a reload', async ({page, server}) => {
  const path = `/flow/${smartFileId('Questions before the day')}`;
  await page.goto(`${path}?to=${personId('June Abara')}`);
  await field(page, 'Who is there?').fill('Nobody');
  // With 'afterwards', the server handles the request and only the response gets lost. The answer
  // is thus stored while the client sees an error.
  await server.dropNext(`${path}/acts`, {drop: 'afterwards'});
  await button(page, 'Send answers').click();
  await expect(page.getByRole('alert')).toContainText('didn’t get a response');
  await page.reload();
  await field(page, 'Who is there?').fill('Everybody'); // this replaces the answer that was already sent
  await button(page, 'Send answers').click();
  await field(page, 'Which song?').fill('A slow one');
  await expect(page.getByRole('banner')).toContainText(/The evening.*2 of 2/);
  await button(page, 'Back to The morning').click();
  // Answers that were already sent can still be changed after going back, and the unsent answer on
  // the next page has to survive that.
  await field(page, 'Who is there?').fill('Everybody but the dog');
  await button(page, 'Send answers').click();
  await expect(field(page, 'Which song?')).toHaveValue('A slow one');
  await page.context().setOffline(true);
  await button(page, 'Send answers').click();
  await expect(page.getByRole('alert')).toContainText('didn’t get a response');
  await page.context().setOffline(false);
  // An emptied field counts as no answer. The text is typed again below because the following
  // steps need it.
  await field(page, 'Which song?').fill('');
  await button(page, 'Send answers').click();
  await expect(page.getByRole('alert')).toHaveText('Please answer at least one question.');
  await field(page, 'Which song?').fill('A slow one');

  // Another client answers the question first. After a reload, the page still shows the text that was typed here.
  const {blocks} = (await (await server.signIn()).get(`m${path}`)).body;
  // Answers are stored under the id of the variable that belongs to the question, so the block is
  // looked up by its text first.
  const song: Block = blocks.find(({content}: Block) => content?.question === 'Which song?');
  const answers = {[String(song.connected_variable_id)]: 'A waltz'};
  const other = {act: 'answer', page_id: song.page_id, answers, to: personId('Hollis Grant')};
  // If this request were refused, nobody would have answered in the meantime, and the checks below
  // would mean nothing.
  expect((await server.post(`${path}/acts`, other)).status).toBe(200);
  await page.reload();
  await expect(field(page, 'Which song?')).toHaveValue('A slow one');
  await button(page, 'Send answers').click();
  // The first attempt is refused and shows the other client's answer instead of overwriting it
  // silently.
  await expect(page.getByRole('alert')).toContainText('already answered: “A waltz”');
  await picture(page, 'client-answered-meanwhile');
  // A new tab shows the answer of the other client.
  const later = await page.context().newPage();
  await later.goto(page.url());
  await button(later, 'Continue').click();
  // The other answer is still the stored one, so the refused attempt changed nothing.
  await expect(field(later, 'Which song?')).toHaveValue('A waltz');
  await later.close();
  // The client has now seen the other answer, so sending once more replaces it.
  await button(page, 'Send answers').click();
  await expect(page.getByRole('status')).toHaveText('Sent. Thank you!');
  await picture(page, 'client-sent');
});

test('a client who closes the tab gets their unsent answers back next time', async ({page: first, context, server}) => {
  const path = `/flow/${smartFileId('Questions before the day')}`;
  await first.goto(path);
  await field(first, 'Who is there?').fill('Everybody');
  await button(first, 'Send answers').click();
  await button(first, 'June Abara').click();
  await button(first, 'Send answers').click();
  await field(first, 'Which song?').fill('A slow one');
  // The tab closes with an answer on the second page that was typed but not sent.
  await first.close();

  // The member changes the question before the client comes back.
  const owner = await server.signIn();
  const {blocks} = (await owner.get(`m${path}`)).body;
  const blockId = blocks.find(({content}: Block) => content?.question === 'Which song?').block_id;
  // Sends a command of the editor as the owner. The new wording reaches clients only with
  // `publish_after_share`, so that command has to follow the edit.
  const tell = (eventName: string, eventData: object = {}) =>
    owner.post(`/app/api${path}/commands`, {eventName, eventData, selected: null, page_id: null});
  await tell('edit_text', {blockId, field: 'question', value: 'What must never be played?'});
  await tell('publish_after_share');

  const page = await context.newPage();
  await page.goto(path);
  await button(page, 'Continue').click();
  const song = field(page, 'What must never be played?');
  // The typed text is found again although the question now reads differently, so it can't be tied
  // to the wording.
  await expect(song).toHaveValue('A slow one');
  await button(page, 'Send answers').click();
  // A new tab suggests the remembered name but lets the client confirm it before anything is sent.
  await expect(page.getByRole('button', {name: 'June Abara', pressed: true})).toBeVisible();
  await button(page, 'Send answers').click();
  // The answer was written for the old wording, so the first attempt stops with a notice. The
  // second one counts as an answer to the new question.
  await expect(page.getByRole('alert')).toContainText('A question has changed: “What must never be played?”');
  await picture(page, 'client-reworded');
  await expect(song).toHaveValue('A slow one');
  await button(page, 'Send answers').click();
  await expect(page.getByRole('status')).toHaveText('Sent. Thank you!');
  // Once everything is sent, no typed answer may stay behind in the browser's storage, which the
  // next person on this device would share.
  expect(await page.evaluate(() => Object.keys(localStorage).filter(key => key.startsWith('answer ')))).toEqual([]);
});

test('a client can sign, book and pay only once, and is told what is already done or has changed', async ({
  page,
  server,
}) => {
  const flow_id = smartFileId('Garden wedding');
  const owner = await server.signIn();
  await owner.runTask('publish_flow', {flow_id});
  // The server carries out the next act, but the page never hears of it. Each use below is
  // followed by a second attempt, which must not sign or pay again.
  const loseResponse = () => server.dropNext(`/flow/${flow_id}/acts`, {drop: 'afterwards'});
  const alert = page.getByRole('alert');
  // Finds the payment by its current amount, so `before` has to match what the file holds at that
  // moment. A wrong amount finds nothing and throws an error. The amount goes from 500 to 600, and
  // later back to 500.
  async function changeFirstPayment(before: number, after: number) {
    const {variables} = (await owner.get(`m/flow/${flow_id}`)).body;
    variables.find(({value}: {value?: {amount?: number}}) => value?.amount === before).value.amount = after;
    await server.set('smart_file', flow_id, {variables});
  }

  await page.goto(`/flow/${flow_id}?to=${personId('Petra Novak')}`);
  await field(page, 'Will there be a band?').fill('Two of them');
  await button(page, 'Send answers').click();
  // The field takes several lines: Enter starts a new one, and the typing continues there. After
  // signing it is read with `toHaveText`, which treats a line break like a space.
  const place = page.getByLabel('Project name');
  await place.fill('12 Elm Street');
  await place.press('End');
  await place.press('Enter');
  await place.pressSequentially('Portland');
  await field(page, 'Your signature').fill('Petra Novak');
  // The price changes while the contract is open. The first attempt to sign has to be refused, so
  // that the client sees $600.00 before agreeing to it.
  await changeFirstPayment(500, 600);
  await button(page, 'Sign contract').click();
  await expect(alert).toContainText('This contract has changed');
  await expect(page.getByText('$600.00')).toBeVisible();
  await loseResponse();
  await button(page, 'Sign contract').click();
  await expect(alert).toContainText('didn’t get a response');
  // After an unclear failure the typed name has to stay, because the client will try again.
  await expect(field(page, 'Your signature')).toHaveValue('Petra Novak');
  await button(page, 'Sign contract').click();
  // The signature was stored by the attempt whose response got lost. This attempt finds it and
  // must not add another.
  await expect(alert).toHaveText('You’ve already signed this contract.');
  await expect(field(page, 'Your signature')).toHaveCount(0);
  await expect(place).toHaveText('12 Elm Street Portland');
  await picture(page, 'client-signed-already');
  await button(page, 'Continue').click();
  await button(page, 'Continue').click();

  // The time that the client has chosen is taken before the client books it.
  const times = page.locator('.time');
  const free = await times.count();
  await expect(button(page, 'Not you?')).toBeVisible(); // if the bar only grew after the tap, it would cover the time
  await times.first().click();
  // Makes two times from the numbers of days 0 and 5, with 86,400,000 ms per day: now, and five
  // days from now.
  const [date_time_start, date_time_end] = [0, 5].map(days => new Date(Date.now() + days * 86_400_000).toISOString());
  // The member is away for these five days, which takes the chosen time and others near it.
  await owner.post(`users/${owner.id}/calendar_item`, {title: 'Away', date_time_start, date_time_end});
  await button(page, 'Book').click();
  await expect(alert).toContainText('has just been taken');
  await expect(button(page, 'Continue')).toBeEnabled();
  // The list of times is refreshed along with the error, so the client can't pick the same time
  // again.
  expect(await times.count()).toBeLessThan(free);
  await times.first().click();
  await button(page, 'Book').click();

  await button(page, '10%').click();
  await page.getByRole('button', {name: /^Declined card/}).click();
  // The first payment is 600 at this point, and 10% more makes $660.00.
  await button(page, 'Pay $660.00').click();
  await expect(alert).toContainText('declined');
  await expect(button(page, 'Pay $660.00')).toBeEnabled();
  await page.getByRole('button', {name: /^Card/}).click();
  // The price drops to 500 while the button still shows $660.00. The page for picking a time is
  // deleted as well, which matters for going back at the end.
  await changeFirstPayment(600, 500);
  const {pages} = (await owner.get(`m/flow/${flow_id}`)).body;
  await server.set('smart_file', flow_id, {
    pages: pages.filter(({title}: {title: string}) => title !== 'Pick a time'),
  });
  await button(page, 'Pay $660.00').click();
  await expect(alert).toContainText('The amount has changed');
  await loseResponse();
  // The gratuity is still chosen and follows the new price: 500 and 10% make $550.00.
  await button(page, 'Pay $550.00').click();
  await expect(alert).toContainText('didn’t get a response');
  await button(page, 'Pay $550.00').click();
  // The payment went through when its response got lost. Tapping again must not charge the client
  // a second time, and the page then shows the receipt.
  await expect(alert).toHaveText('This has already been paid.');
  await expect(page.getByRole('status')).toContainText('Paid $550.00');
  await expect(page.getByRole('button', {name: /^Pay \$/})).toHaveCount(0);
  await picture(page, 'client-paid-already');
  await page.goBack(); // this page has been deleted from the file
  await expect(page.getByText('Dear Petra, dear Milo')).toBeVisible();
});

test("a client who isn't a signer is told so, and their typed name is removed for the signer", async ({
  page: first,
  server,
}) => {
  await publishWedding(server, (_, find) => {
    // Puts the payment on the page of the contract, so the test can check that somebody who has
    // nothing to sign there can still pay.
    find('charge_container_block').page_id = find('contract_block').page_id;
  });
  await first.goto(`/flow/${WEDDING}`);
  await button(first, 'Send answers').click();
  await button(first, 'Sign contract').click();
  await button(first, 'Milo Hart').click();
  await button(first, 'Continue').click();
  await expect(first.getByRole('alert')).toHaveText('There’s nothing for you to sign here.');
  await picture(first, 'client-nothing-to-sign');
  await button(first, 'Not you?').click();
  await button(first, 'Petra Novak').click();
  await button(first, 'Continue').click();
  // The message was meant for the person who was selected before, so it has to go away for the
  // signer.
  await expect(first.getByRole('alert')).toHaveCount(0);

  // In a new tab, Milo types his name into Petra's field.
  const page = await first.context().newPage();
  await page.goto(`/flow/${WEDDING}`);
  await button(page, 'Send answers').click();
  await field(page, 'Your signature').fill('Milo Hart');
  await button(page, 'Sign contract').click();
  await button(page, 'Milo Hart').click();
  await button(page, 'Sign contract').click();
  await expect(page.getByRole('alert')).toHaveText('There’s nothing for you to sign here.');
  await expect(button(page, 'Pay $500.00')).toBeEnabled();
  await button(page, 'Not you?').click();
  await button(page, 'Petra Novak').click();
  await button(page, 'Continue').click();
  // The name was typed by somebody else, so it must not be left in the signer's field, where one
  // tap would sign with it.
  await expect(field(page, 'Your signature')).toHaveValue('');
  await field(page, 'Your signature').fill('Petra Novak');
  await button(page, 'Sign contract').click();
  await expect(page.getByRole('status')).toHaveText('Signed. Thank you!');
});

test('two clients who share a phone sign in their own fields, and their names are remembered', async ({
  page: first,
  context,
  server,
}) => {
  const owner = await publishWedding(server, addMilo);
  // Returns the page it was given, so a new tab can be created and opened in one expression.
  async function openContract(page: Page) {
    await page.goto(`/flow/${WEDDING}`);
    await button(page, 'Send answers').click();
    return page;
  }

  await openContract(first);
  await button(first, 'Sign contract').click();
  await button(first, 'Petra Novak').click();
  await button(first, 'Continue').click();
  await field(first, 'Project name').fill('12 Elm Street');
  await field(first, 'Your signature').fill('Petra Novak');
  // Closes the tab before signing. The next tab has to restore the text of the contract's field
  // but not the signature, which each signer must type again.
  await first.close();

  // Milo doesn't notice that the page continues as Petra.
  const page = await openContract(await context.newPage());
  // This locator finds the signature field that is open at the moment. After a change of name, it
  // is the field of the other signer.
  const signature = field(page, 'Your signature');
  const sign = button(page, 'Sign contract');
  await expect(page.getByText('Continuing as Petra Novak')).toBeVisible();
  await expect(field(page, 'Project name')).toHaveText('12 Elm Street');
  await expect(signature).toHaveValue('');
  await signature.fill('Milo Hart');
  await sign.click();
  // In a new tab, signing first asks whether the remembered name is right, and that name is
  // already selected.
  await expect(page.getByRole('button', {name: 'Petra Novak', pressed: true})).toBeVisible();
  await picture(page, 'client-confirm-name');
  await page.goBack();
  await expect(signature).toHaveValue('Milo Hart');
  await page.reload();
  // Going back left the question unanswered, so signing after the reload asks for the name again.
  await sign.click();
  await button(page, 'Milo Hart').click();
  await sign.click();
  // The typed name stood in the first signer's field and isn't moved to the second one's, who has
  // to type it in their own.
  await expect(page.getByRole('alert')).toHaveText('Type your name to sign.');
  await expect(signature).toBeFocused();
  await page.keyboard.type('Milo Hart');
  await sign.click();
  await expect(page.getByRole('status')).toHaveText('Signed. Thank you!');

  await button(page, 'Back to Contract').click();
  await button(page, 'Not you?').click();
  await button(page, 'Petra Novak').click();
  await button(page, 'Continue').click();
  // The name that the first signer typed in the closed tab isn't brought back either, so it has to
  // be typed again.
  await expect(signature).toHaveValue('');
  await signature.fill('Petra Novak');
  await sign.click();
  await expect(page.getByRole('status')).toHaveText('Signed. Thank you!');
  await page.close();

  const last = await openContract(await context.newPage());
  await expect(last.getByText('Continuing as Petra Novak')).toBeVisible();
  // Everyone who can sign here has signed, so the button only leads on.
  await expect(button(last, 'Continue')).toBeVisible();
  const signed: Block[] = (await owner.get(`m/flow/${WEDDING}`)).body.blocks;
  // Blocks without signatures count as an empty list. Each signature becomes a pair of the
  // signer's name and the typed one, which would differ if somebody had signed in the wrong field.
  const signatures = signed.flatMap(({signatures = []}) => signatures.map(({full_name, value}) => [full_name, value]));
  // Only the first two are compared: the original signer and the one that `addMilo` put behind
  // them.
  expect(signatures.slice(0, 2)).toEqual([
    ['Petra Novak', 'Petra Novak'],
    ['Milo Hart', 'Milo Hart'],
  ]);
});

test('a client who opens the file on their partner’s tablet is asked for their name before they leave the page of the contract', async ({
  context,
  server,
}) => {
  const flow_id = smartFileId('Garden wedding, booked');
  const owner = await publishWedding(server, addMilo, flow_id);
  await owner.put(`events/${eventId('Petra & Milo')}`, {event_date: '2020-01-01'});
  // Opens the file in a new tab and checks the page on which it starts, which depends on what is
  // still to be done.
  async function openAgain(place: string) {
    const page = await context.newPage();
    await page.goto(`/flow/${flow_id}`);
    await expect(page.getByRole('banner')).toContainText(place);
    return page;
  }

  // A payment is due, but a required signature is missing, and that comes first: the file starts
  // at its beginning.
  const first = await openAgain('1 of 5');
  await button(first, 'Continue').click();
  await button(first, 'Sign contract').click();
  await button(first, 'Petra Novak').click();
  await button(first, 'Continue').click();
  await expect(first.getByRole('alert')).toHaveText('There’s nothing for you to sign here.'); // she has signed before
  await first.close();

  const second = await openAgain('1 of 5'); // not the page of the payment that is due
  await button(second, 'Continue').click();
  await expect(second.getByRole('banner')).toContainText('2 of 5');
  // The device remembers somebody who has signed already. Before leaving the contract, the page
  // asks who is here, in case it is the other signer.
  await button(second, 'Continue').click();
  await expect(second.getByRole('button', {name: 'Petra Novak', pressed: true})).toBeVisible();
  await button(second, 'Milo Hart').click();
  await button(second, 'Continue').click();
  // After the new name is selected, the page returns to the contract and shows the field that this
  // person has to sign.
  await expect(field(second, 'Your signature')).toBeInViewport();
  await field(second, 'Your signature').fill('Milo Hart');
  await button(second, 'Sign contract').click();
  await expect(second.getByRole('status')).toHaveText('Signed. Thank you!');
  await second.close();

  // No signature is missing any more, so the file now opens at the payment that is due.
  const third = await openAgain('5 of 5');
  await button(third, 'Pay $800.00').click();
  // The name that was used last is suggested, but the payment waits until the client confirms or
  // changes it.
  await expect(third.getByRole('button', {name: 'Milo Hart', pressed: true})).toBeVisible();
  await button(third, 'Petra Novak').click();
  await button(third, 'Pay $800.00').click();
  await expect(third.getByRole('status')).toContainText('Paid $800.00');
});

test('two clients sign the only page of a file on one tablet, and neither is asked to sign twice', async ({
  context,
  server,
}) => {
  await publishWedding(server, (draft, find) => {
    // The signer is added before the lists are filtered, and the new block stays because it copies
    // the page of the first signature block.
    addMilo(draft, find);
    const {page_id} = find('contract_block');
    // Keeps only the page of the contract and its blocks. No other page is left to lead to, so the
    // button has to disappear once nobody needs to sign.
    draft.pages = draft.pages.filter(one => one.page_id === page_id);
    draft.blocks = draft.blocks.filter(one => one.page_id === page_id);
  });
  const footer = (page: Page) => page.getByRole('contentinfo');
  async function openAgain(buttonText?: string) {
    const page = await context.newPage();
    await page.goto(`/flow/${WEDDING}`);
    await expect(page.getByText('Signature required').first()).toBeVisible();
    // A list makes the check count as well: one text means exactly one such button, and the empty
    // list means that there is none.
    await expect(footer(page).locator('.main')).toHaveText(buttonText ? [buttonText] : []);
    return page;
  }
  async function sign(page: Page, name: string) {
    await field(page, 'Your signature').fill(name);
    await button(page, 'Sign contract').click();
    await expect(page.getByRole('status')).toHaveText('Signed. Thank you!');
    await page.close();
  }

  const first = await openAgain('Sign contract');
  await button(first, 'Sign contract').click();
  await button(first, 'Petra Novak').click();
  await button(first, 'Continue').click();
  await sign(first, 'Petra Novak');

  // One of two signatures exists, so the page can't know whether the next visitor still has to
  // sign. It offers 'Continue' instead of 'Sign contract'.
  const second = await openAgain('Continue');
  await button(second, 'Continue').click();
  await button(second, 'Continue').click(); // Petra confirms her name
  // The texts of the name and of the link are joined without a space. With nothing else in the
  // bar, the client who has signed isn't asked to do so again.
  await expect(footer(second)).toHaveText('Continuing as Petra NovakNot you?');
  await second.close();

  const third = await openAgain('Continue');
  await button(third, 'Continue').click();
  await button(third, 'Milo Hart').click();
  await button(third, 'Continue').click();
  await sign(third, 'Milo Hart');
  await openAgain(); // there is no button any more
});

test('with a contract on the same page, a client who has chosen no service is told so right after selecting their name', async ({
  page,
  server,
}) => {
  const flow_id = smartFileId('Choose your day');
  // Moves the choice of services to the page of the contract, where the page has to know the
  // client's name before it goes on.
  const moveServices: Change = (_, find) => {
    find('services_selection_block').page_id = find('contract_block').page_id;
  };
  await publishWedding(server, moveServices, flow_id);
  await page.goto(`/flow/${flow_id}`);
  await button(page, 'Continue').click();
  // Nothing is chosen, but the page asks for the name first. The missing choice is reported right
  // after that, without another tap on 'Confirm services'.
  await button(page, 'Confirm services').click();
  await button(page, 'Petra Novak').click();
  await button(page, 'Continue').click();
  await expect(page.getByRole('alert')).toHaveText('Please choose at least one service.');
});

test('a client who has selected their name sees where to sign, and only has to confirm it in a new tab', async ({
  page,
  server,
}) => {
  const flow_id = smartFileId('Garden wedding');
  await (await server.signIn()).runTask('publish_flow', {flow_id});
  const scrolled = () => page.evaluate(() => scrollY);
  // The window is low, so the signature field comes into view only if the page scrolls to it.
  await page.setViewportSize({width: 390, height: 360});
  await page.goto(`/flow/${flow_id}`);
  await button(page, 'Send answers').click();
  await button(page, 'Sign contract').click();
  await button(page, 'Petra Novak').click();
  await button(page, 'Continue').click();
  await expect(field(page, 'Your signature')).toBeInViewport();
  const place = await scrolled();
  await page.reload();
  // The position is polled because the browser restores it only while the page loads.
  await expect.poll(scrolled).toBe(place);

  await page.evaluate(() => scrollTo(0, 40));
  await button(page, 'Not you?').evaluate((link: HTMLElement) => link.click()); // Playwright's own click may scroll
  await button(page, 'Continue').click();
  await expect(field(page, 'Your signature')).toBeVisible();
  // The client confirmed the same name as before, so the page stays where it was instead of
  // jumping to the signature again.
  expect(await scrolled()).toBe(40);

  const later = await page.context().newPage();
  await later.goto(page.url());
  await button(later, 'Send answers').click();
  await field(later, 'Your signature').fill('Petra Novak');
  await button(later, 'Sign contract').click();
  await expect(later.getByRole('heading', {name: 'Select your name'})).toBeVisible();
  // The question about the name repeats the label of the act, so this single tap confirms the name
  // and signs with what was typed before.
  await button(later, 'Sign contract').click();
  await expect(later.getByRole('status')).toHaveText('Signed. Thank you!');
});

test('a client answers the questions next to a contract once, and can continue before the member signs', async ({
  page,
  server,
}) => {
  await publishWedding(server, (_, find) => {
    // Puts the question next to the contract, so one page needs two acts: signing and sending the
    // answers.
    find('question_block').page_id = find('contract_block').page_id;
  });
  await page.goto(`/flow/${WEDDING}?to=${personId('Petra Novak')}`);
  await button(page, 'Continue').click();
  await field(page, 'Will there be a band?').fill('Two of them');
  await field(page, 'Your signature').fill('Petra Novak');
  await button(page, 'Sign contract').click();
  await expect(page.getByRole('status')).toHaveText('Signed. Thank you!');
  // After the signature, the same page still has an answer to send, so the button changes to that
  // before it leads on.
  await button(page, 'Send answers').click();
  await expect(page.getByRole('banner')).toContainText('3 of 5');
  await button(page, 'Back to Contract').click();
  // Back on the page, the answers count as sent: the button offers 'Continue', and the answer is
  // still shown.
  await expect(button(page, 'Continue')).toBeVisible();
  await expect(field(page, 'Will there be a band?')).toHaveValue('Two of them');
});

test('a client who signs before answering the questions below the contract sees no error', async ({page, server}) => {
  await publishWedding(server, (draft, find) => {
    const {page_id} = find('contract_block');
    // The question has to move before the blocks are filtered, since the filter drops whatever
    // belongs to another page.
    find('question_block').page_id = page_id;
    draft.pages = draft.pages.filter(one => one.page_id === page_id);
    draft.blocks = draft.blocks.filter(one => one.page_id === page_id);
  });
  await page.goto(`/flow/${WEDDING}?to=${personId('Petra Novak')}`);
  await field(page, 'Your signature').fill('Petra Novak');
  await button(page, 'Sign contract').click();
  await expect(page.getByRole('status')).toHaveText('Signed. Thank you!');
  await expect(button(page, 'Send answers')).toBeVisible();
  // The unanswered question is simply the next step. An error may appear only when the client
  // tries to send nothing.
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a client can only view an expired file, after entering its code if it has one', async ({page, server}) => {
  const flow_id = smartFileId('Elopement offer');
  // The address contains characters with a meaning in links and in HTML, which lets the test check
  // below that they are shown and linked literally.
  await server.set('company', ids.studio, {email: 'a&b?cc=<i>@juniperlane.example'});
  await (await server.signIn()).put(`flow/${flow_id}/configuration`, {require_authentication: true});
  await page.setViewportSize({width: 320, height: 640});
  await page.goto(`/flow/${flow_id}`);
  await expect(page.getByRole('banner')).toHaveText('Juniper Lane Studio');
  const code = field(page, 'Code');
  await code.fill('654321');
  // The field starts at 32 and is 256 pixels wide, which leaves 32 on the right of a window of
  // 320: it is centred and isn't cut off.
  expect(await code.evaluate(({offsetLeft, offsetWidth}: HTMLElement) => [offsetLeft, offsetWidth])).toEqual([32, 256]);
  await button(page, 'Open').click();
  await expect(page.getByRole('alert')).toHaveText('This code is incorrect.');
  await picture(page, 'client-code');
  await button(page, 'Send a new code').click();
  await expect(page.getByRole('alert')).toHaveCount(0);
  // Two emails are expected: one that was sent without a tap on 'Send a new code', and one for
  // that tap.
  expect((await server.outbox()).filter(({subject}) => subject?.startsWith('Your code to open'))).toHaveLength(2);
  await code.fill('123456');
  await button(page, 'Open').click();
  await expect(page.getByRole('status')).toContainText('This date is no longer available');
  const email = page.getByRole('status').getByRole('link', {name: 'a&b?cc=<i>@juniperlane.example'});
  // Without the encoding, the `?` would end the address and `cc=` would be read as a field of the
  // email. The `@` between name and domain stays as it is.
  await expect(email).toHaveAttribute('href', 'mailto:a%26b%3Fcc%3D%3Ci%3E@juniperlane.example');
  await expect(page.getByRole('button', {name: /^Half a day/})).toBeDisabled();
  await picture(page, 'client-expired');
  await button(page, 'Continue').click();
  await expect(page.getByText('Lucia Delgado')).toBeVisible();
  await expect(field(page, 'Your signature')).toHaveCount(0);
  // On the last page of an expired file, nothing is left to do, so the bar has no button.
  await expect(page.getByRole('contentinfo').getByRole('button')).toHaveCount(0);

  // Another file was canceled after its first payment.
  const begun = smartFileId('Wedding collection');
  // The date of cancelling is written straight into the file, and the pages have to turn read-only
  // from that alone.
  await server.set('smart_file', begun, {canceled: {canceled_on: new Date().toISOString()}});
  await page.goto(`/flow/${begun}`);
  // Each page can be left with 'Continue' and without acting on it, so the client can still read
  // the whole file.
  for (const place of ['2 of 6', '3 of 6', '4 of 6']) {
    await button(page, 'Continue').click();
    await expect(page.getByRole('banner')).toContainText(place);
  }
  // The next payment stays visible as information, but it can't be paid any more.
  await expect(page.getByText('Next: $1,200.00')).toBeVisible();
  await expect(button(page, 'Pay now')).toHaveCount(0);
  for (const place of ['5 of 6', '6 of 6']) {
    await button(page, 'Continue').click();
    await expect(page.getByRole('banner')).toContainText(place);
  }
  await expect(page.getByText('$350.00')).toBeVisible();
  await expect(page.getByText('Pay with')).toHaveCount(0);
});

test('on a computer, a file is shown in one column, and its images leave room for the text', async ({page}) => {
  await page.setViewportSize({width: 1280, height: 900});
  await page.goto(`/flow/${smartFileId('Wedding collection')}`);
  // Takes the first match, as several elements share these classes. An element without a box gives
  // null, which fails the comparisons below.
  const sizeOf = async (name: string) => page.locator(name).first().boundingBox();
  expect(await sizeOf('.frame')).toMatchObject({height: 360});
  // The column is centred: 1280 minus 640 leaves 640, which is 320 on each side.
  expect(await sizeOf('.main')).toMatchObject({x: 320, width: 640});
  await picture(page, 'client-computer');
  await button(page, 'Continue').click();
  await expect(page.getByRole('button', {name: /^Half a day/})).toBeVisible();
  expect(await sizeOf('.choice')).toMatchObject({x: 320, width: 640});
});

test("a client sees a file with the member's layout, and the date on which it expires", async ({page, server}) => {
  const flow_id = smartFileId('Garden wedding');
  const owner = await server.signIn();
  const {blocks} = (await owner.get(`m/flow/${flow_id}`)).body;
  // Changes the first block of a type. Each property is replaced as a whole, so new `styles` drop
  // the old ones, and the change of the container copies its `content` to keep the rest.
  const change = (type: string, changes: (block: Block) => Partial<Block>) => {
    const block = blocks.find((one: Block) => one.type === type);
    Object.assign(block, changes(block));
  };
  // Both images get a width from their layout. The member has also resized the first one.
  const [photo, icon] = blocks.filter(({type}: Block) => type === 'image_block');
  const {image} = photo.content;
  // The ratio set by the member goes before the width from the layout: the first image fills half
  // of its figure, while the second, which has no ratio, is 48 pixels wide.
  Object.assign(photo, {styles: {width: 48}, content: {image: {...image, resize_ratio: 0.5}}});
  Object.assign(icon, {styles: {width: 48}, content: {image}});
  change('spacer_block', () => ({styles: {show_line: true, line_style: 'hand'}}));
  // Only a part of the picture is used, 90 pixels wide. The check of `naturalWidth` below looks at
  // the loaded image itself, so scaling it with styles wouldn't pass.
  const background_image = {...image, position_x: 10, position_y: 20, position_w: 90, position_h: 50};
  change('container_block', ({content}) => ({content: {...content, background_image}}));
  change('services_block', () => ({styles: {show_tax_2: false, invoice_appearance: 'theme_color'}}));
  await server.set('smart_file', flow_id, {blocks});
  const auto_expiration = {unit_count: 2, unit_type: 'weeks', start_expire_condition: 'after_sent', state: 'active'};
  // The file expires two weeks after it is sent, and `show_in_flow` makes the client's page show
  // that date.
  await owner.put(`flow/${flow_id}/configuration`, {auto_expiration: {...auto_expiration, show_in_flow: true}});
  await owner.runTask('publish_flow', {flow_id});

  await page.goto(`/flow/${flow_id}?to=${personId('Petra Novak')}`);
  await expect(page.getByText(/^This file expires on /)).toBeVisible();
  // An element without a box counts as 0, so the check for 0 at the end holds for a field that is
  // empty and for one that isn't displayed.
  const widthOf = async (part: string) => (await page.locator(part).first().boundingBox())?.width ?? 0;
  expect(await widthOf('figure > *')).toBeCloseTo((await widthOf('figure')) / 2);
  expect(await widthOf('.column_block figure > *')).toBe(48);
  expect(await widthOf('.by-hand path')).toBeGreaterThan(300);
  expect(await widthOf('.over-picture .columns')).toBe(350);
  await expect(page.locator('.over-picture > img')).toHaveJSProperty('naturalWidth', 90);

  await expect(button(page, 'Send answers')).toBeInViewport();
  await page.emulateMedia({media: 'print'});
  await expect(button(page, 'Send answers')).not.toBeInViewport(); // it would cover the printed text
  await page.emulateMedia({media: null});

  await field(page, 'Will there be a band?').fill('Yes');
  await button(page, 'Send answers').click();
  const name = field(page, 'Project name');
  // Reaches the field with the Tab key and types into it, then clears it again. The contract is
  // thus signed with this field empty, which the last check needs.
  await tabTo(page, name);
  await page.keyboard.type('Us');
  await expect(name).toHaveText('Us');
  await name.fill('');
  await field(page, 'Your signature').fill('Petra Novak');
  await button(page, 'Sign contract').click();
  // The heading of the table is white, as the invoice was set to the theme colour, which would
  // hide dark text.
  await expect(page.getByText('Quantity × price')).toHaveCSS('color', 'rgb(255, 255, 255)');
  await expect(page.getByText('1 × $2,760.00')).toBeVisible(); // the price includes the sub-items
  // `show_tax_2: false` hides the second tax only, so the signs for the first one remain on both
  // items.
  await expect(page.getByRole('img', {name: 'With Sales tax'})).toHaveCount(2);
  await expect(page.getByRole('img', {name: 'With City tax'})).toHaveCount(0);
  await picture(page, 'client-invoice');
  await button(page, 'Back to Contract').click();
  expect(await widthOf('[data-field]')).toBe(0); // an empty field has no placeholder after signing
});
