import {Input} from '../http/Input';
import type {Revision} from '../records/smartFiles';

/** What a file asks, each question under the id of its answer. */
export const questionsIn = ({blocks}: Pick<Revision, 'blocks'>) =>
  new Map(
    blocks
      .filter(({type}) => type === 'question_block')
      .flatMap(({connected_variable_id: id, content}) => (id ? [[id, String(content?.question ?? '')]] : [])),
  );

/** Anybody can send these: one page asks less. */
const MAX_QUESTIONS = 50;
const MAX_LENGTH = 1000;

/** Questions as the sender's page has shown them. For what does not come from a page, those of the file hold. */
export function readQuestions(input: Input) {
  const isQuestion = (text: unknown) => typeof text === 'string' && text.length <= MAX_LENGTH;
  const shown = Object.entries(input.record('questions')).filter(([, text]) => isQuestion(text));
  return new Input(Object.fromEntries(shown.slice(0, MAX_QUESTIONS)));
}
