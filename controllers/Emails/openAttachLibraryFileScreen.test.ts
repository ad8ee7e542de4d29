/*
 * Plays the part of both the library screen and the composer, to follow files from the library
 * into an email and back. The spy on `push` catches the props of the chooser, and the test then
 * calls their callbacks as the screen would. The library is opened twice, because only the second
 * opening shows that the chosen files were marked as library files.
 */
import {expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import type {ChooserData} from '@/controllers/Library/openListPicker';
import {AppEventBus} from '@/core/AppEventBus';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {Navigation} from '@/platform/navigation';
import {AttachmentsObject} from './AttachmentsObject';
import {openAttachLibraryFileScreen} from './openAttachLibraryFileScreen';

/**
 * Overwritten by each push, so it holds the props of the screen opened last.
 */
let chooser: {data?: ChooserData} = {};
vi.spyOn(Navigation, 'push').mockImplementation(async (_, {component}) => {
  chooser = component?.passProps ?? {};
  return 'chooser';
});
const popped = vi.spyOn(Navigation, 'pop').mockResolvedValue();
const picture = (id: string) => ({type: 'image', item: new NonRealmCoverImage({id})}) as const;
const file = (id: string) => ({type: 'file', item: new NonRealmAsset({id})}) as const;

test('files chosen in the library replace the attached library files, and not the photos of the phone', async () => {
  const email = new AttachmentsObject();
  // Takes the place of the composer, which would receive this event.
  AppEventBus.instance.addListener(EVENT.COMPOSER._FILE_CHOSEN, ({data}) => {
    if ('item' in data && data.type !== 'device_photos') email.takeFromLibrary(data.item);
  });
  // Only 'old' is marked as a library file. It is therefore the one preselected and later
  // replaced, while 'photo' stays.
  email.addToAttachmentList([{...picture('old'), isFromCompanyLibrary: true}, picture('photo')]);

  await openAttachLibraryFileScreen('composer', email);
  expect(chooser.data?.selectedImages?.().map(({item}) => item.id)).toEqual(['old']);
  chooser.data?.onFilesChosen?.({type: 'file', item: {files: [file('prices')], images: [picture('lake')]}}, 'chooser');
  expect(popped).toHaveBeenCalledWith('chooser');
  // The event is emitted asynchronously, so the list must be awaited. Files come before images,
  // and the kept photo is last.
  await vi.waitFor(() => expect(email.attachmentList.map(({item}) => item.id)).toEqual(['prices', 'lake', 'photo']));

  vi.spyOn(Navigation, 'presentationOf').mockReturnValue(undefined); // the first library screen has closed
  await openAttachLibraryFileScreen('composer', email);
  expect(chooser.data?.selectedFiles?.().map(({item}) => item.id)).toEqual(['prices']);
});
