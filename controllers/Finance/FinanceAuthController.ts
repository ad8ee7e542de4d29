import {HTTPMethods} from '@/constants/HTTPMethods';
import {AuthController} from '@/core/AuthController';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {originOf} from '@/core/originOf';
import {errorDetails} from '@/core/RequestError';
import {cookies} from '@/platform/cookies';
import {FinanceAuthService} from './FinanceAuthService';
import {trackResource} from './trackResource';

/** The member's session at the banking service. It is stored in cookies, which the GraphQL client sends. */
export const FinanceAuthController = {
  async login() {
    const [{csrfToken}, {qnTokenAuthentication}, userId, token, fingerprint] = await Promise.all([
      FinanceAuthService.getCSRFToken(),
      FinanceAuthService.getProviders(),
      AuthController.getUserId(),
      AuthController.getExistingToken(),
      AuthController.getUniqueIdentifier(),
    ]);
    const {callbackUrl: url} = qnTokenAuthentication;
    // The login token is sent to this URL, so it must belong to the banking service.
    if (originOf(url) !== originOf(NetworkController.getFinanceApiUrl())) {
      throw new Error('The banking service names a foreign address for its sign-in');
    }

    await trackResource(
      {key: 'financeAuthentication', method: HTTPMethods._POST, url, context: {userId, callbackUrl: url}},
      () => FinanceAuthService.authenticate({url, csrfToken, userId, token, fingerprint}),
      failure => errorDetails(failure).code ?? 0,
    );
  },

  async logout() {
    try {
      await cookies.clearFor(NetworkController.getFinanceApiUrl());
    } catch (error) {
      Log.error('Failed to clear CSRF token cookie', error);
    }
  },
};
