import {type NotificationData, recordOf, textOf} from '@/controllers/Notifications/notificationData';
import {isRecord} from '@/core/isRecord';
import {toCamelCase} from '@/core/toCamelCase';
import type {PushMessage} from '@/platform/notifications/types';

export interface Push {
  type: string;
  data: NotificationData;
  text: string;
  /** Whether the member has tapped the message, or the message arrived while the app was in the background. */
  isOpened: boolean;
}

/** These fields contain texts that people have written. They must not be parsed, even if they look like JSON. */
const WRITTEN = new Set([
  'msgText',
  'message',
  'title',
  'fullName',
  'firstName',
  'clientName',
  'flowTitle',
  'fileTitle',
  'projectName',
]);

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const saysSomething = (alert: unknown) => isRecord(alert) && !!textOf(alert, 'body', 'title');

function decodeValue(key: string, value: unknown): unknown {
  if (isRecord(value)) return decode(value);
  if (typeof value !== 'string' || WRITTEN.has(toCamelCase(key)) || !/[{[]/.test(value)) return value;
  const decoded = parse(value);
  if (key === '_alert' && !saysSomething(decoded)) return value;
  return isRecord(decoded) ? decode(decoded) : decoded;
}

/** Push messages contain only texts. Objects and lists in them are JSON. */
const decode = (data: NotificationData): NotificationData =>
  Object.fromEntries(Object.entries(data).map(([key, value]) => [key, decodeValue(key, value)]));

export function parsePush({data: sent, body, title}: PushMessage, isOpened: boolean): Push {
  const data = decode(sent);
  const text = textOf(data, '_alert') || textOf(recordOf(data._alert), 'body', 'title') || body || title || '';
  return {type: textOf(data, 'notification_type'), data, text, isOpened};
}
