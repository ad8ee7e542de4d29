type Name<Value> = Value extends string ? (string extends Value ? never : Value) : never;

type RowsBy<Row, Key extends keyof Row> = {readonly [Each in Row as Name<Each[Key]>]: Each};

/** If two rows have the same value, finds the later one. Has no prototype, so "constructor" finds nothing. */
export function mapEnumToObject<Row extends object, Key extends keyof Row>(rows: readonly Row[], key: Key) {
  const byValue = Object.create(null);
  for (const row of rows) if (row[key]) byValue[row[key]] = row;
  return byValue as RowsBy<Row, Key> & {readonly [value: string]: Row | undefined};
}
