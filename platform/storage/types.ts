/** Keys with this prefix belong to the device, and not to the member. A logout keeps their values. */
export const OF_DEVICE = 'device.';

/** Any call may throw an error if the storage is full or can't be read. */
export interface KeyValueStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  getAllKeys(): string[];
  clear(): void;
}

/** Calls `tell` whenever another tab of the browser has changed the value of `key`. */
export type FollowOtherTabs = (key: string, tell: () => void) => void;
