type Keys = {readonly [key: string]: 0 | Keys};

export type Identifiers<Tree> = {readonly [Key in keyof Tree]: Tree[Key] extends 0 ? string : Identifiers<Tree[Key]>};

const toWords = (key: string) => key.replace(/^_/, '').toLowerCase().replaceAll('_', '.');

/** Fills a tree of keys with texts made of each leaf's path: `MAIN._FILTER_ON` under "calendar" reads "calendar.main.filter.on". */
export function identifiers<Tree extends Keys>(prefix: string, keys: Tree, given: Record<string, string>) {
  const fill = (tree: Keys, words: string, path: string) => {
    const texts: Record<string, unknown> = {};
    for (const [key, value] of Object.entries(tree)) {
      const text = words ? `${words}.${toWords(key)}` : toWords(key);
      if (value === 0) texts[key] = given[path + key] ?? text;
      else defineOnFirstUse(texts, key, () => fill(value, text, `${path}${key}.`));
    }
    return texts;
  };
  return fill(keys, prefix, '') as Identifiers<Tree>;
}

/** A screen pays for the groups that it reads. */
function defineOnFirstUse(target: object, key: string, work: () => unknown) {
  const get = () => {
    const value = work();
    Object.defineProperty(target, key, {value});
    return value;
  };
  Object.defineProperty(target, key, {get, enumerable: true, configurable: true});
}
