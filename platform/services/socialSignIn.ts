import {buildConfiguration} from '../buildConfiguration';
import {showAlert} from '../dialogs';
import {makeSecret, openSignInPage, returnAddress} from '../signInPage';
import {uniqueId} from '../uniqueId';
import {askForJson} from './ask';
import {serviceAddress} from './serviceAddress';

export type SocialProvider = 'google' | 'facebook' | 'apple';

export interface SocialAccount {
  /** Checked by the service, which finds the member by it. */
  token: string;
  userId?: string;
  name?: string;
  photo?: string;
}

const TITLES: Record<SocialProvider, string> = {google: 'Google', facebook: 'Facebook', apple: 'Apple'};

const cancelled = () => ({isCancelled: true});

/** What the provider says of the account, to fill in a name. */
function claimsOf(token: string): {sub?: string; name?: string; picture?: string; nonce?: string} {
  const payload = token.split('.')[1];
  if (!payload) return {};
  const bytes = [...atob(payload.replace(/-/g, '+').replace(/_/g, '/'))];
  return JSON.parse(
    decodeURIComponent(bytes.map(byte => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join('')),
  );
}

/** The provider's own page, as OpenID Connect describes it. Its address carries the client id and the scopes. */
async function signInAt(page: string): Promise<SocialAccount> {
  const [state, nonce] = [makeSecret(), makeSecret()];
  const question = new URLSearchParams({
    redirect_uri: returnAddress,
    state,
    nonce,
    prompt: 'select_account', // after a logout the next member may be another
  });
  const reached = await openSignInPage(`${page}&${question}`, returnAddress);
  if (!reached) throw cancelled();

  const answer = new URLSearchParams(reached.slice(reached.search(/[#?]/) + 1));
  if (answer.get('error') === 'access_denied') throw cancelled();
  const idToken = answer.get('id_token');
  const token = idToken ?? answer.get('access_token') ?? '';
  const {sub, name, picture, nonce: answered} = claimsOf(token);
  const isAnswer = answer.get('state') === state && (!idToken || answered === nonce);
  if (!isAnswer) throw new Error('The answer belongs to another sign-in');
  return {token, userId: sub, name, photo: picture};
}

/** Stands in for a provider that is not set up: the member says who they are, and the local service vouches for it. */
function signInAsDemo(provider: SocialProvider) {
  return new Promise<SocialAccount>((resolve, reject) => {
    const use = (email: string, name: string) => () =>
      askForJson<{token: string}>(serviceAddress('identity'), {body: JSON.stringify({email, name})})
        .then(({token}) => resolve({token, userId: email, name}))
        .catch(reject);
    showAlert(
      `Sign in with ${TITLES[provider]}`,
      'This is the demo provider. Which account do you want to use?',
      [
        {text: 'Mara Lind', onPress: use('owner@demo.example', 'Mara Lind')},
        {text: 'Somebody new', onPress: use(`${uniqueId()}@demo.example`, 'Robin Vale')},
        {text: 'None, it fails', style: 'cancel', onPress: () => reject(new Error('The provider is out of order'))},
      ],
      {cancelable: true, onDismiss: () => reject(cancelled())},
    );
  });
}

/** Signing in with an account elsewhere. Rejects with {isCancelled: true} when the member changes their mind. */
export const socialSignIn = {
  signIn(provider: SocialProvider) {
    const page = buildConfiguration.signInPages[provider];
    return page ? signInAt(page) : signInAsDemo(provider);
  },
};
