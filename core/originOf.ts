/** The scheme, host and port of a URL, or undefined if the text isn't a URL. */
export function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}
