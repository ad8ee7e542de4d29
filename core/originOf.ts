/** The scheme, host and port of an address; nothing for a text that is no address. */
export function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}
