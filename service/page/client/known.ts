import {union} from 'es-toolkit';
import type {View} from '../protocol';

/**
 * What a client knows of each thing that they are filling in: first what stood there when they began, then what they have
 * sent or been told since. Whoever has the same file open may have changed it meanwhile.
 */
export type Known = Record<string, string[]>;

/** An answer, or the time at which services were chosen. */
export const standingAt = ({answers, blocks}: View, key: string) =>
  String(answers[key] ?? blocks.find(({block_id}) => block_id === key)?.chosen_on ?? '');

export function learn(known: Known, key: string, standing: unknown) {
  if (known[key]) known[key] = union(known[key], [String(standing)]);
}
