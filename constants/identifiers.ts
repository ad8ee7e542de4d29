type Keys = {readonly [key: string]: 0 | Keys};

export type Identifiers<Tree, Given = object, Path extends string = ''> = {
  readonly [Key in keyof Tree & string]: Tree[Key] extends 0
    ? `${Path}${Key}` extends keyof Given
      ? Given[`${Path}${Key}`]
      : string
    : Identifiers<Tree[Key], Given, `${Path}${Key}.`>;
};

const toWords = (key: string) => key.replace(/^_/, '').toLowerCase().replaceAll('_', '.');

/** Computes a property when it is first read. A screen needs few of the identifiers, and computing all takes long. */
const whenRead = (record: object, key: string, read: () => unknown) =>
  Object.defineProperty(record, key, {
    enumerable: true,
    configurable: true,
    get() {
      const value = read();
      Object.defineProperty(record, key, {value});
      return value;
    },
  });

/** With the prefix "calendar", `MAIN._FILTER_ON` becomes "calendar.main.filter.on", unless `given` has another text. */
export function identifiers<Tree extends Keys, Given extends Record<string, string>>(
  prefix: string,
  keys: Tree,
  given: Given,
) {
  const fill = (tree: Keys, words: string, path: string) => {
    const filled: Record<string, unknown> = {};
    for (const [key, value] of Object.entries(tree)) {
      const text = words ? `${words}.${toWords(key)}` : toWords(key);
      if (value === 0) filled[key] = given[path + key] ?? text;
      else whenRead(filled, key, () => fill(value, text, `${path}${key}.`));
    }
    return filled;
  };
  return fill(keys, prefix, '') as Identifiers<Tree, Given>;
}
