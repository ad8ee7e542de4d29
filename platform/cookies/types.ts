export interface Cookies {
  set(address: string, name: string, value: string): Promise<void>;
  /** Removes all cookies that would be sent to this URL. */
  clearFor(address: string): Promise<void>;
}
