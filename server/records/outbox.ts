import {newId} from '../storage/ids';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import type {Payment} from './payments';

/** The outbox: what the service would have sent by e-mail, text message or telephone call. */
export type OutboxMessage = Entry & {
  channel: 'email' | 'sms' | 'call' | 'push';
  to: string;
  subject?: string;
  body: string;
  sent_at: string;
  /** Only of letters: addresses of pictures, names of files, and the member's own file. */
  images?: string[];
  files?: string[];
  attached_file?: {_id: string; title: string; url?: string};
};

export const outbox = kind<OutboxMessage>('mail');

export const send = (records: Records, mail: Omit<OutboxMessage, '_id' | 'sent_at'>) =>
  records.put(outbox, {_id: newId(), sent_at: new Date().toISOString(), ...mail});

/** What a client reads who still owes a payment. */
export const reminderOf = ({amount, due_date}: Pick<Payment, 'amount' | 'due_date'>, title: string) => ({
  subject: `Payment reminder: ${title}`,
  body: `A payment of $${amount} for "${title}" is ${due_date ? `due on ${due_date}` : 'still open'}.`,
});
