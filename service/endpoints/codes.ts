/*
 * Hands a fixed code to a person by text, call or e-mail and later compares it with what they
 * type. Wrong answers are noted per person under one key in the service's guesses, and a right
 * answer clears that key.
 */
import {Refusal} from '../http/Refusal';
import {send} from '../records/mails';
import type {User} from '../records/users';
import type {Service} from '../Service';
import type {Records} from '../storage/Records';

/** Nothing leaves this machine, so every code is the one that the demo names. */
const CODE = '123456';

export function sendCode(records: Records, user: User, channel: 'sms' | 'call' | 'email') {
  const to = channel === 'email' ? user.email : (user.phone_number_for_two_factor_auth ?? '');
  send(records, {channel, to, subject: 'Your Quillnest code', body: `Your code is ${CODE}`});
  return {};
}

export function checkCode({guesses}: Service, {_id}: User, code: string) {
  // Runs before the comparison, so whatever it refuses is refused for the right code as well.
  guesses.check(`code ${_id}`, 'QNTwoFactorAuthDosError', 403);
  if (code !== CODE) {
    guesses.addWrong(`code ${_id}`);
    throw new Refusal(403, 'QNTwoFactorAuthError', 'This code is not right.');
  }
  guesses.forget(`code ${_id}`);
}
