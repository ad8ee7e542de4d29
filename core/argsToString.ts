/** JSON writes an error as an empty record. */
const withErrors = (_key: string, value: unknown) =>
  value instanceof Error ? `${value.name}: ${value.message}` : value;

function toText(value: unknown): string {
  if (value === undefined || value === null) return 'null';
  try {
    return JSON.stringify(value, withErrors) ?? String(value);
  } catch {
    return Array.isArray(value) ? `[${value.map(toText).join(',')}]` : String(value);
  }
}

/** One line for the log, whatever is put into it. */
export const argsToString = (...args: unknown[]) => args.map(toText).join(', ');
