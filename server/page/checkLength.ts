import {tooLarge} from '../http/HttpError';

/** For the answer to one question. */
const MAX_LENGTH = 20_000;

/** Counts most emoji as one character, as readers do. `length` counts two. */
function lettersIn(text: string) {
  let letters = 0;
  for (const _ of text) letters += 1;
  return letters;
}

const inWords = (letters: number) => letters.toLocaleString('en-US');

/** Text that is too long is refused, not cut. `name` tells the visitor which field it is. */
export function checkLength(text: string, name: string, most = MAX_LENGTH) {
  const letters = text.length > most ? lettersIn(text) : 0;
  if (letters <= most) return text;
  const place = name && ` under “${name}”`;
  throw tooLarge(`What you wrote${place} is too long: ${inWords(letters)} characters. The limit is ${inWords(most)}.`);
}
