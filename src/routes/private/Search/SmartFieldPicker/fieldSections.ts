import {groupBy} from 'es-toolkit/array/groupBy';

export interface SmartFieldChoice {
  label?: string;
  /** The current value of the field. */
  value?: string | null;
  category?: string;
}

/** The categories keep the order of their first fields. */
export function fieldSections<Field extends SmartFieldChoice>(fields: readonly Field[], term: string) {
  const wanted = term.toLowerCase();
  const found = fields.filter(({label = ''}) => label.toLowerCase().includes(wanted));
  return Object.entries(groupBy(found, ({category = ''}) => category.toUpperCase())).map(([title, data]) => ({
    title,
    data,
  }));
}
