/** A row of the item editor: a package's start or end, or an item. */
export type ItemRow = {type: string; val: {id: string}; packageId?: string};
/** The rows by key, and the keys in the order shown. */
export type ItemList = {keyObj: Record<string, ItemRow>; arrayObj: string[]};

export const itemEntry = (type: string, val: {id: string}, packageId?: string): [key: string, row: ItemRow] => [
  `${type}.${val.id}`,
  packageId ? {type, val, packageId} : {type, val},
];
