/*
 * Runs objects and log lines through the real function and checks the JSON text that comes out,
 * once for data that holds secrets and once for data that only looks as if it did.
 */
import {expect, test} from 'vitest';
import {withoutSecrets} from './withoutSecrets';

const CARD = '4242 4242 4242 4242';

test.each([
  {sent: {email: 'a@b.example', password: 'hunter2', auth_token: 'abc', nested: [{securityCodeOTP: '1'}]}},
  {sent: {text: `my card is ${CARD}, thanks`}},
  {sent: {text: CARD.replaceAll(' ', '')}},
  {sent: {url: 'https://x.example/reset?token=abc&lang=en'}},
  {sent: {line: 'login {"password":"hun ter2, \\"abc\\"","email":"a@b.example"} failed'}},
  {sent: {line: JSON.stringify({body: JSON.stringify({authentication_token: 'abc'})})}},
  {sent: {line: 'Authorization: abc'}},
])('$sent is sent without its secrets', ({sent}) => {
  // In the quoted password, `abc` follows an escaped quote, so a replacement that ended at that
  // quote would leave it behind.
  expect(withoutSecrets(sent)).not.toMatch(/hun ?ter2|abc|4242/);
});

test('data without secrets is sent unchanged', () => {
  // Nothing follows "token" as a value, the phone number has too few digits, and the order
  // number's checksum is 64, not a multiple of 10.
  const sent = {
    event: 'error_:mobile_token_unauthorized',
    at: 1_760_000_000_000,
    workspace_id: '64b7f0c2a1b2c3d4e5f60718',
    push_token: 'device-1',
    phone: '+1 212 555 0123',
    line: 'Delete token failed, the order 1234567890123456 is open',
  };
  expect(JSON.parse(withoutSecrets(sent))).toEqual(sent);
});
