import {expect, test} from 'vitest';
import {serverWithMember} from '@/model/testing';
import {isShareTeamMembersCalendar, refreshCompanySettings, updateShareTeamMembersCalendar} from './teamCalendars';

const service = serverWithMember();

test('after several quick taps, the last choice is shown and saved', async () => {
  await refreshCompanySettings();
  await service.delayNext('companies/*', 100, {method: 'PUT'});
  await Promise.all([false, true, false, true].map(updateShareTeamMembersCalendar));
  const sent = (await service.requests()).filter(({method}) => method === 'PUT');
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
    fail: () => service.dropNext('companies/*', {drop: 'afterwards'}),
  },
  {failure: 'the server has refused the change', isShared: true, fail: () => service.failNext('companies/*', 403)},
])('the switch shows what colleagues see after $failure', async ({isShared, fail}) => {
  await refreshCompanySettings();
  await fail();
  await updateShareTeamMembersCalendar(false);
  expect(isShareTeamMembersCalendar()).toBe(isShared);
});
