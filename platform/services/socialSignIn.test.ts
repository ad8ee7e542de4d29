/*
 * Runs the whole sign-in without a browser. `answerWith` configures a provider and makes
 * `signInPage` lead straight back with an answer built from the state and nonce in the request.
 * Each test changes that answer to see whether `signIn` accepts it.
 */
import {afterEach, expect, test} from 'vitest';
import {buildConfiguration} from '../buildConfiguration';
import {returnAddress, signInPage} from '../signInPage/index.node';
import {socialSignIn} from './socialSignIn';

/**
 * `claimsOf` reads only the middle part, so the other two can be plain words.
 */
const tokenWith = (claims: object) => `head.${btoa(JSON.stringify(claims))}.signature`;

/** Leads back as the provider does, after what it was asked for has been changed. */
const answerWith = (change: (answer: {state: string; nonce: string}) => Record<string, string>) => {
  // The address already has a query, because `signInAt` appends its own parameters with '&'.
  buildConfiguration.signInPages = {google: 'https://accounts.example/auth?client_id=quillnest'};
  signInPage.leadsTo = address => {
    const asked = new URL(address).searchParams;
    const answer = change({state: asked.get('state') ?? '', nonce: asked.get('nonce') ?? ''});
    return `${returnAddress}#${new URLSearchParams(answer)}`;
  };
};

afterEach(() => {
  // Without a configured page, `signIn` would show the demo dialog instead.
  buildConfiguration.signInPages = {};
});

test('a provider tells who signs in', async () => {
  answerWith(({state, nonce}) => ({state, id_token: tokenWith({sub: '7', name: 'Ann', nonce})}));
  await expect(socialSignIn.signIn('google')).resolves.toMatchObject({userId: '7', name: 'Ann'});
});

test('an answer that was made for another sign-in is refused, a change of mind is told as one', async () => {
  // The nonce is right here, so the state alone causes the refusal. The next answer reverses this.
  answerWith(({nonce}) => ({state: 'foreign', id_token: tokenWith({nonce})}));
  await expect(socialSignIn.signIn('google')).rejects.toThrow('another sign-in');
  answerWith(({state}) => ({state, id_token: tokenWith({nonce: 'foreign'})}));
  await expect(socialSignIn.signIn('google')).rejects.toThrow('another sign-in');
  answerWith(({state}) => ({state, error: 'access_denied'}));
  await expect(socialSignIn.signIn('google')).rejects.toEqual({isCancelled: true});
});
