/**
 * Returns the scheme, host and port of a URL, or undefined if it can't be parsed.
 */
export function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}
