const inWriting = (name: string) => name.trim().toLowerCase();

/** Members write names anew, by hand. */
export const isSameName = (one: string, other: string) => inWriting(one) !== '' && inWriting(one) === inWriting(other);
