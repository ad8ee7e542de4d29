import type {Entity} from './Entity';
import type {StoreView} from './StoreView';

export const EntityDeserializer = {
  /** Returns a copy of a plain record from a store, with the methods of its entity class. */
  deserialize<E extends Entity>(entityClass: {prototype: E}, record: object): StoreView<E> {
    return Object.create(entityClass.prototype, Object.getOwnPropertyDescriptors(record));
  },
};
