import {beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {StatsigController} from '@/core/StatsigController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {configureFeatures} from '@/model/controllers/features';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {CompanyService} from '@/model/services/CompanyService';
import {serverWithMember, watchNotices} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {ids} from '@/server/seed/ids';
import {rootStore} from '@/stores/rootStore';
import {saveCompanyBrandData, selectLogo, setCompanyBrandData} from './BrandingActions';
import {openCompanyBrandScreen} from './openCompanyBrandScreen';

const server = serverWithMember();
const notices = watchNotices();
const {brandingStore} = rootStore;

let marked: string[] = [];
const mark = (guide: string) => (step: string) => {
  if (step === 'brand_elements') marked.push(guide);
};
vi.spyOn(SetupGuideController, 'setItemChecked').mockImplementation(mark('older'));
configureFeatures({setupGuide: {setItemCompleted: mark('newer')}});
beforeEach(() => {
  marked = [];
  notices.clear();
});

test.each([
  {guide: 'older guide', isTestVariant: false, color: '#868A98', marks: ['older']},
  {guide: 'newer guide, but not with the default gray', isTestVariant: true, color: '#868A98', marks: []},
  {guide: 'newer guide', isTestVariant: true, color: '#2F7D6B', marks: ['newer']},
])('a saved brand completes a step of the $guide', async ({isTestVariant, color, marks}) => {
  vi.spyOn(StatsigController, 'getABTestResult').mockReturnValue({isTestVariant});
  setCompanyBrandData();
  brandingStore.setColor(color);

  expect(await saveCompanyBrandData({companyName: 'Juniper & Lane', color})).toBe(true);

  expect(CompanyController.getConnectedCompany()).toMatchObject({name: 'Juniper & Lane', brandColor: color});
  expect(marked).toEqual(marks);
});

test('the editor opens with the company’s logo', () => {
  setCompanyBrandData();
  expect(brandingStore.logoUri).toContain('juniper/icon');
});

test('the editor opens after the company has loaded, and not if loading fails', async () => {
  const shown = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue();
  NonRealmModelRegistry.instance.clearAll();
  await server.failNext(`companies/${ids.studio}`);
  await openCompanyBrandScreen();
  expect(shown).not.toHaveBeenCalled();

  await openCompanyBrandScreen();
  expect(shown).toHaveBeenCalledOnce();
  setCompanyBrandData();
  expect(brandingStore.color).toBe(CompanyController.getConnectedCompany()?.brandColor);
});

test('a name that could not be saved shows an error and completes no step', async () => {
  setCompanyBrandData();
  await server.failNext(`companies/${ids.studio}`, 503, {method: 'PUT'});

  expect(await saveCompanyBrandData({companyName: 'Juniper & Lane'})).toBe(false);

  expect(notices.texts()).toEqual(["Your brand info didn't upload. Please try again"]);
  expect(marked).toEqual([]);
});

test('a member can retry a failed upload of the logo without choosing it again', async () => {
  const photo = {path: 'logo.png', width: 9, height: 9, size: 9};
  const uploadIcon = vi.fn(async () => ({_id: 'i', cloudinary_public_id: 'company/logo', url: 'https://a.example/i'}));
  configureFeatures({photos: {uploadIcon}});
  uploadIcon.mockRejectedValueOnce(new Error('The line broke off'));
  setCompanyBrandData();
  selectLogo(photo);
  notices.clear();
  expect(await saveCompanyBrandData({companyName: 'Juniper & Lane'})).toBe(true);
  expect(notices.texts()).toEqual([]); // the screen shows its own "saved" notice first

  await vi.waitFor(() => expect(notices.shown.at(-1)?.onRetry).toBeDefined());
  notices.retry();
  await vi.waitFor(() => expect(brandingStore.progress).toBe(100));
  expect(uploadIcon.mock.calls.map(([sent]: unknown[]) => sent)).toEqual([photo, photo]);
  expect(CompanyController.getConnectedCompany()?.iconImage?.cloudinaryPublicId).toBe('company/logo');
});

test('saving a new color does not overwrite the name that a colleague has just changed', async () => {
  setCompanyBrandData();
  await CompanyService.updateCompanyInfo(ids.studio, {company_name: 'Juniper & Lane'});
  expect(await saveCompanyBrandData({color: '#2F7D6B'})).toBe(true);
  expect(CompanyController.getConnectedCompany()).toMatchObject({name: 'Juniper & Lane', brandColor: '#2F7D6B'});
});

test('a saved name is shown even if saving the color has failed', async () => {
  setCompanyBrandData();
  const {updateCompanyInfo} = CompanyService;
  const updated = vi.spyOn(CompanyService, 'updateCompanyInfo').mockImplementation(async (companyId, info) => {
    if ('brand_color' in info) throw new Error('The line broke off');
    return updateCompanyInfo(companyId, info);
  });
  onTestFinished(() => updated.mockRestore());

  expect(await saveCompanyBrandData({companyName: 'Juniper & Lane', color: '#2F7D6B'})).toBe(false);

  expect(CompanyController.getConnectedCompany()?.name).toBe('Juniper & Lane');
});
