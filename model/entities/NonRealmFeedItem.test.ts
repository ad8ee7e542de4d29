import {beforeEach, describe, expect, test, vi} from 'vitest';
import {FEED_ACTIVITY_ITEMS} from '@/constants/FEED_ACTIVITY_ITEMS';
import {FirebaseController} from '@/core/FirebaseController';
import {Log} from '@/core/Log';
import {NonRealmModelRegistry} from './base/NonRealmModelRegistry';
import type {RawRecord} from './base/RawRecord';
import type {NonRealmFeed} from './NonRealmFeed';
import type {NonRealmFeedItem} from './NonRealmFeedItem';
import {NonRealmFeedItemManager} from './NonRealmFeedItemManager';
import {NonRealmFeedManager} from './NonRealmFeedManager';
import {NonRealmWorkspaceManager} from './NonRealmWorkspaceManager';

const upsert = (raw: RawRecord) =>
  NonRealmFeedItemManager.instance.createOrUpdateEntityNew(undefined, {_id: 'i1', ...raw}) as NonRealmFeedItem;
const activity = (object_type: string, action_type: string, data: object = {}) =>
  upsert({type: 'activity', data: {object_type, action_type, ...data}});
const log = vi.spyOn(Log, 'log');

beforeEach(() => {
  NonRealmModelRegistry.instance.clearAll();
  log.mockClear();
});

describe('an activity', () => {
  test('keeps the values for its text, as texts and in their order', () => {
    const item = activity('flow', 'flow_completed', {
      on_object_id: 'f1',
      title: '',
      recompleted: true,
      user: {_id: 'u1', full_name: 'Priya Nair'},
    });
    expect(item.activityParams?.map(({key, value}) => `${key}=${value}`)).toEqual([
      'flowId=f1',
      'title=',
      'recompleted=true',
      'userId=u1',
      'userFullName=Priya Nair',
    ]);
    expect(item.getActivityParam('userFullName')).toBe('Priya Nair');
  });

  test.each([
    {kind: ['payment', 'paid'], data: {payment: {tip_paid: 0, amount: null}}, told: {tip: '0'}},
    {kind: ['flow', 'paid'], data: {payment: {tip_paid: 5}}, told: {gratuity: '5'}},
    {
      kind: ['flow', 'flow_countersign_ready'],
      data: {missing_member_sign_data: ['a', 'b']},
      told: {missingMemberSignData: ['a', 'b']},
    },
    {
      kind: ['calendar_item', 'meeting_updated'],
      data: {calendar_item: {_id: 'm1', all_day: false}, performing_user_name: 'Mara'},
      told: {id: 'm1', allDay: 'false', userFullName: 'Mara'},
    },
  ])('of the type $kind has the values $told', ({kind: [object, action], data, told}) => {
    expect(activity(object, action, data).activityParamsToHash()).toEqual(told);
  });

  test('without a text in the app is rejected and logged', () => {
    expect(activity('payment', 'sent')).toBeUndefined();
    expect(log).toHaveBeenLastCalledWith('Error: Invalid activity data (2)', 'payment', 'sent', 'i1');
    expect(upsert({type: 'activity'})).toBeUndefined();
    expect(log).toHaveBeenLastCalledWith('Error: Invalid activity data', undefined, undefined, 'i1');
  });

  test('has texts for 32 types', () => {
    expect(Object.values(FEED_ACTIVITY_ITEMS).flatMap(actions => Object.keys(actions ?? {}))).toHaveLength(32);
  });

  test('of another type has no values', () => {
    const report = vi.spyOn(FirebaseController, 'firebaseRecordError');
    const item = upsert({type: 'workspace_email', data: {subject: 'Hi'}});
    expect([item.getActivityParam('x'), item.activityParamsToHash()]).toEqual([undefined, {}]);
    expect(report).toHaveBeenCalledWith('FeedItem getActivityParam is not here');
  });
});

test('a message keeps the fields that are missing in a later response', () => {
  const item = upsert({
    type: 'workspace_email',
    type_cd: 0,
    created_at: '2030-01-02T10:00:00Z',
    origin_date: '2030-01-01T10:00:00Z',
    data: {subject: 'Hi', html_body: '<p>Hi</p>', is_bulk_email: 'yes', email_type_cd: 2},
  });
  upsert({seen_at: '2030-01-03T10:00:00Z', data: {subject: ''}});
  expect(item).toMatchObject({
    subject: 'Hi',
    isBulkEmail: false,
    sentOn: new Date('2030-01-01T10:00:00Z'),
    seenAt: new Date('2030-01-03T10:00:00Z'),
  });
  expect(item.isQNGenerated()).toBe(true);
});

test('only an inquiry has answers, and only an email with a smart file has its id', () => {
  const data = {_id: 'f1', title: 'Offer', status: 'sent', full_name: 'Ada'};
  const inquiry = upsert({type: 'new_inquiry', data});
  expect([inquiry.inquiryData?.fullName, inquiry.flowId]).toEqual(['Ada', undefined]);
  const email = upsert({_id: 'i2', type: 'workspace_flow_email', data});
  expect([email.inquiryData, email.flowId, email.title, email.status]).toEqual([undefined, 'f1', 'Offer', 'sent']);
});

describe('attachments', () => {
  const classic = {_id: 'c1', file_type: 'invoice', file_title: 'Invoice'};
  const flowGetter = (id: string) => (id === 'f1' ? {title: 'Offer', thumbnailImage: null} : null);

  test.each([
    {type: 'workspace_file_email', data: {workspace_files: [], workspace_file: classic}, first: 'qnFile c1'},
    {type: 'workspace_flow_email', data: {_id: 'f1', workspace_files: [classic]}, first: 'qnFile c1'},
    {type: 'workspace_flow_email', data: {_id: 'f1'}, first: 'flow f1'},
    {type: 'workspace_flow_email', data: {_id: 'gone'}, first: undefined},
  ])('of $data begin with $first, followed by files and images', ({type, data, first}) => {
    const item = upsert({
      type,
      data: {...data, files: [{_id: 'a', name: 'Plan'}, {name: 'no id'}], images: [{_id: 'p', url: 'https://x/p.jpg'}]},
    });
    const attached = item.getItemsArray({size: 40, flowGetter}).map(entry => `${entry.type} ${entry.data.id}`);
    expect(attached).toEqual([first, 'file a', 'image p'].filter(Boolean));
  });

  test('have the ids of their message and project', () => {
    NonRealmWorkspaceManager.instance.createOrUpdateEntityNew(undefined, {
      _id: 'p1',
      feed: {_id: 'feed', feed_items: [{_id: 'i1', data: {files: [{_id: 'a', name: 'Plan', file_type: 'pdf'}]}}]},
    });
    const [file] = NonRealmFeedItemManager.instance.getById('i1')?.files ?? [];
    expect(file).toMatchObject({feedItemId: 'i1', workspaceId: 'p1'});
    expect(file.fullFileName()).toBe('Plan.pdf');
  });
});

test('a feed keeps its items until a response has others, and leaves out those that cannot be shown', () => {
  const feed = (raw: RawRecord) =>
    NonRealmFeedManager.instance.createOrUpdateEntityNew(undefined, {_id: 'feed', ...raw}) as NonRealmFeed;
  const items = () => feed({}).items?.map(({id}) => id);
  feed({feed_items: [{_id: 'b'}, {type: 'feed_message'}, {_id: 'x', type: 'activity', data: {}}, {_id: 'a'}]});
  expect(items()).toEqual(['b', 'a']);
  feed({feed_items: []});
  expect(items()).toEqual([]);
});

test('an email is no longer scheduled after it was sent', () => {
  expect(upsert({type: 'workspace_email', scheduled_for: '2100-01-01T10:00:00.000Z'}).scheduledFor).toBeDefined();
  expect(upsert({type: 'workspace_email'}).scheduledFor).toBeUndefined();
});
