import {parseDate} from '@/core/date/parseDate';
import {isRecord} from '@/core/isRecord';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';

type Raw = Record<string, unknown>;

/** What has happened, as the notifications tab holds it. */
export interface NonRealmNotification {
  readonly id: string;
  readonly createdAt?: Date;
  /** One of `NotificationTypes`, or one that this app does not know. */
  readonly type?: string;
  readonly seenAt?: Date;
  /** Absent means unread. */
  readonly isSeen?: boolean;
  readonly message?: string;
  /** What the kind of the notification needs for its text and its press. */
  readonly dataProps: Raw;
}

const dateFrom = (value: unknown) => (typeof value === 'string' ? parseDate(value) : undefined);
const textFrom = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

function recordFrom(raw: Raw): NonRealmNotification {
  // In the data, an id is that of what has happened.
  const {id, mobileData, ...data} = toCamelCaseKeys<Raw>(raw);
  const isFromList = isRecord(mobileData);
  return {
    id: String(id ?? ''),
    createdAt: dateFrom(data.createdAt),
    type: textFrom(data.type),
    seenAt: dateFrom(data.seenAt),
    isSeen: (data.seen ?? data.isSeen ?? undefined) as boolean | undefined,
    message: isFromList ? (textFrom(mobileData.message) ?? textFrom(data.message)) : textFrom(data.title),
    dataProps: isFromList ? mobileData : data,
  };
}

export function updateNotificationDataFromRawData(raw: Raw): NonRealmNotification;
export function updateNotificationDataFromRawData(raw: readonly Raw[]): NonRealmNotification[];
/** Makes records of what the list of the server, or a push message, tells. */
export function updateNotificationDataFromRawData(raw: Raw | readonly Raw[]) {
  return Array.isArray(raw) ? raw.map(recordFrom) : recordFrom(raw as Raw);
}
