import {conflict} from '../../http/Refusal';
import type {Act} from './Act';

const MOST_LETTERS = 5000;

/** Keeps the answers to the questions of one page. What is not sent stays as it was answered. */
export function answer({seen, input, everywhere, tell}: Act) {
  const page_id = input.text('page_id');
  const sent = input.within('answers');
  const asked = seen.blocks
    .filter(block => block.page_id === page_id && block.type === 'question_block')
    .flatMap(({connected_variable_id}) => connected_variable_id ?? []);
  if (!asked.length) throw conflict('These questions are no longer asked. Please look at the page again.');
  const given = asked.filter(id => sent.has(id));
  const answers = new Map(given.map(id => [id, sent.textOr(id, '').trim().slice(0, MOST_LETTERS)]));
  everywhere(({variables, pages}) => {
    for (const variable of variables) {
      if (answers.has(variable.variable_id)) variable.value = answers.get(variable.variable_id) || null;
    }
    for (const page of pages) page.is_submitted ||= page.page_id === page_id;
  });
  tell('flow_submitted');
}
