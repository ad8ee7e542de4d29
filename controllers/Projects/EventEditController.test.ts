/*
 * Runs the edit form's save against a test server and checks what a member and the server would
 * notice: the notices shown, the requests made, the stored cover and the analytics. Each test
 * picks a photo, makes one chosen request fail, lag or lose its response, and then saves again,
 * picks another cover or cancels. The server is shared by the tests and reset before each of them,
 * so a request list starts anew every time.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {IMAGE_HOST_KEYS, testPhoto} from '@/controllers/Photos/testing';
import {ApiKeys} from '@/core/ApiKeys';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {signInMember, watchNotices} from '@/model/testing';
import {imageHosting} from '@/platform/integrations/imageHosting';
import {eventId, projectId} from '@/server/seed/projects';
import {startForTests} from '@/server/testing';
import {EventController} from './EventController';
import {EventEditController} from './EventEditController';

const EVENT_ID = eventId('Hollis & June');
const PROJECT_ID = projectId('Hollis & June');
const CROP = {x: 10, y: 20, width: 300, height: 100};
const PHOTO = {...testPhoto(), cropRect: CROP};

const notices = watchNotices();
let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof signInMember>>;

beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  await server.reset();
  owner = await signInMember(server);
  ApiKeys.updateAPIKeysForced(IMAGE_HOST_KEYS);
  await CompanyController.updateCompany(owner.user?.companyId ?? '');
  // Loads the event into the model; without this, `event()` below would throw.
  await EventController.getEventDetails(EVENT_ID);
  // Comes last, so that notices from the setup don't count in a test.
  notices.clear();
});
afterAll(() => server.close());

const event = () => {
  const found = EventController.getEventById(EVENT_ID);
  if (!found) throw new Error('no event');
  return found;
};
/**
 * The last path segment of each request that isn't a GET, in the order of the calls. A request to
 * `events/<id>/image` gives 'image', and one to `events/<id>` gives 'details', because its last
 * segment is the event's id.
 */
const paths = async () =>
  (await server.requests())
    .filter(({method, path: called}) => method !== 'GET' && !called.endsWith('tokens'))
    .map(({path: called}) => called.split('/').at(-1)?.replace(EVENT_ID, 'details'));
/**
 * Asks the server and not the model, so it shows what was really saved.
 */
const cover = async () => (await owner.get(`events/${EVENT_ID}/details`)).body.event_image;

test('a new cover is uploaded, saved in the library and cropped, and a retry repeats only the failed step', async () => {
  const track = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties');
  // Failures are included, because `save_error_edit_project` starts with `save_` as well. Other
  // calls give an empty array, which `flatMap` drops.
  const counted = () =>
    track.mock.calls.flatMap(([event, action, details]) =>
      action?.startsWith('save_') ? `${event} ${(details as {step: string}).step}` : [],
    );
  const controller = new EventEditController();
  controller.devicePhotoSelected({photo: PHOTO, crop: PHOTO});
  // Only the next such request fails, so the second save gets through.
  await server.failNext(`events/${EVENT_ID}/image`);
  const save = () => controller.save(event(), () => ({event_name: 'Hollis, June & all'}), PROJECT_ID);

  expect(await save()).toBe(false);
  expect(notices.texts()).toEqual([
    'Uploading image...',
    'Saving image to library...',
    'Saving project...',
    'Oops... failed to save image',
  ]);
  expect(await save()).toBe(true);
  // The first save made the requests up to the failing 'image'. The second one starts again at
  // 'image', without another 'upload' or 'cover'.
  expect(await paths()).toEqual(['upload', 'cover', 'image', 'image', 'details']);
  // Each value of CROP arrives halved: x 10 becomes 5, and width 300 becomes 150.
  expect(await cover()).toMatchObject({position_x: 5, position_y: 10, position_w: 150, position_h: 50});
  expect(event().name).toBe('Hollis, June & all');
  // A step counts as a success when the next one begins, so the upload and the library are counted
  // once, in the first save, although that save failed later.
  expect(counted()).toEqual([
    'success upload_project_image_to_cloudinary',
    'success save_project_image_to_library',
    'error_ save_project_image_final',
    'success save_project_image_final',
    'success save_project_details',
  ]);
});

test('a photo that the library has saved stays there when the member chooses another cover', async () => {
  const controller = new EventEditController();
  controller.devicePhotoSelected({photo: PHOTO, crop: PHOTO});
  // This is the request for the details, the last step, so the library and the event already have
  // the photo when the save fails.
  await server.failNext(`events/${EVENT_ID}`);
  expect(await controller.save(event(), () => ({}), PROJECT_ID)).toBe(false);

  const [image] = CompanyController.getConnectedCompany()?.getCoverImages().slice(1) ?? [];
  controller.libraryPhotoSelected({image});
  expect(await controller.save(event(), () => ({}), PROJECT_ID)).toBe(true);
  // The second save needs only 'image' and 'details', since a library picture isn't uploaded. No
  // deletion is among the requests, so the earlier photo is still there.
  expect(await paths()).toEqual(['upload', 'cover', 'image', 'details', 'image', 'details']);
  // Without `crop`, the cover shows the same part of the picture as the library, not that of the earlier photo.
  expect((await cover()).position_w ?? null).toBe(image.positionW);
});

test('a photo that the library may have saved, although the response was lost, stays on the image host', async () => {
  const remove = vi.spyOn(imageHosting, 'deleteByToken');
  const controller = new EventEditController();
  controller.devicePhotoSelected({photo: PHOTO, crop: PHOTO});
  // The server carries out this request, but its response is lost. As the next request for the
  // assets fails too, the save can't find out whether the library has the picture.
  await server.dropNext('*/cover', {drop: 'afterwards'});
  await server.failNext('*/assets');
  expect(await controller.save(event(), () => ({}), PROJECT_ID)).toBe(false);
  controller.forgetCover();
  expect(remove).not.toHaveBeenCalled();
});

test('a cancelled photo shows no error, and an uploaded one is deleted from the image host', async () => {
  const controller = new EventEditController();
  // Keeps the upload running long enough for `forgetCover` to interrupt it.
  await server.delayNext('/v1_1/quillnest/upload', 200);
  controller.devicePhotoSelected({photo: PHOTO, crop: PHOTO});
  // Not awaited yet, because the photo has to be cancelled while the save is waiting for it.
  const saving = controller.save(event(), () => ({}), PROJECT_ID);
  expect(controller.isUploading).toBe(true);
  controller.forgetCover();
  expect(await saving).toBe(false);
  expect(notices.texts()).toEqual(['Uploading image...']);

  controller.devicePhotoSelected({photo: PHOTO, crop: PHOTO});
  // This time the upload finishes without a save, so the picture is on the host but not in the
  // library.
  await vi.waitFor(() => expect(controller.isUploading).toBe(false));
  controller.forgetCover();
  // `forgetCover` doesn't wait for the deletion, so the test has to poll for its request.
  await vi.waitFor(async () => expect(await paths()).toContain('delete_by_token'));
});
