/*
 * Drives the app in a browser from the walkthrough to the tabs of a signed-in member, and checks
 * what happens when a sign-in is refused, interrupted or repeated. The tests work from two sides:
 * the page is operated by roles and visible texts, while the test server is told to fail, gets
 * direct requests, or is asked which requests and messages it has seen. A failure has to be set up
 * before the action that should meet it. The failing logins are rows of one table, from which a
 * loop makes the tests, so a new case usually needs just a new row.
 */
import type {Page} from '@playwright/test';
import {DEMO_PASSWORD, type DemoMember, demoEmail} from '@/server/seed/demoSignIn';
import {accessibilityViolations} from './support/accessibilityViolations';
import {
  button,
  expect,
  field,
  fillLogin,
  HANDSHAKE,
  hold,
  loginButton,
  openLogin,
  picture,
  signIn,
  type TestServer,
  tab,
  test,
} from './support/app';

test('a member signs in and stays signed in after a reload, and no secret is stored unencrypted', async ({
  page,
  server,
}) => {
  await server.chooseGroup('mobile_new_setup_guide', {variant: 'default'});
  // The wait starts before the login, because the response could otherwise pass unnoticed. Its
  // body is read as soon as it arrives, since the browser may drop it at the reloads below; the
  // result is needed only at the end, when the token is searched for in the storage.
  const login = page.waitForResponse('**/users/tokens').then(response => response.json());
  await signIn(page);
  await expect(button(page, 'Setup status 60%')).toBeVisible();
  for (const name of ['Projects', 'Calendar', 'Tools', 'Notifications', 'Settings']) {
    await expect(tab(page, name)).toBeVisible();
  }
  await picture(page, 'tabs');

  await page.reload();
  await expect(tab(page, 'Projects')).toBeVisible();

  // From the second start on, the app opens before the member's record has loaded, and adds it later.
  const bringRecord = await hold(page, 'users/*');
  await page.reload();
  await expect(tab(page, 'Projects')).toBeVisible();
  // Until here the record is held back, so the tab bar above had to appear without it. The
  // settings must then still get their content once the request is let go.
  bringRecord();
  await tab(page, 'Settings').click();
  await expect(page.getByText('Get $200')).toBeVisible();

  const {authentication_token} = await login;
  // The copy puts all keys and values of the storage into one string, so the search doesn't depend
  // on the key under which something is kept. It comes after two reloads that left the member
  // signed in, when the app has stored what it needs for that.
  const stored = await page.evaluate(() => JSON.stringify({...localStorage}));
  for (const secret of [authentication_token, DEMO_PASSWORD]) expect(stored.includes(secret)).toBe(false);
});

test('a visitor sees the three pages of the walkthrough, and an empty login form', async ({page, server}) => {
  await page.goto('/');
  await expect(page.getByText('Send your client an invoice')).toBeVisible();
  await picture(page, 'walkthrough');
  await tab(page, 'Page 3 of 3').click();
  await expect(page.getByText('easy-to-sign contracts')).toBeVisible();
  // Gathers the `reached` values of the walkthrough events from all batches, in the order of
  // arrival. Other events give an empty list, which `flatMap` removes.
  const counted = async () =>
    (await server.outside('analytics'))
      .flatMap(({batch}) => batch)
      .flatMap(({event, properties}) => (event === 'load:walkthrough_screen' ? properties.reached : []));
  // Polled, because the events may reach the server some time after the tap. The pages count from
  // 0, so '0' is the first and '2' the third; if the second page were counted on the way, the list
  // would begin with '0', '1'. Later values are cut off and don't matter.
  await expect.poll(async () => (await counted()).slice(0, 2)).toEqual(['0', '2']); // page 2 was only scrolled past

  await button(page, 'Log in').click();
  await expect(field(page, 'Email')).toHaveValue('');
  await picture(page, 'login');
});

test('a visitor sees the seasonal logo, at the next start also without the configuration', async ({page}) => {
  // `_ert` holds JSON as a string inside the JSON of the response, hence the separate `stringify`.
  // The suffix becomes a part of the image's name: `_winter` leads to `new_logo_winter.svg`.
  const look = JSON.stringify({QN_LOGO_SUFFIX: '_winter'});
  await page.route('**/outside/remote_config*', route => route.fulfill({json: {_ert: look}}));
  await page.route('**/new_logo_winter.svg', route => route.fulfill({path: 'public/favicon.svg'}));
  // Waiting and loading start together, because the image can be requested before `goto` has
  // finished, and a later wait would miss it.
  await Promise.all([page.waitForRequest('**/new_logo_winter.svg'), page.goto('/')]);

  // A route that is added later takes precedence over an earlier one, so from now on the
  // configuration can't be loaded. The suffix then has to come from what the app kept at the first
  // start.
  await page.route('**/outside/remote_config*', route => route.abort());
  await Promise.all([page.waitForRequest('**/new_logo_winter.svg'), page.reload()]);
  await expect(page.getByRole('img', {name: 'Quillnest'})).toBeVisible();
});

test('the login form says what is missing, and then checks the fields while the visitor types', async ({page}) => {
  await openLogin(page);
  await field(page, 'Email').click();
  await expect(field(page, 'Email')).toBeFocused();
  await loginButton(page).click();
  await expect(page.getByText('Check you entered the email address correctly and try again.')).toBeVisible();
  await expect(page.getByText('Please fill in your password')).toBeVisible();

  for (const name of ['Email', 'Password']) await expect(field(page, name)).toHaveAttribute('spellcheck', 'false');
  // The form was sent once, so the check now follows the typing without another tap: `mara@studio`
  // has no dot after the @ and is refused, and with `.example` added the message goes away.
  await field(page, 'Email').fill('mara@studio');
  await expect(page.getByText('Invalid email address')).toBeVisible();
  await picture(page, 'login-errors');
  expect(await accessibilityViolations(page)).toEqual([]);
  await field(page, 'Email').fill('mara@studio.example');
  await expect(page.getByText('Invalid email address')).toBeHidden();
});

type World = {page: Page; server: TestServer};
/**
 * `when` completes the name of the test, and `says` is a part of the text in the dialog. A row
 * without `member` and `password` logs in the owner with the right password, so its failure comes
 * from `prepare` alone. That function runs when the form is open but still empty, and its result
 * is awaited, whether it is a promise or not.
 */
type Trouble = {when: string; says: string; member?: DemoMember; password?: string; prepare?(world: World): unknown};

const troubles: Trouble[] = [
  {when: 'the password is wrong', says: 'Something is wrong with your password', password: 'not-it'},
  {
    when: 'too many passwords were wrong',
    says: 'Too many attempts. Please try again in 10 minutes.',
    // Five direct requests with `guess 0` to `guess 4` use up the attempts for the owner. The form
    // then sends the right password as the sixth, and it must be refused all the same.
    async prepare({server}) {
      for (let guess = 0; guess < 5; guess++) {
        await server.post('users/tokens', {email: demoEmail('owner'), password: `guess ${guess}`});
      }
    },
  },
  {when: 'the account belongs to a client', says: 'the mobile app is only for businesses', member: 'client'},
  {
    when: 'the server fails',
    says: 'An error occurred please try again',
    prepare: ({server}) => server.failNext('users/tokens'),
  },
  {
    when: 'the phone is offline',
    says: 'An error occurred please try again',
    // Works because `openLogin` has already run: without a connection, the page itself couldn't be
    // loaded.
    prepare: ({page}) => page.context().setOffline(true),
  },
  {
    when: 'the network returns its own page',
    says: 'An error occurred please try again',
    // HTML with status 200, as the login page of a public network would send it. An app that
    // looked at the status alone would take this for a successful login.
    prepare: ({server}) => server.failNext('users/tokens', 200, {body: '<h1>Welcome to our hotel</h1>'}),
  },
  {
    when: 'a gateway returns its own page',
    says: 'An error occurred please try again',
    // Here the status does report a failure, but the body is not JSON and has no message that
    // could be shown, so the general one must appear.
    prepare: ({server}) => server.failNext('users/tokens', 404, {body: '<h1>No such site</h1>'}),
  },
  {
    when: 'the script of the code screen does not load',
    says: 'An error occurred please try again',
    member: 'admin',
    // The script is requested after the login form has opened, so blocking it here is early
    // enough. `admin` is the member who is asked for a code; the owner would never need this
    // script.
    prepare: ({page}) => page.route('**/TwoFactorAuth*.js', route => route.abort()),
  },
  {
    when: 'the password is right but the data of the business cannot be loaded',
    says: 'Your password is OK',
    // Twenty failures in a row, so that the app can't get past them by repeating the request a few
    // times. The message has to make clear that the password was not the cause.
    prepare: ({server}) => server.failNext('companies/*', 503, {times: 20}),
  },
  {
    when: 'the password is right but the member’s record cannot be loaded',
    says: 'Your password is OK',
    prepare: ({server}) => server.failNext('m/users/*', 503, {times: 20}),
  },
];

for (const {when, says, member = 'owner', password = DEMO_PASSWORD, prepare} of troubles) {
  test(`a login fails because ${when}: the member is told, and nothing typed is lost`, async ({page, server}) => {
    await openLogin(page);
    await prepare?.({page, server});
    await fillLogin(page, member, password);

    await expect(page.getByRole('alertdialog')).toContainText(says);
    // Some of the dialogs are closed with OK and others with Cancel. The pattern is anchored at
    // both ends, so a button with a longer name doesn't match.
    await page.getByRole('button', {name: /^(OK|Cancel)$/}).click();
    await expect(field(page, 'Email')).toHaveValue(demoEmail(member));
    await expect(field(page, 'Password')).toHaveValue(password);
  });
}

test('a member can sign in right after a wrong password, and two quick taps send only one request', async ({
  page,
  server,
}) => {
  await openLogin(page);
  await fillLogin(page, 'owner', 'not-it');
  await expect(button(page, 'OK')).toBeFocused(); // a second Enter must not open the chat
  // Enter presses the focused OK button. The focus then has to go back to the login button, so
  // that somebody without a mouse can go on from there.
  await page.keyboard.press('Enter');
  await expect(loginButton(page)).toBeFocused();
  await field(page, 'Password').fill(DEMO_PASSWORD);
  await loginButton(page).dblclick();
  await button(page, 'No thanks').click();
  await expect(tab(page, 'Projects')).toBeVisible();

  const logins = (await server.requests()).filter(({path}) => path === '/api/v2/users/tokens');
  // 403 belongs to the wrong password and 200 to the double tap. A second request from the double
  // tap would be a third entry.
  expect(logins.map(({status}) => status)).toEqual([403, 200]);
});

test('a member can correct a wrong verification code, request a new one, and go back to the login form', async ({
  page,
  server,
}) => {
  // A locator is looked up anew at each use, so it can be made before the screen exists, and it
  // still fits after the member has gone back and logged in again.
  const code = page.getByRole('textbox', {name: 'Verification code'});
  await openLogin(page);
  await fillLogin(page, 'admin');
  // The sixth digit sends the code: nothing is tapped before the message appears. The refused code
  // is cleared, so the next one can be typed without deleting it first.
  await code.fill('000000');
  await expect(page.getByText('This code is incorrect.')).toBeVisible();
  await expect(code).toHaveValue('');
  // With an empty field, Next must put the focus back into it and leave the message standing.
  await button(page, 'Next').click();
  await expect(code).toBeFocused();
  await expect(page.getByText('This code is incorrect.')).toBeVisible();
  await picture(page, 'second-factor');
  expect(await accessibilityViolations(page)).toEqual([]);

  const words = 'Too many attempts. Please try again in 10 minutes.';
  // The text of this refusal comes from the response and must reach the screen word for word. The
  // HTML page further down has no such text, so the app shows its own there.
  const refusal = {error_type: 'QNTwoFactorAuthDosError', error_message: words};
  await server.failNext('users/validate-login-2fa', 403, {body: refusal});
  await code.fill('111111');
  await expect(page.getByText(words)).toBeVisible();

  await server.failNext('users/send-login-2fa', 404, {body: '<h1>No such site</h1>'});
  await page.getByText('get it by phone').click();
  await expect(page.getByText('Error, please try again')).toBeVisible();
  await page.getByText('get it by phone').click();
  // The SMS belongs to the login and the call to the second tap. The first tap failed and must not
  // have led to a call, which would be a third entry.
  await expect.poll(async () => (await server.outbox()).map(({channel}) => channel)).toEqual(['sms', 'call']);

  // Going back leaves the form filled in, so one tap is enough to reach the code screen again.
  await button(page, 'Back').click();
  await expect(field(page, 'Password')).toHaveValue(DEMO_PASSWORD);
  await loginButton(page).click();
  await code.fill('123 456'); // with a space, as in the message
  await button(page, 'No thanks').click();
  await expect(tab(page, 'Projects')).toBeVisible();
});

test('a member who closes the app before entering the verification code is signed out', async ({page}) => {
  await openLogin(page);
  await fillLogin(page, 'admin');
  await expect(page.getByText('Confirm your phone number')).toBeVisible();
  // At this point the password has been accepted, but the code is still missing. If the app kept
  // the session this early, the reload would show the tabs instead of the walkthrough.
  await page.reload();
  await expect(button(page, 'Log in')).toBeVisible();
});

test('a member requests a link for a new password, and is asked to do so when the password has expired', async ({
  page,
  server,
}) => {
  await openLogin(page);
  await field(page, 'Email').fill(demoEmail('owner'));
  // The address typed into the login form is carried over to this screen: it isn't entered again,
  // yet the outbox at the end names it as the recipient.
  await button(page, 'Forgot?').click();
  await server.failNext('users/reset_link');
  await button(page, 'Send email with link').click();
  await expect(page.getByText('An error occurred please try again')).toBeVisible();
  await button(page, 'Try again').click();
  await button(page, 'Send email with link').click();
  await expect(page.getByText('We sent you an email')).toBeVisible();
  await button(page, 'OK').click();

  await fillLogin(page, 'expired');
  await expect(page.getByText('Your password has expired')).toBeVisible();
  await picture(page, 'password-expired');
  expect(await accessibilityViolations(page)).toEqual([]);
  await button(page, 'Send email with link').click();
  await expect(page.getByText("You'll find an email explaining how to reset your expired password.")).toBeVisible();
  // The lists must have the same length, so this also proves that the failed first request sent no
  // email.
  expect(await server.outbox()).toMatchObject([{to: demoEmail('owner')}, {to: demoEmail('expired')}]);
});

test('a member cancels a sign-in with Google without a message, sees a failure, and signs in', async ({page}) => {
  await openLogin(page);
  // Two quick taps must open only one sign-in.
  await button(page, 'Sign in with Google').evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  // A locator that finds two elements makes `waitFor` fail, so a second dialog would be noticed
  // here.
  await page.getByRole('alertdialog').waitFor();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog')).toBeHidden();

  await button(page, 'Sign in with Google').click();
  await button(page, 'None, let it fail').click();
  await expect(page.getByText('Unable to login into your google account')).toBeVisible();
  await button(page, 'OK').click();

  await button(page, 'Sign in with Google').click();
  await button(page, 'Mara Lind').click();
  await button(page, 'No thanks').click();
  await expect(tab(page, 'Projects')).toBeVisible();
});

test("a member closes the provider's window and tries again, and signs in although the provider isolates its window", async ({
  page,
  server,
}) => {
  // The provider's token address below has to return something that the server accepts for the
  // owner, so it is fetched in advance.
  const {body} = await server.post('/outside/identity', {email: demoEmail('owner')});
  const provider = {page: 'https://accounts.example/auth?client_id=quillnest', token: 'https://accounts.example/token'};
  // Runs at each load before the app's own scripts. It directs the Facebook sign-in to the
  // addresses in `provider`, and lets `hasFocus` answer with `isHere`, so that the test decides
  // when the member is back in the app.
  await page.addInitScript(facebook => {
    Object.assign(globalThis, {quillnestSettings: {signInPages: {facebook}}, isHere: false});
    document.hasFocus = () => (globalThis as unknown as {isHere: boolean}).isHere;
    const openWindow = window.open;
    // A new window takes the focus away. Without this reset, the second try would begin with the
    // `true` left from the first and could count as ended at once.
    window.open = (...given) => {
      Object.assign(globalThis, {isHere: false});
      return openWindow(...given);
    };
  }, provider);
  // The header cuts the connection between the window and the app that opened it: to the app, the
  // window looks closed although it is still open. So that sign can't be used to detect that the
  // member gave up, and the result has to come back through the redirect, which returns `state`
  // unchanged.
  await page.context().route('https://accounts.example/auth?*', route =>
    route.fulfill({
      contentType: 'text/html',
      headers: {'Cross-Origin-Opener-Policy': 'same-origin'},
      body: `<button onclick="const asked = new URLSearchParams(location.search);
        location = asked.get('redirect_uri') + '?code=1&state=' + asked.get('state') + '#_=_'">Agree</button>`,
    }),
  );
  // The token is fetched from another origin, and without this header the browser wouldn't let the
  // app read the response.
  await page.route(provider.token, route =>
    route.fulfill({json: {access_token: body.token}, headers: {'Access-Control-Allow-Origin': '*'}}),
  );
  await openLogin(page);
  const openProvider = async () => {
    // The wait begins before the first click, so the window can't be missed. Clicks are repeated
    // until there are two pages, the app and one window; a third page would keep the block from
    // ever passing.
    const opened = page.waitForEvent('popup');
    await expect(async () => {
      await button(page, 'Sign in with Facebook').click();
      expect(page.context().pages()).toHaveLength(2);
    }).toPass(); // the button does nothing until the previous try has ended
    return opened;
  };

  await (await openProvider()).close();
  // The returning focus is what tells the app that the first try is over. Until then, the button
  // opens no second window.
  await page.evaluate(() => Object.assign(globalThis, {isHere: true}));
  await button(await openProvider(), 'Agree').click();
  await button(page, 'No thanks').click();
  await expect(tab(page, 'Projects')).toBeVisible();
});

test("a member can sign in although the phone's storage can't be read", async ({page}) => {
  // Replaced on the prototype, so it affects `localStorage` and `sessionStorage` alike. Only
  // reading fails; writing still works.
  await page.addInitScript(() => {
    Storage.prototype.getItem = () => {
      throw new Error('The disk is broken');
    };
  });
  await signIn(page);
});

test('a member stays signed in when the server fails at the start, but not after an expired session or an interrupted logout', async ({
  page,
  server,
}) => {
  await signIn(page);

  // A 503 says nothing about the session, so the app must keep it: after the failures, one tap
  // leads to the tabs without a login. The 401 further down does end the session, and there a
  // single one is enough.
  await server.failNext(HANDSHAKE, 503, {times: 5});
  await page.reload();
  await button(page, 'Try again').click();
  await expect(tab(page, 'Projects')).toBeVisible();

  await server.failNext(HANDSHAKE, 401, {times: 1});
  await page.reload();
  await expect(page.getByText('This session has expired.')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Log in').click();

  await fillLogin(page, 'owner');
  await button(page, 'No thanks').click();
  await tab(page, 'Settings').click();
  await button(page, 'Log out').click();
  // This handler neither answers the request nor passes it on, so the logout stays open until the
  // reload cancels it, and the server never sees it.
  await page.route('**/users/tokens', () => {}, {times: 1}); // the page reloads before the response arrives
  await Promise.all([page.waitForRequest('**/users/tokens'), button(page, 'Log Out').click()]);
  await page.reload();
  await expect(button(page, 'Log in')).toBeVisible();
  // As the first request never arrived, the one DELETE in this list must have been sent after the
  // reload. The app therefore has to remember an unfinished logout and complete it at the next
  // start.
  const endings = (await server.requests()).filter(({method, path}) => method === 'DELETE' && path.endsWith('/tokens'));
  expect(endings.map(({status}) => status)).toEqual([200]);
  await button(page, 'Log in').click();
  await fillLogin(page, 'owner');
  await button(page, 'No thanks').click();
  await expect(tab(page, 'Projects')).toBeVisible();
  // The remembered logout concerns the old session. If it were still pending after the new login,
  // this start would sign the member out again.
  await page.reload();
  await expect(tab(page, 'Projects')).toBeVisible();
});

test('a member who signs in in one browser tab is signed in in all tabs', async ({page, context}) => {
  const lastOfStart = page.waitForResponse(/\/app\/api\/me/);
  await signIn(page);
  await lastOfStart; // or this tab could send a request while no member is signed in
  const other = await context.newPage();
  await other.goto('/');
  await tab(other, 'Settings').click();
  await button(other, 'Log out').click();
  await button(other, 'Log Out').click();
  await button(other, 'Log in').click();
  await fillLogin(other, 'member');
  await button(other, 'No thanks').click();
  await tab(other, 'Settings').click();
  await expect(other.getByText('Add security phone number')).toBeVisible();

  await page.getByRole('button', {name: /^Hollis & June/}).click(); // the session of this tab has ended
  for (const each of [page, other]) {
    // The first tab has to switch to the new member without being loaded again. The other one is
    // reloaded, to show that the new session also lasts there.
    if (each === other) await each.reload();
    await tab(each, 'Settings').click();
    await expect(each.getByText('Add security phone number')).toBeVisible();
  }
});
