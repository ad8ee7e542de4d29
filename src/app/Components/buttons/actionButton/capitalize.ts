const NAMES = /\b(quillnest|google|facebook|apple)\b/g;

const inCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** As in a sentence: only its first letter and names keep their capitals. */
export const capitalize = (text = '') => inCapital(text.toLowerCase().replace(NAMES, inCapital));
