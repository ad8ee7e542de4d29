/*
 * Walks through the settings of a member: logging out, reloading, notifications, preferences, the
 * security phone number and the profile. Many steps check a state that lasts only while a request
 * is under way. For these, `hold` is called before the action and keeps the request waiting, the
 * test looks at the screen, and calling the returned function lets the request go on. Where saving
 * should fail, `server.failNext` is set up before the action too, so that the switch can be seen
 * both before and after the refusal.
 */
import type {Page} from '@playwright/test';
import {DEMO_PASSWORD, demoEmail} from '@/server/seed/demoSignIn';
import {accessibilityViolations} from './support/accessibilityViolations';
import {button, expect, field, fillLogin, hold, loginButton, picture, signIn, tab, test} from './support/app';
import {drag} from './support/drag';

const switchOf = (page: Page, name: string) => page.getByRole('switch', {name});

test('a member who logs out leaves no data on the phone, and another member can sign in at once', async ({page}) => {
  await signIn(page);
  await tab(page, 'Settings').click();
  await expect(page.getByText('Signed into: Juniper Lane Studio')).toBeVisible();
  await picture(page, 'settings');
  expect(await accessibilityViolations(page)).toEqual([]);

  await button(page, 'Log out').click();
  // Must come before the confirming click; otherwise the request could finish before the progress
  // bar is seen.
  const letGo = await hold(page, 'users/tokens');
  await button(page, 'Log Out').click();
  await expect(page.getByRole('progressbar', {name: 'Loading'}).last()).toBeVisible();
  letGo();
  await button(page, 'Log in').click();
  await fillLogin(page, 'member');
  await button(page, 'No thanks').click();
  await tab(page, 'Settings').click();
  await expect(page.getByText('Add security phone number')).toBeVisible();

  // Spreading `localStorage` copies its entries, so the text holds names and values alike, and a
  // trace of the first member is found in either.
  const stored = await page.evaluate(() => JSON.stringify({...localStorage}));
  for (const trace of ['Mara', demoEmail('owner')]) expect(stored).not.toContain(trace);
});

test("a member pulls the settings down to reload them, and the touched row doesn't open", async ({page}) => {
  await signIn(page);
  await tab(page, 'Settings').click();
  await expect(page.getByText('Update your bank details.')).toBeVisible();
  // Keeps the reload waiting, so that "Refreshing" stays long enough to be seen.
  const letGo = await hold(page, 'm/users/*');
  const finger = await drag(page, {x: 195, y: 330});
  await finger.move(160);
  await finger.lift();
  await expect(page.getByRole('progressbar', {name: 'Refreshing'})).toBeVisible();
  letGo();
  await expect(page.getByRole('progressbar', {name: 'Refreshing'})).toBeHidden();

  const hesitant = await drag(page, {x: 195, y: 330}); // touches the row "App preferences"
  // A pull of 30 pixels, against 160 above. The finger has moved, so lifting it must not count as
  // a tap on the row.
  await hesitant.move(30);
  await hesitant.lift();
  // Opening another row gives a wrongly opened "App preferences" time to appear before the last
  // check looks for its heading.
  await page.getByText('Mobile notifications').click();
  await expect(page.getByText('for mobile only')).toBeVisible();
  await expect(page.getByRole('heading', {name: 'App preferences'})).toHaveCount(0);
});

test("the back button doesn't close a photo that is open in another tab", async ({page}) => {
  await signIn(page);
  await tab(page, 'Settings').click();
  await page.getByRole('button', {name: /Profile picture$/}).click();
  const photo = page.getByRole('img', {name: 'Photo'});
  await expect(photo).toBeVisible();
  await tab(page, 'Tools').click();
  // The photo is still open, but in a tab that isn't visible. Escape therefore has to leave
  // "Tools" for "Projects", and closes the photo only once "Settings" is visible again.
  await page.keyboard.press('Escape');
  await expect(tab(page, 'Projects')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Settings').click();
  await expect(photo).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(photo).toBeHidden();
});

test('a member allows push messages and chooses them, and a choice that the server refuses is undone', async ({
  page,
  server,
}) => {
  // Signs in to the server apart from the page, to learn the id that the address below needs.
  const {id} = await server.signIn();
  await signIn(page);
  await tab(page, 'Settings').click();
  await page.getByText('Mobile notifications').click();
  await page.getByText('New payments').click();
  // The app asks in its own dialog first, then comes the second "Allow". The switch is on
  // afterwards without another tap, so the choice made before the questions is kept.
  await page.getByRole('dialog').getByRole('button', {name: 'Allow notifications'}).click();
  await button(page, 'Allow').click();
  await expect(switchOf(page, 'New payments')).toBeChecked();

  await server.failNext(`users/${id}/push_notification_settings`, 503, {method: 'PUT'});
  const letGo = await hold(page, 'users/*/push_notification_settings');
  await switchOf(page, 'New payments').click();
  // The switch moves before the server has answered; the 503 that follows `letGo` then moves it
  // back.
  await expect(switchOf(page, 'New payments')).not.toBeChecked();
  letGo();
  await expect(switchOf(page, 'New payments')).toBeChecked();
  await picture(page, 'mobile-notifications');
  expect(await accessibilityViolations(page)).toEqual([]);
});

test('the switch for team calendars is hidden until its value has loaded, and switches back when saving fails', async ({
  page,
  server,
}) => {
  await signIn(page);
  // Refuses until `unroute`, not just once, so that a repeated request can't load the setting
  // after all.
  await page.route('**/api/v2/companies/*/settings*', route => route.fulfill({status: 503}));
  await tab(page, 'Settings').click();
  await page.getByText('App preferences').click();
  await expect(page.getByText('Mobile calendar events')).toBeVisible();
  await expect(page.getByText('Team calendars')).toHaveCount(0); // the setting couldn't be loaded

  await page.unroute('**/api/v2/companies/*/settings*');
  await page.reload();
  await tab(page, 'Settings').click();
  await page.getByText('App preferences').click();
  await expect(switchOf(page, 'Team calendars')).toBeChecked();
  await picture(page, 'app-preferences');
  expect(await accessibilityViolations(page)).toEqual([]);

  await server.failNext('companies/*', 503, {method: 'PUT'});
  const letGo = await hold(page, 'companies/*/settings');
  await switchOf(page, 'Team calendars').click();
  // Shows the new value while the request is held, and the old one again after the refusal.
  await expect(switchOf(page, 'Team calendars')).not.toBeChecked();
  letGo();
  await expect(switchOf(page, 'Team calendars')).toBeChecked();

  await tab(page, 'Calendar').click();
  await expect(button(page, 'Create meeting')).toBeVisible();
  await page.keyboard.press('Escape');
  // "App preferences" was left open in this tab, so going back must reveal the list of settings
  // behind it.
  await tab(page, 'Settings').click();
  await page.goBack(); // closes the visible page, not a page of the calendar
  await expect(page.getByText('Mobile notifications')).toBeVisible();
});

test('a member has to sign in again to add a security phone number, and can correct a wrong code', async ({
  page,
  server,
}) => {
  await signIn(page, 'member');
  const {id} = await server.signIn('member');
  // 60 * 60,000 ms is 3,600,000 ms, so the last login is one hour ago. The reload makes the app
  // read this value, and the app then asks for the password again.
  await server.set('user', id, {last_login_time: new Date(Date.now() - 60 * 60_000).toISOString()});
  await page.reload();
  await tab(page, 'Settings').click();
  await page.getByText('Add security phone number').click();

  await expect(page.getByText('Log in to verify your identity')).toBeVisible();
  // Tries a wrong password first, then the valid login of another member. Neither may lead on; the
  // right member has to sign in.
  await field(page, 'Password').fill('not-it');
  await loginButton(page).click();
  await button(page, 'OK').click();
  await fillLogin(page, 'owner');
  await button(page, 'OK').click();
  await field(page, 'Email').fill(demoEmail('member'));
  await field(page, 'Password').fill(DEMO_PASSWORD);
  await loginButton(page).click();
  await button(page, 'No thanks').click();

  const code = page.getByRole('textbox', {name: 'Verification code'});
  // The first request for a new email fails, so the error shows up before a code is entered.
  await server.failNext(`users/${id}/2fa_verification_by_email`);
  await page.getByText('Resend email', {exact: true}).click();
  await expect(page.getByText('Error, please try again')).toBeVisible();
  // The wrong code isn't refused at "Verify" but when the number is saved, which leads back to
  // this field.
  await code.fill('000000');
  await button(page, 'Verify').click();
  await field(page, 'Mobile phone number').fill('4155550199');
  await expect(field(page, 'Mobile phone number')).toHaveValue('(415) 555-0199');
  await button(page, 'Save').click();
  await expect(page.getByText('Verification code is incorrect. Try again or get a new code.')).toBeVisible();

  await expect(code).toBeFocused();
  await page.keyboard.type('123456'); // replaces the wrong code
  await button(page, 'Verify').click();
  const number = field(page, 'Mobile phone number');
  // The number entered before the code was refused is still there.
  await expect(number).toHaveValue('(415) 555-0199');
  await number.fill('');
  // Types a wrong third digit, 411 instead of 415, and then corrects it in the middle. Four steps
  // from the start pass "(411", Backspace leaves the digits 415550199, and the 5 goes in after 41,
  // which gives 4155550199. If formatting moved the cursor to the end, the 5 would land there
  // instead.
  await number.pressSequentially('4115550199');
  for (const key of ['Home', 'ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowRight', 'Backspace', '5']) {
    await number.press(key);
  }
  await expect(number).toHaveValue('(415) 555-0199');
  await button(page, 'Save').click();
  await expect(page.getByText('Used for 2FA verification purposes ****0199')).toBeVisible();
});

test("a member saves their profile with a new photo, which isn't deleted when the response is lost", async ({
  page,
  server,
}) => {
  await signIn(page);
  await tab(page, 'Settings').click();
  await page.getByText('Update your name, website, and description.').click();
  await field(page, 'Website').fill('juniperlane.example/mara ');
  await button(page, 'Change profile picture').click();
  // Starts waiting before the click that opens the chooser, and is awaited after it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Select from device photos').click();
  await (await chooser).setFiles('src/assets/icon.png');
  await button(page, 'Done').click();

  const {id} = await server.signIn();
  // The response is lost after the request has been handled. The app sees a failure, although the
  // profile may already use the new photo.
  await server.dropNext(`m/users/${id}`, {method: 'PUT', drop: 'afterwards'});
  const saved = page.waitForRequest(request => request.method() === 'PUT' && request.url().includes(`m/users/${id}`));
  await button(page, 'SAVE').click();
  expect((await saved).postDataJSON()).toMatchObject({
    website_url: 'https://juniperlane.example/mara',
    profile_image: {filename: 'icon.png'},
  });
  await expect(page.getByText('Oops... failed to save')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Discard').click();
  await expect(page.getByRole('heading', {name: 'Account details'})).toBeHidden();
  // Looks at the requests after the changes were discarded, because that is when the app might
  // clean up the uploaded photo. Deleting it would leave the saved profile without its picture.
  const addresses = (await server.requests()).map(({path}) => path);
  expect(addresses.filter(address => address.endsWith('/delete_by_token'))).toEqual([]);
});
