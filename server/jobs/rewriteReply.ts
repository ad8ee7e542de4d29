/*
 * Replaces the wording of an inquiry's suggested reply with a fixed text, stores the inquiry and
 * returns it as a JSON string. Each run counts as an attempt, and the number of attempts is
 * limited.
 */
import {suggestionFor} from '../endpoints/inquiries';
import type {Call} from '../http/endpoints';
import {conflict} from '../http/HttpError';
import {inquiries, inquiryResponse} from '../records/inquiries';

const AGAIN = [
  'Thank you for reaching out! We would love to hear more about your plans.',
  'Your plans sound lovely, and we would be glad to be part of them.',
  'It’s going to be a great day! Let’s talk about what you need.',
];

const bodies: Record<string, string> = {
  friendly: 'How wonderful that you found us! We cannot wait to hear everything about your day.',
  casual: 'Thanks for the note! Sounds like fun.',
  formal: 'Thank you for your inquiry. We would be pleased to discuss the details at your convenience.',
  short: 'Thank you! Your plans sound lovely.',
  long: 'Thank you for reaching out! Your plans sound lovely. We take on only a few projects a month, so each one gets our full attention.',
};

export function rewriteReply(call: Call) {
  const {records, input} = call;
  const inquiry = suggestionFor(call, input.text('suggestion_id'));
  const {auto_suggestion: held} = inquiry;
  if (held.attempts >= held.max_attempts) throw conflict('This reply cannot be rewritten again.');

  // An option that isn't in `bodies` takes the texts of `AGAIN` in turn: after 4 attempts, 4 % 3 =
  // 1 picks the second.
  const words = bodies[input.textOr('option_id', '')] ?? AGAIN[held.attempts % AGAIN.length];
  // Blank lines separate the paragraphs. Only the second is left out, so "Hi", "Old", "Bye" keeps
  // "Hi" and "Bye" around the new words.
  const [greeting, , ...rest] = held.body.split('\n\n');
  const auto_suggestion = {
    ...held,
    body: [greeting, words, ...rest].join('\n\n'),
    attempts: held.attempts + 1,
    reaction: 'initial' as const,
  };
  return JSON.stringify(inquiryResponse(records.change(inquiries, inquiry._id, {auto_suggestion})));
}
