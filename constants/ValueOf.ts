/** The values of a table, for the types of what holds one of them. */
export type ValueOf<Table> = Table[keyof Table];
