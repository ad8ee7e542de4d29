/*
 * Checks what a finished login leaves behind, with a real session on a test server: which company
 * is open, and which session the web pages use. An ordinary login is compared with a second login
 * for a security phone number, which must not move the member. The login source has to be set
 * before `authenticationFinished` runs, because that is where it is read.
 */
import {expect, test, vi} from 'vitest';
import {openPageSession} from '@/bridge/pageSession';
import {LoginSource} from '@/constants/LoginSource';
import {enterCompany} from '@/controllers/Company/enterCompany';
import {AuthController} from '@/core/AuthController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {serverWithMember} from '@/model/testing';
import {ids} from '@/server/seed/ids';
import {rootStore} from '@/stores/rootStore';
import {authenticationFinished} from './authenticationFinished';

// Vitest hoists this call above the imports, so the code under test sees both flags as false from
// the start.
vi.mock('@/platform/webView/abilities', () => ({SENDS_HEADERS: false, SHOWS_ANY_PAGE: false}));
const server = serverWithMember();

test.each([
  {login: 'a login', source: LoginSource._DEFAULT, companyId: ids.studio},
  {login: 'a second login for a security phone number', source: LoginSource._ADD_SECURITY_NUMBER, companyId: ids.paper},
])('$login opens the right company', async ({source, companyId}) => {
  // Both cases start in the same company. The ordinary login must leave it for the studio, and the
  // second login must stay.
  await enterCompany(ids.paper);
  rootStore.sessionStore.setLoginSource(source);
  const {user} = await server.signIn();
  await AuthController.onNativeLogin(user);
  await authenticationFinished(user, 'login', 'normalFlow');
  expect([CompanyController.getConnectedCompanyId(), UserController.getConnectedUser().companyId]).toEqual([
    companyId,
    companyId,
  ]);
});

test('after a second login, a logout also ends the session of the web pages', async () => {
  await server.keepCookies();
  const statusOfPage = async () => (await fetch(`${server.url}/app/api/me`)).status;
  // Ties the page cookie to the first session. The second login has to tie it to the new one, or
  // deleting the new token would leave the pages logged in.
  await openPageSession();
  rootStore.sessionStore.setLoginSource(LoginSource._ADD_SECURITY_NUMBER);
  const again = await server.signIn();
  await AuthController.onNativeLogin(again.user);
  await authenticationFinished(again.user, 'login', 'normalFlow');
  expect(await statusOfPage()).toBe(200);
  await again.delete('users/tokens');
  expect(await statusOfPage()).toBe(401);
});
