/*
 * Checks how the tracking entries of an email become what the member sees: who opened it, whether
 * it bounced, and in which order recipients are listed. The people and the feed item are put
 * straight into the model's managers, and FeedController reads them from there, so no server is
 * needed. The registry is cleared before each test, because the managers are shared.
 */
import {beforeEach, describe, expect, test} from 'vitest';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {NonRealmFeedItemManager} from '@/model/entities/NonRealmFeedItemManager';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {rootStore} from '@/stores/rootStore';
import {FeedController} from './FeedController';

beforeEach(() => {
  NonRealmModelRegistry.instance.clearAll();
  // These two ids decide the roles below: 'me' is the sender, and whoever shares the company
  // 'ours' is a colleague.
  rootStore.userStore.setUserId('me');
  rootStore.userStore.setCompanyId('ours');
  const people = [
    {_id: 'me', company: {_id: 'ours'}},
    {_id: 'colleague', company: {_id: 'ours'}},
    {_id: 'vendor', company: {_id: 'theirs'}},
    {_id: 'client', system_user_type: 'client'},
  ];
  for (const person of people) NonRealmUserManager.instance.createOrUpdateEntityNew(undefined, person);
});

/**
 * Stores one email sent by 'me' with the given tracking entries and returns its status. The id is
 * the same in each call.
 */
function seenStatus(feed_tracking: object[]) {
  const item = {_id: 'email', type: 'workspace_email', sender_id: 'me', feed_tracking};
  NonRealmFeedItemManager.instance.createOrUpdateEntityNew(undefined, item);
  return FeedController.getSeenStatus('email');
}
const view = (to_user_id: string, viewed: string) => ({to_user_id, viewed});
const bounce = (to_user_id: string) => ({to_user_id, bounced_on: '1'});

describe('whether an email was opened', () => {
  // A view outweighs a bounce of the same person, in either order, but not that of another one:
  // the client's bounce still counts when only the vendor has a view. Views by the same person at
  // the same time count once, so '2' and '2' give 1, while '2' and '3' give 2. The sender and
  // unknown people don't count.
  test.each([
    {what: 'nothing', tracking: [], seen: 0, hasBounced: false},
    {what: 'a bounce, then a view', tracking: [bounce('client'), view('client', '2')], seen: 1, hasBounced: false},
    {what: 'a view, then a bounce', tracking: [view('client', '2'), bounce('client')], seen: 1, hasBounced: false},
    {what: 'one view reported twice', tracking: [view('client', '2'), view('client', '2')], seen: 1, hasBounced: false},
    {what: 'two views', tracking: [view('client', '2'), view('client', '3')], seen: 2, hasBounced: false},
    {what: 'the sender and a stranger', tracking: [view('me', '2'), view('who', '2')], seen: 0, hasBounced: false},
    {what: 'a bounce', tracking: [bounce('client'), view('vendor', '2')], seen: 1, hasBounced: true},
  ])('after $what', ({tracking, seen, hasBounced}) => {
    expect(seenStatus(tracking)).toMatchObject({isSeen: seen > 0, numberOfSeen: seen, hasBounced});
  });

  test('clients are listed first, then colleagues', () => {
    // The views are given in the reverse of the expected order, so the result can't come from the
    // input order or the times.
    const {seenUsers} = seenStatus([view('vendor', '1'), view('colleague', '2'), view('client', '3')]);
    expect(seenUsers.map(({user}) => user.id)).toEqual(['client', 'colleague', 'vendor']);
  });
});

test("recipients who didn't get the email are listed first", () => {
  const emailTracking = (['sent', 'bounced', 'viewed', 'failed'] as const).map(status => ({
    recipientName: status,
    status,
    date: '',
  }));
  const rows = FeedController.getEmailDeliverabilityStatusList({emailTracking});
  // Within both groups the input order stays: bounced came before failed, and sent before viewed.
  expect(rows.map(({status}) => status)).toEqual(['bounced', 'failed', 'sent', 'viewed']);
  expect(FeedController.getEmailDeliverabilityStatus('not there')).toEqual([]);
});
