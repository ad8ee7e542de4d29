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

const service = serverWithMember();
const company = () => CompanyController.getConnectedCompany();

const react = (immediate = true) =>
  CompanyController.updateCompanyAndReactToChanges(UserController.getConnectedUser(), 'test', immediate);

test('a refresh brings templates with the built-in decline, the library and the links', async () => {
  await react();

  const titles = company()?.emailTemplates?.map(({title}) => title);
  expect(titles).toHaveLength(6);
  expect(titles?.at(-1)).toBe('Unavailable (default)');
  expect(rootStore.companyStore.companyImages).toHaveLength(6);
  expect(rootStore.companyStore.bankVerificationStatus).toBe('completed');
  expect(isSuperAdmin()).toBe(true);

  await vi.waitFor(() => expect(company()?.companyCustomDomains).toBeDefined());
  const domain = CompanyController.getActiveCustomDomain(company()?.companyCustomDomains);
  expect(domain?.fullHostName).toBe('clients.juniperlane.example');
});

test('a start without the refresh has the templates, and a record without the library empties nothing', async () => {
  await CompanyController.updateCurrentCompany();
  expect(company()?.emailTemplates?.map(({title}) => title)).toContain('Unavailable (default)');
  CompanyStoreController.setCompanyStore({_id: company()?.id, bank_verification_status: 'completed'});
  expect(rootStore.companyStore.companyImages).toHaveLength(6);
});

test('a failed refresh is told and keeps what was there', async () => {
  await react();
  await service.failNext(`companies/${company()?.id}`);
  await expect(react()).rejects.toEqual({});
  expect(company()?.emailTemplates).toHaveLength(6);
  expect(rootStore.companyStore.companyImages).toHaveLength(6);
});

test('a start that got no answer about the business asks again, as links wait for it', async () => {
  const {deepLinkingStore} = rootStore;
  deepLinkingStore.setIsCompanyFetched(false);
  await service.failNext(`companies/${rootStore.userStore.companyId}`);
  const loading = CompanyController.fetchCompanyOnLoad();
  await vi.waitFor(() => {
    ConnectionController.onConnectionRestored();
    expect(deepLinkingStore.isCompanyFetched).toBe(true);
  });
  await loading;
  expect(company()?.name).toBe('Juniper Lane Studio');
});

test('what follows a refresh does not bring back the business of a member who left', async () => {
  const later = vi.spyOn(globalThis, 'setTimeout');
  await react(false);
  const followUp = later.mock.calls.find(([, ms]) => ms === 200)?.[0];
  later.mockRestore();

  NonRealmModelRegistry.instance.clearAll();
  followUp?.();
  expect(company()).toBeUndefined();
});

test('each part of a colour that is not saved is told, the other one is saved', async () => {
  const write = vi.spyOn(InAppNotification.prototype, 'text');
  const {id} = company() ?? {};
  await CompanyController.updateCompanyColor('#112233');
  expect(company()?.brandColor).toBe('#112233');
  expect(write).not.toHaveBeenCalled();

  await service.failNext(`companies/${id}`, 503, {method: 'PUT'});
  await CompanyController.updateCompanyColor('#445566');
  expect(write).toHaveBeenCalledExactlyOnceWith("Your brand info didn't upload. Please try again");
  const paths = (await service.requests()).map(({path}) => path);
  expect(paths.filter(path => path.endsWith('company_flow_theme'))).toHaveLength(2);
});

test('an uploaded picture is found in the library by its id there or by its address', async () => {
  const saved = await CompanyController.saveImageToLibrary({cloudinary_public_id: 'new/lake', url: '/new/lake'});
  expect(saved).toMatchObject({cloudinaryPublicId: 'new/lake'});
  expect(company()?.getImageById(saved.id)).toBe(saved);
});

test('a picture whose answer got lost is in the library once when the member tries again', async () => {
  const pictures = () =>
    company()
      ?.getCoverImages()
      .filter(({cloudinaryPublicId}) => cloudinaryPublicId === 'new/pier');
  const save = () => CompanyController.saveImageToLibrary({cloudinary_public_id: 'new/pier', url: '/new/pier'});
  await service.dropNext('*/cover', {drop: 'afterwards'});
  await service.failNext('*/assets');
  await expect(save()).rejects.toMatchObject({error: 1001});
  expect([await save()]).toEqual(pictures());
});

test('the brand steps go on when their requests are sent, and stop at a failed one', async () => {
  const onDone = vi.fn();
  rootStore.brandingStore.setStartLoader(true);
  rootStore.brandingStore.requestsToServer.push(() => Promise.reject(new Error('refused')));
  await CompanyController.onFinishBranding(onDone);
  expect(onDone).not.toHaveBeenCalled();
  expect(rootStore.brandingStore.isLoaderOn).toBe(false);
});

test('templates come whole and sorted; a kind that the business does not have costs no request', async () => {
  await react();
  const [invoice] = await CompanyController.getTemplates('invoice');
  expect(invoice).toMatchObject({type: 'invoice'});
  expect(await CompanyController.getTemplates('timeline')).toEqual([]);
  const titles = (await CompanyController.getTemplates('flow')).map(({title = ''}) => title);
  expect(titles.length).toBeGreaterThan(5);
  expect(titles).toEqual([...titles].sort((a, b) => a.localeCompare(b)));

  updateFiles({
    _id: company()?.id,
    brochure_templates: ['Weddings', 'Albums'].map(file_title => ({file_title})),
  });
  const brochures = await CompanyController.getTemplates('brochure');
  expect(brochures).toMatchObject([{fileTitle: 'Albums'}, {fileTitle: 'Weddings'}]);

  const asked = (await service.requests()).map(({path}) => path);
  expect(asked.filter(path => path.includes('/payable/invoice/'))).toHaveLength(1);
});
