import {day, dayOf} from '../days';
import {newId} from '../storage/ids';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {money} from './money';
import type {Payment} from './payments';

type AttachedFile = {_id: string; title: string; url?: string};

/** What a real server would send by email, text message, phone call or push message. This one only stores it. */
export type OutboxMessage = Entry & {
  channel: 'email' | 'sms' | 'call' | 'push';
  to: string;
  subject?: string;
  body: string;
  sent_at: string;
  /** Only emails have these: the URLs of images, the names of files, and an attached smart file or classic file. */
  images?: string[];
  files?: string[];
  attached_file?: AttachedFile;
};

export const outbox = kind<OutboxMessage>('mail');

export const send = (records: Records, mail: Omit<OutboxMessage, '_id' | 'sent_at'>) =>
  records.put(outbox, {_id: newId(), sent_at: new Date().toISOString(), ...mail});

/** "is due Mar 5, 2027" */
function dueInWords(due_date: string | null) {
  if (!due_date) return 'has no due date yet';
  // A day is read as midnight in UTC, which is the day before in the time zones of the United States.
  const date = new Date(dayOf(due_date)).toLocaleDateString('en-US', {dateStyle: 'medium', timeZone: 'UTC'});
  return `${due_date < day(0) ? 'was' : 'is'} due ${date}`;
}

export const reminderOf = (
  {amount, due_date}: Pick<Payment, 'amount' | 'due_date'>,
  company_name: string,
  attached_file: AttachedFile,
) => ({
  subject: `Payment reminder: ${attached_file.title}`,
  body: `Your payment of ${money(amount)} to ${company_name} for “${attached_file.title}” ${dueInWords(due_date)}. To pay, open the attached file.`,
  attached_file,
});
