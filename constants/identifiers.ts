type Keys = {readonly [key: string]: 0 | Keys};

export type Identifiers<Tree, Given = object, Path extends string = ''> = {
  readonly [Key in keyof Tree & string]: Tree[Key] extends 0
    ? `${Path}${Key}` extends keyof Given
      ? Given[`${Path}${Key}`]
      : string
    : Identifiers<Tree[Key], Given, `${Path}${Key}.`>;
};

const toWords = (key: string) => key.replace(/^_/, '').toLowerCase().replaceAll('_', '.');

/** Fills a tree of keys with texts made of each leaf's path: `MAIN._FILTER_ON` under "calendar" reads "calendar.main.filter.on". */
export function identifiers<Tree extends Keys, Given extends Record<string, string>>(
  prefix: string,
  keys: Tree,
  given: Given,
) {
  const fill = (tree: Keys, words: string, path: string): object =>
    Object.fromEntries(
      Object.entries(tree).map(([key, value]) => {
        const text = words ? `${words}.${toWords(key)}` : toWords(key);
        return [key, value === 0 ? (given[path + key] ?? text) : fill(value, text, `${path}${key}.`)];
      }),
    );
  return fill(keys, prefix, '') as Identifiers<Tree, Given>;
}
