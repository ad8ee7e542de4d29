/** Without this, `JSON.stringify` would turn an error into `{}`. */
const withErrors = (_key: string, value: unknown) =>
  value instanceof Error ? `${value.name}: ${value.message}` : value;

function toText(value: unknown): string {
  if (value === undefined || value === null) return 'null';
  try {
    // `JSON.stringify` returns undefined for a function, hence the fallback.
    return JSON.stringify(value, withErrors) ?? String(value);
  } catch {
    // A BigInt makes `JSON.stringify` throw. Converting each element separately keeps the others
    // readable: `[1, 2n]` gives "[1,2]".
    return Array.isArray(value) ? `[${value.map(toText).join(',')}]` : String(value);
  }
}

export const argsToString = (...args: unknown[]) => args.map(toText).join(', ');
