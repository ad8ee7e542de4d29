const listPairs = (key: string, values: unknown[]) =>
  values.map(value => `${encodeURIComponent(`${key}[]`)}=${encodeURIComponent(String(value))}`).join('&');

/**
 * The path with the parameters as its query, in their own order.
 * With `arrayParams` a list becomes one pair for each element, else its elements joined by commas.
 */
export function addQueryParams(params: object, arrayParams: boolean, path: string) {
  const pairs = Object.entries(params)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) =>
      arrayParams && Array.isArray(value) ? listPairs(key, value) : `${key}=${encodeURIComponent(String(value))}`,
    );
  return pairs.length ? `${path}?${pairs.join('&')}` : path;
}
