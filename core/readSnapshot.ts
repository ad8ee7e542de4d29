import {storage} from '@/platform/storage';
import {isRecord} from './isRecord';

/** The values that a store has saved when the app last ran, for code that can't wait until the stores are loaded. */
export function readSnapshot(key: string): Record<string, unknown> {
  try {
    const snapshot = JSON.parse(storage.getItem(key) ?? 'null');
    return isRecord(snapshot) ? snapshot : {};
  } catch {
    return {};
  }
}
