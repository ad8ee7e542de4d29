/*
 * Takes away the network, a script or the session while the app runs, and checks what the member
 * sees then and how the app recovers. Connections are cut with Playwright's offline switch,
 * scripts are lost through aborted or faked routes, and the ended session is a failure queued on
 * the test server. The breaking step comes after the app has reached a known state, because a
 * fault set up earlier would hit requests of the sign-in or the first load instead.
 */
import {button, expect, field, HANDSHAKE, picture, signIn, tab, test} from './support/app';

test("the notice about a lost connection stays until the connection is back, and doesn't cover the buttons of a sheet", async ({
  page,
}) => {
  const notice = page.getByText('No internet connection');
  // boundingBox() gives null for a notice that isn't visible, so this returns undefined then
  // instead of throwing.
  const top = async () => (await notice.boundingBox())?.y;
  await signIn(page);
  await page.context().setOffline(true);
  await expect(notice).toBeVisible();
  await picture(page, 'offline');
  await expect(notice).toHaveCSS('pointer-events', 'none'); // taps must reach the buttons below the notice
  await tab(page, 'Settings').click();
  await expect(notice).toBeVisible();
  await page.context().setOffline(false);
  await expect(notice).toBeHidden();

  await tab(page, 'Projects').click();
  await button(page, 'Create').click();
  // A trial click waits until the button is stable and can receive a click, but doesn't press it.
  // The sheet is thus in place and still open when the connection goes.
  await button(page, 'Task').click({trial: true});
  await page.context().setOffline(true);
  // With a sheet open, the notice must sit near the top of the screen, and after Escape near the
  // bottom. The position is polled because the notice may still be moving.
  await expect.poll(top).toBeLessThan(100);
  await picture(page, 'offline-sheet');
  await page.keyboard.press('Escape');
  await expect.poll(top).toBeGreaterThan(700);
  await page.context().setOffline(false);
  await expect(notice).toBeHidden();
});

test("a tool that can't load without a connection shows a message, and opens when the connection is back", async ({
  page,
}) => {
  await signIn(page);
  await tab(page, 'Tools').click();
  // The list of tools must be there before the connection goes, so that opening the tool is what
  // fails.
  await button(page, 'Lead Forms').waitFor();
  await page.context().setOffline(true);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await button(page, 'Lead Forms').click();
  await expect(page.getByText(/^This could not be opened/)).toBeVisible();
  await expect(page.getByText('No internet connection')).toBeVisible();

  await page.context().setOffline(false);
  await expect(page.getByText('No internet connection')).toBeHidden();
  await button(page, 'Lead Forms').click();
  await expect(page.getByRole('heading', {name: 'Lead Forms', exact: true})).toBeVisible();
});

test('a member whose session has ended in the background gets to the login, and can sign in again', async ({
  page,
  server,
}) => {
  await signIn(page);
  await tab(page, 'Settings').click();
  await page.getByText('Switch company').click();
  await page.getByText('Select Company').waitFor();
  await server.failNext(HANDSHAKE, 401, {body: {error_type: 'QNUnauthorizedError'}});
  // Makes the app react as if the member had returned to it, which leads to the request that gets
  // the 401.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('This session has expired.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(button(page, 'Log in')).toBeVisible();
  await expect(page.getByText('Select Company')).toBeHidden();

  await signIn(page);
});

test('a member can open the app although its first scripts fail to load at first', async ({page}) => {
  await signIn(page);
  // After two aborted requests this route no longer applies, so the app has to ask again by itself
  // to get past the failure.
  await page.route('**/form-login-signedIn-*.js', route => route.abort(), {times: 2});
  await page.reload();
  await expect(tab(page, 'Projects')).toBeVisible();
});

test('the walkthrough is shown although the next scripts fail to load, and a second tap opens the login', async ({
  page,
}) => {
  await page.route('**/form-*.js', route => route.abort());
  await page.goto('/');
  await tab(page, 'Page 2 of 3').click();
  await expect(tab(page, 'Page 2 of 3')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Log in').click();
  await expect(page.getByText('An error occurred please try again')).toBeVisible();
  await button(page, 'OK').click();

  // The pattern must equal the one given to route(), or the scripts stay blocked.
  await page.unroute('**/form-*.js');
  await tab(page, 'Page 1 of 3').click();
  await expect(page.getByText('Send your client an invoice')).toBeVisible();
  await tab(page, 'Page 2 of 3').click();
  await expect(page.getByText('Communicate with your')).toBeVisible();
  await button(page, 'Log in').click();
  await expect(field(page, 'Email')).toBeVisible();
});

test('a member can open an empty stage without a connection', async ({page}) => {
  const stage = (name: string) => page.getByRole('radio', {name: new RegExp(`^${name}`)});
  await signIn(page);
  await expect(stage('FOLLOW UP, 0')).toBeVisible();
  await page.context().setOffline(true);
  // Starts listening before the tap, as the request could fail before a later listener is ready.
  const lost = page.waitForEvent('requestfailed', request => request.url().includes('/EmptyStage-'));
  await stage('FOLLOW UP').click();
  await lost;
  await expect(stage('FOLLOW UP')).toBeChecked();

  await page.context().setOffline(false);
  // Leaving the stage and coming back makes the app try the failed script again.
  await stage('INQUIRY').click();
  await stage('FOLLOW UP').click();
  await expect(page.getByText('No Projects in FOLLOW UP')).toBeVisible();
});

test('after an update, the old page reloads, but not if the member has typed something', async ({page}) => {
  let loads = 0;
  let isOld = false;
  // During the first load, scripts with "/login-" in their address are missing. With loads at 2
  // they are served again, until isOld makes every script under the route answer 404.
  const isLost = (url: string) => isOld || (loads === 1 && url.includes('/login-'));
  await page.route('**/_expo/static/js/web/*.js', route =>
    isLost(route.request().url()) ? route.fulfill({status: 404}) : route.continue(),
  );
  // Counts page loads of the main frame and ignores scripts and other frames. It is registered
  // before goto(), so the first load already counts as 1.
  page.on('request', request => {
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) loads++;
  });
  await page.goto('/');
  await expect.poll(() => loads).toBe(2); // a preloaded script of the login was missing, so the page has reloaded

  await button(page, 'Log in').click();
  await field(page, 'Email').fill('mara@studio.example');
  isOld = true;
  // Needs `force`: if another script was missing before, the notice already covers the page.
  await button(page, 'Forgot?').click({force: true});
  await expect(page.getByText('Quillnest was updated')).toBeVisible();
  await button(page, 'Not now').click();
  // A reload would have emptied the field, so the kept address shows that the page stayed.
  await expect(field(page, 'Email')).toHaveValue('mara@studio.example');
});
