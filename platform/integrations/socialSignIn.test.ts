/*
 * Tests the social sign-in against a fake provider. `provide` sets the provider's addresses,
 * answers the sign-in page with a redirect, and replaces `fetch` for the token exchange. The query
 * sent to the page is kept in `asked`, so that the exchange can check the verifier against it and
 * put its nonce into the token. Each test calls `provide` before it signs in, and a further call
 * replaces the earlier answers.
 */
import {createHash} from 'node:crypto';
import {afterEach, expect, test, vi} from 'vitest';
import {buildConfiguration} from '../buildConfiguration';
import {redirectUrl, signInPage} from '../oauth/index.node';
import {socialSignIn} from './socialSignIn';

/**
 * The sign-in only decodes the middle part, so the other two can be any text.
 */
const idToken = (claims: object) => `head.${btoa(JSON.stringify(claims))}.signature`;

type TokenResponse = (nonce: string) => object;

/** A provider that redirects with a code, and exchanges the code for its token only if the verifier fits. */
function provide(tokens: TokenResponse, back: Record<string, string> = {}, {more = '', fragment = ''} = {}) {
  const addresses = {
    page: `https://accounts.example/auth?client_id=quillnest${more}`,
    token: 'https://accounts.example/token',
  };
  buildConfiguration.signInPages = {google: addresses, facebook: addresses, apple: addresses};
  let asked = new URLSearchParams();
  signInPage.leadsTo = address => {
    asked = new URL(address).searchParams;
    // `back` is spread last, so a test can replace the right state or add an error.
    return `${redirectUrl}?${new URLSearchParams({state: asked.get('state') ?? '', code: 'the-code', ...back})}${fragment}`;
  };
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_address, request) => {
    const sent = new URLSearchParams(String(request?.body));
    // The challenge is the SHA-256 hash of the verifier as base64url without padding, so the hash
    // has to be written in the same form to be equal.
    const hash = createHash('sha256')
      .update(sent.get('code_verifier') ?? '')
      .digest('base64url');
    const isRight =
      hash === asked.get('code_challenge') && sent.get('code') === 'the-code' && sent.get('client_id') === 'quillnest';
    // The status 400 makes `fetchJson` throw, so a wrong verifier, code or client id fails the
    // sign-in.
    return isRight ? Response.json(tokens(asked.get('nonce') ?? '')) : new Response('', {status: 400});
  });
  // Returns a function because `asked` is only filled during the sign-in. `getAll` would also
  // reveal a `prompt` that was sent twice.
  return () => asked.getAll('prompt');
}

afterEach(() => {
  // A provider without addresses gets the demo dialog, so no test may rely on the addresses of the
  // one before.
  buildConfiguration.signInPages = {};
  vi.restoreAllMocks();
});

test('a member signs in with a code that only works together with the verifier', async () => {
  provide(nonce => ({id_token: idToken({sub: '7', name: 'Ann', nonce})}));
  await expect(socialSignIn.signIn('google')).resolves.toMatchObject({userId: '7', name: 'Ann'});
});

test('a member signs in when the provider adds a fragment to the redirect, or needs another value for `prompt`', async () => {
  const tokens = () => ({access_token: 'yes'});
  // The fragment follows the code directly. If it weren't cut off, the code would be read as
  // `the-code#_=_` and the exchange would answer 400.
  const prompts = provide(tokens, {}, {fragment: '#_=_'});
  await expect(socialSignIn.signIn('facebook')).resolves.toMatchObject({token: 'yes'});
  expect(prompts()).toEqual(['select_account']);
  const named = provide(tokens, {}, {more: '&prompt=login'});
  await socialSignIn.signIn('facebook');
  expect(named()).toEqual(['login']);
});

test('a response for another sign-in is rejected, and a sign-in that the member cancels is reported as cancelled', async () => {
  // Here the state in the redirect is wrong, so the sign-in stops before it exchanges the code.
  provide(nonce => ({id_token: idToken({nonce})}), {state: 'foreign'});
  await expect(socialSignIn.signIn('google')).rejects.toThrow('another login');
  // Here the state fits and the exchange succeeds, but the nonce in the token is not the one that
  // was sent.
  provide(() => ({id_token: idToken({nonce: 'foreign'})}));
  await expect(socialSignIn.signIn('google')).rejects.toThrow('another login');
  provide(() => ({}), {error: 'access_denied'});
  await expect(socialSignIn.signIn('google')).rejects.toEqual({isCancelled: true});
  // Unlike `access_denied`, this error has to reach the caller with the provider's description.
  provide(() => ({id_token: 'none'}), {error: 'invalid_request', error_description: 'no such prompt'});
  await expect(socialSignIn.signIn('google')).rejects.toThrow('invalid_request no such prompt');
});

test.each([
  ['google', 'Google Sign-In failed - no id token returned'],
  ['facebook', 'Facebook Sign-In failed - no access token returned'],
  ['apple', 'Apple Sign-In failed - no identify token returned'],
] as const)('a sign-in with %s fails without a token: %s', async (provider, text) => {
  provide(() => ({}));
  // `toBe` fits because the sign-in throws the text itself, not an Error.
  await expect(socialSignIn.signIn(provider)).rejects.toBe(text);
});
