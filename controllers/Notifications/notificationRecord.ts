import {parseDate} from '@/core/date/parseDate';
import {isRecord} from '@/core/isRecord';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';

type Raw = Record<string, unknown>;

export interface NonRealmNotification {
  readonly id: string;
  readonly createdAt?: Date;
  /** One of `NotificationTypes`, or a newer type that this version of the app doesn't know. */
  readonly type?: string;
  readonly seenAt?: Date;
  /** Absent means unread. */
  readonly isSeen?: boolean;
  readonly message?: string;
  /** The data for the notification's text, and for the screen that a tap opens. */
  readonly dataProps: Raw;
}

const dateFrom = (value: unknown) => (typeof value === 'string' ? parseDate(value) : undefined);
const textFrom = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

function recordFrom(raw: Raw): NonRealmNotification {
  // The notification's own id must not get into `data`: there, `id` is the id of the meeting that the notification is
  // about.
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
export function updateNotificationDataFromRawData(raw: Raw | readonly Raw[]) {
  return Array.isArray(raw) ? raw.map(recordFrom) : recordFrom(raw as Raw);
}
