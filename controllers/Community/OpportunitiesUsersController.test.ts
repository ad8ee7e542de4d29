/*
 * Runs the members controller through connection requests, recent profiles, portfolios and a
 * logout, with a test server answering. The controller is one shared object with module-level
 * maps, so the tests would see each other's statuses without the reset before each of them.
 * `connect` returns before its request has finished, so the tests wait with `settled` before they
 * check what remains.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {clearMemberState} from '@/controllers/App/clearMemberState';
import {profileIn} from '@/model/entities/CommunityMember';
import {serverWithMember} from '@/model/testing';
import {communityId} from '@/server/seed/community';
import {CommunityService} from './CommunityService';
import {NetworkProjectController} from './NetworkProjectController';
import {OpportunitiesUsersController as members} from './OpportunitiesUsersController';

const server = serverWithMember();
// Can be passed unbound, as `resetLocalCache` uses only module variables and no `this`.
beforeEach(members.resetLocalCache);

const memberNamed = (name: string) => members.getUserPromise(communityId(name));
const statusOf = (member: Awaited<ReturnType<typeof memberNamed>>) => members.getConnectionStatus(member);
/**
 * `connect` ends the running state in `finally`, after its `catch`. Once this resolves, a failed
 * request has already been undone and `onFailure` has run.
 */
const settled = (member: Awaited<ReturnType<typeof memberNamed>>) =>
  vi.waitFor(() => expect(members.isConnecting(member)).toBe(false));

test('a member requests a connection and accepts another one', async () => {
  const stranger = await memberNamed('Hugo Stern');
  const suitor = await memberNamed('Saoirse Quill');
  expect([statusOf(stranger), statusOf(suitor)]).toEqual(['not_connected', 'needs_response']);

  expect([members.connect(stranger, 'page'), members.connect(suitor, 'page')]).toEqual(['requested', 'connected']);
  expect([statusOf(stranger), statusOf(suitor)]).toEqual(['requested', 'connected']);
  await settled(stranger);
  await settled(suitor);

  // The temporary status is gone by now, so these values come from the stored connection data or
  // the maps of changed connections.
  expect([statusOf(stranger), statusOf(suitor)]).toEqual(['requested', 'connected']);
  expect(statusOf(await memberNamed('Hugo Stern'))).toBe('requested');
});

test('a failed request restores the status of the connection', async () => {
  const stranger = await memberNamed('Hugo Stern');
  const suitor = await memberNamed('Saoirse Quill');
  const onFailure = vi.fn();
  await server.failNext('network/connections');

  members.connect(stranger, 'page', onFailure);
  await settled(stranger);
  // The failure removes the entry for this profile, and without connection data the status falls
  // back to `not_connected`.
  expect(statusOf(stranger)).toBe('not_connected');
  expect(onFailure).toHaveBeenCalledOnce();

  // Accepting changes an existing connection, so its path contains the connection's id, while a
  // new request goes to the plain path.
  await server.failNext(`network/connections/${suitor.network?.connectionData?.connectionId}`);
  members.connect(suitor, 'page', onFailure);
  await settled(suitor);
  expect(statusOf(suitor)).toBe('needs_response');
});

test('all lists show the new status of a connection, although each has its own copy of the member', async () => {
  const [found, liker] = [await memberNamed('Saoirse Quill'), await memberNamed('Saoirse Quill')];
  members.connect(found, 'page');
  await settled(found);
  // `liker` still holds the old connection data. Both copies share the connection's id, under
  // which the accepted status was stored.
  expect(statusOf(liker)).toBe('connected');

  const [stranger, same] = [await memberNamed('Hugo Stern'), await memberNamed('Hugo Stern')];
  for (const copy of [stranger, same]) {
    members.connect(copy, 'page'); // the second request gets a 409 response: already requested
    await settled(copy);
    // `same` gets its status by profile id, as it has no connection data of its own. The 409 must
    // not delete that entry, or the second round would show `not_connected`.
    expect([statusOf(stranger), statusOf(same)]).toEqual(['requested', 'requested']);
  }
});

test('the last five viewed profiles are listed, the latest one first', async () => {
  await members.getSearchHistory();
  const names = () => members.getDiscoverHits().map(hit => profileIn(hit).fullName);
  const before = names();
  expect(before).toHaveLength(5);

  // Loading the member first puts them in the member store, where `saveSearchHistoryRecord` looks
  // up the profile to list.
  const seen = await memberNamed('Hugo Stern');
  await members.saveSearchHistoryRecord(seen.id);
  expect(names()).toEqual(['Hugo Stern', ...before.slice(0, 4)]);

  await members.saveSearchHistoryRecord(communityId('Wren Halloran'));
  expect(names()).toHaveLength(5);
});

test('a portfolio keeps its images when another one loads', async () => {
  // The own portfolio loads first and is checked last, so that the other one is stored in between.
  const own = await NetworkProjectController.getNetworkUserProjects(true, 100);
  const profile = await members.getEnrichedNetworkProfileData(communityId('Wren Halloran'));
  expect(profile?.projects[0].getCoverImage()?.isImage()).toBe(true);
  expect(own[0].getCoverImage()?.isImage()).toBe(true);
  expect(own[0].getCreator()?.network?.companyName).toBe('Juniper Lane Studio');
});

test('a profile without connections and portfolio loads', async () => {
  const wren = communityId('Wren Halloran');
  const {body} = await (await server.signIn()).get(`m/network/user/${wren}`);
  // Answers with status 200 but only the `user` part of the real body, so the controller has to
  // fill in both empty lists.
  await server.failNext(`m/network/user/${wren}`, 200, {body: {user: body.user}});
  expect(await members.getEnrichedNetworkProfileData(wren)).toMatchObject({
    user: {id: wren},
    connections: [],
    projects: [],
  });
});

test('after a logout, the next member sees no connections or searches of the last one', async () => {
  const stranger = await memberNamed('Hugo Stern');
  // An empty answer leaves no connection data in `stranger`. The status is then held only in the
  // controller's map, which the logout has to clear.
  vi.spyOn(CommunityService, 'createConnection').mockResolvedValueOnce({});
  members.connect(stranger, 'page');
  await settled(stranger);
  await members.getSearchHistory();

  await clearMemberState();

  expect(statusOf(stranger)).toBe('not_connected');
  expect(members.getDiscoverHits()).toEqual([]);
  expect(members.getUserById(stranger.id)).toBeUndefined();
});
