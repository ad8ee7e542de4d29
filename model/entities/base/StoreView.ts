import type {Entity} from './Entity';

export declare const isStoreView: unique symbol;

/** A plain record of a store that answers like an entity. It is none: nobody finds it through a manager. */
export type StoreView<E extends Entity> = {[K in keyof E]: E[K]} & {readonly [isStoreView]: true};
