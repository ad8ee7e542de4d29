import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';

const passwordExpiredKey = (email: string) => `${ASYNC_STORAGE._PASSWORD_EXPIRED_RECOVERY} ${email.toLowerCase()}`;

/** Reads and writes the key-value storage, with default values and JSON. Rejects if the storage fails. */
export const AsyncUtils = {
  async getByKey<Default extends string | null>(key: string, defaultValue: Default): Promise<string | Default> {
    return storage.getItem(key) || defaultValue;
  },

  async setByKey(key: string, value: string) {
    storage.setItem(key, value);
  },

  async removeByKey(key: string) {
    storage.removeItem(key);
  },

  /** Deletes everything except the entries that belong to the device and not to the member. */
  async clear() {
    for (const key of storage.getAllKeys()) if (!key.startsWith(OF_DEVICE)) storage.removeItem(key);
  },

  async getComplexObject<Value>(key: string, defaultValue: Value): Promise<Value> {
    const text = storage.getItem(key);
    return text ? JSON.parse(text) : defaultValue;
  },

  async setComplexObject(key: string, value: unknown) {
    storage.setItem(key, JSON.stringify(value));
  },

  /** Merges the changes into the stored object, also in nested objects. All other fields stay. */
  async mergeComplexObject(key: string, changes: object) {
    const {mergeStored} = await import('./mergeStored');
    mergeStored(key, changes);
  },

  /** Waits until all promises are settled. Never rejects. */
  waitForAll: async <Value>(operations: Promise<Value>[]) =>
    (await Promise.allSettled(operations)).map(result =>
      result.status === 'fulfilled' ? {v: result.value, success: true} : {e: result.reason, success: false},
    ),

  generateKeyWith_: (one: string, other: string) => `${one}_${other}`,

  setPasswordExpiredRecovery: (email: string) => AsyncUtils.setByKey(passwordExpiredKey(email), 'true'),
  getPasswordExpiredRecovery: (email: string) => AsyncUtils.getByKey(passwordExpiredKey(email), null),
  removePasswordExpiredRecovery: (email: string) => AsyncUtils.removeByKey(passwordExpiredKey(email)),
};
