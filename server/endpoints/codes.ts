import {HttpError} from '../http/HttpError';
import {send} from '../records/outbox';
import type {User} from '../records/users';
import type {ServerState} from '../ServerState';
import type {Records} from '../storage/Records';

/** This server sends no real messages, so all codes are this one. */
const CODE = '123456';

type Channel = 'sms' | 'call' | 'email';

/** `subject` says what the code is for. It is the subject of an email, and the start of each message. */
export function sendCode(records: Records, user: User, channel: Channel, subject = 'Your Quillnest code') {
  const to = channel === 'email' ? user.email : (user.phone_number_for_two_factor_auth ?? '');
  send(records, {channel, to, subject, body: `${subject} is ${CODE}.`});
  return {};
}

export function checkCode({failedAttempts}: ServerState, {_id}: User, code: string) {
  failedAttempts.check(`code ${_id}`, 'QNTwoFactorAuthDosError', 403);
  if (code !== CODE) {
    failedAttempts.addWrong(`code ${_id}`);
    throw new HttpError(403, 'QNTwoFactorAuthError', 'This code is incorrect.');
  }
  failedAttempts.forget(`code ${_id}`);
}
