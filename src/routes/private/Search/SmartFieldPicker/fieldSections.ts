import {groupBy} from 'es-toolkit/array/groupBy';

export interface SmartFieldChoice {
  label?: string;
  /** What it holds now. */
  value?: string | null;
  category?: string;
}

/** The fields whose label holds the term, below their categories, which keep the order of the first field of each. */
export function fieldSections<Field extends SmartFieldChoice>(fields: readonly Field[], term: string) {
  const wanted = term.toLowerCase();
  const found = fields.filter(({label = ''}) => label.toLowerCase().includes(wanted));
  return Object.entries(groupBy(found, ({category = ''}) => category.toUpperCase())).map(([title, data]) => ({
    title,
    data,
  }));
}
