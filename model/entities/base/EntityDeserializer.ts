import type {Entity} from './Entity';
import type {StoreView} from './StoreView';

export const EntityDeserializer = {
  /** Gives a plain stored record the methods of its entity class. The record itself stays as it is. */
  deserialize<E extends Entity>(entityClass: {prototype: E}, record: object): StoreView<E> {
    return Object.create(entityClass.prototype, Object.getOwnPropertyDescriptors(record));
  },
};
