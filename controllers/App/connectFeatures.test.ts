/*
 * Checks the functions that `connectFeatures` hands to the model, by calling the model and looking
 * at the stores and screens that change. It uses a test server, a signed-in owner and a small
 * image file in a temporary folder. The tests share this setup, and the last one sets the login
 * flag that opens the birthday card, so it must not be set earlier.
 */
import {mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import {ApiKeys} from '@/core/ApiKeys';
import {CompanyController} from '@/model/controllers/CompanyController';
import {features} from '@/model/controllers/features';
import {UserController} from '@/model/controllers/UserController';
import {signInMember} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {connectFeatures} from './connectFeatures';

const folder = mkdtempSync(path.join(tmpdir(), 'logo-'));
const photo = {path: path.join(folder, 'logo.png'), width: 1, height: 1, size: 70};
const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof signInMember>>;

beforeAll(async () => {
  writeFileSync(photo.path, PIXEL, 'base64');
  server = await startForTests();
  // Comes before the sign-in, because the model reaches the features through the functions
  // connected here.
  connectFeatures();
  owner = await signInMember(server);
  ApiKeys.updateAPIKeysForced({CLOUDINARY_CLOUD_NAME: 'quillnest', CLOUDINARY_UPLOAD_PRESET: 'mobile'});
});
afterAll(async () => {
  rmSync(folder, {recursive: true});
  await server.close();
});

test('a photo from the phone becomes the logo of the company', async () => {
  CompanyController.updateCompanyLogo(photo);
  // `updateCompanyLogo` is not awaited, so the progress in the store tells when the upload is
  // done.
  await vi.waitFor(() => expect(rootStore.brandingStore.progress).toBe(100));
  const {iconImage} = CompanyController.getConnectedCompany() ?? {};
  expect(iconImage?.cloudinaryPublicId).toMatch(/^company\/.+\/icon\//);
});

test('settings that the member has changed on another device are applied', async () => {
  await features.setupGuide.setSetupGuideUiPersistenceData(SetupGuideDataKeys.TEST_PROJECT_ID, 'p1');
  await features.setupGuide.setSetupGuideUiPersistenceData(SetupGuideDataKeys.SETUP_GUIDE_TEST_FILE_ID, 'f1');
  const calendarView = {showPayments: false, showLeadEvents: true};
  // Sent directly to the server, as another device would do, so the app learns of it only through
  // the refresh below.
  await owner.put(`users/${owner.id}/ui_persistence`, {key: 'calendarView', value: calendarView});

  const {userUiPersistences} = await UserController.refreshConnectedUser(true);
  const guideData = userUiPersistences?.find(({key}) => key === 'setupGuideData');
  // The two values were set one by one, yet both are in the same entry: the second write must not
  // replace the first.
  expect(guideData?.value).toEqual({testProjectId: 'p1', setupGuideTestFileId: 'f1'});
  // The stored names differ from those in the store: `showPayments` false becomes
  // `isFilterPayment` false, and `showLeadEvents` true becomes `isFilterTentativeProjects` true.
  expect(rootStore.calendarStore).toMatchObject({isFilterPayment: false, isFilterTentativeProjects: true});
});

test('the birthday card opens after the login, and not for another member who signs in instead', () => {
  const show = vi.spyOn(NavigationAdapter, 'showLightBox').mockResolvedValue(true);
  const today = new Date();
  // Makes today the birthday. 2000 was a leap year, so this also gives a valid date on 29
  // February.
  const born = (id: string) => ({id, dateOfBirth: new Date(2000, today.getMonth(), today.getDate())}) as never;
  features.birthday.greet([], born(owner.id));
  features.birthday.greet([], born(owner.id)); // the member's record was fetched again
  expect(show).not.toHaveBeenCalled();
  // Fulfils the condition that `greet` waits for. MobX reacts synchronously, so the card can be
  // expected on the next line.
  rootStore.loginStore.isLoggedIn = true;
  expect(show).toHaveBeenCalledOnce();

  // This id differs from the one in the user store, so the number of cards stays at one.
  features.birthday.greet([], born('somebody else'));
  expect(show).toHaveBeenCalledOnce();
});
