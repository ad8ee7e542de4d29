import type {Options} from '@/platform/navigation/types';

type Plain = Record<string, unknown>;

const isPlain = (value: unknown): value is Plain =>
  value !== null && typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype;

/** Merges options deeply; later ones override earlier ones. Lists and `passProps` are replaced as a whole. */
export const mergeOptions = (...all: (Options | undefined)[]): Options => all.reduce<Plain>(mergePair, {});

const mergePair = (under: Plain, over: object | undefined): Plain => {
  const merged = {...under};
  for (const [key, value] of Object.entries(over ?? {})) {
    if (value === undefined) continue;
    const before = merged[key];
    merged[key] = key !== 'passProps' && isPlain(value) && isPlain(before) ? mergePair(before, value) : value;
  }
  return merged;
};
