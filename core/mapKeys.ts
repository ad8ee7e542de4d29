import {isRecord} from './isRecord';

/** Copies records and lists with new keys at every depth. All other values, dates among them, stay as they are. */
export function mapKeys(value: unknown, rename: (key: string) => string): unknown {
  if (Array.isArray(value)) return value.map(item => mapKeys(item, rename));
  if (!isRecord(value)) return value;

  const copy: Record<string, unknown> = {};
  for (const key of Object.keys(value)) copy[rename(key)] = mapKeys(value[key], rename);
  return copy;
}
