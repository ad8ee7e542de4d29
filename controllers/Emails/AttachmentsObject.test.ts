/*
 * Checks how a selection from the company library is merged with photos uploaded meanwhile.
 */
import {expect, test} from 'vitest';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {AttachmentsObject} from './AttachmentsObject';

const picture = (_id: string, isFromCompanyLibrary?: boolean) => {
  const item = new NonRealmCoverImage().specialUpdate({_id});
  return {type: 'image', item, isFromCompanyLibrary} as const;
};

test('photos that finish uploading while the library is open stay attached', () => {
  const attachments = new AttachmentsObject();
  const [photo, late] = [picture('photo'), picture('late')];
  attachments.addToAttachmentList([picture('old', true), photo]);
  // The member opens the library here, so it doesn't know the next photo.
  attachments.addToAttachmentList([late]);
  // "old" came from the library and is no longer selected, so it goes. "late" is missing here too,
  // but it was uploaded, so it must stay.
  attachments.takeFromLibrary([picture('new', true), photo]);

  expect(attachments.images.map(({item}) => item.id)).toEqual(['new', 'photo', 'late']);
});
