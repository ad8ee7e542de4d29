const ACCENTS = /[\u0300-\u036f]/g;
const BENT_APOSTROPHES = /[\u2018\u2019\u02bc]/g;

/** For searches: in capitals, without accents, and with straight apostrophes in place of curly ones. */
export const plainText = (text: string) =>
  text.normalize('NFD').replace(ACCENTS, '').normalize('NFC').replace(BENT_APOSTROPHES, "'").toUpperCase();
