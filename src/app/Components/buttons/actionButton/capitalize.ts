const NAMES = /\b(quillnest|google|facebook|apple)\b/g;

const inCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Writes a text like a sentence: only the first letter and names are capitalized. */
export const capitalize = (text = '') => inCapital(text.toLowerCase().replace(NAMES, inCapital));
