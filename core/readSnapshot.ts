import {storage} from '@/platform/storage';
import {isRecord} from './isRecord';

/** What a store kept when the app last ran, for those who cannot wait for the store. */
export function readSnapshot(key: string): Record<string, unknown> {
  try {
    const snapshot = JSON.parse(storage.getItem(key) ?? 'null');
    return isRecord(snapshot) ? snapshot : {};
  } catch {
    return {};
  }
}
