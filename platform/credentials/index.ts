/*
 * Passes each call on to expo-secure-store, which keeps the values encrypted on the phone.
 */
import * as SecureStore from 'expo-secure-store';
import type {CredentialStorage} from './types';

export const credentials: CredentialStorage = {
  get: key => SecureStore.getItemAsync(key),
  set: (key, value) => SecureStore.setItemAsync(key, value),
  remove: key => SecureStore.deleteItemAsync(key),
};
