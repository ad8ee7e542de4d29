type Name<Value> = Value extends string ? (string extends Value ? never : Value) : never;

type RowsBy<Row, Key extends keyof Row> = {readonly [Each in Row as Name<Each[Key]>]: Each};

/**
 * The rows by one of their fields. Of two rows with the same value the later one counts.
 * A text from outside may be looked up as it is: an unknown one, "constructor" included, finds nothing.
 */
export function mapEnumToObject<Row extends object, Key extends keyof Row>(rows: readonly Row[], key: Key) {
  const byValue = Object.create(null);
  for (const row of rows) if (row[key]) byValue[row[key]] = row;
  return byValue as RowsBy<Row, Key> & {readonly [value: string]: Row | undefined};
}
