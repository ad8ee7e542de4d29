/*
 * Tests how a picture gets from the device or the library to a file's cover, its logo or an item,
 * against the test server. The device photos and the action sheet are replaced: nextPhotos
 * supplies the pictures, and `tapped` names the entry that the next sheet chooses. The tests then
 * look at four traces: the notices shown, the events on the bus, the tracked steps and the file
 * itself. Saving goes on after the tap has been handled, so most tests wait for a state before
 * they check.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {IMAGE_HOST_KEYS, testPhoto} from '@/controllers/Photos/testing';
import {ApiKeys} from '@/core/ApiKeys';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {serverWithMember, watchNotices} from '@/model/testing';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {nextPhotos, photos} from '@/platform/photos/index.node';
import {classicFileId} from '@/server/seed/classicFiles';
import {coverInWork} from './fileImages';
import {PayableController} from './PayableController';
import {savePicture} from './savePicture';
import {refreshWorkspaceFile} from './storedFiles';
import {WorkspaceFilesController} from './WorkspaceFilesController';

const server = serverWithMember();
const notices = watchNotices();
const PHOTO = testPhoto();
/**
 * The crop is in pixels of the photo. The tests expect it back at half size, 50, 25, 200 and 100,
 * because it is stored in pixels of the uploaded image.
 */
const CROPPED = {...PHOTO, path: 'part.jpg', cropRect: {x: 100, y: 50, width: 400, height: 200}};
const UPLOAD = '/v1_1/quillnest/upload';

const news = vi.fn();
AppEventBus.instance.addListener(EVENT.WORKSPACE_FILE._UPDATED, news);

const track = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties');
/**
 * Lists the tracked calls as short texts and skips unrelated ones by the ending of their action. A
 * call with a step reads "success upload_image"; one without shows its action, as in "action
 * selected_image_cover".
 */
const counted = () =>
  track.mock.calls
    .filter(([, action]) => /_process$|_(cover|icon)$/.test(String(action)))
    .map(([event, action, {step} = {}]) => [event, step ?? action].join(' '));

/** The entry that is tapped in the next sheet. */
let tapped = '';
/**
 * The titles in the last sheet, for tests that check what was on offer.
 */
let offered: string[] = [];
vi.spyOn(ActionSheetPresenter, 'showActionSheetWithOptions').mockImplementation(async ({options}, callback) => {
  offered = options.map(option => (typeof option === 'string' ? option : option.title));
  const index = offered.indexOf(tapped);
  // If the sheet lacks the wanted entry, nothing is chosen, as if the member had closed it.
  if (index >= 0) callback(options[index], index);
});

let file: Awaited<ReturnType<typeof refreshWorkspaceFile>>;
beforeEach(async () => {
  ApiKeys.updateAPIKeysForced(IMAGE_HOST_KEYS);
  await CompanyController.updateCurrentCompany();
  file = await refreshWorkspaceFile(classicFileId('Engagement proposal'));
  // Cleared only after the company and the file have loaded, so that traces of the setup don't
  // count in a test.
  notices.clear();
  news.mockClear();
  track.mockClear();
});

const fromDevice = async (choose: () => unknown) => {
  // The order matters: the first is taken as the chosen photo, the second as the result of
  // cropping it.
  nextPhotos.push(PHOTO, CROPPED);
  tapped = 'Select from device photos';
  await choose();
};
/**
 * Watches the cover only. Tests of a logo or an item have to wait for something else.
 */
const ended = () => vi.waitFor(() => expect(coverInWork(file).isSaving).toBe(false));
const changeCover = () => WorkspaceFilesController.changeCover(file, 'file_settings');

test('a photo becomes the cover, with the chosen crop in the pixels of the uploaded image', async () => {
  // The delay keeps the upload open long enough to see the state in between.
  await server.delayNext(UPLOAD, 300);
  await fromDevice(changeCover);
  await vi.waitFor(() => expect(coverInWork(file)).toEqual({isSaving: true, newImageUri: 'part.jpg'}));
  await ended();
  // The first notice belongs to the upload itself and is left out.
  expect(notices.texts().slice(1)).toEqual(['Saving image to library...', 'Saving proposal image...']);
  expect(file.coverImage).toMatchObject({positionX: 50, positionY: 25, positionW: 200, positionH: 100});
  expect(news.mock.calls.map(([{isSaving}]) => isSaving)).toEqual([true, false]);
  expect(counted()).toEqual([
    'action selected_image_cover',
    'success upload_image',
    'success save_image_to_library',
    'success save_image_final',
  ]);
});

test('an image from the library needs no upload, and is tracked as one step', async () => {
  const [image] = CompanyController.getConnectedCompany()?.getCoverImages() ?? [];
  // The process name has to end in "_process", or `counted` would skip its calls.
  const place = {id: 'place', page: 'page', process: 'any_process', savingText: 'Saving...', failedText: 'Oops'};
  await savePicture({image}, {...place, attach: async () => {}, tell() {}});
  // Without an upload, savePicture starts at the last step, so there is no earlier step to report
  // as successful.
  expect(counted()).toEqual(['success save_image_final']);
});

test('a photo that was replaced or cancelled during its upload shows no error', async () => {
  await server.delayNext(UPLOAD, 2000);
  await fromDevice(changeCover);
  await vi.waitFor(() => expect(coverInWork(file).isSaving).toBe(true));
  // The second photo takes the place of the first while that is still uploading, which is also
  // when the sheet offers to cancel.
  await fromDevice(changeCover);
  expect(offered).toContain('Cancel upload');
  await ended();
  expect(notices.texts().filter(text => text?.startsWith('Oops'))).toEqual([]);

  await server.delayNext(UPLOAD, 2000);
  await fromDevice(changeCover);
  await vi.waitFor(() => expect(coverInWork(file).isSaving).toBe(true));
  // Read after the replacement has ended, so the last check compares with the cover that the
  // cancelled photo would have replaced.
  const before = file.coverImage?.id;
  tapped = 'Cancel upload';
  await changeCover();
  await ended();
  expect(notices.texts().filter(text => text?.startsWith('Oops'))).toEqual([]);
  expect(file.coverImage?.id).toBe(before);
});

test('a cover and a logo can be uploaded at the same time', async () => {
  await server.delayNext(UPLOAD, 300);
  const before = [file.coverImage?.id, file.headerIconImage?.id];
  await fromDevice(changeCover);
  await vi.waitFor(() => expect(coverInWork(file).isSaving).toBe(true));
  await fromDevice(() => WorkspaceFilesController.changeIcon(file, 'file_settings'));
  // Waits for both new ids. Each place has its own entry among the pictures in work, so neither
  // upload cancels the other.
  await vi.waitFor(() => {
    expect(file.coverImage?.id).not.toBe(before[0]);
    expect(file.headerIconImage?.id).not.toBe(before[1]);
  });
});

test('after a failed upload, the member sees an error and the file’s old cover', async () => {
  // Only attaching the image to the file fails. The upload and the library step before it succeed,
  // as the tracked steps below show.
  await server.failNext(`workspace_files/${file.id}/image`);
  await fromDevice(changeCover);
  await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('Oops... failed to upload image'));
  // The last news has no newImageUri, so nothing covers the file's own image any more.
  expect(news.mock.lastCall).toEqual([{isSaving: false}]);
  expect(counted().slice(-2)).toEqual(['success save_image_to_library', 'error_ save_image_final']);
});

test('a photo that cannot be cropped shows an error and changes nothing', async () => {
  vi.spyOn(photos, 'crop').mockRejectedValueOnce(new Error('out of memory'));
  // One photo is enough here, as the failing crop never takes a second.
  nextPhotos.push(PHOTO);
  tapped = 'Select from device photos';
  await changeCover();
  await vi.waitFor(() => expect(notices.texts()).toEqual(['Oops... failed to upload image']));
  expect(coverInWork(file).isSaving).toBe(false);
});

test('a member adds an image to an item and deletes it', async () => {
  const item = file.getItemAtPosition(0);
  if (!item) throw new Error('no item');
  const place = {fileId: file.id, serviceId: item.id};
  await fromDevice(() => PayableController.selectServiceImage(place, 'packages_and_items'));
  // 200 is half of the crop's width of 400, which shows that the saved image has arrived at the
  // item.
  await vi.waitFor(() => expect(item.packageServiceImage?.positionW).toBe(200));
  expect(await PayableController.deleteServiceImage(place, 'service_image')).toBe(true);
  expect(item.packageServiceImage).toBeNull();
  for (const text of ['Saving image...', 'Removing image...']) {
    expect(notices.shown).toContainEqual(expect.objectContaining({text, minimalDuration: 4}));
  }
  expect(counted().at(-1)).toBe('success remove_image');
});
