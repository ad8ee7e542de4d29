type Name<Value> = Value extends string ? (string extends Value ? never : Value) : never;

type RowsBy<Row, Key extends keyof Row> = {readonly [Each in Row as Name<Each[Key]>]: Each};

/**
 * Returns an object that finds a row by the value of one field, or the later row if two have the same value. The object
 * has no prototype, so an unknown key finds nothing, even if the server sends "constructor".
 */
export function mapEnumToObject<Row extends object, Key extends keyof Row>(rows: readonly Row[], key: Key) {
  const byValue = Object.create(null);
  for (const row of rows) if (row[key]) byValue[row[key]] = row;
  return byValue as RowsBy<Row, Key> & {readonly [value: string]: Row | undefined};
}
