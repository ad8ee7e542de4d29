/**
 * `subscribe` returns the function that ends the subscription; `current` asks once.
 */
export type ConnectionType = 'wifi' | 'cellular' | 'unknown' | 'none';

export interface Connectivity {
  current(): Promise<ConnectionType>;
  subscribe(listener: (type: ConnectionType) => void): () => void;
}
