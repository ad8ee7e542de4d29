const listPairs = (key: string, values: unknown[]) =>
  values.map(value => `${encodeURIComponent(`${key}[]`)}=${encodeURIComponent(String(value))}`).join('&');

/** With `arrayParams`, an array becomes one parameter for each element, otherwise one with commas. */
export function addQueryParams(params: object, arrayParams: boolean, path: string) {
  const pairs = Object.entries(params)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) =>
      arrayParams && Array.isArray(value) ? listPairs(key, value) : `${key}=${encodeURIComponent(String(value))}`,
    );
  return pairs.length ? `${path}?${pairs.join('&')}` : path;
}
