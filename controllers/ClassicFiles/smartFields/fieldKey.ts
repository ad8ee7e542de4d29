/** The settings of a field in a contract, in the order in which the page wrote them. */
export type FieldSettings = Map<string, string>;

/** Their values are words of people; the rest is the page's own. */
const TYPED: readonly string[] = ['field_placeholder', 'name', 'defaultValue'];

/** "{field_name:event_name, field_required:true}". A value ends at the first comma, brace or colon. */
export function readFieldKey(text = ''): FieldSettings {
  const pairs = text.match(/\w+:[^,}]+/g) ?? [];
  return new Map(
    pairs.map(pair => {
      const [key, value] = pair.split(':');
      return [key, value.trim()];
    }),
  );
}

/** What follows a comma or a brace would be read as a setting of its own, if it had a colon. */
function harmless(value: string) {
  const end = value.search(/[,}]/);
  return end < 0 ? value : value.slice(0, end) + value.slice(end).replaceAll(':', '');
}

/** Nothing without settings. Those that begin with an underscore stay in the app. */
export function writeFieldKey(settings: Iterable<readonly [string, string]>, separator = ',') {
  const pairs = [...settings]
    .filter(([key]) => !key.startsWith('_'))
    .map(([key, value]) => `${key}:${TYPED.includes(key) ? harmless(value) : value}`);
  return pairs.length ? `{${pairs.join(separator)}}` : undefined;
}
