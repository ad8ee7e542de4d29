import type {Act} from './Act';

const MOST_LETTERS = 5000;

/** Keeps the answers to the questions of one page. */
export function answer({seen, input, everywhere, tell}: Act) {
  const page_id = input.text('page_id');
  const sent = input.within('answers');
  const asked = seen.blocks
    .filter(block => block.page_id === page_id && block.type === 'question_block')
    .flatMap(({connected_variable_id}) => connected_variable_id ?? []);
  const answers = new Map(asked.map(id => [id, sent.textOr(id, '').trim().slice(0, MOST_LETTERS)]));
  everywhere(({variables, pages}) => {
    for (const variable of variables) {
      if (answers.has(variable.variable_id)) variable.value = answers.get(variable.variable_id) || null;
    }
    for (const page of pages) page.is_submitted ||= page.page_id === page_id;
  });
  tell('flow_submitted');
}
