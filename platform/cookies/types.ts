export interface Cookies {
  set(address: string, name: string, value: string): Promise<void>;
  /** Removes all that would be sent to the address. */
  clearFor(address: string): Promise<void>;
}
