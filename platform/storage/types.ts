/** Begins the names of what belongs to the device, whoever is signed in. */
export const OF_DEVICE = 'device.';

/** Texts that outlive the process. Any call may throw when the storage is full or cannot be read. */
export interface KeyValueStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  getAllKeys(): string[];
  clear(): void;
}

/** Tells whenever another tab of the browser has changed what lies under a name. */
export type FollowOtherTabs = (key: string, tell: () => void) => void;
