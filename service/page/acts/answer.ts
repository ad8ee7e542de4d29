import type {Input} from '../../http/Input';
import {conflict} from '../../http/Refusal';
import type {Revision} from '../../records/smartFiles';
import {checkLength} from '../checkLength';
import type {Act} from './Act';

/**
 * Words that would be lost without the client having seen them. Pages that were opened before an update do not tell what
 * they have shown.
 */
function unseenIn({variables}: Revision, answers: Map<string, string>, shown: Input) {
  return variables.flatMap(({variable_id: id, value}) => {
    const answer = answers.get(id);
    const standing = String(value ?? '').trim();
    if (answer === undefined || !standing || !shown.has(id)) return [];
    return [answer, ...shown.texts(id).map(text => text.trim())].includes(standing) ? [] : [standing];
  });
}

/** Keeps the answers to the questions of one page. What is not sent stays as it was answered. */
export function answer({seen, input, everywhere, tell}: Act) {
  const page_id = input.text('page_id');
  const sent = input.within('answers');
  const asked = seen.blocks
    .filter(block => block.page_id === page_id && block.type === 'question_block')
    .flatMap(({connected_variable_id: id, content}) => (id ? {id, question: String(content?.question ?? '')} : []));
  if (!asked.length) throw conflict('These questions are no longer asked. Please look at the page again.');
  const given = asked.filter(({id}) => sent.has(id));
  const answers = new Map(given.map(({id, question}) => [id, checkLength(sent.textOr(id, '').trim(), question)]));
  const unseen = unseenIn(seen, answers, input.within('shown'));
  if (unseen.length) {
    const words = unseen.map(text => `“${text}”`).join(', ');
    throw conflict(`Somebody has answered meanwhile: ${words}. Send again to replace ${unseen[1] ? 'them' : 'it'}.`);
  }
  everywhere(({variables, pages}) => {
    for (const variable of variables) {
      if (answers.has(variable.variable_id)) variable.value = answers.get(variable.variable_id) || null;
    }
    for (const page of pages) page.is_submitted ||= page.page_id === page_id;
  });
  tell('flow_submitted');
}
