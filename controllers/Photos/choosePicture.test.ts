/*
 * Opens `choosePicture` once with analytics and once without, and checks which event a chosen
 * library picture sends. The mocked action sheet runs its first option at once, which is the
 * library. The test then takes the picker's callback out of the props given to the mocked
 * `showModal` and calls it directly with an image entry.
 */
import {expect, test, vi} from 'vitest';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {choosePicture} from './choosePicture';

vi.spyOn(ActionSheetPresenter, 'showActionSheetWithOptions').mockImplementation(async ({options}, callback) =>
  callback(options[0], 0),
);
const showModal = vi.spyOn(NavigationAdapter, 'showModal').mockResolvedValue();
vi.spyOn(NavigationAdapter, 'dismissModal').mockResolvedValue();
const track = vi.spyOn(QNAnalyticsController, 'newTrackWithProperties');

test.each([
  {analytics: undefined, counted: []},
  {analytics: {page: 'file'}, counted: ['selected_image_file']},
])('a library picture with the analytics $analytics is reported as $counted', async ({analytics, counted}) => {
  // The spy is shared by both cases, so without this the second would read the first one's modal
  // from `calls[0]`.
  showModal.mockClear();
  const onLibraryImage = vi.fn();
  const size = {width: 3, height: 1};
  await choosePicture({
    title: '',
    deviceCrop: size,
    libraryCrop: size,
    analytics,
    onLibraryImage,
    onDevicePhoto: vi.fn(),
  });
  const {data} = showModal.mock.calls[0][0].stack.children[0].component.passProps as {
    data: {callback(entry: object, chooserId: string): Promise<void>};
  };
  // Drops the event for opening the library, which is sent even without analytics.
  track.mockClear();
  await data.callback({type: 'image', item: new NonRealmCoverImage()}, 'chooser');
  expect(onLibraryImage).toHaveBeenCalledOnce();
  expect(track.mock.calls.map(([, name]) => name)).toEqual(counted);
});
