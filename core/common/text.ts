type Text = string | null | undefined;

export const capitalizeFirstLetter = (text: Text) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '');

/** A flag is one character, and so is an emoji with a skin tone. Hermes has no `Intl.Segmenter`. */
const CHARACTERS = /[\u{1F1E6}-\u{1F1FF}]{2}|.(?:[\u{1F3FB}-\u{1F3FF}]|\u{FE0F}|\u{200D}.)*/gsu;

export const firstCharacters = (text: Text, count = 1) =>
  (text ?? '').match(CHARACTERS)?.slice(0, count).join('') ?? '';

/** "new_hot lead" becomes "New Hot Lead". */
export const titleCase = (text: Text) =>
  (text ?? '').toLowerCase().split(/[_ ]+/).filter(Boolean).map(capitalizeFirstLetter).join(' ');

export const snakeCaseToCamelCase = (text: string) =>
  text.replace(/_(.)/g, (_, character: string) => character.toUpperCase());

/** Joins the values of these keys, and leaves out empty ones: "Ann, Photographer". */
export const smartConcat = <Row extends object>(record: Row, keys: (keyof Row)[], separator = ', ') =>
  keys
    .map(key => record[key])
    .filter(Boolean)
    .join(separator);

interface Place {
  cityState?: Text;
  city?: Text;
  state?: Text | {value?: Text};
}

export function locationString(location?: Place | null) {
  const {cityState, city, state} = location ?? {};
  const stateName = typeof state === 'object' ? state?.value : state;
  return cityState || [city, stateName].filter(Boolean).join(', ') || undefined;
}

export const findAndReplace = (text: string, pattern: string, replacement: string, all = false) =>
  text.replace(new RegExp(pattern, all ? 'g' : ''), replacement);

export const escapeRegExp = (text: string) => text.replace(/[.*+\-?^${}()|[\]\\]/g, '\\$&');

/** The text after "event date:" in the details of a lead, up to the end of that line. */
export const extractDateFromDetails = (details: Text) => /event date:(.*?)\n/s.exec(details ?? '')?.[1];

export const isValidFileName = (name: Text) => /^[A-Za-z\d '&\-_.]+$/.test(name ?? '');

export function sortByTitle(a: {title: string}, b: {title: string}) {
  if (a.title === b.title) return 0;
  return a.title < b.title ? -1 : 1;
}
