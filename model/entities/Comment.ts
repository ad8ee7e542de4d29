/*
 * Defines the fields of a reply and how each is read from a raw record.
 */
import {parseDate} from '@/core/date/parseDate';
import {entityWith} from './base/entityWith';
import {always, whenNotNull, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';

/** A reply to a post. */
export class Comment extends entityWith({
  id: always<string>(),
  createdAt: whenTruthy({as: parseDate}),
  htmlBody: whenNotNull<string>({from: 'data.htmlBody'}),
  senderId: whenTruthy<string>(),
}) {
  /**
   * The nested `sender.id` only fills a gap: a `senderId` that is already set stays.
   */
  protected derive(raw: RawRecord) {
    this.senderId ??= readRaw(raw, 'sender.id');
  }
}
