/** A part of an activity's sentence: plain text, or text with a style of its own. */
export type Piece = string | undefined | {text?: string; look: 'strong' | 'money' | 'note'};

export const strong = (text?: string): Piece => ({text, look: 'strong'});
export const money = (text: string): Piece => ({text, look: 'money'});
/** A small line below the sentence. */
export const note = (text: string): Piece => ({text: `\n${text}`, look: 'note'});

/** All values are text. */
export type Params = Record<string, string | undefined>;
