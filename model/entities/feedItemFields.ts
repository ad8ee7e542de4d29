/*
 * Defines how an item of a project's feed, such as an email or an activity, is filled from a
 * server record. Much of the content sits in the nested `data` object, from which single values
 * are lifted into fields of their own. Tracking entries and recipients are wrapped in their own
 * classes, and images go through a manager.
 */
import {parseDate} from '@/core/date/parseDate';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {activityMappings, activityParamsOf} from './activityOf';
import {always, derived, many, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import type {NonRealmCoverImage} from './NonRealmCoverImage';
import {NonRealmCoverImageManager} from './NonRealmCoverImageManager';
import {NonRealmFeedEmailRecipient} from './NonRealmFeedEmailRecipient';
import {NonRealmFeedTracking} from './NonRealmFeedTracking';
import type {NonRealmFileAttachment} from './NonRealmFileAttachment';
import {StringObject} from './StringObject';

/**
 * An entry of `emailTracking` with camelCase keys. `date` stays a text here, unlike `seenAt` and
 * `originDate`, which are parsed.
 */
type Delivery = {recipientName: string; status: 'failed' | 'bounced' | 'viewed' | 'sent'; error?: string; date: string};

/**
 * An empty array is truthy in JavaScript, so it takes a check of the length to tell an empty list
 * from a filled one.
 */
const isFilled = (list: unknown[]) => list.length > 0;

export const feedItemFields = {
  id: always<string>(),
  createdAt: always<string>(),
  type: whenTruthy<string>(),
  typeCd: whenTruthy<number>(),
  senderId: whenTruthy<string>(),
  seenAt: whenTruthy({as: parseDate}),
  originDate: whenTruthy({as: parseDate}),
  scheduledFor: always({as: (text?: string) => (text ? parseDate(text) : undefined)}),

  subject: whenTruthy<string>({from: 'data.subject'}),
  htmlBody: whenTruthy<string>({from: 'data.htmlBody'}),
  plainText: whenTruthy<string>({from: 'data.plainText'}),
  /** How deeply the HTML tags of the body are nested. */
  htmlBodyTreeHeight: whenTruthy<number>({from: 'data.htmlBodyTreeHeight'}),
  images: many<NonRealmCoverImage>(() => NonRealmCoverImageManager.instance, {from: 'data.images'}),
  files: derived<NonRealmFileAttachment[]>(),
  preferredVendorIds: whenTruthy({
    from: 'data.preferredVendorIds',
    // `map` also passes the index and the list, so a second parameter of `createEntity` would
    // receive the index.
    as: (ids: string[]) => ids.map(StringObject.createEntity),
  }),
  isBulkEmail: whenTruthy({from: 'data.isBulkEmail', as: (value: unknown) => value === true}),
  systemGenerated: whenTruthy<boolean>({from: 'data.systemGenerated'}),
  emailTypeCd: whenTruthy<number>({from: 'data.emailTypeCd'}),
  /** The service that has sent the email, such as "gmail" for the member's own mailbox. */
  itemOrigin: whenTruthy<string>(),

  /** The classic file that was sent with an email. */
  workspaceId: derived<string>(),
  workspaceFileId: derived<string>(),
  workspaceFileType: derived<string>(),
  workspaceFileTitle: derived<string>(),
  /** The smart file that was sent with an email. */
  flowId: derived<string>(),
  title: derived<string>(),
  status: derived<string>(),

  activityActionType: whenTruthy<string>({from: 'data.actionType'}),
  activityObjectType: whenTruthy<string>({from: 'data.objectType'}),
  activityObjectId: whenTruthy<string>({from: 'data.onObjectId'}),
  activityParams: whenTruthy({
    from: 'data',
    // Activity parameters are only built from data for which `activityMappings` finds something.
    // Other items, such as plain emails, have a `data` object too.
    only: (data: RawRecord) => Boolean(activityMappings(data)),
    as: activityParamsOf,
  }),

  feedTracking: whenTruthy({
    only: isFilled,
    // Makes new objects from the raw records without a manager, so an entry that is sent again
    // becomes another instance.
    as: (sent: RawRecord[]) => sent.map(tracking => new NonRealmFeedTracking(tracking)),
  }),
  emailTracking: whenTruthy({only: isFilled, as: toCamelCaseKeys<Delivery[]>}),
  feedEmailRecipients: whenTruthy({
    // There is no `isFilled` condition here, and an empty list maps to an empty list.
    as: (sent: RawRecord[]) => sent.map(recipient => new NonRealmFeedEmailRecipient(recipient)),
  }),
  data: whenTruthy({as: toCamelCaseKeys<Record<string, unknown>>}),
};
