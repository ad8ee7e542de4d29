/** Replaces half emojis (lone surrogates). JSON can contain them, but neither the database nor UTF-8 can. */
export function withoutHalfEmoji<Value>(value: Value): Value;
export function withoutHalfEmoji(value: unknown): unknown {
  if (typeof value === 'string') return value.toWellFormed();
  if (Array.isArray(value)) return value.map(withoutHalfEmoji);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, withoutHalfEmoji(part)]));
}
