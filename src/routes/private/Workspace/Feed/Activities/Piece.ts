/** A stretch of an activity's sentence: plain words, or words that stand out. */
export type Piece = string | undefined | {text?: string; look: 'strong' | 'money' | 'note'};

export const strong = (text?: string): Piece => ({text, look: 'strong'});
export const money = (text: string): Piece => ({text, look: 'money'});
/** A small line below the sentence. */
export const note = (text: string): Piece => ({text: `\n${text}`, look: 'note'});

/** What the server tells of an activity, all as text. */
export type Params = Record<string, string | undefined>;
