/*
 * Turns a sign-in with a social provider into the parameters that the server expects, and sends
 * them to its login or signup endpoint. The two steps are separate: the caller gets the parameters
 * first, then passes them on with its choice of signup or login.
 */
import {isCancelled} from '@/core/isCancelled';
import {Log} from '@/core/Log';
import {type SocialAccount, type SocialProvider, socialSignIn} from '@/platform/integrations/socialSignIn';
import {SsoService} from './SsoService';

export const Social = {GOOGLE: 'google', FACEBOOK: 'facebook', APPLE: 'apple'} as const;

export interface ProviderParams {
  auth_token: string;
  id_token: string;
  sso_type: SocialProvider;
  photo?: string;
  name?: string;
  apple_id?: string;
}

/** What the server gets from each provider's account, in addition to the token. */
const details: Record<SocialProvider, (account: SocialAccount) => Partial<ProviderParams>> = {
  google: ({photo = '', name = ''}) => ({photo, name}),
  facebook: () => ({}),
  // Apple's user ID is sent along with the name. A name of spaces only becomes empty.
  apple: ({name = '', userId}) => ({name: name.trim(), apple_id: userId}),
};

export const SocialLogin = {
  async getSocialProviderParams(provider: SocialProvider): Promise<ProviderParams> {
    const account = await socialSignIn.signIn(provider).catch(failure => {
      // A cancelled sign-in isn't logged as an error, but it still rejects, so the caller must
      // handle both cases.
      if (!isCancelled(failure)) Log.error(`No sign-in with ${provider}`, failure);
      throw failure;
    });
    const {token} = account;
    // The server gets the same token under both names.
    return {auth_token: token, id_token: token, sso_type: provider, ...details[provider](account)};
  },

  initiateSocialSSOWithServer: (params: ProviderParams, isSignup: boolean) =>
    isSignup ? SsoService.serverSSOSignup(params) : SsoService.serverSSOLogin(params),
};
