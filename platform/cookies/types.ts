export interface Cookies {
  set(address: string, name: string, value: string): Promise<void>;
  remove(address: string, name: string): Promise<void>;
  clear(): Promise<void>;
}
