/** With all its marks and styles. More would not get through a slow line, which has to carry the whole text at each pause. */
const MOST_LETTERS: Record<string, number> = {html: 500_000};
const MOST_ELSEWHERE = 200_000;

export const isTooLong = (field: string, text: string) => text.length > (MOST_LETTERS[field] ?? MOST_ELSEWHERE);

export const TOO_LONG = 'This text is too long to be saved. Please shorten it, or paste it without its styles.';
