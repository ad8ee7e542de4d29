/*
 * Tests how the company is loaded, refreshed and changed, against a test server with a signed-in
 * member. Most tests make a request fail or lose its response, call the controller, and then
 * compare the connected company, the stores or the list of received requests. A failure has to be
 * arranged before the call that should meet it.
 */
import {expect, test, vi} from 'vitest';
import {ConnectionController} from '@/core/ConnectionController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {rootStore} from '@/stores/rootStore';
import {NonRealmModelRegistry} from '../entities/base/NonRealmModelRegistry';
import {serverWithMember} from '../testing';
import {CompanyController} from './CompanyController';
import {CompanyStoreController} from './CompanyStoreController';
import {updateFiles} from './company/fileTemplates';
import {isSuperAdmin} from './isSuperAdmin';
import {UserController} from './UserController';

const server = serverWithMember();
/**
 * A function rather than a constant, so that each use looks up the company that is connected at
 * that moment.
 */
const company = () => CompanyController.getConnectedCompany();

/**
 * Passing false leaves the second step of the refresh to a timer, which the logout test needs.
 */
const react = (immediate = true) =>
  CompanyController.updateCompanyAndReactToChanges(UserController.getConnectedUser(), 'test', immediate);

test('a refresh loads the email templates with the built-in one, the library and the custom domains', async () => {
  await react();

  const titles = company()?.emailTemplates?.map(({title}) => title);
  expect(titles).toHaveLength(6);
  expect(titles?.at(-1)).toBe('Unavailable (default)');
  expect(rootStore.companyStore.companyImages).toHaveLength(6);
  expect(rootStore.companyStore.bankVerificationStatus).toBe('completed');
  expect(isSuperAdmin()).toBe(true);

  // Polls for the domains, so the test doesn't depend on the refresh having waited for them.
  await vi.waitFor(() => expect(company()?.companyCustomDomains).toBeDefined());
  const domain = CompanyController.getActiveCustomDomain(company()?.companyCustomDomains);
  expect(domain?.fullHostName).toBe('clients.juniperlane.example');
});

test('the start loads the email templates, and a record without a library does not empty it', async () => {
  await CompanyController.updateCurrentCompany();
  expect(company()?.emailTemplates?.map(({title}) => title)).toContain('Unavailable (default)');
  // This record has no library field. The six images loaded before must stay, since a missing
  // field doesn't mean an empty library.
  CompanyStoreController.setCompanyStore({_id: company()?.id, bank_verification_status: 'completed'});
  expect(rootStore.companyStore.companyImages).toHaveLength(6);
});

test('a failed refresh rejects and keeps the old data', async () => {
  // The first refresh succeeds and supplies the data that the failed one must leave in place.
  await react();
  await server.failNext(`companies/${company()?.id}`);
  await expect(react()).rejects.toEqual({});
  expect(company()?.emailTemplates).toHaveLength(6);
  expect(rootStore.companyStore.companyImages).toHaveLength(6);
});

test('the start requests the company again after a failure, because links wait for it', async () => {
  const {deepLinkingStore} = rootStore;
  deepLinkingStore.setIsCompanyFetched(false);
  await server.failNext(`companies/${rootStore.userStore.companyId}`);
  // Not awaited yet, because the request fails first and the test has to report a restored
  // connection before loading can finish.
  const loading = CompanyController.fetchCompanyOnLoad();
  // The connection is reported as restored on every poll, since a single report could come before
  // the controller listens for it.
  await vi.waitFor(() => {
    ConnectionController.onConnectionRestored();
    expect(deepLinkingStore.isCompanyFetched).toBe(true);
  });
  await loading;
  expect(company()?.name).toBe('Juniper Lane Studio');
});

test('the second step of a refresh does not restore the company after a logout', async () => {
  // The spy records the timers and still lets them run. This gives access to the callback of the
  // second step.
  const later = vi.spyOn(globalThis, 'setTimeout');
  await react(false);
  // The delay of 200 ms identifies the callback, so this number has to match the one in the
  // controller.
  const followUp = later.mock.calls.find(([, ms]) => ms === 200)?.[0];
  later.mockRestore();

  NonRealmModelRegistry.instance.clearAll();
  // Calling it after the registry was cleared imitates a timer that fires after the logout.
  followUp?.();
  expect(company()).toBeUndefined();
});

test('if the brand color cannot be saved, a notice says so, and the color of smart files is still saved', async () => {
  const write = vi.spyOn(InAppNotification.prototype, 'text');
  const {id} = company() ?? {};
  await CompanyController.updateCompanyColor('#112233');
  expect(company()?.brandColor).toBe('#112233');
  expect(write).not.toHaveBeenCalled();

  // Only the PUT request fails, so reading the same company isn't affected.
  await server.failNext(`companies/${id}`, 503, {method: 'PUT'});
  await CompanyController.updateCompanyColor('#445566');
  expect(write).toHaveBeenCalledExactlyOnceWith("Your brand info didn't upload. Please try again");
  const paths = (await server.requests()).map(({path}) => path);
  // One request for each of the two color changes: the failed save of the brand color didn't
  // prevent the second.
  expect(paths.filter(path => path.endsWith('company_flow_theme'))).toHaveLength(2);
});

test('an uploaded image is returned with its record in the library', async () => {
  const saved = await CompanyController.saveImageToLibrary({cloudinary_public_id: 'new/lake', url: '/new/lake'});
  expect(saved).toMatchObject({cloudinaryPublicId: 'new/lake'});
  // Compares by identity: the library must hold the returned record itself, not a copy with equal
  // fields.
  expect(company()?.getImageById(saved.id)).toBe(saved);
});

test('an image is only added once if the response is lost and the member tries again', async () => {
  const pictures = () =>
    company()
      ?.getCoverImages()
      .filter(({cloudinaryPublicId}) => cloudinaryPublicId === 'new/pier');
  const save = () => CompanyController.saveImageToLibrary({cloudinary_public_id: 'new/pier', url: '/new/pier'});
  // The server handles the upload but its response is lost, and the next request for assets fails
  // too. The first attempt therefore rejects although the image has been added.
  await server.dropNext('*/cover', {drop: 'afterwards'});
  await server.failNext('*/assets');
  await expect(save()).rejects.toMatchObject({error: 1001});
  // Comparing lists checks two things at once: the library has exactly one such picture, and the
  // second attempt returned it.
  expect([await save()]).toEqual(pictures());
});

test('the branding steps stop if one of their requests fails', async () => {
  const onDone = vi.fn();
  rootStore.brandingStore.setStartLoader(true);
  // The queued request rejects, yet the call below is expected to resolve, with the loader off and
  // onDone not called.
  rootStore.brandingStore.requestsToServer.push(() => Promise.reject(new Error('refused')));
  await CompanyController.onFinishBranding(onDone);
  expect(onDone).not.toHaveBeenCalled();
  expect(rootStore.brandingStore.isLoaderOn).toBe(false);
});

test('loads complete templates, sorted by title, and sends no request for file types without templates', async () => {
  await react();
  const [invoice] = await CompanyController.getTemplates('invoice');
  expect(invoice).toMatchObject({type: 'invoice'});
  expect(await CompanyController.getTemplates('timeline')).toEqual([]);
  const titles = (await CompanyController.getTemplates('flow')).map(({title = ''}) => title);
  expect(titles.length).toBeGreaterThan(5);
  // The titles are copied before sorting, because sort changes its array and the comparison would
  // then prove nothing.
  expect(titles).toEqual([...titles].sort((a, b) => a.localeCompare(b)));

  // Brochures are named by file_title instead of title. They are stored as Weddings, Albums and
  // must come back in the opposite order.
  updateFiles({
    _id: company()?.id,
    brochure_templates: ['Weddings', 'Albums'].map(file_title => ({file_title})),
  });
  const brochures = await CompanyController.getTemplates('brochure');
  expect(brochures).toMatchObject([{fileTitle: 'Albums'}, {fileTitle: 'Weddings'}]);

  const asked = (await server.requests()).map(({path}) => path);
  expect(asked.filter(path => path.includes('/payable/invoice/'))).toHaveLength(1);
});
