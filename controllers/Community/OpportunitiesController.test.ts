/*
 * Drives the controller against a test server that can delay, fail or drop the next request to a
 * path. The tests check what the member ends up with: the stored posts, the notices shown and the
 * requests the server received. Much of it concerns lost responses and repeated taps, where a
 * post, reply or like must count once.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {formDrafts} from '@/core/formDrafts';
import {OpportunitiesManager} from '@/model/entities/OpportunitiesManager';
import {serverWithMember, watchNotices} from '@/model/testing';
import {chooseLike} from './chooseLike';
import {OpportunitiesController as controller} from './OpportunitiesController';
import {postDraftName} from './savePost';

const server = serverWithMember();
const notices = watchNotices();
// Runs after failed tests too, so neither old notices nor fake timers leak into the next test.
afterEach(() => {
  notices.clear();
  vi.useRealTimers();
});

/**
 * Asks the server each time, so the counts below reflect what it has stored and not just what the
 * app believes.
 */
const mine = async () => (await controller.getOpportunities(1))?.map(({entity}) => entity) ?? [];
/**
 * `data` is spread last, so a test can replace the default headline and vendor types.
 */
const create = (data: object) =>
  controller.handleCommunityEvent({
    type: EVENT.COMMUNITY._CREATE_ISO,
    data: {lookingFor: 'A cellist', vendorTypes: ['musician'], ...data},
  });
/**
 * Takes the newest matching request, since earlier ones may have gone to the same path.
 */
const bodyOf = async (path: string) => (await server.requests()).findLast(request => request.path.includes(path))?.body;

test('a post contains its replies and the members who wrote them', async () => {
  const [post] = await mine();
  expect(post.comments).toHaveLength(3);
  expect(post.commenters().map(({network}) => network?.fullName)).toContain('Wren Halloran');
  expect(post.commenters(true, false)).toHaveLength(2);
  expect([post.minBudget, post.maxBudget, post.isOppActive()]).toEqual([400, 800, true]);

  // Loading the likes updates the post with a partial record. Vendor types and replies have to
  // survive that, while `reported` is expected to be false again.
  const types = post.getVendorTypes();
  post.updateReported(true);
  await controller.getOpportunityLikes(post.id);
  expect(post.likesCount).toBe(2);
  expect([post.getVendorTypes(), post.comments.length, post.reported]).toEqual([types, 3, false]);
});

// A minimum of 0 has to be sent although it is falsy, "All Locations" turns into `dist_type:
// 'anywhere'`, and a maximum without a minimum is left out.
test.each([
  {given: {min: 0, max: 100, location: 'Austin, TX'}, sent: {min_budget: 0, max_budget: 100}, not: 'dist_type'},
  {given: {min: 5000, location: 'All Locations'}, sent: {min_budget: 5000, dist_type: 'anywhere'}, not: 'max_budget'},
  {given: {max: 100}, sent: {looking_for: 'A cellist'}, not: 'max_budget'},
])('a new post with $given sends $sent', async ({given, sent, not}) => {
  await create(given);
  const body = await bodyOf('referrals');
  expect(body).toMatchObject(sent);
  expect(body).not.toHaveProperty(not);
  expect(notices.texts()).toEqual(['Posting opportunity...', 'New opportunity created']);
});

test('the draft of a post is kept until the post is saved, and a retry creates one post', async () => {
  const isKept = () => formDrafts.read(postDraftName()) !== undefined;
  const write = (lookingFor: string) =>
    formDrafts.keepEntries(postDraftName(), {}, {lookingFor, moreDetails: {description: ''}});
  // The trailing space is deliberate: the draft must still be recognized as the post "A cellist"
  // and be removed once that is saved.
  write('A cellist ');
  await server.failNext('network/referrals', 400);
  await create({description: ''});
  expect(notices.texts().at(-1)).toBe('Failed creating opportunity');
  expect(isKept()).toBe(true);

  notices.retry();
  // `retry` is not awaited, so the test waits for the final notice.
  await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('New opportunity created'));
  expect(isKept()).toBe(false);
  expect((await mine()).filter(({lookingFor}) => lookingFor === 'A cellist')).toHaveLength(1);

  // This draft has a different text from the post being saved, so saving that post must not delete
  // it.
  write('The next one, begun while the first was on its way');
  await create({description: ''});
  expect(isKept()).toBe(true);
});

test('a post that is sent twice at the same time is created once', async () => {
  // The delay keeps the first request open while the second call begins.
  await server.delayNext('network/referrals', 100);
  await Promise.all([create({description: ''}), create({description: ''})]);
  expect((await mine()).filter(({lookingFor}) => lookingFor === 'A cellist')).toHaveLength(1);
});

/**
 * Longitude comes first in `coordinates`: -97.74 could not be a latitude. The server already holds
 * an older post with this headline, so the headline alone can't identify the new one.
 */
const FILM = {
  lookingFor: 'A second photographer for Saturday',
  vendorTypes: ['photographer'],
  description: 'Who brings film?',
  location: 'Austin, TX',
  coordinates: [-97.74, 30.27],
  opportunityType: 'paid_opportunity',
  min: 0,
  max: 100,
};

// With 'afterwards' the server has handled the request and just the answer is missing, so no retry
// is needed. With `true` the request itself is lost, and one retry creates the post.
test.each([
  {lost: 'response', drop: 'afterwards' as const, retries: 0, post: FILM},
  {
    lost: 'response',
    drop: 'afterwards' as const,
    retries: 0,
    post: {...FILM, location: 'All Locations', description: ''},
  },
  {lost: 'request', drop: true, retries: 1, post: FILM},
])(
  'a post whose $lost got lost is created once, also if an older post has the same headline',
  async ({drop, retries, post}) => {
    await server.dropNext('network/referrals', {drop});
    await create(post);
    for (let retry = 0; retry < retries; retry++) notices.retry();
    await vi.waitFor(() => expect(notices.texts().at(-1)).toBe('New opportunity created'));
    const alike = (await mine()).filter(({lookingFor}) => lookingFor === post.lookingFor);
    // Exactly two posts may share the headline: the new one first, then the older one, known by
    // "Ten hours".
    expect(alike.map(({description}) => description)).toEqual([post.description, expect.stringContaining('Ten hours')]);
  },
);

test('a reply whose response got lost is posted once, even if the member sends it again', async () => {
  const [post] = await mine();
  const before = post.comments.length;
  await server.dropNext(`network/referrals/${post.id}/comment`, {drop: 'afterwards'});
  // The lookup after the lost response fails as well, so the first call can't tell whether the
  // reply was posted and has to reject.
  await server.dropNext(`network/opportunity/${post.id}`);
  await expect(controller.postCommentOnIso(post, 'Me, please')).rejects.toBeDefined();
  await controller.postCommentOnIso(post, 'Me, please');
  // The second call found the reply from the first attempt instead of posting another.
  expect(post.comments).toHaveLength(before + 1);
  await controller.postCommentOnIso(post, 'Me, please'); // the member sends the same text again on purpose
  expect(post.comments).toHaveLength(before + 2);
});

test('after two quick taps on the heart, the last one counts, also if the first request is slow', async () => {
  const [post] = await mine();
  const {isLiked = false, likesCount} = post;
  await server.delayNext(`network/opportunity/${post.id}/like`, 200);
  // The first tap is slow and the second one reverses it, so the heart must end as it began.
  await Promise.all([chooseLike(post.id, !isLiked), chooseLike(post.id, isLiked)]);
  await controller.fetchISO(post.id);
  expect([post.isLiked, post.likesCount]).toEqual([isLiked, likesCount]);

  await server.failNext(`network/opportunity/${post.id}/like`);
  const choice = chooseLike(post.id, !isLiked);
  // Checked before the request ends: the heart changes at once, and the failure then takes it
  // back.
  expect(post.isLiked).toBe(!isLiked);
  await choice;
  expect([post.isLiked, post.likesCount]).toEqual([isLiked, likesCount]);
});

test('visible posts are reported once to the server', async () => {
  const [first, second] = (await controller.getOpportunities(0)) ?? [];
  // Fakes just these two timer functions, so everything else that depends on time keeps working.
  vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout']});
  controller.watchedOpp(first.entity.id);
  controller.watchedOpp(second.entity.id);
  // The repeated id and the unknown one below must both be absent from the report.
  controller.watchedOpp(first.entity.id);
  controller.watchedOpp('unknown');
  vi.advanceTimersByTime(3000);
  // `waitFor` polls with timers, so the real ones have to be back by now.
  vi.useRealTimers();

  await vi.waitFor(async () =>
    expect(await bodyOf('opportunity/view')).toMatchObject({
      ids: [first.entity.id, second.entity.id],
      status: 'viewed',
    }),
  );
  expect(OpportunitiesManager.instance.getById(first.entity.id)).toBe(first.entity);
});
