function toText(value: unknown): string {
  if (value === undefined || value === null) return 'null';
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return Array.isArray(value) ? `[${value.map(toText).join(',')}]` : String(value);
  }
}

/** One line for the log, whatever is put into it. */
export const argsToString = (...args: unknown[]) =>
  args.map(value => toText(value instanceof Error ? `${value.name}: ${value.message}` : value)).join(', ');
