/*
 * Opens the sign-in page in a browser session. Anything but success becomes undefined, which
 * `signInAt` treats as cancelled.
 */
import * as WebBrowser from 'expo-web-browser';
import type {OpenSignInPage} from './types';

export const returnAddress = 'quillnest://sign-in';

export const openSignInPage: OpenSignInPage = async (address, back) => {
  const result = await WebBrowser.openAuthSessionAsync(address, back);
  return result.type === 'success' ? result.url : undefined;
};
