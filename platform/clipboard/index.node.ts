/**
 * Records copied texts in order, so tests can read them.
 */
export const copiedTexts: string[] = [];

export const copyText = async (text: string) => void copiedTexts.push(text);
