/*
 * Checks which template a reply starts with as the stored choice appears, is skipped on request,
 * and finally can't be read.
 */
import {expect, test, vi} from 'vitest';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {NonRealmEmailTemplateManager} from '@/model/entities/NonRealmEmailTemplateManager';
import {storage} from '@/platform/storage';
import {EmailTemplateController} from './EmailTemplateController';

test('a reply starts with the last chosen template, or with the default one if none is stored', async () => {
  const kinds = [{_id: 'thanks', email_type: 'lead_thank_you'}, {_id: 'chosen'}];
  // Filled first, because the controller looks templates up in this shared manager.
  NonRealmEmailTemplateManager.instance.createOrUpdateEntitiesNew(kinds);
  const start = async (isRecentSkipped?: boolean) =>
    (await EmailTemplateController.getDefaultEmail(IM_INTERESTED, isRecentSkipped))?.id;

  expect(await start()).toBe('thanks');
  storage.setItem('@RecentEmailTemplateId:key_1', 'chosen');
  expect([await start(), await start(true)]).toEqual(['chosen', 'thanks']);
  // Replaced last, since the earlier expectations need a readable storage. The error must lead to
  // the default template, not to a rejection.
  vi.spyOn(storage, 'getItem').mockImplementation(() => {
    throw new Error('The storage cannot be read');
  });
  expect(await start()).toBe('thanks');
});
