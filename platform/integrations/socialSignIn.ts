import {buildConfiguration} from '../buildConfiguration';
import {showAlert} from '../dialogs';
import {hashSecret, makeSecret, openAuthPage, redirectUrl} from '../oauth';
import {uniqueId} from '../uniqueId';
import {fetchJson} from './sendRequest';
import {serviceUrl} from './serviceUrl';

export type SocialProvider = 'google' | 'facebook' | 'apple';

export interface SocialAccount {
  /** The server verifies it, and finds the member's account by it. */
  token: string;
  userId?: string;
  name?: string;
  photo?: string;
}

export interface ProviderAddresses {
  /** Includes the client id and the scopes as query parameters. */
  page: string;
  token: string;
}

const TITLES: Record<SocialProvider, string> = {google: 'Google', facebook: 'Facebook', apple: 'Apple'};

const cancelled = () => ({isCancelled: true});

function claimsOf(token: string): {sub?: string; name?: string; picture?: string; nonce?: string} {
  const payload = token.split('.')[1];
  if (!payload) return {};
  const bytes = [...atob(payload.replace(/-/g, '+').replace(/_/g, '/'))];
  return JSON.parse(
    decodeURIComponent(bytes.map(byte => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join('')),
  );
}

const TOKENS = {
  google: {key: 'id_token', missing: 'Google Sign-In failed - no id token returned'},
  facebook: {key: 'access_token', missing: 'Facebook Sign-In failed - no access token returned'},
  apple: {key: 'id_token', missing: 'Apple Sign-In failed - no identify token returned'},
} as const;

const isForeign = () => new Error('The response belongs to another login');

/** The query parameters of a URL, without the fragment that some providers add. */
const valuesIn = (address: string) => new URLSearchParams(address.split(/[#?]/)[1]);

/** Another app on the phone may receive the redirect, too. It can't use the code without the verifier. */
async function askForCode(page: string, nonce: string, verifier: string) {
  const state = makeSecret();
  const question = new URLSearchParams({
    response_type: 'code',
    redirect_uri: redirectUrl,
    state,
    nonce,
    code_challenge: (await hashSecret(verifier)).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, ''),
    code_challenge_method: 'S256',
  });
  // After a logout, another member may sign in, so the provider has to ask for the account. If a provider needs another
  // value for `prompt`, the URL of its page includes it.
  if (!valuesIn(page).has('prompt')) question.set('prompt', 'select_account');
  const reached = await openAuthPage(`${page}&${question}`, redirectUrl);
  if (!reached) throw cancelled();

  const response = valuesIn(reached);
  const error = response.get('error');
  if (error === 'access_denied') throw cancelled();
  if (response.get('state') !== state) throw isForeign();
  if (error) throw new Error(`The provider refused: ${error} ${response.get('error_description') ?? ''}`.trim());
  return response.get('code') ?? '';
}

/** Uses the authorization code flow of OpenID Connect. */
async function signInAt(provider: SocialProvider, {page, token: tokenAddress}: ProviderAddresses) {
  const [nonce, verifier] = [makeSecret(), makeSecret() + makeSecret()];
  const code = await askForCode(page, nonce, verifier);
  const response = await fetchJson<{id_token?: string; access_token?: string}>(tokenAddress, {
    headers: {'Content-Type': 'application/x-www-form-urlencoded'},
    body: new URLSearchParams({
      grant_type: 'authorization_code',
      client_id: valuesIn(page).get('client_id') ?? '',
      redirect_uri: redirectUrl,
      code,
      code_verifier: verifier,
    }).toString(),
  });

  const {key, missing} = TOKENS[provider];
  const token = response[key];
  if (!token) throw missing;
  const {sub, name, picture, nonce: returnedNonce} = claimsOf(response.id_token ?? '');
  if (key === 'id_token' && returnedNonce !== nonce) throw isForeign();
  return {token, userId: sub, name, photo: picture};
}

/** Used when a provider isn't set up: the member chooses a demo account. The app's own server issues its token. */
function signInAsDemo(provider: SocialProvider) {
  return new Promise<SocialAccount>((resolve, reject) => {
    const use = (email: string, name: string) => () =>
      fetchJson<{token: string}>(serviceUrl('identity'), {body: JSON.stringify({email, name})})
        .then(({token}) => resolve({token, userId: email, name}))
        .catch(reject);
    showAlert(
      `Sign in with ${TITLES[provider]}`,
      'This is the demo provider. Which account do you want to use?',
      [
        {text: 'Mara Lind', onPress: use('owner@demo.example', 'Mara Lind')},
        {text: 'Somebody new', onPress: use(`${uniqueId()}@demo.example`, 'Robin Vale')},
        {text: 'None, let it fail', style: 'cancel', onPress: () => reject(new Error('The provider is unavailable'))},
      ],
      {cancelable: true, onDismiss: () => reject(cancelled())},
    );
  });
}

/** Rejects with {isCancelled: true} when the member cancels. */
export const socialSignIn = {
  signIn(provider: SocialProvider): Promise<SocialAccount> {
    const addresses = buildConfiguration.signInPages[provider];
    return addresses ? signInAt(provider, addresses) : signInAsDemo(provider);
  },
};
