/*
 * Checks that overlapping taps send a single code, by counting the requests that reach a test
 * server.
 */
import {expect, test, vi} from 'vitest';
import {serverWithMember} from '@/model/testing';
import {Navigation} from '@/platform/navigation';
import {SecurityNumberController} from './SecurityNumberController';

const server = serverWithMember();

test('a member who taps twice gets only one code and one screen', async () => {
  const push = vi.spyOn(Navigation, 'push').mockResolvedValue('code');
  const codes = async () => (await server.requests()).filter(({path}) => path.endsWith('/2fa_verification_by_email'));
  const press = () => SecurityNumberController.continueToEmailCodeVerification('value-proposition');

  await Promise.all([press(), press()]);
  expect(await codes()).toHaveLength(1);
  expect(push).toHaveBeenCalledTimes(1);

  // The first round has finished, so the guard lets a new tap through and a second code is sent.
  await press();
  expect(await codes()).toHaveLength(2);
});
