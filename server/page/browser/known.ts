import {union} from 'es-toolkit';
import type {View} from '../protocol';

/**
 * What a client knows of each thing that they are filling in: first what stood there when they began, then what they have
 * sent or been told since. Whoever has the same file open may have changed it meanwhile.
 */
export type Known = Record<string, string[]>;

/** How a question reads here; nothing for what is none. */
export function wordsOf({blocks}: View, id: string) {
  const question = blocks.find(block => block.type === 'question_block' && block.connected_variable_id === id);
  return question && String(question.content?.question ?? '');
}

/**
 * Under this name the form keeps how a question read when its answer was written. The member may have changed it by the time
 * that is sent.
 */
export const readAs = (id: string) => `read as ${id}`;

export const questionsRead = (ids: string[], entries: Record<string, unknown>) =>
  Object.fromEntries(ids.map(id => [id, entries[readAs(id)]]));

/** An answer, or the time at which services were chosen. */
export const standingAt = ({answers, blocks}: View, key: string) =>
  String(answers[key] ?? blocks.find(({block_id}) => block_id === key)?.chosen_on ?? '');

export function learn(known: Known, key: string, standing: unknown) {
  if (known[key]) known[key] = union(known[key], [String(standing)]);
}
