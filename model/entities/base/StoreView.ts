import type {Entity} from './Entity';

export declare const isStoreView: unique symbol;

/** A plain record from a store that has the methods of an entity. No manager stores it, so it can't be found there. */
export type StoreView<E extends Entity> = {[K in keyof E]: E[K]} & {readonly [isStoreView]: true};
