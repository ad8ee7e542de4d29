/*
 * Looks up a dotted path in a server record one key at a time, and keeps each split path in a
 * module-wide map for later calls.
 */
import {toSnakeCase} from '@/core/toSnakeCase';
import type {RawRecord} from './RawRecord';

type Step = {name: string; serverKey: string};

const knownPaths = new Map<string, Step[]>();

/** Reads a path such as "company.userPermissions". The keys can be in snake_case or in camelCase. */
export function readRaw<T>(record: unknown, path: string): T | undefined {
  let steps = knownPaths.get(path);
  if (!steps) {
    steps = path.split('.').map(name => ({name, serverKey: name === 'id' ? '_id' : toSnakeCase(name)}));
    knownPaths.set(path, steps);
  }
  let value = record;
  for (const {name, serverKey} of steps) {
    if (value === null || typeof value !== 'object') return undefined;
    // Only undefined falls back to the camelCase key, so a null under the snake_case key ends up
    // as null.
    const sent = (value as RawRecord)[serverKey];
    value = sent === undefined ? (value as RawRecord)[name] : sent;
  }
  return value as T | undefined;
}
