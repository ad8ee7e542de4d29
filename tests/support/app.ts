import {test as base, type Locator, type Page} from '@playwright/test';
import {DEMO_PASSWORD, type DemoMember, demoEmail} from '@/server/seed/demoSignIn';
import {ids} from '@/server/seed/ids';
import {startForTests} from '@/server/testing';

export type TestServer = Awaited<ReturnType<typeof startForTests>>;

/** Every worker has its own server, which keeps its data in memory. Every test starts with new demo data. */
export const test = base.extend<{freshData: undefined}, {server: TestServer}>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from this pattern which fixtures are needed
    async ({}, use) => {
      const server = await startForTests();
      await use(server);
      await server.close();
    },
    {scope: 'worker'},
  ],
  freshData: [
    async ({server}, use) => {
      await use(undefined);
      await server.reset();
    },
    {auto: true},
  ],
  baseURL: ({server}, use) => use(server.url),
});

export {expect} from '@playwright/test';

export const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});
export const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
export const tab = (page: Page, name: string) => page.getByRole('tab', {name});

/** The request that checks the owner's session. The app may send other requests below "m/users" at any time. */
export const HANDSHAKE = `m/users/${ids.owner}/hey_mobile_app`;

export async function openLogin(page: Page) {
  await page.goto('/');
  await button(page, 'Log in').click();
  await field(page, 'Email').waitFor();
}

export async function fillLogin(page: Page, member: DemoMember, password = DEMO_PASSWORD) {
  await field(page, 'Email').fill(demoEmail(member));
  await field(page, 'Password').fill(password);
  await loginButton(page).click();
}

/** The login form's button. The walkthrough, which is still fading out, has a button with the same name. */
export const loginButton = (page: Page) => page.getByTestId('login.and.signup.form.login.botton');

/** Signs in with the login form, and waits for the tabs or for the birthday card that covers them. */
export async function signIn(page: Page, member: DemoMember = 'owner') {
  await openLogin(page);
  await fillLogin(page, member);
  await button(page, 'No thanks').click();
  await (member === 'birthday' ? page.getByText(/^Happy Birthday/) : tab(page, 'Projects')).waitFor();
}

/** Presses Tab until the element has the focus, as people without a mouse do. */
export async function tabTo(page: Page, target: Locator) {
  const hasFocus = () => target.evaluate(element => element === document.activeElement);
  for (let presses = 0; presses < 100; presses++) {
    await page.keyboard.press('Tab');
    if (await hasFocus()) return;
  }
  throw new Error(`The keyboard does not lead to ${target}`);
}

/** Holds requests back until the returned function is called. The path is one of the API, unless it begins with "/". */
export async function hold(page: Page, path: string) {
  let letGo = () => {};
  const end = new Promise<void>(resolve => {
    letGo = resolve;
  });
  await page.route(path.startsWith('/') ? `**${path}` : `**/api/v2/${path}`, async route => {
    await end;
    await route.continue();
  });
  return letGo;
}

export const rest = (page: Page) => page.waitForFunction(() => document.getAnimations().length === 0);

/** A dialog that has the focus, or whose field has it. Fields take the focus from their dialog after a moment. */
export const focusedDialog = (page: Page, name: string) =>
  page.getByRole('dialog', {name}).and(page.locator(':focus-within'));

/** Saves a screenshot below `screenshots/`, so that developers can look at the screen. */
export const picture = (page: Page, name: string) => page.screenshot({path: `screenshots/${name}.png`});
