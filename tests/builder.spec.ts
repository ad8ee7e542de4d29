/*
 * Edits a seeded file in the builder, where the app's own buttons and sheets surround an iframe
 * that shows the file. `openFile` and `goToPage` lead to the place to edit, and `block` finds
 * blocks inside the iframe. Many tests hold back or fail a request to the commands path, then
 * check that selection, focus and text survive it. A hold or failure must be in place before the
 * action that sends the request. Other members' changes are posted straight to the server, so the
 * open page doesn't know of them yet.
 */
import type {Page} from '@playwright/test';
import type {View} from '@/server/page/protocol';
import {smartFileId} from '@/server/seed/smartFiles';
import {button, expect, field, hold, picture, signIn, tab, test} from './support/app';
import {drag} from './support/drag';

/**
 * `type` is appended to a dot in a CSS selector, so it can be a compound such as
 * `text_block.selected`. The first match is looked up again on each use: after a move,
 * `block(page)` is whichever block is then on top.
 */
const block = (page: Page, type = 'block') =>
  page.frameLocator('iframe[title=Quillnest]').locator(`main .${type}`).first();

/** Taps the upper edge of a block, where no other block inside it can be hit. */
const select = (page: Page, type: string) => block(page, type).click({position: {x: 60, y: 6}});

/**
 * Waits for an image as the first block, so callers can start editing at once and rely on that
 * order.
 */
async function openFile(page: Page) {
  await signIn(page);
  await page.getByRole('button', {name: 'Petra & Milo'}).first().click();
  await tab(page, 'FILES').click();
  await page.getByText('Garden wedding', {exact: true}).locator('visible=true').first().click();
  await expect(block(page)).toHaveClass(/image_block/);
}

const FILE = `/app/api/flow/${smartFileId('Garden wedding')}`;
/**
 * The path to which edits are posted. Tests pass it to `server.failNext` and `hold`, and also post
 * to it directly as another session.
 */
const COMMANDS = `${FILE}/commands`;

const openPages = (page: Page) => page.getByTestId('flow.builder.pages.navigator').click();

/**
 * Searches inside the dialog with an exact title, so that the same words elsewhere on the screen
 * aren't tapped.
 */
async function goToPage(page: Page, title: string) {
  await openPages(page);
  await page.getByRole('dialog', {name: 'Pages'}).getByText(title, {exact: true}).click();
}

/**
 * `rows` counts in heights of the handle, and negative values move up: with a handle 50 px high,
 * -2 moves the finger 100 px upwards.
 */
async function dragPage(page: Page, title: string, rows: number) {
  const handle = page.getByLabel(`Move ${title}`);
  await handle.hover(); // waits until it no longer moves and isn't covered
  const {x = 0, y = 0, width = 0, height = 0} = (await handle.boundingBox()) ?? {};
  const finger = await drag(page, {x: x + width / 2, y: y + height / 2});
  await finger.move(rows * height);
  await finger.lift();
}

test('a member crops a landscape photo to an upright rectangle', async ({page}) => {
  await openFile(page);
  const photo = block(page, 'image_block').locator('.frame');
  const isUpright = () => photo.evaluate(({clientWidth, clientHeight}) => clientHeight > clientWidth);
  // Makes sure that the photo starts out landscape, as the final check would prove nothing
  // otherwise.
  expect(await isUpright()).toBe(false);
  await block(page, 'image_block').click();
  await button(page, 'CROP').click();
  await button(page, 'Rectangle').click();
  const corner = page.getByTestId('crop.corner.lowerRight');
  await corner.hover(); // waits until it no longer moves
  const {x = 0, y = 0, width = 0, height = 0} = (await corner.boundingBox()) ?? {};
  const finger = await drag(page, {x: x + width / 2, y: y + height / 2});
  await finger.move(150);
  await finger.lift();
  await picture(page, 'crop-upright');
  await button(page, 'Done').click();
  // `evaluate` reads the size once and doesn't retry, so it is polled until the new crop is shown.
  await expect.poll(isUpright).toBe(true);
});

test("a member moves an image and undoes that, and can't add a second invoice", async ({page, server}) => {
  await openFile(page);
  await block(page, 'image_block').click();
  await button(page, 'Move').click();
  await button(page, 'Move one block down').click();
  await expect(block(page)).toHaveClass(/text_block/);
  await button(page, 'Done').click();
  await picture(page, 'builder-bar');
  await button(page, 'Undo').click();
  await expect(block(page)).toHaveClass(/image_block/);

  await block(page, 'image_block').click();
  await button(page, 'Done').click();
  await block(page, 'text_block').click(); // while the sheet of the image is still closing
  await expect(page.getByText('Text', {exact: true}).locator('visible=true')).toBeVisible();
  await button(page, 'Done').click();

  await page.setViewportSize({width: 195, height: 422}); // like a zoom of 200 %
  await button(page, 'More').click();
  // The focus goes into the dialog when it opens and back to its button when it closes, so that
  // keyboard users don't lose their place.
  await expect(page.getByRole('dialog', {name: 'Garden wedding'})).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'More')).toBeFocused();
  await page.setViewportSize({width: 390, height: 844});

  await button(page, 'Add block').click();
  await button(page, 'Invoice & Pay').click();
  await expect(page.getByText('You may delete your Invoice on page “Invoice”')).toBeVisible();
  await button(page, 'Got it').click();
  await button(page, 'Text').click();
  // The hint comes from the builder's CSS, and is not part of the text.
  const words = block(page, 'text_block.selected').locator('p');
  await expect(block(page, 'text_block.selected').getByRole('textbox', {name: 'Text'})).toBeVisible();
  // The computed `content` includes its quotation marks, so the expected value has them too. It is
  // `none` when no hint is drawn.
  const hint = () => words.evaluate(element => getComputedStyle(element, '::before').content);
  expect(await hint()).toBe('"Write a few words here."');
  await words.click();
  await page.keyboard.type('Hello');
  await expect(words).toHaveText('Hello');
  expect(await hint()).toBe('none');

  await button(page, 'Done').click();
  await button(page, 'Add block').click();
  await button(page, 'Layouts').click();
  await button(page, 'Splash').waitFor();
  // The command for "Splash" fails, so the choice must fall back to "Icon & text".
  await server.failNext(COMMANDS);
  await button(page, 'Splash').click();
  await expect(button(page, 'Icon & text')).toHaveAttribute('aria-pressed', 'true');

  await button(page, 'DONE').click();
  await page.getByText('Columns', {exact: true}).waitFor();
  await button(page, 'DONE').click();
  await button(page, 'Add block').waitFor();
  await page.frameLocator('iframe[title=Quillnest]').getByText('Add image').last().click();
  await button(page, 'roses').click();
  const icon = block(page, 'image_block.selected').locator('.frame');
  await expect(icon).toHaveCSS('width', '48px');
  await page.getByRole('dialog', {name: 'Photos'}).getByRole('button', {name: 'Done'}).click();
  await tab(page, 'Resize').click();
  await page.getByRole('slider', {name: 'Size'}).press('PageDown');
  // 315 px is 90 % of 350 px. The image starts at the 48 px of an icon, and one step down from the
  // slider's position must already lead to a size relative to the column.
  await expect(icon).toHaveCSS('width', '315px'); // 90 % of the column
  await tab(page, 'Opacity').click();
  await page.getByRole('slider', {name: 'Opacity'}).press('PageDown');
  await expect(icon).toHaveCSS('opacity', '0.9');
  // Changing the opacity must not reset the width that was set before.
  await expect(icon).toHaveCSS('width', '315px');
});

test('typing into a new layout selects the layout, even if the text is saved late', async ({page}) => {
  await openFile(page);
  await button(page, 'Add block').click();
  await button(page, 'Layouts').click();
  await button(page, 'Splash').waitFor();
  // `last()` finds the layout that was just added, behind those that the file already had.
  const layout = page.frameLocator('iframe[title=Quillnest]').locator('.container_block').last();
  await layout.locator('p').last().click();
  await page.getByText('Text', {exact: true}).locator('visible=true').waitFor();
  // Held before typing, so the text is still unsaved when the layout is tapped. The late response
  // must neither move the selection back to the text nor drop the words.
  const save = await hold(page, COMMANDS);
  await page.keyboard.type('Our day');
  await layout.click({position: {x: 60, y: 6}});
  save();
  await expect(page.getByText('Columns', {exact: true})).toBeVisible();
  await expect(layout).toContainText('Our day');
});

test('a member adds a tax to an invoice, and keeps the invoice after opening its deletion twice', async ({
  page,
  server,
}) => {
  await openFile(page);
  await goToPage(page, 'Invoice');
  await select(page, 'invoice_container_block');
  await button(page, 'Add tax details').click();
  await button(page, 'Add tax').click();
  await field(page, 'Tax name').fill('Green tax');
  // A comma is accepted as the decimal separator: `9,975` has to become 9.975 %, not 9975 %.
  await field(page, 'Percent').fill('9,975');
  await button(page, 'Save').click();
  await expect(field(page, 'Tax name')).toHaveCount(0);
  await expect(page.getByText('Green tax 9.975%')).toBeVisible();
  await button(page, 'Back').click();
  await picture(page, 'invoice-settings');

  // The second round shows that the question can be opened again after it was declined, and that
  // declining leaves the invoice in place.
  for (const _ of ['first', 'second']) {
    await button(page, 'Delete').click();
    await button(page, "Don't delete").click();
  }
  await button(page, 'DONE').click();
  await expect(button(page, 'Add block')).toBeVisible();
  await expect(block(page, 'invoice_container_block')).toContainText('Green tax');

  // A new invoice is empty, so the file can't be sent.
  await select(page, 'invoice_container_block');
  await button(page, 'Delete').click();
  await button(page, 'Delete blocks').click();
  await button(page, 'Add block').click();
  await button(page, 'Invoice & Pay').click();
  const template = page.getByRole('button', {name: /^Plain invoice/});
  await template.waitFor();
  // While the request is held, the template already shows as pressed. The failure is set up before
  // the release, so that it hits this request, and the button must then return to unpressed.
  const letGo = await hold(page, `${COMMANDS}*`);
  await template.click();
  await expect(template).toHaveAttribute('aria-pressed', 'true');
  await server.failNext(COMMANDS);
  letGo();
  await expect(template).toHaveAttribute('aria-pressed', 'false');
  await button(page, 'Start from blank').click();
  await button(page, 'DONE').click();
  await goToPage(page, 'Welcome');
  await button(page, 'SHARE').click();
  await expect(block(page, 'services_block')).toContainText('Add at least one item.');
});

test("a member adds, reorders, renames and colors pages, but can't put the payment before the invoice", async ({
  page,
  server,
}) => {
  await openFile(page);
  await openPages(page);
  await page.getByText('Add page').click();
  await field(page, 'Page name').fill('Thank you');
  await button(page, 'Save').click();
  await page.getByText('REORDER').click();
  await page.getByLabel('Move Thank you').waitFor();
  // Two rows up would put the payment before the invoice, which the app refuses with a message.
  await dragPage(page, 'Payment', -2);
  await expect(page.getByText('Payment page can’t come before the invoice page')).toBeVisible();
  await button(page, 'GOT IT').click();
  const contract = page.getByRole('slider', {name: 'Move Contract'});
  // The move by keyboard fails on the server, so Contract has to be at position 2 afterwards.
  await server.failNext(COMMANDS);
  await contract.press('ArrowDown');
  await expect(contract).toHaveAttribute('aria-valuetext', '2 of 6');
  await dragPage(page, 'Contract', -1);
  // The drag has taken Contract from position 2 to 1. This key brings it back to 2 and ArrowUp to
  // 1 again, which is why it leads the list of pages below.
  await contract.press('ArrowDown');
  await expect(contract).toHaveAttribute('aria-valuetext', '2 of 6');
  // The handle keeps the focus after a move, so that the next arrow key still reaches it.
  await expect(contract).toBeFocused();
  await contract.press('ArrowUp');
  await page.getByText('DONE', {exact: true}).click();
  await expect(page.getByRole('button', {name: /^Options for/}).first()).toHaveAccessibleName('Options for Contract');

  await button(page, 'Options for Welcome').click();
  await button(page, 'Rename page').click();
  // Quotation marks and an ampersand would show up wrongly if the name were escaped twice or not
  // at all. The dialog's name is compared with the same string later.
  await field(page, 'Page name').fill('Petra "Pet" & Milo');
  await button(page, 'Save').click();
  await button(page, 'Page settings').click();
  await button(page, 'Page background color, #FFFFFF').click();
  await button(page, 'Light orange, #F7A868').click();
  await picture(page, 'builder-color');
  await button(page, 'DONE').click();
  await expect(button(page, 'Page background color, #F7A868')).toBeVisible();
  await expect(page.getByRole('dialog', {name: 'Petra "Pet" & Milo'})).toBeVisible();

  await button(page, 'DONE').click();
  // Closing a sheet shows the previous one again.
  for (const content of ['Page settings', 'REORDER']) {
    await page.getByText(content, {exact: true}).waitFor();
    // With several sheets open, the last "Close" belongs to the top one. The tap goes near the
    // corner because the middle of the dark area can lie under the sheet.
    await button(page, 'Close')
      .last()
      .click({position: {x: 20, y: 20}});
  }
  await expect(button(page, 'Close')).toHaveCount(1); // the dark area around the last sheet is also a "Close" button
  await button(page, 'Close').click();
  await expect(page.getByText('0 of 6')).toBeVisible(); // the project has loaded the file's new state
});

test('a member edits a contract at the tapped place, and pastes text, which loses its images', async ({
  page,
  context,
  server,
}) => {
  const id = smartFileId('Garden wedding');
  const {blocks} = (await (await server.signIn()).get(`/app/api/flow/${id}`)).body;
  const {content} = blocks.find(({type}: {type: string}) => type === 'contract_html_block');
  // Sixty letters without a break can't wrap at a space, which would widen the text if long words
  // weren't broken.
  const link = `<p>https://studio.example/${'a'.repeat(60)}</p>`;
  const pasted = '<p style="line-height: 1.15px">As pasted from another program</p>';
  // The 40 paragraphs push the edited lines far down, so the builder has to scroll to the tapped
  // line.
  const terms = link + pasted + '<p>We photograph your day; you pay on time.</p>'.repeat(40);
  const lines =
    '<p>We meet at <span data-field="f2"></span></p><p>on the lawn</p><p>with <span data-field="f1"></span>!</p>';
  // The text ends with a recap and has no paragraph behind it. The end of the test types there, so
  // the editor has to offer a place for it.
  content.html = `${terms}${lines}<div data-recap="payments_recap"></div>`;
  // An empty value leaves the field without any text of its own, which makes it harder to place
  // the caret behind it.
  content.fields[1].default_value = '';
  // Stored before the file is opened, so the builder loads this text from the start.
  await server.set('smart_file', id, {blocks});

  await page.emulateMedia({reducedMotion: 'reduce'}); // makes the page scroll without an animation
  await openFile(page);
  await goToPage(page, 'Contract');
  const text = block(page, 'contract-text');
  const line = text.getByText('We meet at');
  const {width = 0} = (await line.boundingBox()) ?? {};
  expect(width).toBeLessThan(390); // a long link must not make the text wider
  // The pasted line height of 1.15px would make the lines overlap, so it must have no effect on
  // the 24 px of a line.
  expect((await text.getByText('As pasted').boundingBox())?.height).toBe(24);
  // Taps 4 px from the right end of the line, behind the field. The typed words must land after
  // the closing `</span>`, not inside the field.
  await line.click({position: {x: width - 4, y: 12}});
  await button(page, 'Done').waitFor();
  await expect(line).toBeInViewport();
  await page.keyboard.type('at noon');
  expect(await line.innerHTML()).toMatch(/<\/span>at noon$/);

  // Loops over the characters of the typed text, so Backspace is pressed once for each: seven
  // times for "at noon".
  for (const _ of 'at noon') await page.keyboard.press('Backspace');
  await text.getByText('on the lawn').click();
  await page.keyboard.press('Home');
  // Backspace at the start of a line joins it to the line above, and Enter splits them again at
  // the same place.
  await page.keyboard.press('Backspace');
  await expect(line).toContainText('on the lawn');
  await page.keyboard.press('Enter');
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('End');
  await page.keyboard.type(' at one');
  // The words belong at the end of the upper line. The lower one is checked as well, as the caret
  // could have stayed there after the split.
  await expect(line).toHaveText(/at one$/);
  await expect(text.getByText('on the lawn')).toHaveText('on the lawn');
  for (const _ of ' at one') await page.keyboard.press('Backspace');
  // Once the seven typed characters are gone, one more Backspace removes the whole smart field.
  await page.keyboard.press('Backspace');
  await expect(line.locator('[data-field]')).toHaveCount(0);

  const guests = text.getByText(/^with /);
  await guests.click();
  await page.keyboard.press('End');
  // Removes the exclamation mark, so that the line ends with the smart field.
  await page.keyboard.press('Backspace');
  const paragraphs = text.locator('> p');
  const count = await paragraphs.count();
  await page.keyboard.press('Home');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await expect(paragraphs).toHaveCount(count + 1);
  await page.keyboard.press('Backspace');
  await expect(paragraphs).toHaveCount(count); // the empty line is removed
  await page.keyboard.press('ArrowRight');
  // Selects one character, cuts it and pastes it back. The line must read as before, and the paste
  // must not start a new paragraph.
  for (const key of ['Shift+ArrowLeft', 'Control+x', 'Control+v']) await page.keyboard.press(key);
  await expect(guests).toHaveText('with Petra & Milo');
  await expect(paragraphs).toHaveCount(count);
  await page.keyboard.press('End');
  const phone = await context.newCDPSession(page); // phone keyboards replace the whole word with each letter
  const compose = (text: string) =>
    phone.send('Input.imeSetComposition', {text, selectionStart: text.length, selectionEnd: text.length});
  // The composition grows from "s" to "soon" and is then committed. The word must appear once,
  // behind the field, whose own text stays intact.
  await compose('s');
  await compose('soon');
  await phone.send('Input.insertText', {text: 'soon'});
  await expect(guests).toHaveText('with Petra & Milosoon');
  for (const _ of 'soon') await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await expect(guests.locator('[data-field]')).toHaveCount(0);
  // The same again right after the field was deleted, when the caret has no field beside it. The
  // single undo below has to reach back past both the new word and the deletion.
  await compose('s');
  await compose('so');
  await phone.send('Input.insertText', {text: 'so'});
  await expect(guests).toHaveText('with so');
  await page.keyboard.press('Control+z');
  await expect(guests).toHaveText('with Petra & Milo'); // undo restores the smart field

  await text.locator('> p').last().click();
  await page.keyboard.type('Bring the dog');
  await page.keyboard.press('Enter');
  await page.keyboard.type('and flat shoes.');

  // The page needs this permission to write to the clipboard without asking.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Puts real HTML on the clipboard and presses the paste shortcut, so the editor gets a paste
  // event from the browser. The HTML is passed as an argument because the function runs inside the
  // page and can't see the test's variables.
  const paste = async (html: string) => {
    await page.evaluate(
      words => navigator.clipboard.write([new ClipboardItem({'text/html': new Blob([words], {type: 'text/html'})})]),
      html,
    );
    await page.keyboard.press('ControlOrMeta+V');
  };
  const photo = '<img src="data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=">';
  // Selects "and flat shoes.", which a paste would normally replace. The image is dropped, so
  // nothing is left to insert and the selection has to stay.
  await page.keyboard.press('Shift+Home');
  await paste(photo); // pasting only an image keeps the selected text
  await page.keyboard.press('End');
  await paste(`&nbsp;<b>Rain</b> or shine.${photo}`);
  await expect(text.locator('b')).toHaveText('Rain');
  await expect(text.locator('img')).toHaveCount(0);
  await button(page, 'Done').click();
  // The selector matches paragraphs behind the recap, so this also proves that the words were not
  // put before it.
  await expect(text.locator('[data-recap] ~ p')).toHaveText(['Bring the dog', 'and flat shoes. Rain or shine.']);
});

test('on a phone, Done ends the editing of a text, and the text that is tapped next keeps the focus', async ({
  page,
}) => {
  // On a phone, tapping a button of the app leaves the focus in the web page. `click()` would move the focus.
  const press = (name: string) => button(page, name).dispatchEvent('click');
  await openFile(page);
  const texts = page.frameLocator('iframe[title=Quillnest]').locator('main .text_block');
  const [first, second] = [texts.first().getByRole('textbox'), texts.nth(1).getByRole('textbox')];
  await first.click();
  await page.keyboard.type('Hello');
  // Holds back the saving of the first text until the second has been tapped. The late response
  // must not take the focus or the selection from the second text.
  const letGo = await hold(page, `${COMMANDS}*`);
  await press('Done');
  await expect(first).not.toBeFocused();
  await second.click();
  letGo();
  await expect(texts.nth(1)).toHaveClass(/selected/);
  await expect(second).toBeFocused();

  await press('Done');
  await expect(first).toContainText('Hello');
  // `dispatchEvent` doesn't wait for a button to be enabled, unlike `click()`, so this has to be
  // awaited before pressing Undo.
  await expect(button(page, 'Undo')).toBeEnabled();
  await press('Undo');
  await expect(first).not.toContainText('Hello');
});

test("a text changed in another tab appears when the member returns, and older edits don't overwrite it", async ({
  page,
  server,
}) => {
  await openFile(page);
  const texts = page.frameLocator('iframe[title=Quillnest]').locator('main .text_block');
  const [first, second] = [texts.first().getByRole('textbox'), texts.nth(1).getByRole('textbox')];
  // A separate session that talks to the server directly. The open page learns of its changes when
  // it asks for the file again or when its own edit is refused.
  const owner = await server.signIn();
  const write = async (text: typeof texts, value: string) => {
    const eventData = {blockId: await text.getAttribute('data-key'), field: 'html', value};
    expect((await owner.post(COMMANDS, {eventName: 'edit_text', eventData})).status).toBe(200);
  };
  // `evaluate` runs in the document of the element, so the event is fired inside the iframe and
  // not in the app around it.
  const comeBack = () => first.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await first.click();
  await button(page, 'Done').waitFor();
  await write(texts.nth(1), '<p>See you soon</p>');
  await comeBack();
  await expect(second).toHaveText('See you soon');
  // A change to another block must not interrupt the member, who is still in the first text.
  await expect(first).toBeFocused();
  await write(texts.first(), '<p>Dear both</p>');
  await comeBack();
  await expect(first).toHaveText('Dear both');
  // This time the focused text itself was replaced, so its editing has to end.
  await expect(first).not.toBeFocused();

  await write(texts.first(), '<p>Dear all</p>'); // changed in another window
  // There is no `comeBack()` before this, so the page still shows "Dear both". The edit is based
  // on an old text and must be refused: the "!" is lost and "Dear all" appears.
  await first.click();
  await page.keyboard.type('!');
  await expect(page.getByText('your edits to it weren’t saved')).toBeVisible();
  await expect(first).toHaveText('Dear all');
  await first.click();
  await page.keyboard.press('End');
  await page.keyboard.type('!');
  await expect(first).toHaveText('Dear all!');
  // The screen shows the text before it is saved, so the server is asked repeatedly until the edit
  // has arrived.
  await expect.poll(async () => JSON.stringify((await owner.get(FILE)).body.blocks)).toContain('Dear all!');
});

test.describe('with a mouse', () => {
  // Applies to the tests of this group and turns off the phone's touch input, so that `click()`
  // acts as a mouse.
  test.use({isMobile: false, hasTouch: false});

  test('a member who adds a field or a recap to a contract can type on behind it, until they tap Done', async ({
    page,
  }) => {
    await openFile(page);
    await goToPage(page, 'Contract');
    const text = block(page, 'contract-text');
    const [fields, recaps] = [text.locator('[data-field]'), text.locator('[data-recap]')];
    const line = text.getByText('What it costs');
    await line.click();
    await page.keyboard.press('End');
    const release = await hold(page, `${COMMANDS}*`);
    // Created before the click, so that the request can't be missed. Typing starts once it has
    // been sent, while `hold` keeps the response away.
    const asking = page.waitForRequest(`**${COMMANDS}*`);
    await button(page, 'Smart field').click();
    await asking;
    await page.keyboard.type(' at'); // while the response is still on its way
    release();
    await expect(text).toBeFocused();
    await expect(fields).toHaveCount(3);
    await page.keyboard.type(' noon');
    // The field belongs where the caret was at the click, with everything typed since then behind
    // it. Browsers may write a space next to an element as `&nbsp;`, so both forms are accepted.
    expect(await line.innerHTML()).toMatch(/<\/span>(&nbsp;| )at noon$/);

    // Types while the request for a new field is under way and then lets it fail. The words must
    // stay although no field is added, and other commands go through untouched.
    await page.route(`**${COMMANDS}*`, async route => {
      if (route.request().postDataJSON().eventName !== 'add_smart_field') return route.continue();
      await page.keyboard.type(' or one');
      await route.abort();
    });
    await button(page, 'Smart field').click();
    await expect(line).toContainText('at noon or one');
    await page.unroute(`**${COMMANDS}*`);

    await button(page, 'Payment recap').click();
    await expect(text).toBeFocused();
    await expect(recaps).toHaveCount(2);
    await page.keyboard.type('See you');
    // After a recap is added, the caret has to be in a paragraph behind it.
    await expect(text.locator('> p').last()).toHaveText('See you');

    // Queues two fields with typing before, between and after them, and taps Done while the
    // requests are still held.
    const letGo = await hold(page, `${COMMANDS}*`);
    await page.keyboard.type(' soon');
    await button(page, 'Smart field').dispatchEvent('click'); // as in Firefox, the text keeps the focus
    await page.keyboard.type('!');
    await button(page, 'Smart field').click();
    await page.keyboard.press('Space');
    await button(page, 'Done').click();
    letGo();
    await expect(button(page, 'Undo')).toBeEnabled();
    // Three fields were there before, the aborted request added none, and these two make five.
    await expect(fields).toHaveCount(5);
    await expect(text).not.toBeFocused();
    // Each field has to be at the place where it was asked for: one after "soon", the other after
    // the "!".
    expect(await text.locator('> p').last().innerHTML()).toMatch(/soon<span[^>]*><\/span>!<span/);
  });
});

test("a member edits a field of a contract, and can't sign the contract if it has changed since they opened it", async ({
  page,
  server,
}) => {
  // Safari has no `moveBefore`: it reloads the page when its iframe moves, and cancels the page's requests.
  await page.addInitScript(() => Reflect.deleteProperty(Element.prototype, 'moveBefore'));
  await openFile(page);
  await goToPage(page, 'Contract');
  await block(page, 'contract_html_block').getByText('Petra & Milo').click();
  await tab(page, 'Must fill').waitFor();
  // The change to "Must fill" fails, so "Can edit" has to be selected again.
  await server.failNext(COMMANDS);
  await tab(page, 'Must fill').click();
  await expect(tab(page, 'Can edit')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'DONE').click();

  const words = block(page, 'contract-text').locator('> p').last();
  await words.click();
  await button(page, 'Smart field').waitFor();
  await block(page, 'contract_html_block').getByText('Petra & Milo').click();
  await tab(page, 'Must fill').waitFor();
  await page.keyboard.press('Escape'); // the text is still selected in the web page
  await expect(tab(page, 'Must fill')).toHaveCount(0);
  // Taps the same place as before. The tools of the text must return even though the web page
  // never lost its selection.
  await words.click();
  await button(page, 'Smart field').waitFor();
  await block(page, 'contract-text').locator('[data-recap]').click();
  await expect(button(page, 'Smart field')).toHaveCount(0);
  await words.click();
  await button(page, 'Smart field').waitFor();
  await button(page, 'Done').click();

  await block(page, 'contract-text').evaluate(() => scrollTo({top: 90, behavior: 'instant'}));
  // The place is kept in the iframe's `localStorage`, from which it can survive a reload. It is
  // awaited before leaving, as the preview could otherwise open before it is stored.
  const kept = () => block(page, 'contract-text').evaluate(() => JSON.parse(localStorage.qnPagePlace).scrolled);
  await expect.poll(kept).toBe(90);
  await button(page, 'Preview').click();
  await tab(page, 'DESKTOP').waitFor();
  await button(page, 'Back').click();
  await button(page, 'Preview').waitFor(); // the builder is shown again
  // `evaluate` fails while the page is reloading.
  await expect(async () => {
    // Rounded because browsers can report fractions of a pixel. `toPass` runs the check again if
    // it fails or throws.
    expect(await block(page, 'contract-text').evaluate(() => Math.round(scrollY))).toBe(90);
  }).toPass();

  const file = page.frameLocator('iframe[title=Quillnest]');
  await file.getByText('Mara Lind').click();
  const colleague = await server.signIn('member');
  const {blocks} = (await colleague.get(FILE)).body as View;
  const blockId = blocks.find(({type}) => type === 'contract_html_block')?.block_id;
  const eventData = {blockId, field: 'html', value: '<p>Nothing is due.</p>'};
  // Changes the contract behind the page's back, while the member still sees the old text with its
  // signature line.
  await colleague.post(COMMANDS, {eventName: 'edit_text', eventData});
  await button(page, 'ACCEPT AND SIGN').click();
  await field(page, 'Your signature').fill('Mara "Lens" Lind');
  await page.getByRole('checkbox').click();
  await picture(page, 'builder-signature');
  await button(page, 'Accept and sign').click();
  await expect(page.getByText('This contract has changed since you opened it')).toBeVisible();
  await expect(file.getByText('Nothing is due.')).toBeVisible();
  // The name and the checkbox are not filled in a second time, so both must have been kept when
  // the first attempt was refused.
  await button(page, 'ACCEPT AND SIGN').click();
  await button(page, 'Accept and sign').click();
  await expect(file.getByText('Mara "Lens" Lind')).toBeVisible();
});
