/*
 * Tests how smart files are read, signed, edited and paid, where the file itself is a web page in
 * an iframe inside the app. A test therefore looks at two documents, and often acts as a third
 * party too: through a session of its own on the server, it pays, edits or publishes while the
 * page is open. The checks then wait until the page has caught up. The order of these steps is the
 * point of many tests, because they put a change, a lost response or a reload exactly between two
 * actions of the member.
 */
import type {Locator, Page, Route} from '@playwright/test';
import type {Json} from '@/server/http/Input';
import type {Block} from '@/server/records/smartFiles';
import {personId} from '@/server/seed/contacts';
import {smartFileId} from '@/server/seed/smartFiles';
import {button, expect, field, hold, picture, signIn, type TestServer, tab, test} from './support/app';

/**
 * `file` finds elements inside the iframe, while `hostedPage` returns the frame itself, in which
 * scripts can be run. The frame is undefined while no file is loaded, hence the `?.` at its uses.
 */
const file = (page: Page) => page.frameLocator('iframe[title=Quillnest]').locator('main');
const hostedPage = (page: Page) => page.frames().find(frame => frame.url().endsWith('/app/native'));

/**
 * The exact match leaves out UNPAID, which contains the same letters.
 */
const paidIn = (page: Page) => file(page).getByText('PAID', {exact: true});

/**
 * The same title can be present several times, also in hidden places, so the first visible one is
 * tapped.
 */
const open = (page: Page, title: string) =>
  page.getByText(title, {exact: true}).locator('visible=true').first().click();
const close = (page: Page) => page.getByTestId('flow.builder.exit.flow').click();

/** The client has paid the first of three payments. Returns a function with which they pay another one. */
async function openBegunFile(page: Page, server: TestServer) {
  const flow_id = smartFileId('Wedding collection');
  const {blocks} = (await (await server.signIn()).get(`m/flow/${flow_id}`)).body as {blocks: Block[]};
  const plan = blocks.find(({type}) => type === 'payment_schedule_block');
  await open(page, 'Wedding collection');
  await expect(paidIn(page)).toHaveCount(1);
  // `place` counts from 0, and payment 0 is already paid, so 1 and 2 are the ones left. The status
  // is checked here, so that a refused payment isn't first noticed as a missing PAID on the page.
  return async (place: number) => {
    const act = {act: 'pay', to: personId('Hollis Grant'), payment: plan?.children.at(place), method: 'card'};
    expect((await server.post(`/flow/${flow_id}/acts`, act)).status).toBe(200);
  };
}

async function openFiles(page: Page, project = 'Hollis & June') {
  await signIn(page);
  // A name given as a string also matches a part of the button's name, so the title of the project
  // is enough.
  await page.getByRole('button', {name: project}).click();
  await tab(page, 'FILES').click();
}

test('a member opens a smart file, and the next one opens in the same web page', async ({page}) => {
  await openFiles(page);
  await open(page, 'Wedding collection');
  await expect(file(page)).toContainText('Planning call');
  await picture(page, 'smart-file');
  // A property of `window` lasts as long as its document. If the second file loaded the page anew,
  // the mark would be gone.
  await hostedPage(page)?.evaluate(() => Object.assign(window, {isSamePage: true}));

  await close(page);
  await open(page, 'See you soon');
  await expect(file(page)).toContainText('nothing to fill in');
  expect(await hostedPage(page)?.evaluate(() => 'isSamePage' in window)).toBe(true);
});

test('a file is shown again after its web page has crashed or lost its session', async ({page, context}) => {
  await openFiles(page);
  await open(page, 'Wedding collection');
  await expect(file(page)).toContainText('Planning call');

  // Removes the object through which the page sends messages to the app, so the page is still
  // there but can no longer answer. The mark tells the old document from its replacement.
  await hostedPage(page)?.evaluate(() => {
    Object.assign(window, {isDead: true});
    Reflect.deleteProperty(window, 'ReactNativeWebView');
  });
  // Tells the app that it is visible again, which is when it has to notice the silent page. During
  // the replacement the evaluation below can fail; this counts as still dead, so the polling goes
  // on.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // The app replaces the whole iframe of the broken page.
  await expect
    .poll(() =>
      hostedPage(page)
        ?.evaluate(() => 'isDead' in window)
        .catch(() => true),
    )
    .toBe(false);
  await expect(file(page)).toContainText('Planning call');

  await close(page);
  // Without the cookie the web page has no session, although the app is still signed in. It is
  // removed between two files, so that the next opening meets the problem.
  await context.clearCookies({name: 'qn_page'});
  await open(page, 'See you soon');
  await expect(file(page)).toContainText('nothing to fill in');
});

async function drawLine(page: Page, pad: Locator, from: number, to: number) {
  const {x = 0, y = 0} = (await pad.boundingBox()) ?? {};
  await page.mouse.move(x + from, y + 60);
  await page.mouse.down();
  await page.mouse.move(x + to, y + 60, {steps: 4});
  await page.mouse.up();
}

/** The right end of the drawn line, in CSS pixels. */
const endOfInk = (pad: Locator) =>
  pad.evaluate((canvas: HTMLCanvasElement) => {
    // A canvas has its own number of pixels, which can differ from its size on the page. Each
    // pixel takes four bytes, the last of which is its opacity, so `+ 3` asks whether there is
    // ink. With a pixel ratio of 2 and a width of 600, the search runs along row 120.
    const {width, height, clientWidth} = canvas;
    const pixels = canvas.getContext('2d')?.getImageData(0, 0, width, height).data ?? [];
    const ends = Array.from({length: width}, (_, x) => x).filter(
      x => pixels[(60 * devicePixelRatio * width + x) * 4 + 3],
    );
    // Converts back to CSS pixels: column 599 of 600 on a pad 300 wide gives 299.5. Without ink,
    // `Math.max` gets no values and returns -Infinity, which fits no expected end.
    return (Math.max(...ends) / width) * clientWidth;
  });

test("a member signs the published contract, but can't sign it if it has changed since they opened it", async ({
  page,
  server,
}) => {
  const owner = await server.signIn();
  const flow_id = smartFileId('Wedding collection');
  const {blocks} = (await owner.get(`m/flow/${flow_id}`)).body as {blocks: Block[]};
  const blockId = blocks.find(({type}) => type === 'contract_html_block')?.block_id;
  const eventData = {blockId, field: 'html', value: '<p>New words</p>'};
  // This changes the draft, not the published contract. The member must go on seeing the old words
  // with the one existing signature until the file is published.
  await owner.post(`/app/api/flow/${flow_id}/commands`, {eventName: 'edit_text', eventData});

  await openFiles(page);
  await open(page, 'Wedding collection');
  await file(page).getByText('Sign contract').click();
  const signatures = file(page).getByText(/^Signed [A-Z][a-z]{2} \d/);
  await expect(signatures).toHaveCount(1);
  await expect(file(page)).not.toContainText('New words');
  // Published while the member has the file open, so that the signature below is given for words
  // that are no longer valid.
  await owner.runTask('publish_flow', {flow_id});

  const sign = file(page).getByText('Sign', {exact: true});
  await sign.click();
  await field(page, 'Your signature').fill('Mara Lind');
  // Going back closes the signature dialog and not the file. The typed name must still be there
  // when the dialog opens again.
  await page.goBack();
  await expect(field(page, 'Your signature')).toBeHidden();
  await sign.click();
  await expect(field(page, 'Your signature')).toHaveValue('Mara Lind');
  await page.getByRole('checkbox').click();
  await button(page, 'Accept and sign').click();
  await expect(page.getByText('This contract has changed since you opened it')).toBeVisible();
  await expect(file(page)).toContainText('New words');
  // The existing signature was given for the old words, so it disappears together with them.
  await expect(signatures).toHaveCount(0);

  await sign.click();
  await page.getByText('Draw', {exact: true}).click();
  const pad = page.locator('canvas');
  await drawLine(page, pad, 20, 300);
  await page.setViewportSize({width: 844, height: 300}); // a browser on a phone in landscape
  // With a precision of -1, the difference must be below 5 pixels. The pad has become wider, but
  // the line must still end near 300, neither stretched nor erased. Polled, as the pad may be
  // redrawn a little after the turn.
  await expect.poll(() => endOfInk(pad)).toBeCloseTo(300, -1);
  // This line lies further right than the first one, to show that the pad takes ink across its new
  // width and at the right place.
  await drawLine(page, pad, 400, 700);
  expect(await endOfInk(pad)).toBeCloseTo(700, -1);
  // On a screen 300 pixels high, the button has to be reachable by scrolling.
  await page.mouse.wheel(0, 300);
  await expect(button(page, 'Accept and sign')).toBeInViewport({ratio: 1});
  await picture(page, 'smart-file-signature');
  await button(page, 'Accept and sign').click();
  await expect(signatures).toHaveCount(1);
  await expect(sign).toHaveCount(0);
});

test('the tapped one of two contracts is shown, and a signed contract stays unchanged if the member decides not to edit it', async ({
  page,
  server,
}) => {
  const id = smartFileId('Wedding collection');
  const {blocks} = (await (await server.signIn()).get(`m/flow/${id}`)).body as {blocks: Block[]};
  const first = blocks.find(({type}) => type === 'contract_block') as Block;
  const fields = [
    {field_id: 'f1', name: 'CUSTOM:When', category: 'custom', placeholder: 'When', default_value: 'In May'},
  ];
  const html = '<p>You get an album. <span data-field="f1"></span></p>';
  // Copies the contract block and its direct children. The ids and the references to them get the
  // same prefix, so a child `a` becomes `second a` in both places and the copy doesn't point back
  // to the first contract. Blocks with HTML get the new text and its field.
  const second = [first, ...blocks.filter(({block_id}) => first.children.includes(block_id))].map(one => ({
    ...one,
    block_id: `second ${one.block_id}`,
    children: one.children.map(child => `second ${child}`),
    ...(one.content?.html !== undefined && {content: {html, fields}}),
  }));
  // `terms` is an element of `blocks`, so this also changes what is sent to the server. Forty
  // paragraphs make the first contract so long that the second can't come into view without
  // scrolling.
  const terms = blocks.find(({content}) => String(content?.html).includes('We will photograph')) as Block;
  terms.content = {html: '<p>We photograph your day.</p>'.repeat(40)};
  await server.set('smart_file', id, {blocks: [...blocks, ...second]});

  await openFiles(page);
  await open(page, 'Wedding collection');
  await file(page).getByText('Sign contract').nth(1).click();
  const album = file(page).getByText('You get an album.');
  const when = file(page).getByText('In May', {exact: true});
  await expect(album).toBeInViewport();
  await hostedPage(page)?.evaluate(() => location.reload()); // on a phone, each screen loads its own web page
  // The text first has to vanish. Without this line, the next check could be met by the page as it
  // was before the reload.
  await expect(album).toHaveCount(0);
  await expect(album).toBeInViewport();
  await page.goBack();

  const text = file(page).locator('.contract-text').last();
  const byTabKey = () => text.focus();
  // Three ways into the text: a tap on its words, the focus alone as with the keyboard, and a tap
  // on the field inside it. They are functions because each has to run on a newly opened file.
  for (const enter of [() => album.click(), byTabKey, () => when.click()]) {
    await button(page, 'Edit file').click();
    await page.getByTestId('flow.builder.pages.navigator').click();
    await page.getByRole('dialog', {name: 'Pages'}).getByText('Contract', {exact: true}).click();
    await enter();
    await page.keyboard.type('No');
    await button(page, 'Never mind don’t edit').click();
    await expect(button(page, 'Add block')).toBeVisible(); // the builder shows its bar again
    // Compares the whole text, so a single typed letter that got into the contract would be
    // noticed.
    await expect(text).toHaveText('You get an album. In May');
    // The first tap leaves the builder, and the second closes the file.
    await close(page);
    await close(page);
    await expect(page.getByTestId('flow.builder.exit.flow')).toHaveCount(0); // waits until the file has faded out
    await open(page, 'Wedding collection');
  }
});

test('a payment that a client makes while the member edits the file is shown after editing', async ({page, server}) => {
  await openFiles(page);
  const pay = await openBegunFile(page, server);
  await button(page, 'Edit file').click();
  // Waits until the builder has taken the place of the file, so that the payment really falls into
  // the time of editing.
  await expect(paidIn(page)).toHaveCount(0);
  await pay(2);
  await close(page);
  await expect(paidIn(page)).toHaveCount(2);
});

test("a client's payment is shown while the member looks at the file", async ({page, server}) => {
  // Installed before the app is loaded, so that its timers obey this clock. The ten seconds below
  // then pass at once, and a regular check for changes has to fall within them.
  await page.clock.install();
  await openFiles(page);
  const pay = await openBegunFile(page, server);
  await pay(1);
  await page.clock.fastForward(10_000);
  await expect(paidIn(page)).toHaveCount(2);
});

test("a client's payments are shown when the member returns to the app, and then in the project", async ({
  page,
  server,
}) => {
  await openFiles(page);
  const card = page.getByRole('button', {name: /^Wedding collection .* of 6$/}).locator('visible=true');
  await expect(card).toContainText('1 of 6');
  const pay = await openBegunFile(page, server);
  await pay(1);
  await pay(2);
  await server.set('smart_file', smartFileId('Wedding collection'), {status: 'completed'});

  // The app and the page in its iframe are separate documents, and an event in one doesn't reach
  // the other, so both are told.
  for (const frame of [page, hostedPage(page)]) {
    await frame?.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  }
  await expect(paidIn(page)).toHaveCount(3);
  await expect(page.getByRole('button', {name: /^Wedding collection COMPLETED Hollis/})).toBeVisible();
  await close(page);
  await expect(card).toContainText('COMPLETED');
  await expect(page.getByTestId('flow.builder.exit.flow')).toHaveCount(0);

  await open(page, 'Wedding collection');
  await expect(paidIn(page)).toHaveCount(3);
  await server.failNext('m/workspaces/*', 418);
  await close(page);
  // 418 is a status that can be recognised in the list. Waiting for it matters, because the error
  // message would also be hidden if the request had not failed yet, and the last check would prove
  // nothing.
  await expect.poll(async () => (await server.requests()).some(({status}) => status === 418)).toBe(true);
  await tab(page, 'DETAILS').click();
  await expect(page.getByText(/^YOUR SCHEDULE FOR/)).toBeInViewport();
  await expect(page.getByText('There was a problem loading this project')).toBeHidden(); // nothing was changed
});

test.describe('in another time zone than the business', () => {
  const timezoneId = 'Asia/Tokyo';
  test.use({timezoneId});

  test("a booked session is shown in the phone's time zone", async ({page, server}) => {
    const title = 'Garden wedding, booked';
    const {variables} = (await (await server.signIn()).get(`m/flow/${smartFileId(title)}`)).body;
    const {value} = variables.find(({type}: {type: string}) => type === 'schedule_container_variable');
    // Calculated by the test and not in the browser, so `timezoneId` doesn't apply by itself and
    // has to be passed. Tokyo is nine hours ahead of UTC: a start at 18:00 UTC is expected as 3:00
    // AM.
    const time = new Date(value.date_time_start).toLocaleTimeString('en-US', {
      timeStyle: 'short',
      timeZone: timezoneId,
    });
    await openFiles(page, 'Petra & Milo');
    await open(page, title);
    await expect(file(page)).toContainText(time);
    await file(page).getByText('View details').click();
    await expect(page.getByText(time)).toBeVisible();
    await picture(page, 'booked-session');
  });
});

test('a member marks a payment as paid with the published amount, not with that of the draft', async ({
  page,
  server,
}) => {
  const path = `/app/api/flow/${smartFileId('Wedding collection')}`;
  const colleague = await server.signIn('member');
  const {blocks} = (await colleague.get(path)).body;
  const {children} = blocks.find(({type}: {type: string}) => type === 'payment_schedule_block');
  // Gives the second payment 700 in the draft, while the published file stays at 1,200 for all
  // three. The two amounts differ, so the page can't show the wrong one unnoticed.
  const blockData = {amount_calc_type: 'fixed', fixed_amount: 700};
  const eventData = {blockId: children[1], blockData};
  await colleague.post(`${path}/commands`, {eventName: 'update_payment_block', eventData});
  const reminder = {paymentBlockId: children[2], origin: 'responses'};
  await colleague.post(`${path}/commands`, {eventName: 'send_payment_reminder', eventData: reminder});

  await openFiles(page);
  await open(page, 'Wedding collection');
  await expect(file(page).getByText(/^Reminder sent \w{3} \d/)).toBeVisible();
  await expect(file(page).getByText('$1,200.00')).toHaveCount(3);
  await button(page, 'Edit file').click();
  await page.getByTestId('flow.builder.pages.navigator').click();
  await page.getByRole('dialog', {name: 'Pages'}).getByText('Invoice', {exact: true}).click();
  await file(page).getByText('3 payments').click();
  // The items count from 0, so this is the second payment, the one changed above. Its row shows
  // the $700 of the draft, but the options must offer the published $1200.
  const payment = page.getByTestId('flow.builder.invoice.payment.schedule.item.1');
  await expect(payment.getByRole('button', {name: /^Amount/})).toHaveAccessibleName('Amount, $700');
  await payment.getByRole('button', {name: /^Options/}).click();
  await page.getByText('Mark as paid: $1200 USD').click();
  await button(page, 'Mark as paid: $1200').click();
  // UNPAID contains PAID, so the next check alone would also accept an unpaid one.
  await expect(payment).not.toContainText('UNPAID');
  await expect(payment).toContainText('PAID');

  await payment.getByRole('button', {name: /^Options/}).click();
  await server.failNext(`${path}/commands`);
  await page.getByText('View receipt: $1200 USD').click();
  await button(page, 'OK').click();
  await button(page, 'Try again').click();
  await page.getByRole('dialog', {name: 'Receipt'}).getByText('$1200.00').first().waitFor();
  const receipt = page.waitForEvent('download'); // this browser can't share files, so it downloads them
  await button(page, 'Share').click();
  expect((await receipt).suggestedFilename()).toBe('payment receipt.pdf');
});

test.describe('on a computer', () => {
  test.use({hasTouch: false, isMobile: false});

  test('a member can type into a new text at once, and publish it before it is saved', async ({page}) => {
    const title = 'Wedding collection';
    await openFiles(page);
    await open(page, title);
    await button(page, 'Edit file').click();
    await button(page, 'Add block').click();
    await button(page, 'Text').click();
    // The keyboard types into whatever has the focus, so the new text must have it without a tap.
    await expect(file(page).locator('.text_block.selected').getByRole('textbox')).toBeFocused();
    // From here on the commands are held back, so the typed words are not saved yet when PUBLISH
    // is tapped. They must be in the published file nevertheless.
    const letGo = await hold(page, `/app/api/flow/${smartFileId(title)}/commands*`);
    await page.keyboard.type('See you soon!');
    await button(page, 'PUBLISH').click();
    letGo();
    await expect(page.getByText('Your changes were published')).toBeVisible();
    await expect(file(page)).toContainText('See you soon!');
  });
});

test.describe('on a bad connection', () => {
  const title = 'Garden wedding';
  const path = `/app/api/flow/${smartFileId(title)}`;
  const words = (page: Page, place = 0) => file(page).getByRole('textbox', {name: 'Text', exact: true}).nth(place);
  // All commands go to the same address, so the body decides. Typed text is lost, while other
  // commands, such as adding a block, get through.
  const loseWords = (route: Route) =>
    route.request().postDataJSON().eventName === 'edit_text' ? route.abort() : route.continue();

  async function write(page: Page, text: string, place = 0) {
    await words(page, place).click();
    // The tap puts the cursor somewhere in the text, and the new words belong at its end.
    await page.keyboard.press('ControlOrMeta+End');
    await page.keyboard.type(text);
  }

  test('a new text whose response was lost appears in the file, and other typed text is kept', async ({
    page,
    server,
  }) => {
    await openFiles(page, 'Petra & Milo');
    await open(page, title);
    const texts = file(page).locator('.text_block');
    await expect(texts).toHaveCount(2);
    await page.route(`**${path}/commands*`, loseWords);
    await write(page, ' See you!');
    await button(page, 'Done').click();
    await button(page, 'Add block').click();
    // The menu has to be open before the failures are set up, so that they meet the requests
    // caused by the next tap.
    await button(page, 'Text').waitFor();
    // The server carries out the command and only the response is lost, so the block exists
    // although the app sees a failure. The next reading of the file fails too, so the app can't
    // find out at its first attempt.
    await server.dropNext(`${path}/commands`, {drop: 'afterwards'});
    await server.failNext(path);
    await button(page, 'Text').click();
    await expect(page.getByText('We didn’t get a response. Check the file before you try again.')).toBeVisible();
    await expect(texts).toHaveCount(3);
    await expect(words(page)).toContainText('See you!');
    await picture(page, 'no-answer');

    // A slow server may process the request after the page has stopped waiting for it.
    const lost = (await server.requests()).findLast(({path: asked}) => asked === `${path}/commands`);
    // Sending the same command once more adds another block, from three to four. The member does
    // nothing here, so the page has to ask for the file again by itself.
    await (await server.signIn()).post(`${path}/commands`, lost?.body as object);
    await expect(texts).toHaveCount(4);
  });

  test('a payment that the server marks as paid late is shown without a reload, also if the app was in the background', async ({
    page,
    server,
  }) => {
    const flow = `/app/api/flow/${smartFileId('Wedding collection')}`;
    await openFiles(page);
    await open(page, 'Wedding collection');
    await expect(paidIn(page)).toHaveCount(1);
    await file(page).getByRole('button', {name: 'Options for payment 3'}).click();
    await page.getByText(/^Mark as paid: /).click();
    let lost = {};
    // Keeps the command and stops it, so that the server doesn't know of the payment until the
    // test sends the same body later.
    const lose = (route: Route) => {
      lost = route.request().postDataJSON();
      return route.abort();
    };
    await page.route(`**${flow}/commands*`, lose, {times: 1});
    const letGo = await hold(page, `${flow}?*`);
    const reading = page.waitForRequest(`**${flow}?*`);
    await button(page, 'Mark as paid: $1200').click();
    await reading;
    // The event arrives while the app is still reading the file, so a return from the background
    // coincides with an unfinished request.
    await hostedPage(page)?.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    const isRead = page.waitForResponse(`**${flow}?*`);
    letGo();
    await isRead;

    // Sent after the reading has ended, so that response can't contain the payment yet. It takes a
    // further reading to show the second PAID.
    await (await server.signIn()).post(`${flow}/commands`, lost);
    await expect(paidIn(page)).toHaveCount(2);
  });

  test("unsaved text is sent after a reload, but doesn't overwrite the changes of a colleague", async ({
    page,
    context,
    server,
  }) => {
    await openFiles(page, 'Petra & Milo');
    await open(page, title);
    // Set for the whole context, so it also covers the second tab that is opened later.
    await context.route(`**${path}/commands*`, loseWords);
    await write(page, ' See you!');
    await write(page, ' And Ines.', 1);
    const colleague = await server.signIn('member');
    const texts = (await colleague.get(path)).body.blocks.filter(({type}: Block) => type === 'text_block');
    // The colleague changes the second text, to which the member has added ` And Ines.`. The first
    // text has been changed by the member alone, so one of the two edits is in conflict and the
    // other is not.
    const eventData = {blockId: texts[1].block_id, field: 'html', value: '<p>Mara alone</p>'};
    await colleague.post(`${path}/commands`, {eventName: 'edit_text', eventData});

    const second = await context.newPage();
    await second.goto('/');
    await second.getByRole('button', {name: 'Petra & Milo'}).click();
    await tab(second, 'FILES').click();
    await open(second, title);
    await expect(words(second)).toBeVisible();
    // `pending` lists the requests for a lock that still wait their turn. Once there are none, the
    // second tab is no longer queued for one, and the checks below don't merely come too early.
    await expect
      .poll(() => hostedPage(second)?.evaluate(async () => (await navigator.locks.query()).pending?.length))
      .toBe(0);
    await expect(words(second)).not.toContainText('See you!');
    const typed = async () =>
      (await server.requests()).filter(({body}) => (body as Json | undefined)?.eventName === 'edit_text');
    expect(await typed()).toHaveLength(1); // only the request of the colleague

    // The reload happens while the edits are still blocked, so they are unsent at that moment. The
    // block is lifted before the file is opened again, and the app then has to send what it has
    // kept.
    await page.reload();
    await context.unroute(`**${path}/commands*`);
    await page.getByRole('button', {name: 'Petra & Milo'}).click();
    await tab(page, 'FILES').click();
    await open(page, title);
    await expect(page.getByText('your edits to it weren’t saved')).toBeVisible();
    await expect(words(page)).toContainText('See you!');
    await expect(words(page, 1)).toHaveText('Mara alone');
    // The closed page may have sent its changes, too. Repeated requests have the same value of `sending`.
    const responses = (await typed()).map(({status, body}) => {
      const {sending} = (body as {eventData: {sending?: string}}).eventData;
      return `${status} ${sending}`;
    });
    // The colleague's edit gives `200 undefined`, as it has no `sending`; the first text gives
    // another 200, and the conflicting second one 409. The set removes repetitions of the same
    // edit before the statuses are cut out, so the two 200s remain separate.
    expect([...new Set(responses)].map(response => response.slice(0, 3)).sort()).toEqual(['200', '200', '409']);
    expect(JSON.stringify((await colleague.get(path)).body.blocks)).toContain('See you!');
  });
});
