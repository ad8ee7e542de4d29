/*
 * Tests the community endpoints against a running server: member search, posts with their replies
 * and likes, connection requests, notifications and the public pages. Each test signs in as one or
 * more seeded users and checks what each of them gets to see. All tests share one server, whose
 * data is reset after each of them, so none may rely on what another has created.
 */
import {afterAll, afterEach, beforeAll, expect, test} from 'vitest';
import {communityId} from '../seed/community';
import {ids} from '../seed/ids';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
// Without the reset, posts and notifications from one test would change the counts and lists that
// later ones check.
afterEach(() => server.reset());
afterAll(() => server.close());

test('a search finds members by profession, words and distance, the nearest first', async () => {
  const {get} = await server.signIn();
  // The high `num_results` keeps all matches on one page, so that the set of towns below is
  // complete.
  const near = (await get('network/users', {lat: 37.859, long: -122.485, radius: 30, num_results: 100})).body;
  const towns = near.data.map(({network}: {network: {city: string}}) => network.city);
  expect(towns[0]).toBe('Sausalito');
  // Sets are compared because a town can occur more than once, and only the first place in the
  // order is certain here.
  expect(new Set(towns)).toEqual(new Set(['Sausalito', 'San Francisco', 'Oakland']));

  // The comma at the end of `vendor_types` must not add an empty profession to the search, and the
  // term has to match in spite of its lower case.
  const florists = (await get('network/users', {vendor_types: 'florist,', term: 'wild'})).body;
  expect(florists).toMatchObject({total_count: 1, last_page: true, data: [{network: {company_name: 'Wild Stem'}}]});
});

test('members can reply to a post and like it, but only its author can close it', async () => {
  const [owner, member] = [await server.signIn(), await server.signIn('member')];
  const {body: post} = await owner.post('network/referrals', {
    looking_for: 'A ladder',
    vendor_types: ['venue'],
    coordinates: [-122, 37],
  });
  // Coordinates are sent as longitude, then latitude, but come back with names: `[-122, 37]`
  // becomes `lat: 37, lon: -122`.
  expect(post).toMatchObject({creator: {_id: ids.owner}, coordinates: {lat: 37, lon: -122}, status: 'active'});

  await member.post(`network/referrals/${post._id}/comment`, {comment_body: 'I have <b>two</b>'});
  await member.put(`network/opportunity/${post._id}/like`, {status: 'liked'});
  const {body: seen} = await owner.get(`network/opportunity/${post._id}`);
  // `is_liked` is about the reader. The owner sees the member's like in the count, but hasn't
  // liked the post.
  expect(seen).toMatchObject({likes_count: 1, is_liked: false, feed: {feed_items: [{sender_id: ids.member}]}});

  // The refused attempt comes first, so the owner's success afterwards shows that the post was
  // still there to be closed.
  expect((await member.put(`network/referrals/${post._id}`, {status: 'other'})).status).toBe(403);
  expect((await owner.put(`network/referrals/${post._id}`, {status: 'fulfilled_from_community'})).body.status).toBe(
    'fulfilled_from_community',
  );
});

test('a post to all locations reaches members wherever they are', async () => {
  const [owner, member] = [await server.signIn(), await server.signIn('member')];
  // The coordinates sent along here are no real place. The post must come back with null, or it
  // would be matched by distance to that point.
  const everywhere = {location: 'All Locations', dist_type: 'anywhere', coordinates: [-1, -1]};
  const {body: post} = await owner.post('network/referrals', {looking_for: 'A ladder', ...everywhere});
  expect(post.coordinates).toBeNull();
  const {sections} = (await member.get('/app/api/tool/opportunities')).body;
  expect(sections.map(({title}: {title: string}) => title)).toContain('A ladder');
});

type Member = Awaited<ReturnType<typeof server.signIn>>;
/**
 * The notifications that a user hasn't seen yet, in the order in which the server lists them.
 */
const newsOf = async ({get}: Member) =>
  (await get('m/notifications')).body.mobile_notifications.filter(({seen}: {seen: boolean}) => !seen);

test('the author of a post is notified of each reply, and people who replied are notified when the author replies', async () => {
  const [owner, other] = [await server.signIn(), await server.signIn('new')];
  // The seeded owner may already have unseen notifications, so only the difference is checked.
  const before = (await newsOf(owner)).length;
  const {body: post} = await owner.post('network/referrals', {looking_for: 'A ladder', location: 'Oakland, CA'});
  const comment = ({post: send}: Member, comment_body: string) =>
    send(`network/referrals/${post._id}/comment`, {comment_body});
  // The order matters: this comment comes before anyone else has replied, so it must notify
  // nobody. The last one comes after the other member's replies and must notify them.
  await comment(owner, 'Until Friday');
  await comment(other, 'I have two');
  await comment(other, 'Both are long');
  await comment(owner, 'Lovely!');

  const about = {opportunity_id: post._id, looking_for: 'A ladder', location: 'Oakland, CA'};
  const news = await newsOf(owner);
  // Two more for the two replies by the other member. The owner's own comments add none.
  expect(news).toHaveLength(before + 2);
  // The newest comes first, so `news[1]` belongs to the earlier of the two replies.
  expect(news[1]).toMatchObject({
    type: 'reader_comment_on_opportunity',
    mobile_data: {...about, first_name: other.user.first_name, comment: 'I have two'},
  });
  expect(await newsOf(other)).toMatchObject([
    {type: 'author_comment_on_opportunity', mobile_data: {...about, first_name: 'Mara'}},
  ]);
});

test('a member is notified once of a connection request, and its sender once when it is accepted', async () => {
  const [owner, other] = [await server.signIn(), await server.signIn('new')];
  const ask = () => other.post('network/connections', {user_id: owner.id});
  const {connection_id} = (await ask()).body.network.connection_data;
  // Asking again while the first request is waiting is a conflict.
  expect((await ask()).status).toBe(409);
  const [asked, next] = await newsOf(owner);
  expect(asked).toMatchObject({type: 'network_connection_request', mobile_data: {user_id: other.id}});
  // If the repeated request had notified the owner as well, the next entry would have the same
  // type.
  expect(next.type).not.toBe(asked.type);

  const answer = (connection_action: string) => owner.put(`network/connections/${connection_id}`, {connection_action});
  // Ignoring a request must stay unnoticed by its sender, and must not prevent accepting it later.
  await answer('ignore');
  expect(await newsOf(other)).toEqual([]);
  await answer('approve');
  // Accepting twice checks that the sender still gets a single notification, since the match below
  // allows exactly one.
  await answer('approve');
  expect(await newsOf(other)).toMatchObject([
    {type: 'network_connection_approval', mobile_data: {user_id: owner.id, full_name: 'Mara Lind'}},
  ]);
});

test('only the member who was asked can accept a connection request', async () => {
  const {get, put, post} = await server.signIn();
  // The seed data already holds a request from this member that waits for the owner's answer.
  const asked = communityId('Saoirse Quill');
  const {connection_data} = (await get(`network/user/${asked}`)).body.network;
  expect(connection_data.connection_status).toBe('needs_response');
  const response = await put(`network/connections/${connection_data.connection_id}`, {connection_action: 'approve'});
  expect(response.body.network.connection_data.connection_status).toBe('connected');

  const sent = await post('network/connections', {user_id: communityId('Hugo Stern')});
  const {connection_id} = sent.body.network.connection_data;
  // The sender can't accept their own request. The answer is 404 and not 403, as if there were no
  // such request for them to answer.
  expect((await put(`network/connections/${connection_id}`, {connection_action: 'approve'})).status).toBe(404);
});

test('a business that changes its name and color has the new ones in the community, too', async () => {
  const fresh = await server.signIn('new');
  await fresh.put(`companies/${fresh.user.company._id}`, {company_name: 'Noor Pictures', brand_color: '#112233'});
  // Read through another member's account, to show that the change reaches others and not just the
  // business itself. The profession wasn't sent and has to stay.
  expect((await (await server.signIn()).get(`network/user/${fresh.id}`)).body.network).toMatchObject({
    company_name: 'Noor Pictures',
    company_type_name: 'Videography',
    company_brand_color: '#112233',
  });
});

test('people with the link of a profile or post can read it without signing in, but see nothing private', async () => {
  const owner = await server.signIn();
  // Uses plain `fetch` and not a signed-in client, so the pages are read as a stranger would read
  // them.
  const read = async (url: string) => {
    const response = await fetch(url);
    return {status: response.status, text: await response.text()};
  };
  // The tags check that text from members is escaped in the page, and the line break that each
  // line becomes a paragraph of its own.
  await server.set('user', ids.owner, {network: {company_name: 'Juniper <b>Lane</b>', about: 'Quiet\nand calm'}});
  const {network} = (await owner.get(`network/user/${ids.owner}`)).body;
  const profile = await read(network.public_profile_url);
  expect(profile.status).toBe(200);
  expect(profile.text).toContain('<h1>Mara Lind</h1><p>Juniper &lt;b&gt;Lane&lt;/b&gt;</p><p>Quiet</p><p>and calm</p>');

  const sent = {
    looking_for: 'A ladder',
    location: 'Napa',
    event_date: '2030-05-01',
    description: `${server.url}/plan`,
  };
  // The budget is kept out of `sent`, because it belongs to what the public page must not show.
  const {body: post} = await owner.post('network/referrals', {...sent, max_budget: 800});
  await owner.post(`network/referrals/${post._id}/comment`, {comment_body: 'Until Friday'});
  const {text} = await read(post.public_referral_url);
  for (const told of ['A ladder', 'Napa', 'Wednesday, May 1, 2030', sent.description, 'By Mara Lind, Juniper']) {
    expect(text).toContain(told);
  }
  // Both pages are searched at once for the budget, the reply and the owner's email address.
  for (const kept of ['800', 'Until Friday', owner.user.email]) expect(profile.text + text).not.toContain(kept);

  // A user who isn't in the community, and ids that don't exist.
  for (const path of [`members/${ids.admin}`, 'members/x', 'posts/x']) {
    const gone = await read(`${server.url}/${path}`);
    // The path is part of the comparison only so that a failure shows which page it was.
    expect([path, gone.status, gone.text.includes('is no longer available')]).toEqual([path, 404, true]);
  }
});
