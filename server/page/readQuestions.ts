import {Input} from '../http/Input';
import type {Revision} from '../records/smartFiles';

/** The questions of a file, by the id of their answers. */
export const questionsIn = ({blocks}: Pick<Revision, 'blocks'>) =>
  new Map(
    blocks
      .filter(({type}) => type === 'question_block')
      .flatMap(({connected_variable_id: id, content}) => (id ? [[id, String(content?.question ?? '')]] : [])),
  );

/** No page has more questions than this, but anyone can send a request. */
const MAX_QUESTIONS = 50;
const MAX_LENGTH = 1000;

/** Requests without questions mean the file's current ones. */
export function readQuestions(input: Input) {
  const isQuestion = (text: unknown) => typeof text === 'string' && text.length <= MAX_LENGTH;
  const shown = Object.entries(input.record('questions')).filter(([, text]) => isQuestion(text));
  return new Input(Object.fromEntries(shown.slice(0, MAX_QUESTIONS)));
}
