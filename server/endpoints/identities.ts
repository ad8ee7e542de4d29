/*
 * Issues tokens for made-up accounts and later turns such a token back into an email address and a
 * name. Both steps share the map `server.identities`, so a token is only known after the POST
 * request has put it there.
 */
import {forAnyone, type OpenCall} from '../http/endpoints';
import {badRequest, HttpError} from '../http/HttpError';
import {newToken} from '../storage/secrets';

type Identity = {email: string; name: string};

/** A real server would ask the provider; this one looks up the token that `POST /outside/identity` has issued. */
export function identityFor({server, input}: OpenCall): Identity {
  // An empty or absent `id_token` falls back to `auth_token`.
  const identity = server.identities.get(input.textOr('id_token', '') || input.text('auth_token'));
  if (!identity) throw new HttpError(403, 'QNInvalidCredentialsError', 'The provider does not know this account.');
  return identity;
}

export const identityEndpoints = forAnyone({
  'POST /outside/identity': ({server, input}) => {
    const email = input.text('email').toLowerCase();
    if (!email.endsWith('.example')) throw badRequest('The stand-in only vouches for example addresses.');
    const token = newToken();
    server.identities.set(token, {email, name: input.textOr('name', '') || email.split('@')[0]});
    return {token};
  },
});
