import {union} from 'es-toolkit';
import type {View} from '../protocol';
import {fieldsFor} from './render/fieldsFor';

/**
 * For each entry, the values that the client knows: the one that the file had when they began, and those that they have
 * sent or were shown since. If the file has another value, someone else has changed it.
 */
export type Known = Record<string, string[]>;

export function wordsOf({blocks}: View, id: string) {
  const question = blocks.find(block => block.type === 'question_block' && block.connected_variable_id === id);
  return question && String(question.content?.question ?? '');
}

/** The form's key for the question as the client read it. The member may change it before the answer is sent. */
export const readAs = (id: string) => `read as ${id}`;

export const questionsRead = (ids: string[], entries: Record<string, unknown>) =>
  Object.fromEntries(ids.map(id => [id, entries[readAs(id)]]));

/** The answers to questions and the texts in the fields of contracts, as the file has them. */
export function textsIn(view: View): Record<string, unknown> {
  const contractTexts = view.blocks.filter(({type}) => type === 'contract_html_block');
  const fields = contractTexts.flatMap(text => fieldsFor(view, text));
  return {...Object.fromEntries(fields.map(({id, value}) => [id, value])), ...view.answers};
}

/** The text that the file has, or the time at which services were chosen. */
export const standingAt = (view: View, key: string) =>
  String(textsIn(view)[key] ?? view.blocks.find(({block_id}) => block_id === key)?.chosen_on ?? '');

export function learn(known: Known, key: string, standing: unknown) {
  if (known[key]) known[key] = union(known[key], [String(standing)]);
}
