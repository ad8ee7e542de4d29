import type {Options} from '@/platform/navigation/types';

type Plain = Record<string, unknown>;

const isPlain = (value: unknown): value is Plain =>
  value !== null && typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype;

/** Deep, the last one wins. Lists are replaced, and so are `passProps`: they belong to a component, not to the layer. */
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
