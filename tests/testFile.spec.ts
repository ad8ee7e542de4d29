/*
 * Follows a link from an email into the setup of a test file: choosing a color, naming and pricing
 * services, customizing the invoice, and leaving the older guide. Both tests have the phone played
 * before the page loads, sign in, and then pass the link to the app with `openTestFile`. The
 * server is told beforehand which request fails or which variant of the guide to use.
 */
import type {Page} from '@playwright/test';
import {ids} from '@/server/seed/ids';
import {button, expect, field, picture, signIn, type TestServer, test} from './support/app';

type Phone = {quillnestPhone: {openLink(url: string): void}};

const openLink = (page: Page, url: string) =>
  page.evaluate(link => (globalThis as unknown as Phone).quillnestPhone.openLink(link), url);

/** Opens the test file with a link as emails contain it. */
function openTestFile(page: Page, {url}: TestServer) {
  // The target is wrapped in JSON and encoded as base64, in which "/" can occur. Each one is
  // replaced by "_".
  const to = btoa(JSON.stringify({linkUrl: `${url}/app/signup/branding`})).replace(/\//g, '_');
  return openLink(page, `${url}/letter?to=${to}`);
}

test('a member enters two services with their prices, and customizes the invoice that contains them', async ({
  page,
  server,
}) => {
  // Has to come before `signIn`, which loads the page: init scripts run when a page loads.
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {isPhonePlayed: true}}));
  await signIn(page);
  await openTestFile(page, server);

  const code = field(page, 'Hex code');
  await button(page, 'Edit color').click();
  // Kept to prove that CANCEL drops the new hue: when the editor opens again, it must show this
  // value.
  const before = await code.inputValue();
  await page.getByRole('slider', {name: 'Hue'}).press('PageUp');
  await expect(code).not.toHaveValue(before);
  await picture(page, 'test-file-color');
  await button(page, 'CANCEL').click();
  await expect(code).toBeHidden();
  await button(page, 'Edit color').click();
  await expect(code).toHaveValue(before);
  await code.press('End');
  // Deletes one character per press and then types the code key by key, unlike `fill`, which sets
  // the value at once. The typed "2f6f5e" must become "#2F6F5E".
  for (let left = before.length; left > 0; left--) await code.press('Backspace');
  await code.pressSequentially('2f6f5e');
  await expect(code).toHaveValue('#2F6F5E');
  await button(page, 'DONE').click();

  await expect(page.getByText('Show your logo')).toBeVisible();
  await button(page, 'SKIP').click();
  await button(page, 'Edit services').click();
  await button(page, 'Service 1, Wedding photography').click();
  const name = field(page, 'Service name');
  await expect(name).toBeFocused();
  await button(page, 'Clear').click();
  await expect(name).toHaveValue('');
  await name.fill('Elopement');
  await picture(page, 'test-file-service');
  await page.getByRole('radio', {name: '"Elopement"'}).click();
  await expect(button(page, 'Service 1, Elopement')).toBeVisible();
  // A price that ends with a bare decimal point is refused when the member taps Done. Without the
  // point, 1,200 and 80.5 add up to $1,280.50.
  await field(page, 'Price of service 1').fill('1,200.');
  await field(page, 'Price of service 2').fill('80.5');
  await button(page, 'Done').click();
  await expect(page.getByText('Enter a valid price')).toBeVisible();
  await field(page, 'Price of service 1').fill('1,200');
  await expect(page.getByText('$1,280.50')).toBeVisible();
  await picture(page, 'test-file-services');
  // Makes the first Done fail. The second one must succeed without the services being entered
  // again.
  await server.failNext(`users/${ids.owner}/onboarding_sequence/update_onboarding_flow`);
  await button(page, 'Done').click();
  await expect(page.getByText('An error occurred please try again')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Done').click();

  await button(page, 'Customize your invoice').click();
  const file = page.frameLocator('iframe[title=Quillnest]').locator('main');
  await expect(file).toContainText('Elopement');
  await expect(file).toContainText('$1,200.00');
  await picture(page, 'test-file-sample');
  await button(page, 'Start customizing').click();
  await expect(file.getByRole('textbox', {name: 'Name'}).first()).toHaveValue('Elopement');
  await expect(page.getByText('Sample Project')).toBeVisible();
  await expect(button(page, 'SEND TEST')).toBeVisible();
  await picture(page, 'test-file-builder');
});

test('a double tap on Back at the end of the older setup guide opens the app only once', async ({page, server}) => {
  await server.chooseGroup('mobile_new_setup_guide', {variant: 'default'});
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {isPhonePlayed: true}}));
  await signIn(page);
  await openTestFile(page, server);
  const guide = page.getByRole('heading', {name: 'Setup Status'});
  await expect(async () => {
    // Skips as many steps as it takes to reach the guide, and stops tapping as soon as its heading
    // is visible.
    if (!(await guide.isVisible())) await button(page, 'SKIP').click({timeout: 5000});
    await expect(guide).toBeVisible({timeout: 1000});
  }).toPass();

  // Counts the requests that show that the app has opened. Signing in may have caused some
  // already, so the test compares with the number before the tap.
  const letIn = () => server.requests().then(all => all.filter(({path}) => path.endsWith('/workflows')).length);
  const before = await letIn();
  const cover = page.getByRole('progressbar');
  await expect(cover).toBeHidden();
  // The wait starts before the tap and is awaited after it, or else the overlay could come and go
  // unseen. The check above makes sure that it isn't an earlier overlay that ends the wait.
  const isCovered = cover.waitFor(); // the overlay is only visible for a moment
  // Both clicks happen in one go inside the page. Two clicks by Playwright would be separate
  // steps, and the guide could close between them.
  await button(page, 'Back').evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await isCovered;
  await expect(guide).toBeHidden();
  await expect(cover).toBeHidden();
  await expect.poll(letIn).toBe(before + 1);
});
