/*
 * Makes and hashes secrets with expo-crypto, and opens the sign-in page in a browser session of
 * expo-web-browser.
 */
import * as Crypto from 'expo-crypto';
import * as WebBrowser from 'expo-web-browser';
import type {HashSecret, MakeSecret, OpenAuthPage} from './types';

export const redirectUrl = 'quillnest://sign-in';

export const makeSecret: MakeSecret = () => Crypto.randomUUID();

export const hashSecret: HashSecret = secret =>
  Crypto.digestStringAsync(Crypto.CryptoDigestAlgorithm.SHA256, secret, {encoding: Crypto.CryptoEncoding.BASE64});

export const openAuthPage: OpenAuthPage = async (address, back) => {
  const result = await WebBrowser.openAuthSessionAsync(address, back);
  // If the session is closed before it reaches `back`, the result has no URL, so this gives
  // undefined.
  return result.type === 'success' ? result.url : undefined;
};
