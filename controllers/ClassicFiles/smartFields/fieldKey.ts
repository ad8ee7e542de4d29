/** The settings of a contract field, in the order of the web page. */
export type FieldSettings = Map<string, string>;

/** The settings whose values people have typed. All others come from the web page. */
const TYPED: readonly string[] = ['field_placeholder', 'name', 'defaultValue'];

/** Reads settings like "{field_name:event_name, field_required:true}". A value ends at a comma, brace or colon. */
export function readFieldKey(text = ''): FieldSettings {
  const pairs = text.match(/\w+:[^,}]+/g) ?? [];
  return new Map(
    pairs.map(pair => {
      const [key, value] = pair.split(':');
      return [key, value.trim()];
    }),
  );
}

/** Removes colons after a comma or a brace. Otherwise a typed text could be read as another setting. */
function harmless(value: string) {
  const end = value.search(/[,}]/);
  return end < 0 ? value : value.slice(0, end) + value.slice(end).replaceAll(':', '');
}

/** Returns `undefined` if there are no settings. Leaves out those that start with an underscore. */
export function writeFieldKey(settings: Iterable<readonly [string, string]>, separator = ',') {
  const pairs = [...settings]
    .filter(([key]) => !key.startsWith('_'))
    .map(([key, value]) => `${key}:${TYPED.includes(key) ? harmless(value) : value}`);
  return pairs.length ? `{${pairs.join(separator)}}` : undefined;
}
