const MAX_KEYS = 5000;
const known = new Map<string, string>();

/** The app's name for a server key: "_id" is `id`, "first_name" is `firstName`. */
export function toCamelCase(key: string): string {
  const found = known.get(key);
  if (found !== undefined) return found;

  const joined = key.replace(/[_\-\s]+([^_\-\s])/g, (_, letter: string) => letter.toUpperCase());
  const name = joined.charAt(0).toLowerCase() + joined.slice(1);
  // Some objects have ids as keys. Without a limit, these would fill the memory.
  if (known.size >= MAX_KEYS) known.clear();
  known.set(key, name);
  return name;
}
