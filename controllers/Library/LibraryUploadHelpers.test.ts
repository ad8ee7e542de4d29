/*
 * Runs library uploads and a `PhotosController` task against a test server, and checks what the
 * member is told, which events go out, what the library holds and how many uploads were requested.
 * Failures are arranged on the server or in the cropper before the call that meets them. `notices`
 * and `news` are shared by all tests, so `beforeEach` empties both.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {PhotosController} from '@/controllers/Photos/PhotosController';
import {IMAGE_HOST_KEYS, testPhoto} from '@/controllers/Photos/testing';
import {ApiKeys} from '@/core/ApiKeys';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {serverWithMember, watchNotices} from '@/model/testing';
import {photos as device, nextPhotos} from '@/platform/photos/index.node';
import {rootStore} from '@/stores/rootStore';
import {uploadImages} from './LibraryUploadHelpers';

const server = serverWithMember();
const notices = watchNotices();
const photos = [testPhoto('Lake.png'), testPhoto('My photo (1).png')];
const news: string[] = [];
AppEventBus.instance.addListener(EVENT.COMPANY_LIBRARY._UPLOAD, ({type}) => news.push(type));

const library = () => CompanyController.getConnectedCompany()?.getCoverImages() ?? [];
/**
 * Refused uploads count as well, which the retry test relies on. Saving a cover has another path
 * and doesn't count.
 */
const uploadsSeen = async () => (await server.requests()).filter(({path}) => path.endsWith('/upload')).length;

beforeEach(async () => {
  ApiKeys.updateAPIKeysForced(IMAGE_HOST_KEYS);
  await CompanyController.updateCompany(UserController.getConnectedUser().companyId ?? '');
  notices.clear();
  // Emptied in place, because the listener above is registered once and keeps pushing to this
  // array.
  news.length = 0;
});

test('several photos are saved in the library without cropping, each only once, even if a response is lost', async () => {
  const before = library().length;
  await server.dropNext('*/cover', {drop: 'afterwards'});
  // The first photo is passed twice, so three entries must give three images: a repeated choice
  // isn't merged, and the lost response adds no fourth.
  await uploadImages([...photos, photos[0]]);
  expect(library()).toHaveLength(before + 3);
  expect(notices.texts().at(-1)).toBe('Uploaded successfully to your library.');
  // Only the two ends are compared, since `progress` events may come in between.
  expect([news[0], news.at(-1)]).toEqual(['start', 'done']);
});

// `kept` is the number of photos that stay in the library in spite of the failure. Photos are
// saved one after another, so when the second save is refused, the first one remains.
test.each([
  {refused: '/v1_1/quillnest/upload', text: 'Oops... failed to upload image', kept: 0},
  {refused: 'companies', text: 'Oops... failed to save image', kept: 1, after: 1},
])('a failed upload shows "$text" and ends the library\'s upload message', async ({refused, text, kept, after = 0}) => {
  const before = library().length;
  // The company's id is known only at run time, so the table says `companies` and the real path is
  // built here.
  const path = refused === 'companies' ? `companies/${CompanyController.getConnectedCompanyId()}/photo/cover` : refused;
  // With `after`, the failure is set while the first save is being handled, so it hits the second
  // one.
  if (after) server.duringNext(path, () => void server.failNext(path));
  else await server.failNext(path);
  await uploadImages(photos);
  expect(notices.texts().at(-1)).toBe(text);
  expect(news.at(-1)).toBe('done');
  expect(library()).toHaveLength(before + kept);
  expect(rootStore.companyStore.companyImages).toHaveLength(before + kept);
});

test('a photo over 15 MB shows an error, and nothing is uploaded', async () => {
  // One byte over the limit of 15,728,640. The first photo would fit, but it isn't uploaded
  // either.
  await uploadImages([photos[0], {...photos[1], size: 15 * 1024 * 1024 + 1}]);
  expect(notices.texts()).toEqual(['One or more files are too big to upload. The max size allowed is 15MB.']);
  expect(await uploadsSeen()).toBe(0);
});

test('a single photo is cropped first, and only the cropped part is uploaded', async () => {
  nextPhotos.push({...photos[1], width: 450, height: 300, cropRect: {x: 1, y: 1, width: 450, height: 300}});
  await uploadImages([photos[0]]);
  // The queued result must have been used up, which shows that the cropper was asked.
  expect(nextPhotos).toEqual([]);
  expect(await uploadsSeen()).toBe(1);
});

test.each([
  {
    what: "can't be cropped shows an error",
    failure: new Error('out of memory'),
    told: ['Oops... failed to upload image'],
  },
  {what: "the member doesn't crop shows no error", failure: {isCancelled: true}, told: []},
])('a photo that $what', async ({failure, told}) => {
  // Cropping comes before the upload, so a rejection here leaves no events and no requests. Only
  // `isCancelled` decides whether an error is shown.
  vi.spyOn(device, 'crop').mockRejectedValueOnce(failure);
  await uploadImages([photos[0]]);
  expect([notices.texts(), news, await uploadsSeen()]).toEqual([told, [], 0]);
});

test('a retry sends only the photo that has failed, returns all photos in order, and each attempt is reported once', async () => {
  const track = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties').mockClear();
  await server.failNext('/v1_1/quillnest/upload');
  const id = PhotosController.uploadDevicePhotos({
    images: photos.map(photo => ({...photo, size: 1500})),
    modelType: 'workspace_message',
    modelId: 'p',
    analyticsParams: {page: 'letter'},
  });
  if (!id) throw new Error('no upload');
  // The task can reject while the other photo is still on its way, hence the wait below for 50 %,
  // one photo of two.
  await expect(PhotosController.getMainPromise(id)).rejects.toThrow();
  expect(PhotosController.isTaskFailed(id)).toBe(true);
  // The other photo has been uploaded.
  await vi.waitFor(() => expect(PhotosController.getProgress(id)).toBeGreaterThanOrEqual(50));

  PhotosController.retryTask(id);
  const uploaded = await PhotosController.getMainPromise(id);
  expect(uploaded?.map(({filename}) => filename)).toEqual(['Lake.png', 'My photo (1).png']);
  // Two requests in the first round and one in the retry. Sending both photos again would make
  // four.
  expect(await uploadsSeen()).toBe(3);
  expect(PhotosController.getProgress(id)).toBe(100);
  expect(track.mock.calls.map(([kind, name]) => `${kind}:${name}`)).toEqual([
    'error_:upload_device_photos',
    'action:retry_upload_device_photos',
    'success:upload_device_photos',
  ]);
  // Both photos are reported, not just the one sent again: 2 × 1500 = 3000 bytes, about 2.93 KB,
  // given as 2.
  expect(track.mock.lastCall?.[2]).toMatchObject({total_size_KB: 2, n_photos: 2});
});
