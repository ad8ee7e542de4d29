/*
 * Checks the switch for shared team calendars against a test server: which requests quick taps
 * cause, and what the switch shows after a failed one.
 */
import {expect, test} from 'vitest';
import {serverWithMember} from '@/model/testing';
import {isShareTeamMembersCalendar, refreshCompanySettings, updateShareTeamMembersCalendar} from './teamCalendars';

const server = serverWithMember();

test('after several quick taps, the last choice is shown and saved', async () => {
  await refreshCompanySettings();
  // The first request is held up, so the other three taps arrive while it runs. Of those only the
  // last is sent, which makes two requests for four taps.
  await server.delayNext('companies/*', 100, {method: 'PUT'});
  await Promise.all([false, true, false, true].map(updateShareTeamMembersCalendar));
  const sent = (await server.requests()).filter(({method}) => method === 'PUT');
  expect(sent.map(({body}) => (body as {company_settings: object}).company_settings)).toMatchObject([
    {share_team_members_calendar: false},
    {share_team_members_calendar: true},
  ]);
  expect(isShareTeamMembersCalendar()).toBe(true);
});

test.each([
  {
    failure: 'the response got lost',
    isShared: false,
    // The server has already saved the change here, so asking it again must show false. A refusal
    // leaves true.
    fail: () => server.dropNext('companies/*', {drop: 'afterwards'}),
  },
  {failure: 'the server has refused the change', isShared: true, fail: () => server.failNext('companies/*', 403)},
])('the switch shows what colleagues see after $failure', async ({isShared, fail}) => {
  await refreshCompanySettings();
  await fail();
  await updateShareTeamMembersCalendar(false);
  expect(isShareTeamMembersCalendar()).toBe(isShared);
});
