/*
 * Translates a server record into the key-value parameters of its activity. The object type and
 * action type select a list of mappings, and each mapping names the path to read and the key for
 * the result.
 */
import {FEED_ACTIVITY_ITEMS} from '@/constants/FEED_ACTIVITY_ITEMS';
import {toCamelCase} from '@/core/toCamelCase';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {type KeyValue, KeyValueString} from './KeyValueString';

type ActivityParam = KeyValue<string | unknown[]>;

export function activityMappings(data?: RawRecord) {
  const objectType = readRaw<string>(data, 'objectType') ?? '';
  const actionType = readRaw<string>(data, 'actionType') ?? '';
  return FEED_ACTIVITY_ITEMS[objectType]?.[actionType];
}

/**
 * Converts each segment by itself, so the dots stay: `address.city_name` is read at
 * `address.cityName`.
 */
export const getProperty = (data: RawRecord, path: string) => readRaw(data, path.split('.').map(toCamelCase).join('.'));

/** Lists stay lists; everything else becomes text, also 0 and false. */
export function activityParamsOf(data: RawRecord): ActivityParam[] {
  return (activityMappings(data) ?? []).flatMap(({srcKey, destKey}) => {
    const value = getProperty(data, srcKey);
    // An empty list drops out in `flatMap`, so a missing value leaves no entry.
    if (value === null || value === undefined) return [];
    return KeyValueString.createEntity({key: destKey, value: Array.isArray(value) ? value : asText(value)});
  });
}

const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));
