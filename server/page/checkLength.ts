import {tooLarge} from '../http/HttpError';

/** Of an answer to one question. */
const MAX_LENGTH = 20_000;

/** Most emoji are one letter for a reader, and two for a computer. */
function lettersIn(text: string) {
  let letters = 0;
  for (const _ of text) letters += 1;
  return letters;
}

const inWords = (letters: number) => letters.toLocaleString('en-US');

/** What visitors type is never cut: they hear that it is too long, and under which `name` they wrote it. */
export function checkLength(text: string, name: string, most = MAX_LENGTH) {
  const letters = text.length > most ? lettersIn(text) : 0;
  if (letters <= most) return text;
  const place = name && ` under “${name}”`;
  throw tooLarge(`What you wrote${place} is too long: ${inWords(letters)} characters. The limit is ${inWords(most)}.`);
}
