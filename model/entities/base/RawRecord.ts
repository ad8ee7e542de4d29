import type {isStoreView} from './StoreView';

/** A record as the server sent it, unchecked. Its keys may be in snake_case or already in camelCase. */
export type RawRecord = {readonly [key: string]: unknown; readonly [isStoreView]?: never};
