/*
 * Tests the actions around the signed-in member against a test server: sign-in and logout,
 * community settings, profile, contacts, referral data and terms. Most tests sign in with
 * signInMember, call UserController, and then compare the entities or stores with what the server
 * received or returns. Faults are ordered in advance with failNext or dropNext and hit the next
 * matching request, so they have to be set right before the call they are meant for.
 */
import {afterAll, beforeAll, beforeEach, describe, expect, test, vi} from 'vitest';
import {wait} from '@/core/wait';
import {InAppNotification} from '@/navigation/InAppNotification';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {signInMember} from '../testing';
import {features} from './features';
import {isOtherUser} from './isOtherUser';
import {UserController} from './UserController';

// Pauses end at once here. The last test replaces a single call to let something happen during the
// pause.
vi.mock('@/core/wait', () => ({wait: vi.fn(async () => {})}));

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
});
beforeEach(() => server.reset());
afterAll(() => server.close());

test('returns the signed-in member, and nobody after a logout', async () => {
  const {id, user} = await signInMember(server);
  // Compares identity: once the entity is loaded, getConnectedUser must return it and no longer
  // the user store.
  expect(UserController.getConnectedUser()).toBe(user);
  expect([isOtherUser(id), isOtherUser('somebody else')]).toEqual([false, true]);
  expect(UserController.getConnectedCompany()).toBe(user.company);

  await UserController.clearConnectedUser();
  expect(rootStore.userStore.companyId).toBeNull();
});

describe('the settings of the community', () => {
  test('are loaded without creative types that the app does not know', async () => {
    const {id, put} = await signInMember(server);
    const types = ['florist', 'unheard_of'];
    // Goes past the controller, so the app can learn these values only by the refresh below.
    await put(`users/${id}/notification_settings`, {subscribed_vendor_types: types, notification_radius: 50});

    const settings = await UserController.refreshUserNotificationSettings();
    expect(settings).toMatchObject({subscribedVendorTypes: ['florist'], notificationRadius: 50});
    expect(rootStore.preferencesStore.checkedVendorTypes).toEqual([{value: 'florist'}]);
  });

  test('stay changed on the device if the server rejects them', async () => {
    const {id} = await signInMember(server);
    await UserController.updateUserNotificationSettings({notificationRadius: 75, emailDigestEnabled: false});
    // Reads the values back from the server, which shows that they were saved and not just changed
    // locally.
    expect(await UserController.refreshUserNotificationSettings()).toMatchObject({
      notificationRadius: 75,
      emailDigestEnabled: false,
    });

    await server.failNext(`users/${id}/notification_settings`);
    await expect(
      UserController.updateUserNotificationSettings({subscribedVendorTypes: ['florist']}),
    ).rejects.toBeDefined();
    // The error reaches the caller, but the choice on the device is not rolled back.
    expect(rootStore.preferencesStore.checkedVendorTypes).toEqual([{value: 'florist'}]);
  });
});

test('saves only the fields of the profile, also empty ones', async () => {
  await signInMember(server);
  // The null must be sent, as it empties the field, whereas the email must be left out of the
  // request.
  const fields = {full_name: 'Mara Lindholm', about: null, email: 'other@demo.example'};
  const user = await UserController.updateUserProfile(fields);
  expect(user).toMatchObject({name: 'Mara Lindholm', email: 'owner@demo.example'});

  const sent = (await server.requests()).find(({method, path}) => method === 'PUT' && path.includes('m/users'));
  expect(sent?.body).toMatchObject({full_name: 'Mara Lindholm', about: null});
  expect(sent?.body).not.toHaveProperty('email');
});

test('sends a contact with the keys of the server, and null for empty fields', () => {
  // Only empty strings become null, also in nested objects and lists; false stays false, and a
  // list keeps its length.
  const contact = {id: 'u1', fullName: '', company: {name: ''}, tags: ['a', ''], isExternal: false};
  expect(UserController.organiseUserFieldsBeforePost(contact)).toEqual({
    _id: 'u1',
    full_name: null,
    company: {name: null},
    tags: ['a', null],
    is_external: false,
  });
});

test('a new contact is found at once, and a second one with the same email is rejected', async () => {
  await signInMember(server);
  const contact = {fullName: 'Wilma Alder', email: 'wilma@demo.example', notes: ''};
  const user = await UserController.createOrUpdateUser(contact);
  expect(user).toMatchObject({name: 'Wilma Alder', contactId: expect.any(String)});
  expect(UserController.getNonRealmCachedUser(user?.id)?.fullName).toBe('Wilma Alder');

  // Two letters give no result, although the new contact's name starts with them.
  expect(await UserController.getUsersByKey('Wi')).toEqual([]);
  expect(await UserController.getUsersByKey('Wilma')).toMatchObject([{fullName: 'Wilma Alder'}]);
  expect(await UserController.getUserDetails('Wilma')).toMatchObject({fullName: 'Wilma Alder'});
  await expect(UserController.createOrUpdateUser(contact)).rejects.toMatchObject({error: 1001});
});

test('finds a new contact after a lost response, but not one that a colleague has created', async () => {
  await signInMember(server);
  const company = {companyName: 'Alder Cakes', companyType: 'bakery', companyTypeName: 'Bakery / Dessert'};
  const wilma = {fullName: 'Wilma Alder', email: 'Wilma.A@demo.example', notes: 'Likes tea', company};
  // The server stores the contact, but its response gets lost. The app then has to find the
  // contact by itself, despite the capital letters in the email.
  await server.dropNext('contact/', {drop: 'afterwards'});
  expect(await UserController.createOrUpdateUser(wilma)).toMatchObject({
    name: 'Wilma Alder',
    contactId: expect.any(String),
  });

  // Each key is the entered name and each value the expected notes. The server already knows the
  // email under the name Zoe Falk. "Ida Berg" and "Zoe Berg" differ from that, so the entered name
  // is put before the notes; "zoe" is part of it apart from the case, so nothing is added.
  for (const [fullName, notes] of Object.entries({
    'Ida Berg': 'Ida Berg\nLikes tea',
    'Zoe Berg': 'Zoe Berg\nLikes tea',
    zoe: 'Likes tea',
  })) {
    const email = `${fullName.replace(' ', '.')}@demo.example`;
    await (await server.signIn('new')).post('contact/', {full_name: 'Zoe Falk', email});
    await server.dropNext('contact/', {drop: 'afterwards'});
    expect(await UserController.createOrUpdateUser({fullName, email, notes: 'Likes tea'})).toMatchObject({notes});
  }

  const fred = {fullName: 'Fred Alder', email: 'fred@demo.example'};
  await (await server.signIn('member')).post('contact/', {full_name: fred.fullName, email: fred.email});
  await server.dropNext('contact/');
  // The colleague's contact has no phone number. It must not be taken for the one entered here,
  // even though name and email are equal.
  const withNumber = {...fred, phoneNumber: '212 555 0100'};
  await expect(UserController.createOrUpdateUser(withNumber)).rejects.toBeDefined();
  // This attempt reaches the server, which answers with a conflict because the email is in use.
  await expect(UserController.createOrUpdateUser(withNumber)).rejects.toMatchObject({details: {code: 409}});
});

test('loads the signatures and the referral link when the projects are on the screen', async () => {
  const {user} = await signInMember(server);
  UserController.pipelineViewLoaded(user);
  // The loading goes on in the background, so the test polls the entity.
  await vi.waitFor(() => expect(user.shareLink).toMatch(/^https?:/));
  expect(user.hasReferralPlan()).toBe(true);
  await vi.waitFor(() => expect(user.hasSignature()).toBe(true));
  const sessions = await UserController.getSessionConfigs();
  expect(sessions?.map(({sessionName}) => sessionName)).toContain('Planning call');
});

describe('terms to accept', () => {
  const showScreen = vi.spyOn(features.terms, 'showTOSBlockingScreen');
  const write = vi.spyOn(InAppNotification.prototype, 'text');
  // Clears the recorded calls but keeps the implementations, so wait still returns at once.
  beforeEach(() => void vi.clearAllMocks());

  test('are shown in a notice while the member can go on', async () => {
    await signInMember(server, 'birthday');
    await UserController._handleTOSEvent();
    expect(write).toHaveBeenCalledTimes(1);
    expect(showScreen).not.toHaveBeenCalled();
  });

  test('block the app, unless the member has signed out in the meantime', async () => {
    await signInMember(server, 'new');
    await UserController._handleTOSEvent();
    expect(showScreen).toHaveBeenCalledTimes(1);

    // Signs the member out during the pause, so the handler has to check again after it before it
    // blocks the app.
    vi.mocked(wait).mockImplementationOnce(() => rootStore.logout());
    await UserController._handleTOSEvent();
    // Still the one call from above, since the calls are not cleared within a test.
    expect(showScreen).toHaveBeenCalledTimes(1);
  });
});
