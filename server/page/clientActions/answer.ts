import {isEqual, omit, partition, unionWith} from 'es-toolkit';
import {conflict} from '../../http/HttpError';
import type {Input} from '../../http/Input';
import type {Revision} from '../../records/smartFiles';
import {checkLength} from '../checkLength';
import {questionsIn, readQuestions} from '../readQuestions';
import type {ClientActionContext} from './ClientActionContext';

type Given = {id: string; question: string; answer: string};

const standingIn = ({variables}: Revision, id: string) =>
  String(variables.find(({variable_id}) => variable_id === id)?.value ?? '').trim();

/** Answers that this client would replace without having seen them. Older pages don't send what they have shown. */
function unseenIn(seen: Revision, given: Given[], shown: Input) {
  return given.flatMap(({id, answer}) => {
    const standing = standingIn(seen, id);
    if (!standing || !shown.has(id)) return [];
    return [answer, ...shown.texts(id).map(text => text.trim())].includes(standing) ? [] : [standing];
  });
}

/** Punctuation, spaces and capital letters don't count. */
const wordsIn = (text: string) =>
  text
    .normalize('NFC')
    .toLowerCase()
    .match(/[\p{L}\p{M}\p{N}\p{S}]+/gu)
    ?.join(' ');

/**
 * Questions that the member has changed since the client answered them. If the same answer is already stored, it was
 * accepted before the change.
 */
const rewordedIn = (seen: Revision, given: Given[], read: Input) =>
  given
    .filter(({id, answer}) => read.has(id) && answer !== standingIn(seen, id))
    .filter(({id, question}) => wordsIn(read.textOr(id, '')) !== wordsIn(question))
    .map(({question}) => question.trim());

const quoted = (texts: string[]) => texts.map(text => `“${text}”`).join(', ');

/** Questions that aren't in the request keep their answers. */
export function answer({file, seen, input, everywhere, notifyMember}: ClientActionContext) {
  const page_id = input.text('page_id');
  const sent = input.within('answers');
  const read = readQuestions(input);
  const asked = questionsIn(seen);
  const idsOnPage = seen.blocks
    .filter(block => block.page_id === page_id)
    .map(block => String(block.connected_variable_id))
    .filter(id => asked.has(id));
  if (!idsOnPage.length) {
    throw conflict('These questions were removed. Please review the page.');
  }
  const all = Object.keys(sent.all).map((id): Given => {
    const question = asked.get(id) ?? read.textOr(id, '');
    return {id, question, answer: checkLength(sent.textOr(id, '').trim(), question)};
  });
  // The client has deleted an answer that never reached the server. This doesn't complete the page.
  if (!all.some(one => one.answer) && !idsOnPage.some(id => standingIn(seen, id))) return false;
  const [given, dropped] = partition(all, ({id}) => asked.has(id));

  const reworded = rewordedIn(seen, given, read);
  if (reworded.length) {
    const [what, advice] = reworded[1]
      ? ['Some questions have', 'If your answers still fit, send them again.']
      : ['A question has', 'If your answer still fits, send it again.'];
    throw conflict(`${what} changed: ${quoted(reworded)}. ${advice}`);
  }
  const unseen = unseenIn(seen, given, input.within('shown'));
  if (unseen.length) {
    const them = unseen[1] ? 'them' : 'it';
    throw conflict(`Someone else has already answered: ${quoted(unseen)}. Send again to replace ${them}.`);
  }

  const answers = new Map(given.map(one => [one.id, one.answer]));
  everywhere(({variables, pages}) => {
    for (const variable of variables) {
      if (answers.has(variable.variable_id)) variable.value = answers.get(variable.variable_id) || null;
    }
    for (const page of pages) page.is_submitted ||= page.page_id === page_id;
  });
  // The member has removed these questions in the meantime, but can still read the client's answers.
  const former = dropped.filter(one => one.question && one.answer).map(one => omit(one, ['id']));
  if (former.length) file.former_answers = unionWith(file.former_answers ?? [], former, isEqual);
  notifyMember('flow_submitted');
}
