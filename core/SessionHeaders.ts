import {Network} from '@/constants/Network';
import {ApiVersionCode} from './ApiVersionCode';
import {Credentials} from './Credentials';
import {type Session, signature} from './StoredSession';

async function headersFor({token, userId}: Session): Promise<Record<string, string>> {
  const [fingerprint, version] = await Promise.all([
    Credentials.read('DEVICE_UNIQUE_IDENTIFIER_KEY').catch(() => ''),
    ApiVersionCode.get(),
  ]);
  return {
    [Network.QN_AUTH_TOKEN_KEY]: token,
    [Network.QN_USER_ID_KEY]: userId,
    [Network.QN_API_FINGERPRINT_KEY]: fingerprint,
    [Network.QN_API_CLIENT_VERSION_KEY]: version,
    [Network.QN_PLATFORM]: 'mobile',
  };
}

export const SessionHeaders = {
  record: signature,
  headersFor,

  /** Returns undefined if nobody is signed in. Rejects if the credentials can't be read. */
  async fill() {
    const [token, userId] = await Promise.all([Credentials.read('AUTH_TOKEN_KEY'), Credentials.read('USER_ID_KEY')]);
    if (!token || !userId) return undefined;
    return {...Object.assign(signature, await headersFor({token, userId}))};
  },

  /** Whether these headers belong to the current session, and not to an earlier one. */
  async areCurrent(headers: Record<string, string>) {
    const token = await Credentials.read('AUTH_TOKEN_KEY').catch(() => undefined);
    return token === (headers[Network.QN_AUTH_TOKEN_KEY] ?? '');
  },
};
