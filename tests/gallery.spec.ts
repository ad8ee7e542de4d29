/*
 * Tries out the app's components on a gallery page, which has a button or a section for each,
 * without signing in. A setting made before the page loads selects the gallery, and tests that
 * need a fresh start simply reload it. Since components move when they open, tests let the
 * animations end with rest before they measure positions or take pictures. Positions and drags are
 * given in pixels and rely on a window of 390 by 844, which two tests shrink to imitate an open
 * keyboard.
 */
import type {Page} from '@playwright/test';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, focusedDialog, picture, test} from './support/app';
import {drag} from './support/drag';

test.beforeEach(async ({page}) => {
  // An init script runs before the page's own scripts at each load, so the setting also holds
  // after the reloads in the tests below.
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {testPage: 'gallery'}}));
  await page.goto('/');
  await page.getByTestId('Buttons').waitFor();
});

const sheet = (page: Page) => page.getByRole('dialog');
/** Waits until all animations have ended, except endless ones. */
const rest = (page: Page) =>
  page.waitForFunction(() =>
    document
      .getAnimations()
      .every(({effect, playState}) => playState === 'finished' || effect?.getTiming().iterations !== 1),
  );

test("all components are accessible, and show the keyboard's focus", async ({page}) => {
  // Selects the sections, which have a test id and a heading as a direct child. The list is taken
  // once and without waiting, which works because beforeEach has waited for the page.
  for (const section of await page.locator('[data-testid]:has(> [role=heading])').all()) {
    await section.screenshot({path: `screenshots/component-${await section.getAttribute('data-testid')}.png`});
  }
  expect(await accessibilityViolations(page)).toEqual([]);

  // The focus is moved with a key, since browsers show :focus-visible on a button after keyboard
  // use but usually not after a click.
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus-visible')).toHaveCSS('outline-style', 'solid');
});

// Each name is a button of the gallery and becomes a test of its own, so a failure in one dialog
// doesn't keep the others from being checked.
for (const name of [
  'List',
  'Form',
  'Question',
  'Steps',
  'Long',
  'Short alert',
  'Long alert',
  'Deletion',
  'Short list',
]) {
  test(`"${name}" is a named dialog, closes with Escape and gives the focus back`, async ({page}) => {
    await button(page, name).click();
    // Sheets and alerts have different roles, and either will do here.
    const dialog = page.getByRole('dialog').or(page.getByRole('alertdialog'));
    await expect(dialog).toBeVisible();
    await rest(page);
    await picture(page, `component-${name}`);
    expect(await accessibilityViolations(page)).toEqual([]);

    await page.keyboard.press('Escape');
    await expect(dialog).toHaveCount(0);
    await expect(button(page, name)).toBeFocused();
  });
}

test('a sheet follows the finger, stays where it is released, moves back when the keyboard closes, and closes with a swipe', async ({
  page,
}) => {
  await button(page, 'List').click();
  await expect(sheet(page)).toBeVisible();
  await rest(page);
  // The upper edge of the sheet, which becomes smaller as the sheet is pulled up.
  const top = async () => (await sheet(page).boundingBox())?.y ?? 0;
  const opened = await top();

  const finger = await drag(page, {x: 195, y: opened + 12});
  await finger.move(-120);
  await expect.poll(top).toBeCloseTo(opened - 120, 0);
  await finger.move(-190);
  await finger.lift();
  await rest(page);
  // The sheet is released when it is 500 pixels high, so its upper edge must rest at 844 - 500 =
  // 344.
  await expect.poll(top).toBeCloseTo(844 - 500, 0);

  await button(page, 'Page 12').scrollIntoViewIfNeeded();
  await expect(button(page, 'Page 12')).toBeInViewport({ratio: 1});

  await page.setViewportSize({width: 390, height: 480}); // like a phone with an open keyboard
  // Checks once per frame until the page itself has the smaller height. Without this, both changes
  // of size could reach the page as one, and it would never notice a keyboard.
  await page.evaluate(async () => {
    do await new Promise(requestAnimationFrame);
    while (visualViewport?.height !== 480);
  });
  await page.setViewportSize({width: 390, height: 844});
  // The sheet goes back to where it first opened, not to the 344 where it was released.
  await expect.poll(top).toBeCloseTo(opened, 0);

  // The start is measured again, because the sheet has moved since the first drag.
  const thrower = await drag(page, {x: 195, y: (await top()) + 12});
  await thrower.move(60);
  await thrower.move(260);
  await thrower.lift();
  await expect(sheet(page)).toHaveCount(0);
});

test('a sheet keeps its field above the keyboard, grows with its content, and closes only once after a double click', async ({
  page,
}) => {
  await button(page, 'Form').click();
  await field(page, 'Name').click();
  await page.setViewportSize({width: 390, height: 480}); // like a phone with an open keyboard
  await rest(page);
  await expect(button(page, 'Save')).toBeInViewport({ratio: 1});

  const height = async () => (await sheet(page).boundingBox())?.height ?? 0;
  const before = await height();
  await field(page, 'Name').fill('A long name');
  await expect.poll(height).toBeGreaterThan(before);
  await rest(page);

  // The second click comes while the sheet is already closing. It must neither stop the closing
  // nor bring the sheet back.
  await button(page, 'Save').dblclick();
  await expect(sheet(page)).toHaveCount(0);
  await expect(field(page, 'Name')).toHaveCount(0);
});

test("sheets and overlays use the browser's own animations, which a busy script can't delay", async ({page}) => {
  // Wraps the browser's animate function so that each animated element notes the properties it
  // moves. Frames may be a list or a single object, and flat() turns both into a list: {opacity:
  // 0} followed by {opacity: 1, transform: "none"} is noted as "opacity,transform". The original
  // function is still called and its animation returned, so the components work as before.
  await page.evaluate(() => {
    const {animate} = Element.prototype;
    Element.prototype.animate = function (frames, options) {
      this.setAttribute('data-moved', Object.keys(Object.assign({}, ...[frames].flat())).join());
      return animate.call(this, frames, options);
    };
  });
  for (const name of ['Form', 'Short alert']) {
    await button(page, name).click();
    await expect(page.locator('[data-moved*=transform]').last()).toBeVisible();
    // At least one element must fade, whether or not it can be seen at this moment.
    await expect(page.locator('[data-moved*=opacity]')).not.toHaveCount(0);
    await rest(page);
    await page.keyboard.press('Escape');
    // Waiting for the focus to return makes sure that this dialog has closed before the next one
    // is opened.
    await expect(button(page, name)).toBeFocused();
  }
});

test('text typed before a field has the focus is not lost, and replaces a number or proposed name', async ({page}) => {
  await button(page, 'Page select').click();
  await button(page, 'Add page').click();
  await expect(focusedDialog(page, 'Add “Page 4”')).toBeVisible();
  // The keys are sent as soon as the dialog has the focus, without a click into the field. The
  // exact value shows that no letter was lost and that the proposed "Page 4" was replaced, not
  // extended.
  await page.keyboard.type('Packages');
  await expect(field(page, 'Page name')).toHaveValue('Packages');
  await page.reload();

  await button(page, 'Container block').click();
  await page.getByRole('tab', {name: 'Custom'}).click();
  await button(page, 'Custom padding, 40').click();
  await expect(focusedDialog(page, 'Custom padding')).toBeVisible();
  await page.keyboard.type('15');
  // A number that was kept would give "4015" or "1540" instead.
  await expect(field(page, 'Custom padding')).toHaveValue('15');
});

test('a member moves between the steps of a sheet, and closes it with a tap outside', async ({page}) => {
  await button(page, 'Steps').click();
  await button(page, 'Go on').click();
  await field(page, 'Reason').fill('The date has changed');
  await button(page, 'Go back').click();
  await expect(page.getByText('A short first step.')).toBeInViewport();
  await rest(page);
  await button(page, 'Go on').click();
  await expect(field(page, 'Reason')).toHaveValue(''); // going back has cleared it
  // A point near the top of the Close area, above the sheet. A click without a position would go
  // to the middle of that area.
  await button(page, 'Close').click({position: {x: 195, y: 40}});
  await expect(sheet(page)).toHaveCount(0);
});

test('in the date picker of a payment, a swipe changes the month, and the arrows stay in place', async ({page}) => {
  await button(page, 'Due date').click();
  await page.getByText('Custom date').click();
  const arrow = button(page, 'Next month');
  await arrow.click({trial: true}); // waits until it no longer moves
  // Months cover different numbers of weeks, so a calendar that changed its height would shift the
  // arrows. The place is compared after each swipe.
  const place = await arrow.boundingBox();
  const today = new Date();
  for (const turn of [1, 2, 3]) {
    const month = page.getByTestId('month.grid');
    // Scrolls by the visible width of the grid, which is exactly one month.
    await month.evaluate(months => months.scrollBy({left: months.clientWidth}));
    // Date carries months beyond December into the next year: in November, 10 + 3 = 13 becomes
    // February. Using day 1 avoids a second overflow, as a 31st would spill over in shorter
    // months.
    const first = new Date(today.getFullYear(), today.getMonth() + turn, 1);
    const name = first.toLocaleDateString('en-US', {weekday: 'long', month: 'long', day: 'numeric', year: 'numeric'});
    await button(page, name).click();
    await expect(button(page, name)).toHaveAttribute('aria-pressed', 'true');
    expect(await arrow.boundingBox()).toEqual(place);
  }
});

test('a wheel stays where the member turns it although another value has the focus, and updates the wheels beside it', async ({
  page,
}) => {
  await button(page, 'One by another').click();
  const wheel = page.getByRole('radiogroup', {name: 'Length', exact: true});
  const radio = (name: string) => page.getByRole('radio', {name, exact: true});
  const place = () => wheel.evaluate(({scrollTop}) => scrollTop);
  await radio('Portrait').focus();
  // Focusing "Portrait" brings the wheel to 44 pixels. Turning it back by 44 must leave it at 0,
  // and the wheel must not jump back to the value that was focused.
  await expect.poll(place).toBe(44);
  await wheel.hover();
  await page.mouse.wheel(0, -44);
  await expect.poll(place).toBe(0);
  await expect(radio('Ceremony and dinner')).toBeChecked(); // "Ceremony" if the wheel moved too far

  await page.mouse.wheel(0, 44);
  await expect(page.getByText('Turned to: Portrait, Studio, One hour')).toBeVisible();
  await radio('Two hours').click();
  await button(page, 'Done').click();
  // Only the last value has changed, so choosing in one wheel leaves the values of the other two
  // alone.
  await expect(page.getByText('Turned to: Portrait, Studio, Two hours')).toBeVisible();
  await expect(radio('Portrait')).toHaveCount(0);
});

test('every kind of message is shown as an alert', async ({page}) => {
  for (const name of ['Paid', 'Failed', 'Viewed', 'Strip', 'Top bar', 'Quick info']) {
    await button(page, name).click();
    await expect(page.getByRole('alert')).toBeVisible();
    await rest(page);
    await picture(page, `component-${name}`);
    // Removes the message before the next one is opened. With two alerts on the page, the locator
    // would match both and the check would fail.
    await page.reload();
  }
});

test('a message that is hidden before it has opened does not stay', async ({page}) => {
  await button(page, 'Short message').click();
  await button(page, 'Paid').click();
  await expect(page.getByText('Nora Whitaker paid')).toBeVisible();
  // Exactly one alert may be left, so the short message has gone although it was replaced while
  // still opening.
  await expect(page.getByRole('alert')).toHaveCount(1);
});

test('a password is masked in session recordings, even while the member shows it', async ({page}) => {
  await button(page, 'Show password').click();
  // Once shown, the field no longer has the type by which a recorder could recognise a password.
  // It stays masked because it lacks the class that "Location" carries to be shown in recordings.
  await expect(field(page, 'Password')).not.toHaveAttribute('type', 'password');
  await expect(field(page, 'Password')).not.toHaveClass(/fs-unmask/);
  await expect(field(page, 'Location')).toHaveClass(/fs-unmask/);
});

test('a field of a form is checked while the member types', async ({page}) => {
  // Two letters are still refused and the third clears the error, so the field needs more than
  // just any text.
  await field(page, 'Event name*').fill('Wh');
  await expect(page.getByText('An event name is required')).toBeVisible();
  await field(page, 'Event name*').fill('Who');
  await expect(page.getByText('An event name is required')).toBeHidden();
});

test('a search lists the matching towns, says if there are none, and puts the chosen town into the field', async ({
  page,
}) => {
  const search = page.getByPlaceholder('Search towns');
  await search.fill('A');
  await expect(button(page, 'Ashford')).toHaveCount(0);
  // Adds a letter to the "A" already typed, where fill would replace it. One letter lists nothing,
  // and "As" is the first text that brings up towns.
  await search.pressSequentially('s');
  await expect(button(page, 'Ashland')).toBeVisible();
  await search.fill('Xa');
  await expect(page.getByText('No town of that name')).toBeVisible();
  await search.fill('Bu');
  await button(page, 'Burlington').click();
  await expect(search).toHaveValue('Burlington');
  // Choosing a town also fills the field with a text that matches, and this must not open the list
  // again.
  await expect(button(page, 'Burlington')).toHaveCount(0);
});

test('a photo is shown although its small version is missing, and can be closed', async ({page}) => {
  await button(page, 'Photo').click();
  const photo = page.getByRole('img', {name: 'Photo'});
  // A broken or unloaded image has a natural width of 0, so 600 shows that a real picture has
  // arrived in place of the missing one.
  await expect.poll(() => photo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(600);
  await rest(page);
  await picture(page, 'component-Photo');
  await button(page, 'Back').click();
  await expect(photo).toHaveCount(0);
});

test("the bank's code screen rejects a wrong code, allows another try, and can be closed", async ({page}) => {
  const code = page.getByRole('textbox', {name: 'Verification code'});
  await button(page, 'Bank code').click();
  await expect(page.getByRole('progressbar', {name: 'Loading'}).last()).toBeVisible();
  await code.fill('000000');
  await expect(page.getByText('Check the code you entered or get another one.')).toBeVisible();
  // The field is emptied after a wrong code, so the next try can be typed at once.
  await expect(code).toHaveValue('');
  await button(page, 'Back').click();
  await expect(code).toHaveCount(0);
});

test('a loading overlay closes when the work ends, even if the work ends before the overlay has opened', async ({
  page,
}) => {
  const cover = page.getByText('Creating a file');
  await button(page, 'Loading').click();
  await expect(cover).toBeVisible();
  // Unlike the dialogs above, the overlay must ignore Escape while the work goes on.
  await page.keyboard.press('Escape');
  await expect(cover).toBeVisible();
  await page.mouse.click(195, 100); // a tap ends the work of this test page
  await expect(cover).toHaveCount(0);

  await page.reload();
  await button(page, 'Short loading').click();
  await button(page, 'Question').click(); // only works when the overlay has closed
  await expect(sheet(page)).toBeVisible();
});

test('a picked time is returned as text, and a dismissed dialog returns nothing', async ({page}) => {
  await button(page, 'Date').click();
  await expect(page.getByText('March 2030')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('March 2030')).toBeHidden();
  // The page prints a value only when the dialog returns one, so closing with Escape must leave no
  // such text.
  await expect(page.getByText('Picked:')).toHaveCount(0);

  await button(page, 'Time').click();
  await button(page, 'OK').click();
  await expect(page.getByText('Picked: 9:15am')).toBeVisible();
});
