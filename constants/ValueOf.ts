/** The type of an object's values. */
export type ValueOf<Table> = Table[keyof Table];
